import { createHash } from "node:crypto";
import { zlibSync } from "fflate";
import { ByteWriter } from "../tools/tables/ByteWriter";

/** Changes with every change of the bytes. */
export const versionOf = (bytes: Uint8Array | string): string =>
  createHash("sha256").update(bytes).digest("hex").slice(0, 8);

/** The version table: every file with its version, then what takes the place of files under review. */
export function versionTable(files: readonly (readonly [path: string, version: string])[]): Uint8Array {
  const writer = new ByteWriter();
  writer.u32(files.length);
  for (const [path, version] of files) {
    writer.shortText(path);
    writer.shortText(version);
  }
  writer.u16(0);
  writer.u16(0);
  return zlibSync(writer.done());
}
