import { readdirSync } from "node:fs";
import { fileURLToPath } from "node:url";
import type { Bench } from "../client";

const folders = ["engine/gallery", "boot/pages"].map((path) =>
  fileURLToPath(new URL(`../../../src/${path}`, import.meta.url)),
);

/** Every gallery page shows without an error. */
export default async function gallery(bench: Bench): Promise<void> {
  const client = await bench.client();
  for (const file of folders.flatMap((folder) => readdirSync(folder))) {
    const name = file.replace(/\.ts$/, "");
    await client.open(`gallery.html?page=${name}`);
    await client.page.waitForSelector(`html[data-shown="${name}"]`, { state: "attached", timeout: 20_000 });
    await client.page.waitForTimeout(300);
    if (client.errors.length > 0) throw new Error(`${name}: ${client.errors.join("\n")}`);
  }
}
