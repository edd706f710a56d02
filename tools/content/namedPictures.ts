import { loadRows, loadTables, modulesIn } from "../tables/build";
import type { PictureWish } from "./PictureWish";

type Rows = Readonly<Record<string, readonly Readonly<Record<string, unknown>>[]>>;

const MODELS = "resources/charactor/";

/** The pictures that no layout names: those in the rows of tables, and those whose names the game puts together. */
export async function namedPictures(): Promise<PictureWish[]> {
  const listed = (await modulesIn("pictures")).flatMap((module) => module.default as readonly PictureWish[]);
  const pictures = (await inRows()).filter(({ skin }) => !skin.startsWith(MODELS));
  return [
    ...pictures.map((each) => ({ ...each, skin: /\.\w+$/.test(each.skin) ? each.skin : `${each.skin}.png` })),
    ...listed,
  ];
}

/** The models that rows of tables name, such as "monster/3001"; mounts have a half behind their riders too. */
export async function namedModels(): Promise<string[]> {
  const named = (await inRows()).flatMap(({ skin }) => (skin.startsWith(MODELS) ? [skin.slice(MODELS.length)] : []));
  return named.flatMap((path) =>
    path.startsWith("vehicle/") ? [path, path.replace("vehicle/", "vehicle_back/")] : [path],
  );
}

async function inRows(): Promise<PictureWish[]> {
  const [tables, parts] = [await loadTables(), (await loadRows()) as readonly Rows[]];
  return tables.flatMap(({ name, fields }) =>
    Object.entries(fields).flatMap(([field, { shown = [] }]) => {
      const cells = shown.length > 0 ? parts.flatMap((rows) => rows[name] ?? []).map((row) => row[field]) : [];
      return [...new Set(cells)].filter(Boolean).flatMap((cell) =>
        shown.map(([path, width, height = width]) => ({
          skin: path.replaceAll("$", () => `${cell}`),
          width,
          height,
        })),
      );
    }),
  );
}
