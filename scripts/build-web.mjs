// npm run build:web: the browser app in dist/web, for any server that answers unknown paths with index.html.
import { installPackages, loadSettings, needNode, run } from './run.mjs';

needNode();
installPackages();
loadSettings();
const { code } = await run('expo', ['export', '--platform', 'web', '--output-dir', 'dist/web']);
process.exit(code);
