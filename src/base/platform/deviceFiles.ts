/** How a mini-game host reads the files of the device. All of it throws when a file can't be read. */
export interface DeviceFiles {
  /** The whole file, or so many bytes from a position on. */
  readBytes(path: string): ArrayBuffer;
  readText(path: string, encoding: "utf8" | "hex", position?: number, length?: number): string;
  /** Read-only; answers a descriptor for `readAt`. */
  open(path: string): number;
  readAt(descriptor: number, position: number, length: number): ArrayBuffer;
}

/** Set by the entry glue of the host; a browser has none. */
export const device: { files: DeviceFiles | null } = { files: null };

export function deviceFiles(): DeviceFiles {
  if (!device.files) throw new Error("this host has no device files");
  return device.files;
}

const LONGEST_FILE = 50_000_000;

/** One number for a row's place in a file. The row must start before byte 50,000,000. */
export const getRowIndex = (position: number, length: number): number => length * LONGEST_FILE + position;

export const rangeOf = (rowIndex: number): [position: number, length: number] => [
  rowIndex % LONGEST_FILE,
  Math.floor(rowIndex / LONGEST_FILE),
];

/** A read that fails is logged and answers nothing. */
export function attempt<T>(what: string, read: () => T): T | null {
  try {
    return read();
  } catch (error) {
    console.error(what, error);
    return null;
  }
}
