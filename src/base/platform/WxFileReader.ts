/*
 * Reads files through the host's device interface, whole or as one row given by a packed row
 * index. Each read runs inside attempt, so a missing interface or a failed read is logged and
 * answers null. The reads take a path on the device and don't consult the URL map; a URL has to go
 * through getNativeFile first.
 */
import { attempt, deviceFiles, getRowIndex, rangeOf } from "./deviceFiles";

/** Reads downloaded files that lie on the device of a mini-game host, whole or row by row. */
export class WxFileReader {
  private static _instance: WxFileReader | null = null;

  static getInstance(): WxFileReader {
    WxFileReader._instance ??= new WxFileReader();
    return WxFileReader._instance;
  }

  readonly getRowIndex = getRowIndex;
  private readonly nativeFiles = new Map<string, string>();

  /** Notes where the file of a URL lies. */
  addNativeFile(url: string, nativeFile: string): void {
    this.nativeFiles.set(url, nativeFile);
  }

  getNativeFile(url: string): string | undefined {
    return this.nativeFiles.get(url);
  }

  getRowData(nativeFile: string, rowIndex: number): Uint8Array | null {
    return attempt("WxFileReader getRowData:", () => {
      // Hex carries any byte unchanged, where utf8 decoding could alter it. Two digits make one
      // byte: "00ff7f" becomes 0, 255, 127, and an empty answer becomes an empty array.
      const digits = deviceFiles().readText(nativeFile, "hex", ...rangeOf(rowIndex));
      return Uint8Array.from(digits.match(/../g) ?? [], (pair) => Number.parseInt(pair, 16));
    });
  }

  getRowStringData(nativeFile: string, rowIndex: number): string | null {
    return attempt("WxFileReader getRowStringData:", () =>
      deviceFiles().readText(nativeFile, "utf8", ...rangeOf(rowIndex)),
    );
  }

  getData(nativeFile: string): ArrayBuffer | null {
    return attempt("WxFileReader getData:", () => deviceFiles().readBytes(nativeFile));
  }

  getStringData(nativeFile: string): string | null {
    return attempt("WxFileReader getStringData:", () => deviceFiles().readText(nativeFile, "utf8"));
  }
}
