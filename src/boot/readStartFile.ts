import { decode } from "@msgpack/msgpack";
import { unzlibSync } from "fflate";
import { ByteReader } from "../utils/ByteReader";

/** Everything that the client needs before the first scene. */
export interface StartFile {
  readonly shaders: ReadonlyMap<string, string>;
  /** Parsed JSON files by their paths. */
  readonly files: ReadonlyMap<string, unknown>;
  /** A block for every map, by its resource id. */
  readonly maps: ReadonlyMap<string, Uint8Array>;
  /** JSON text: in which order the parts of a role are drawn. */
  readonly avatars: string;
  /** Null when the file has none. */
  readonly words: readonly string[] | null;
}

export function readStartFile(bytes: ArrayBuffer): StartFile {
  const reader = new ByteReader(new Uint8Array(bytes));
  const list = <T>(count: number, value: () => T): Map<string, T> =>
    new Map(Array.from({ length: count }, () => [reader.shortText(), value()]));
  const shaders = list(reader.u8(), () => reader.longText());
  const files = list(reader.u16(), () => JSON.parse(reader.longText()) as unknown);
  const maps = list(reader.u16(), () => reader.block());
  const avatars = reader.longText();
  const packed = reader.left > 0 ? reader.block() : new Uint8Array();
  const words = packed.length > 0 ? (decode(unzlibSync(packed)) as readonly string[]) : null;
  return { shaders, files, maps, avatars, words };
}
