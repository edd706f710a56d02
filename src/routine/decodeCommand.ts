import { type DecodeCommand, DecodeCompleteCommand, INFLATE } from "../base/background/commands";
import { FileDecodeSystem } from "./FileDecodeSystem";

/** Unpacks what a command brings. A file that can't be read is answered too, without bytes: somebody waits for it. */
export function decodeCommand(command: DecodeCommand): DecodeCompleteCommand {
  let bytes: ArrayBuffer | null = null;
  try {
    bytes = decode(command);
  } catch (error) {
    console.error("decoding", command.url, error);
  }
  return new DecodeCompleteCommand(command.url, bytes);
}

function decode({ url, uncompress, content: [first, second] }: DecodeCommand): ArrayBuffer | null {
  if (!first) return null;
  if (uncompress === INFLATE) return FileDecodeSystem.inflateBuffer(first);
  if (/\.(png|jpg)$/i.test(url)) return FileDecodeSystem.decodeImage(first);
  if (!/\.til$/i.test(url)) return null;
  // The two parts of a tile may have been taken apart already.
  const tile = second
    ? { picture: new Uint8Array(first), alpha: new Uint8Array(second) }
    : FileDecodeSystem.splitTile(first);
  return FileDecodeSystem.decodeImage(tile.picture, new Uint8Array(FileDecodeSystem.inflateBuffer(tile.alpha)));
}
