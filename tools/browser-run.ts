import { browserRun } from "./browser/run";

// npx tsx tools/browser-run.ts [name ...]: only the runs that are named
const names = process.argv.slice(2);
const { passed, failed } = await browserRun(names.length > 0 ? names : undefined);
console.log(`${passed} passed, ${failed} failed`);
process.exit(failed > 0 ? 1 : 0);
