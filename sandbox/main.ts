/*
 * Starts the sandbox's two APIs on neighbouring ports, then prints the hosts to sign in as.
 */
import { mainRoutes, serviceRoutes } from './routes';
import { listen } from './server/server';
import { OTP, PASSWORD, startingHosts } from './worlds/hosts';

const port = Number(process.env.SANDBOX_PORT || 4010);

async function start() {
  await listen('main API', port, mainRoutes);
  await listen('service API', port + 1, serviceRoutes);
  console.log(`\nThe sandbox answers on ports ${port} and ${port + 1}. Sign in as:`);
  for (const [what, { user }] of Object.entries(startingHosts())) {
    console.log(`  ${user.phone.padEnd(14)} ${user.name.padEnd(12)} ${what}`);
  }
  console.log(`The one-time password is always ${OTP}, the password ${PASSWORD}.`);
}

// A taken port gets a plain hint, any other failure is printed whole. Exit code 1 tells whoever
// started the sandbox that it is not running.
start().catch((failure: NodeJS.ErrnoException) => {
  console.error(
    failure.code === 'EADDRINUSE'
      ? `Port ${port} or ${port + 1} is taken. Free it, or set SANDBOX_PORT to another one.`
      : failure,
  );
  process.exit(1);
});
