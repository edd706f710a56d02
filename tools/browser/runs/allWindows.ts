import { enter, stuck } from "../../bench/windowLife";
import type { Bench } from "../client";

/** Who has come far opens every window there is: each one shows, and none has anything to complain of. */
export default async function allWindows(bench: Bench): Promise<void> {
  const { client, openAll } = await enter(bench, "veteran");
  await openAll();
  const errors = [...new Set(client.errors)];
  if (stuck.size > 0) errors.push(`never shown: ${[...stuck]}`);
  if (errors.length > 0) throw new Error(errors.join("\n"));
}
