import { measureInBrowser } from "../browser/measure";

// Building a window of 300 nodes from its layout, until it has been drawn once.
for (const line of await measureInBrowser("tools/bench/pages/window.ts")) console.log(line);
