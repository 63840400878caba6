const { copyFileSync, existsSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

const root = join(__dirname, '..');

/**
 * Puts the build's settings into the environment: from .env (made from .env.example when it is
 * missing), or from the example alone. What the environment already holds wins. SANDBOX_PORT moves
 * the sandbox, and the settings that point at it, away from its usual ports.
 */
function loadSettings({ example = false } = {}) {
  const file = join(root, example ? '.env.example' : '.env');
  if (!existsSync(file)) copyFileSync(join(root, '.env.example'), file);
  const port = Number(process.env.SANDBOX_PORT || 4010);
  for (const line of readFileSync(file, 'utf8').split('\n')) {
    const [, name, value] = /^([A-Z_]+)=(.*)$/.exec(line) ?? [];
    if (!name || process.env[name] !== undefined) continue;
    process.env[name] = value
      .replace('localhost:4010', `localhost:${port}`)
      .replace('localhost:4011', `localhost:${port + 1}`);
  }
  process.env.SANDBOX_PORT = String(port);
  process.env.EXPO_OFFLINE = '1';
  process.env.EXPO_NO_TELEMETRY = '1';
  return process.env;
}

module.exports = { loadSettings, root };
