import { readdirSync, readFileSync } from "node:fs";
import type { PictureWish } from "../../tools/content/PictureWish";

const rows = new URL("../rows/", import.meta.url);
const sources = readdirSync(rows).map((name) => readFileSync(new URL(name, rows), "utf8"));

/** The icons of all functions that stand in the drawer, read as text like those of the tabs. */
const pictures: readonly PictureWish[] = sources
  .flatMap((source) => source.match(/\{[^{}]*\bmore: 2\b[^{}]*\}/g) ?? [])
  .flatMap((row) => row.match(/(?<=uiName: ")[^"]+/) ?? [])
  .map((name) => ({ skin: `bottom/${name}`, width: 72, height: 72 }));
export default pictures;
