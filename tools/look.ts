import { mkdirSync } from "node:fs";
import { Bench } from "./browser/client";

// npm run look -- gallery/text | <window id> [parameter as JSON] | world
const [name = "world", param = "null"] = process.argv.slice(2);
const bench = await Bench.open();
const client = await bench.client();
const file = `.cache/look/${name.replace(/\W+/g, "-")}.png`;
if (name.startsWith("gallery/")) {
  const page = name.slice("gallery/".length);
  await client.open(`gallery.html?page=${page}`);
  await client.page.waitForSelector(`html[data-shown="${page}"]`, { state: "attached" });
  await client.page.waitForTimeout(1500);
} else {
  await client.open();
  await client.enterGame();
  if (name !== "world") await client.openWindow(Number(name), JSON.parse(param));
  await client.page.waitForTimeout(2000);
}
mkdirSync(".cache/look", { recursive: true });
await client.picture(file);
for (const error of client.errors) console.error(error);
await bench.close();
console.log(file);
process.exit(0);
