// Draws a screen of a phone as a page of the web, see draw.ts: node --import tsx sandbox/phones/visit.ts VISIT
import { writeFileSync } from 'node:fs';
import type { RouteName } from '../../src/navigation/routes';
import type { Phone } from './answers';
import { paint } from './paint';
import { startPhone } from './phone';
import { checkReach, press, read, shown, until, wait } from './screen';
import type { Node } from './views';

export type Visit = {
  bundle: string;
  phone: Phone;
  route?: RouteName;
  params?: object;
  /** What is pressed there, one after the other. */
  presses: string[];
  /** How long the screen then has, in ms. */
  rest: number;
  /** The file that the page is written to. */
  page: string;
};

const { exit, stdout } = process;
const { bundle, phone, route, params, presses, rest, page }: Visit = JSON.parse(process.argv[2]!);

const tell = (problem: unknown) => void stdout.write(`${problem instanceof Error ? problem.message : problem}\n`);

const isLoading = (nodes: Node[]): boolean =>
  nodes.some(({ props, children }) => props.testID === 'splash' || isLoading(children));

async function visit() {
  await startPhone(bundle, phone, tell);
  await until(() => read() && !isLoading(shown().nodes), 'The first screen');
  if (route) await globalThis.openScreen(route, params);
  await press(...presses);
  await checkReach();
}

let code = 0;
function fail(problem: unknown) {
  tell(problem);
  code = 1;
}

visit()
  .catch(fail)
  .then(() => wait(rest))
  .then(() => writeFileSync(page, paint(shown().nodes, shown().places, phone.look)))
  .catch(fail)
  .then(() => exit(code));
