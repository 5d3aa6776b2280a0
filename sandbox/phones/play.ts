// Plays the game on one phone, see check.ts: node --import tsx sandbox/phones/play.ts BUNDLE PHONE
import type { Phone } from './native';
import { startPhone } from './phone';
import { drawings, press, see, type, wait } from './screen';

const { exit, stdout } = process;
const [bundle = '', description = ''] = process.argv.slice(2);
const phone: Phone = JSON.parse(description);

/** More than a start takes in all. */
const MANY = 50;

/** A phone that draws on and on while nobody touches it gets hot. */
async function rest() {
  await wait(3000);
  const { count } = drawings;
  await wait(1000);
  if (drawings.count - count > MANY) throw new Error(`The app has drawn ${drawings.count - count} times in a second`);
}

async function visit() {
  await press('Get Started');
  await see('Continue with email');
  await rest();
}

async function play() {
  await see('Pull To Refresh');
  await rest();
  await press('Charity', 'Stats', 'My Referrals', 'Shop', 'Play', 'Main');
  await mint();
  await walk();
}

async function mint() {
  await press('Collection', 'Create a Pet', 'Rare', 'Continue to Next Step', 'NFT from Photo', 'Continue');
  await press('Choose from Gallery', 'Next');
  await type('Name', 'Rex');
  await press('Continue to Next Step', 'Confirm and Purchase', 'Confirm');
  await see('New NFT Pet Created');
}

async function walk() {
  await press('Start Playing', 'Open Walking Task', 'Start Walking', 'Start Walking', 'Tap to Skip');
  await see(/^0\.[1-9]\d \/ 2 km$/);
  await press('Finish Walk', 'Yes, Leave');
  await see('Walking Task Completed');
  await rest();
}

function end(problem?: unknown) {
  if (problem) stdout.write(`${problem instanceof Error ? problem.stack : problem}`.slice(0, 3000));
  exit(problem ? 1 : 0);
}

startPhone(bundle, phone, end);
(phone.keychain.ACCESS_TOKEN ? play() : visit()).then(() => end(), end);
