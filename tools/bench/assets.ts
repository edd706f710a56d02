import { measureInBrowser } from "../browser/measure";

// Unpacking pictures beside the browser's own decoder, and what the main thread has to do while many arrive.
for (const line of await measureInBrowser("tools/bench/pages/assets.ts")) console.log(line);
