import { readdirSync } from "node:fs";
import { availableParallelism } from "node:os";
import { fileURLToPath } from "node:url";
import { build } from "vite";
import { openContent } from "../../server/content";
import { runProgram } from "../program";
import { findChromium } from "./chromium";
import { within } from "./until";

const folder = fileURLToPath(new URL("./runs", import.meta.url));
/** A run ends by itself before that, with a picture; this is for one that can't any more. */
const MINUTES = 13;
/** Every run has a server and a browser, which draws without a GPU when it draws at all. */
const CORES_EACH = 2;

/** Answers what went wrong, or nothing. */
async function play(name: string): Promise<string | null> {
  const start = Date.now();
  let output = "";
  const hear = (text: string): void => {
    output += text;
  };
  if (!(await runProgram("tools/browser/play.ts", [name], { minutes: MINUTES, hear }))) return output;
  console.log(`  ✓ ${name} (${((Date.now() - start) / 1000).toFixed(1)} s)`);
  return null;
}

/**
 * Plays the runs of the folder in a real browser, some side by side, and counts them. One that fails gets a second try
 * with everything new.
 */
export async function browserRun(
  names = readdirSync(folder).map((file) => file.replace(/\.ts$/, "")),
): Promise<{ passed: number; failed: number }> {
  findChromium();
  await within("the client to be built", build({ logLevel: "error" }));
  // What they all look at is drawn once.
  const content = await within("the game's files", openContent());
  content.makeAhead();
  const waiting = [...names];
  const shaky: string[] = [];
  const failed: string[] = [];
  const playOn = async (): Promise<void> => {
    for (let name = waiting.shift(); name; name = waiting.shift()) {
      const problem = await play(name);
      if (problem === null) continue;
      console.error(`  ✗ ${name} FAILED, second try follows\n${problem}`);
      const again = await play(name);
      if (again === null) shaky.push(name);
      else {
        failed.push(name);
        console.error(`  ✗ ${name} FAILED TWICE\n${again}`);
      }
    }
  };
  const lanes = Math.max(1, Math.floor(availableParallelism() / CORES_EACH));
  await Promise.all(Array.from({ length: lanes }, playOn));
  await within("the end of drawing", content.close());
  if (shaky.length > 0)
    console.error(`\nPASSED ONLY AT THE SECOND TRY: ${shaky.join(", ")}. Look for the cause today.`);
  return { passed: names.length - failed.length, failed: failed.length };
}
