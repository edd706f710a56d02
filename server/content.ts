import { backgroundFiles } from "../content/background";
import { drawingOrders } from "../content/characters";
import { maps } from "../content/maps";
import appInfo from "../content/package/res/appinfo.json";
import { words } from "../content/words";
import { configStore } from "../src/base/config/ConfigStore";
import { ContentStore } from "../tools/content/ContentStore";
import { collectPictures } from "../tools/content/collectPictures";
import { loadLayouts } from "../tools/content/loadLayouts";
import { namedModels, namedPictures } from "../tools/content/namedPictures";
import { soundFile } from "../tools/content/sounds";
import { mapBlockFile, worldRecipes } from "../tools/content/worldRecipes";
import { buildBundles } from "../tools/tables/build";
import { particleFiles } from "./particleFiles";
import { takeMaps } from "./scene/maps";
import { shaderTexts, startFile } from "./startFile";
import { versionOf, versionTable } from "./versions";

/** Answers the game's files by their paths. */
export interface GameFiles {
  read(path: string): Promise<Uint8Array | undefined>;
  /** Makes what nobody has asked for yet, so that it is there at once when somebody does. */
  makeAhead(): void;
  close(): Promise<void>;
}

/** What the login screen loads before the game's own version table is there. */
const LOGIN_FILES = /^(datas|detail|login_\w+|res\/atlas|resources\/batch_image)\/|^atlas\//;

async function mapBlocks(pictures: ContentStore): Promise<Map<number, Uint8Array>> {
  const ids = Object.keys(maps).map(Number);
  const blocks = await Promise.all(ids.map(async (id) => [id, await pictures.read(mapBlockFile(id))] as const));
  return new Map(blocks.flatMap(([id, block]) => (block ? [[id, block] as const] : [])));
}

/** Everything that the game can load: tables, shaders, sounds and drawn pictures. */
export async function openContent(): Promise<GameFiles> {
  const tables = await buildBundles();
  // The game server goes by the same rows as the client.
  for (const bundle of tables.values()) configStore.loadBundle(bundle);
  const ready = new Map([...tables].map(([name, bytes]) => [`datas/${name}`, bytes]));
  for (const [path, text] of await shaderTexts()) ready.set(path, new TextEncoder().encode(text));
  for (const [path, bytes] of await particleFiles()) ready.set(path, bytes);

  const models = await namedModels();
  const pictures = new ContentStore(await collectPictures(await loadLayouts(), await namedPictures()), (hashes) =>
    worldRecipes(hashes, models),
  );
  const blocks = await mapBlocks(pictures);
  // The game server walks on the same cells.
  takeMaps(blocks);
  const files = new Map([["res/loadres.json", JSON.stringify(backgroundFiles)]]);
  ready.set("datas/all.obj", await startFile({ files, maps: blocks, sort: drawingOrders, words }));
  const versions = [
    ...[...ready].map(([path, bytes]) => [path, versionOf(bytes)] as const),
    ...pictures.files().map(({ path, version }) => [path, version] as const),
  ];
  const table = versionTable(versions);
  const early = versions.filter(([path]) => LOGIN_FILES.test(path));
  const json = (value: object): Uint8Array => new TextEncoder().encode(JSON.stringify(value));
  ready.set("login_v.json", json(Object.fromEntries(early)));
  ready.set("gameinfo.json", json({ version: appInfo.version }));
  ready.set("version.bin", table);
  ready.set("files/version.bin", table);
  return {
    read: async (path) => ready.get(path) ?? soundFile(path) ?? pictures.read(path),
    makeAhead: () => void pictures.drawAll(),
    close: () => pictures.close(),
  };
}
