import type { Bench } from "../client";

/** A new player logs in on the recommended server and has a role. */
export default async function login(bench: Bench): Promise<void> {
  const client = await bench.client();
  await client.open();
  await client.seeText("公告");
  await client.enterGame();
  if (client.errors.length > 0) throw new Error(client.errors.join("\n"));
}
