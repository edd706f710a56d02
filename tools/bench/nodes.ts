import { measureInBrowser } from "../browser/measure";

// 2,000 moving nodes of the engine beside the same scene in bare PixiJS, in a real browser.
for (const line of await measureInBrowser("tools/bench/pages/nodes.ts")) console.log(line);
