import { battleNumbers } from "../../content/battleNumbers";
import { type Character, characters, movements } from "../../content/characters";
import { dropIcons } from "../../content/dropIcons";
import { effectAtlases, effectFolders } from "../../content/effects";
import { maps } from "../../content/maps";
import { cellHeight, tileSize } from "../look/world/map";
import type { FramesJob } from "./jobs/frames";
import type { TilesJob } from "./jobs/mapTiles";
import type { ParticleJob } from "./jobs/particle";
import { compressed, type Recipe } from "./recipes";

/** The west side is the east side mirrored. */
const DIRECTIONS = [2, 3, 6, 9, 8] as const;
const IN_WINDOWS = [3] as const;
const SOUTH = [2] as const;
const BACKGROUND = { columns: 4, rows: 3 };

/** What makes the files of the world. */
export function worldRecipes(): Recipe[] {
  return [
    ...Object.keys(maps).flatMap((id) => mapFiles(Number(id))),
    ...Object.entries(characters).flatMap(([folder, character]) => characterFiles(folder, character)),
    ...Object.entries(characters).flatMap(([folder, { kind, name }]) =>
      kind === "monster" ? portrait(folder, name) : [],
    ),
    ...Object.entries(effectFolders).flatMap(([folder, { name, hasDir, form }]) =>
      (hasDir ? DIRECTIONS : SOUTH).flatMap((direction) =>
        frames(`resources/effect/${folder}/${direction}`, {
          kind: "effect",
          name,
          image: `${direction}.png`,
          ...(hasDir && { direction }),
          ...(form && { form }),
        }),
      ),
    ),
    ...Object.entries(effectAtlases).flatMap(([path, name]) =>
      frames(`resources/effect/${path}`, { kind: "effect", name, image: `${path.split("/")[1]}.png` }),
    ),
    ...(["glow", "streak", "smoke"] as const).flatMap(particle),
    { job: "battleNumbers", data: null, files: [battleNumbers[0]] },
    compressed(battleNumbers[0]),
    { job: "dropIcons", data: null, files: [dropIcons[0]] },
    compressed(dropIcons[0]),
    ...(["shadow", "cloud"] as const).map((name) => ({
      job: "ground",
      data: { name },
      files: [`resources/batch_image/${name}.png`],
    })),
  ];
}

/** The block of a map is no file of the game: it comes with the start-up file. */
export const mapBlockFile = (id: number): string => `maps/${id}.block`;

function mapFiles(id: number): Recipe[] {
  const { columns = 0, rows = 0 } = maps[id] ?? {};
  const [across, down] = [(columns * 32) / tileSize, (rows * cellHeight) / tileSize];
  const folder = `resources/map/${id}`;
  const numbered = (count: number): number[] => Array.from({ length: count }, (_, i) => i);
  const tiles = (row: TilesJob["row"], files: readonly string[]): Recipe => ({
    job: "mapTiles",
    data: { id, row },
    files,
  });
  return [
    { job: "mapBlock", data: { id }, files: [mapBlockFile(id)] },
    ...numbered(down).map((row) =>
      tiles(
        row,
        numbered(across).map((column) => `${folder}/main/${row}_${column}.jpg`),
      ),
    ),
    tiles("small", [`${folder}/small.jpg`]),
    {
      job: "mapBackground",
      data: null,
      files: numbered(BACKGROUND.rows).flatMap((row) =>
        numbered(BACKGROUND.columns).map((column) => `${folder}/bg/${row}_${column}.jpg`),
      ),
    },
  ];
}

const characterFiles = (folder: string, character: Character): Recipe[] =>
  Object.keys(movements[character.kind]).flatMap((file) =>
    (file.startsWith("show") ? IN_WINDOWS : DIRECTIONS).flatMap((direction) => {
      const image = `${file}_${direction}.png`;
      return frames(`resources/charactor/${folder}/${file}/${file}_${direction}`, {
        kind: "character",
        character,
        file,
        direction,
        image,
      });
    }),
  );

function portrait(folder: string, name: string): Recipe[] {
  const picture = `resources/icon/${folder}.png`;
  return [{ job: "portrait", data: { name }, files: [picture] }, compressed(picture)];
}

const particle = (name: ParticleJob["name"]): Recipe[] => {
  const picture = `resources/particle/${name}.png`;
  return [{ job: "particle", data: { name }, files: [picture] }, compressed(picture)];
};

function frames(path: string, data: FramesJob): Recipe[] {
  const page = `${path}.png`;
  const drawn: Recipe = { job: "frames", data, files: [`${path}.atlas`, page] };
  const form = data.kind === "effect" ? data.form : undefined;
  if (!form) return [drawn];
  const more: Recipe =
    form === "packed"
      ? { job: "packed", data: null, files: [`${path}.kfc`], source: `${path}.ktx` }
      : { job: "desktop", data: null, files: [`${path}.ktxpc`], source: page };
  return [drawn, compressed(page), more];
}
