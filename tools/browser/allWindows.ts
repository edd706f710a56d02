import { enter, stuck } from "../bench/windowLife";
import type { Bench } from "./client";

/**
 * Who has come far opens every window there is: each one shows, and none has anything to complain of. It takes minutes and
 * stands beside the runs of the tests: `npx tsx tools/browser/play.ts ../allWindows`, with the client built.
 */
export default async function allWindows(bench: Bench): Promise<void> {
  const { client, openAll } = await enter(bench, "veteran");
  const start = Date.now();
  const shown = await openAll();
  const errors = [...new Set(client.errors)];
  console.log(`${shown.length} windows in ${Math.round((Date.now() - start) / 1000)} s`);
  if (stuck.size > 0) errors.push(`never shown: ${[...stuck]}`);
  if (errors.length > 0) throw new Error(errors.join("\n"));
}
