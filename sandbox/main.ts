import { startSandbox, type Sandbox } from './server';
import { CODE } from './town';

function announce({ origins: [first, second], town }: Sandbox) {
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

Press Ctrl+C to stop.
`);
}

const [first = 8090, second = 8091] = process.argv.slice(2).map(Number);

startSandbox({ ports: [first, second] }).then(announce, ({ message }: Error) => {
  console.error(message);
  // The other port may be served already.
  process.exit(1);
});
