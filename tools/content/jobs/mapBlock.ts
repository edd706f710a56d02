import { mapBlock } from "../worldMap";

/** What the game must know of a map. */
export default ({ id }: { readonly id: number }): Uint8Array[] => [mapBlock(id)];
