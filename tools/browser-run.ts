import { browserRun } from "./browser/run";

const names = process.argv.slice(2);
process.exit((await browserRun(names.length > 0 ? names : undefined)) > 0 ? 1 : 0);
