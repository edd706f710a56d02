import { readdir } from "node:fs/promises";

// Every file in `server/features` adds its answers by itself, in the order of their names.
const folder = new URL("../features/", import.meta.url);
const files = (await readdir(folder)).filter((name) => /^\w+\.ts$/.test(name)).sort();
for (const file of files) await import(new URL(file, folder).href);
