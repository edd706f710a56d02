import { readdir, readFile } from "node:fs/promises";
import { encode } from "@msgpack/msgpack";
import { zlibSync } from "fflate";
import { ByteWriter } from "../tools/tables/ByteWriter";

const shaders = new URL("../content/shaders/", import.meta.url);

/** What the start-up file brings besides the shaders. */
export interface StartContent {
  /** Files that the loader answers without a download: JSON texts by their paths. */
  readonly files: ReadonlyMap<string, string>;
  /** A block for every map, by its resource id. */
  readonly maps: ReadonlyMap<number, Uint8Array>;
  /** In which order the parts of a role are drawn. */
  readonly sort: readonly object[];
  /** Words that have no place in the chat. */
  readonly words: readonly string[];
}

/** The texts of the game's own shaders, by the paths that ask for them. */
export async function shaderTexts(): Promise<Map<string, string>> {
  const names = await readdir(shaders);
  const texts = await Promise.all(names.map((name) => readFile(new URL(name, shaders), "utf8")));
  return new Map(names.map((name, i) => [`resources/shader/${name}`, texts[i] ?? ""]));
}

/** "datas/all.obj": everything that the client needs before the first scene, in one packed file. */
export async function startFile({ files, maps, sort, words }: StartContent): Promise<Uint8Array> {
  const writer = new ByteWriter();
  const texts = await shaderTexts();
  writer.u8(texts.size);
  for (const [path, text] of texts) {
    writer.shortText(path);
    writer.longText(text);
  }
  writer.u16(files.size);
  for (const [path, text] of files) {
    writer.shortText(path);
    writer.longText(text);
  }
  writer.u16(maps.size);
  for (const [id, block] of maps) {
    writer.shortText(`${id}`);
    writer.block(block);
  }
  writer.longText(JSON.stringify({ sort }));
  writer.block(zlibSync(encode(words)));
  return zlibSync(writer.done());
}
