/*
 * Lists the recipes for the files of the world, from maps and characters to effects, particles and
 * ground pictures. Nothing is drawn here: a recipe names a job, the data it gets and the files it
 * yields. modelsOf joins the models of the feature rules with those that tables name, and
 * characterFiles and portrait turn them into recipes. Models and effects carry a code hash in
 * their data, so a different hash makes different data. Where a picture also needs its ".ktx",
 * `compressed` adds a recipe that starts from the picture.
 */
import { join } from "node:path";
import { battleNumbers } from "../../content/battleNumbers";
import { movementsOf } from "../../content/characters";
import { dropIcons } from "../../content/dropIcons";
import { effectAtlases, effectFolders } from "../../content/effects";
import { maps } from "../../content/maps";
import { cellHeight, tileSize } from "../look/world/map";
import type { CodeHash } from "./codeHash";
import { codesOf, FeatureRules, look } from "./FeatureRules";
import type { CharacterJob } from "./jobs/character";
import type { EffectJob } from "./jobs/effect";
import type { TilesJob } from "./jobs/mapTiles";
import type { ParticleJob } from "./jobs/particle";
import type { ModelCode } from "./loadModel";
import { compressed, type Recipe } from "./recipes";

/** The west side is the east side mirrored. */
const DIRECTIONS = [2, 3, 6, 9, 8] as const;
/**
 * Movements shown in windows have this one direction instead of five.
 */
const IN_WINDOWS = [3] as const;
const SOUTH = [2] as const;
const BACKGROUND = { columns: 4, rows: 3 };

/** What makes the files of the world; `named` are the models that tables speak of. */
export function worldRecipes(hashes: CodeHash, named: readonly string[] = []): Recipe[] {
  const effect = (name: string): string => hashes.ofText(join(look, "world/effects.ts"), `effects.${name}`);
  // An effect folder that ends in "_" is the start of a file name: "a/b_" with direction 2 gives
  // "a/b_2" and the image "b_2.png", while "a/b" gives "a/b/2" and "2.png".
  return [
    ...Object.keys(maps).flatMap((id) => mapFiles(Number(id))),
    ...modelsOf(hashes, named).flatMap((model) => [
      ...characterFiles(model),
      ...(model.path.startsWith("monster/") ? portrait(model) : []),
    ]),
    ...Object.entries(effectFolders).flatMap(([folder, { name, hasDir, form }]) =>
      (hasDir ? DIRECTIONS : SOUTH).flatMap((direction) =>
        effectFiles(`resources/effect/${folder}${folder.endsWith("_") ? "" : "/"}${direction}`, {
          name,
          code: effect(name),
          image: `${folder.endsWith("_") ? folder.slice(folder.lastIndexOf("/") + 1) : ""}${direction}.png`,
          ...(hasDir && { direction }),
          ...(form && { form }),
        }),
      ),
    ),
    ...Object.entries(effectAtlases).flatMap(([path, name]) =>
      effectFiles(`resources/effect/${path}`, { name, code: effect(name), image: `${path.split("/")[1]}.png` }),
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
  // A number without a map has no columns and rows, and so gets no recipes for its tile rows.
  const { columns = 0, rows = 0 } = maps[id] ?? {};
  // Cells are counted into tiles: were tileSize 256, 40 columns would make 40 * 32 / 256 = 5 tiles
  // across. The sides should come out whole, as `numbered` drops a fraction.
  const [across, down] = [(columns * 32) / tileSize, (rows * cellHeight) / tileSize];
  const folder = `resources/map/${id}`;
  const numbered = (count: number): number[] => Array.from({ length: count }, (_, i) => i);
  // One recipe makes a whole row of tiles, its files in the order of the columns; "small" stands
  // in the place of a row number for the small picture.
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

/** The models that features draw, and those that only a table names: they look like others of their kind. */
function modelsOf(hashes: CodeHash, named: readonly string[]): ModelCode[] {
  const rules = new FeatureRules(join(look, "models"));
  const codeOf = codesOf(hashes);
  // Names with "*" are patterns and no paths of models, so they serve only to find a rule. The set
  // keeps a model that both sides name from getting its recipes twice.
  const paths = new Set([...rules.names.filter((name) => !name.includes("*")), ...named]);
  return [...paths].flatMap((path) => {
    const rule = rules.of(path);
    // An unknown model is reported and left out; the others still get their recipes.
    if (!rule) console.error(`there are no models like ${path}`);
    return rule ? [{ path, file: rule.file, name: rule.name, code: codeOf(rule) }] : [];
  });
}

/**
 * The movement's name is both folder and start of the file: "std" of "monster/1" in direction 2
 * lies at "monster/1/std/std_2", as an atlas with its page.
 */
const characterFiles = (model: ModelCode): Recipe[] =>
  Object.entries(movementsOf(model.path)).flatMap(([file, movement]) => {
    const inWindow = file.startsWith("show");
    return (inWindow ? IN_WINDOWS : DIRECTIONS).map((direction) => {
      const path = `resources/charactor/${model.path}/${file}/${file}_${direction}`;
      const data: CharacterJob = { model, movement, inWindow, direction, image: `${file}_${direction}.png` };
      return { job: "character", data, files: [`${path}.atlas`, `${path}.png`] };
    });
  });

function portrait(model: ModelCode): Recipe[] {
  // The model's path is kept below the icon folder, so "monster/1" becomes
  // "resources/icon/monster/1.png".
  const picture = `resources/icon/${model.path}.png`;
  return [{ job: "portrait", data: model, files: [picture] }, compressed(picture)];
}

const particle = (name: ParticleJob["name"]): Recipe[] => {
  const picture = `resources/particle/${name}.png`;
  return [{ job: "particle", data: { name }, files: [picture] }, compressed(picture)];
};

function effectFiles(path: string, data: EffectJob): Recipe[] {
  const page = `${path}.png`;
  const drawn: Recipe = { job: "effect", data, files: [`${path}.atlas`, page] };
  // Without a form, the atlas and its page are enough.
  if (!data.form) return [drawn];
  // With a form, a third recipe follows. "packed" starts from the ".ktx" that the recipe before it
  // makes, the other form from the page itself, so the file names must match across the three.
  const more: Recipe =
    data.form === "packed"
      ? { job: "packed", data: null, files: [`${path}.kfc`], source: `${path}.ktx` }
      : { job: "desktop", data: null, files: [`${path}.ktxpc`], source: page };
  return [drawn, compressed(page), more];
}
