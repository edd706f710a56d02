import { zlibSync } from "fflate";

/** The same file in a zlib stream. */
export default (_: null, source: Uint8Array): Uint8Array[] => [zlibSync(source)];
