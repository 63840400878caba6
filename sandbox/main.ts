import { mainRoutes, serviceRoutes } from './routes';
import { listen } from './server/server';
import { OTP, startingHosts } from './worlds/hosts';

const port = Number(process.env.SANDBOX_PORT || 4010);

async function start() {
  await listen('main API', port, mainRoutes);
  await listen('service API', port + 1, serviceRoutes);
  console.log(`\nThe sandbox answers on ports ${port} and ${port + 1}. Sign in as:`);
  for (const [what, { user, password }] of Object.entries(startingHosts())) {
    console.log(
      `  ${user.phone.padEnd(14)} ${user.name.padEnd(12)} ${what} (password ${password})`,
    );
  }
  console.log(`The one-time password is always ${OTP}.`);
}

start().catch((failure: NodeJS.ErrnoException) => {
  console.error(
    failure.code === 'EADDRINUSE'
      ? `Port ${port} or ${port + 1} is taken. Free it, or set SANDBOX_PORT to another one.`
      : failure,
  );
  process.exit(1);
});
