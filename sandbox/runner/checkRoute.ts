import { join } from 'node:path';
import { createProgram, SymbolFlags } from 'typescript';

const routes = join(__dirname, '../../src/navigation/routes.ts');

/** Ends a tool that is asked for a screen which doesn't exist, or needs more `params`: its types tell. */
export function checkRoute({ route, params }: { route?: string; params: string }) {
  if (!route) return;
  const program = createProgram([routes], { lib: ['lib.es5.d.ts'], noResolve: true, strict: true, types: [] });
  const checker = program.getTypeChecker();
  const { exports } = checker.getSymbolAtLocation(program.getSourceFile(routes)!)!;
  const screen = checker.getDeclaredTypeOfSymbol(exports!.get('RouteParams' as never)!).getProperty(route);
  const given = JSON.parse(params);
  const missing = (screen ? checker.getTypeOfSymbol(screen).getProperties() : [])
    .filter(({ name, flags }) => !(flags & SymbolFlags.Optional) && !(name in given))
    .map(({ name }) => name);
  if (screen && !missing.length) return;
  console.error(screen ? `"${route}" needs --params with ${missing.join(', ')}` : `There is no screen "${route}"`);
  process.exit(1);
}
