/*
 * Reads tables by name from one folder, either through descriptors that stay open or by path.
 * initFile has to name the folder before the first read. With useFD on, rows go through readOpen,
 * which falls back to the path when a table can't be opened; a failed read is logged and answers
 * null.
 */
import { attempt, deviceFiles, getRowIndex, rangeOf } from "./deviceFiles";

/** Reads configuration tables that lie on the device of a mini-game host, one file each in a folder. */
export class WxZipReader {
  /** Keeps the files open instead of naming them at each read. */
  static useFD = false;
  /** How long each table's file is; reads of a whole open file need it. */
  static tableLength: Readonly<Record<string, number>> = {};
  static readonly getRowIndex = getRowIndex;
  private static folder = "";
  private static readonly descriptors = new Map<string, number>();

  static initFile(folder: string): void {
    WxZipReader.folder = folder;
    // Descriptors are kept by table name alone, so an old one would read the same table from the
    // previous folder.
    WxZipReader.descriptors.clear();
  }

  static getFileFd(tableName: string): number | null {
    const { descriptors } = WxZipReader;
    const known = descriptors.get(tableName);
    // Compared with undefined because 0 would also be a descriptor.
    if (known !== undefined) return known;
    const opened = attempt("WxZipReader getFileFd:", () => deviceFiles().open(WxZipReader.pathOf(tableName)));
    // A failed open isn't remembered, so the next read of that table tries again. The log shows
    // how many tables are open, and which.
    if (opened === null) console.error(descriptors.size, [...descriptors.keys()]);
    else descriptors.set(tableName, opened);
    return opened;
  }

  static getRowStringData(tableName: string, rowIndex: number): string | null {
    const [position, length] = rangeOf(rowIndex);
    return attempt("WxZipReader getRowStringData:", () => {
      // Null here means that useFD is off or the open failed, and the path is used. An error in
      // readAt itself goes to the outer attempt and ends in null without a second try.
      const bytes = WxZipReader.readOpen(tableName, position, length);
      return bytes
        ? new TextDecoder().decode(bytes)
        : deviceFiles().readText(WxZipReader.pathOf(tableName), "utf8", position, length);
    });
  }

  static getData(tableName: string): ArrayBuffer | null {
    return attempt("WxZipReader getData:", () => {
      const length = WxZipReader.tableLength[tableName];
      // A table without a known length is read by its path even when useFD is on.
      const bytes = length === undefined ? null : WxZipReader.readOpen(tableName, 0, length);
      return bytes ?? deviceFiles().readBytes(WxZipReader.pathOf(tableName));
    });
  }

  static getStringData(tableName: string): string | null {
    return attempt("WxZipReader getStringData:", () => deviceFiles().readText(WxZipReader.pathOf(tableName), "utf8"));
  }

  private static pathOf(tableName: string): string {
    return `${WxZipReader.folder}/${tableName}`;
  }

  private static readOpen(tableName: string, position: number, length: number): ArrayBuffer | null {
    const descriptor = WxZipReader.useFD ? WxZipReader.getFileFd(tableName) : null;
    return descriptor === null ? null : deviceFiles().readAt(descriptor, position, length);
  }
}
