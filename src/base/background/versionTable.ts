import { unzlibSync } from "fflate";
import { ByteReader } from "../../utils/ByteReader";

/** Which files the CDN holds, in which version. */
export interface VersionTable {
  readonly versions: ReadonlyMap<string, string>;
  /** What takes the place of a file while the client is under review. */
  readonly substitutes: ReadonlyMap<string, string>;
}

export function readVersionTable(packed: ArrayBuffer): VersionTable {
  const reader = new ByteReader(unzlibSync(new Uint8Array(packed)));
  const pairs = (count: number): Map<string, string> =>
    new Map(Array.from({ length: count }, () => [reader.shortText(), reader.shortText()]));
  const versions = pairs(reader.u32());
  // A second list was planned here and is always empty.
  reader.u16();
  return { versions, substitutes: pairs(reader.u16()) };
}
