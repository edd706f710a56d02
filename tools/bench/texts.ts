import { measureInBrowser } from "../browser/measure";

// A window full of texts that were never shown before, until it has been drawn once.
for (const line of await measureInBrowser("tools/bench/pages/texts.ts")) console.log(line);
