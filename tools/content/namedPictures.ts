import { loadRows, loadTables, modulesIn } from "../tables/build";
import type { PictureWish } from "./PictureWish";

/** The pictures that no layout names: those in the rows of tables, and those whose names the game puts together. */
export async function namedPictures(): Promise<PictureWish[]> {
  const [tables, rows, listed] = await Promise.all([loadTables(), loadRows(), modulesIn("pictures")]);
  const inRows = tables.flatMap(({ name, fields }) =>
    Object.entries(fields).flatMap(([field, { shown = [] }]) => {
      const cells = rows.flatMap((part) => (part as Readonly<Record<string, readonly object[]>>)[name] ?? []);
      const texts = new Set(cells.map((row) => (row as Readonly<Record<string, unknown>>)[field]).filter(Boolean));
      return [...texts].flatMap((text) =>
        shown.map(([path, width, height = width]): PictureWish => {
          const skin = path.replaceAll("$", () => `${text}`);
          return { skin: /\.\w+$/.test(skin) ? skin : `${skin}.png`, width, height };
        }),
      );
    }),
  );
  return [...inRows, ...listed.flatMap((module) => module.default as readonly PictureWish[])];
}
