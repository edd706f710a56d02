import { type DecodeCommand, DecodeCompleteCommand, INFLATE } from "../base/background/commands";
import { decodeJpegByBrowser } from "./browserJpeg";
import { FileDecodeSystem, jpegPixels } from "./FileDecodeSystem";

const PICTURE = /\.(png|jpg)$/i;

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

/** As above, with the browser's help where it has any for workers. */
export async function decodeInWorker(command: DecodeCommand): Promise<DecodeCompleteCommand> {
  const { url, uncompress, content } = command;
  const file = new Uint8Array(content[0] ?? new ArrayBuffer(0));
  if (uncompress === INFLATE || !PICTURE.test(url) || FileDecodeSystem.isPng(file)) return decodeCommand(command);
  try {
    const picture = await decodeJpegByBrowser(file);
    if (picture) return new DecodeCompleteCommand(url, jpegPixels(picture));
  } catch (error) {
    console.warn("the browser can't decode", url, error);
  }
  return decodeCommand(command);
}

function decode({ url, uncompress, content: [first, second] }: DecodeCommand): ArrayBuffer | null {
  if (!first) return null;
  if (uncompress === INFLATE) return FileDecodeSystem.inflateBuffer(first);
  if (PICTURE.test(url)) return FileDecodeSystem.decodeImage(first);
  if (!/\.til$/i.test(url)) return null;
  // The two parts of a tile may have been taken apart already.
  const tile = second
    ? { picture: new Uint8Array(first), alpha: new Uint8Array(second) }
    : FileDecodeSystem.splitTile(first);
  return FileDecodeSystem.decodeImage(tile.picture, new Uint8Array(FileDecodeSystem.inflateBuffer(tile.alpha)));
}
