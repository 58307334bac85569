import { startSandbox, type Sandbox } from './server';
import { CODE } from './town';

const [firstPort = 8090, secondPort = 8091, appPort] = process.argv.slice(2).map(Number);

function announce({ origins, town }: Sandbox) {
  // A development server has the app itself. For browsers its two names are two devices.
  const [first, second] = appPort
    ? ['localhost', '127.0.0.1'].map((host) => `http://${host}:${appPort}`)
    : origins;
  town.sendText = ({ to, text, link }) =>
    console.log(`
Text message to ${to}: ${text}

  ${first}${link}   on the first device
  ${second}${link}   on the second device
`);
  console.log(`
Tovi is running against its stand-in servers.

  ${first}   first device
  ${second}   second device: another user at the same time

  Buyer   ${town.buyer.mobile}   signs in under BUYER
  Seller  ${town.seller.mobile}   signs in under SELLER
  Code    ${CODE}
  PIN     ${town.serviceablePincodes[0]}   for a new shop's registration

Press Ctrl+C to stop.
`);
}

startSandbox({ ports: [firstPort, secondPort] }).then(announce, ({ message }: Error) => {
  console.error(message);
  // The other port may be served already.
  process.exit(1);
});
