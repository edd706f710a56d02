/** What main thread and worker say to each other: small records whose buffers travel beside them. */

export const INFLATE = 1;
/**
 * Also what readTo falls back to when the value that arrives isn't INFLATE.
 */
export const BY_KIND = 0;

/** How a loaded file is unpacked: by its kind, or as a zlib stream. */
export type Uncompress = typeof BY_KIND | typeof INFLATE;

/**
 * The list that makes up one message. pack puts an entry for the encoded commands in front, so for
 * the first buffer push answers 2 and its place is 1, which keeps 0 free to mean none. Starting
 * from an empty list, the first buffer would get place 0 and be lost on reading.
 */
type Buffers = (ArrayBuffer | Uint8Array)[];

/**
 * The values travel without names, so writeTo must list them in the order in which the class's
 * readTo takes them apart.
 */
export interface Command {
  readonly opcode: number;
  /** Answers the command's own values and adds its buffers to the list that is posted. */
  writeTo(buffers: Buffers): readonly unknown[];
}

export interface CommandClass<T extends Command = Command> {
  readonly opcode: number;
  /** Makes the command from its values and the buffers that came with it. */
  readTo(tuple: readonly unknown[], buffers: Buffers): T;
}

/** A buffer's place in the list; 0 stands for none. */
const put = (buffer: ArrayBuffer | null, buffers: Buffers): number => (buffer ? buffers.push(buffer) - 1 : 0);
/**
 * A place beyond the end of the list gives null, just as 0 does.
 */
const take = (place: unknown, buffers: Buffers): ArrayBuffer | null =>
  place ? ((buffers[place as number] as ArrayBuffer | undefined) ?? null) : null;

export class InitCommand implements Command {
  static readonly opcode = 1;
  /**
   * pack writes this number in front of the values, and unpack finds the class by it alone, so no
   * two commands may share one.
   */
  readonly opcode = InitCommand.opcode;

  constructor(
    readonly enableCache: boolean,
    readonly enableCheck: boolean,
    readonly host: string,
  ) {}

  static readTo([enableCache, enableCheck, host]: readonly unknown[]): InitCommand {
    // Only true itself switches a setting on; a value that is absent or of another type counts as
    // false.
    return new InitCommand(enableCache === true, enableCheck === true, `${host}`);
  }

  writeTo(): readonly unknown[] {
    return [this.enableCache, this.enableCheck, this.host];
  }
}

export class InitCompleteCommand implements Command {
  static readonly opcode = 2;
  readonly opcode = InitCompleteCommand.opcode;

  /** 0 is success. */
  constructor(readonly status: number) {}

  static readTo([status]: readonly unknown[]): InitCompleteCommand {
    return new InitCompleteCommand(Number(status));
  }

  writeTo(): readonly unknown[] {
    return [this.status];
  }
}

export class LoadCommand implements Command {
  static readonly opcode = 3;
  readonly opcode = LoadCommand.opcode;

  constructor(
    readonly url: string,
    readonly uncompress: Uncompress,
  ) {}

  static readTo([url, uncompress]: readonly unknown[]): LoadCommand {
    return new LoadCommand(`${url}`, uncompress === INFLATE ? INFLATE : BY_KIND);
  }

  writeTo(): readonly unknown[] {
    return [this.url, this.uncompress];
  }
}

export class LoadCompleteCommand implements Command {
  static readonly opcode = 4;
  readonly opcode = LoadCompleteCommand.opcode;

  /** 200 and 0 are success. */
  constructor(
    readonly url: string,
    readonly status: number,
    readonly bytes: ArrayBuffer | null,
  ) {}

  static readTo([url, status, bytes]: readonly unknown[], buffers: Buffers): LoadCompleteCommand {
    return new LoadCompleteCommand(`${url}`, Number(status), take(bytes, buffers));
  }

  writeTo(buffers: Buffers): readonly unknown[] {
    return [this.url, this.status, put(this.bytes, buffers)];
  }
}

export class DecodeCommand implements Command {
  static readonly opcode = 5;
  readonly opcode = DecodeCommand.opcode;

  constructor(
    readonly url: string,
    readonly uncompress: Uncompress,
    readonly content: readonly (ArrayBuffer | null)[],
  ) {}

  static readTo([url, uncompress, content]: readonly unknown[], buffers: Buffers): DecodeCommand {
    // Anything but a list is read as no content at all.
    const places = Array.isArray(content) ? content : [];
    const how = uncompress === INFLATE ? INFLATE : BY_KIND;
    return new DecodeCommand(
      `${url}`,
      how,
      places.map((place) => take(place, buffers)),
    );
  }

  writeTo(buffers: Buffers): readonly unknown[] {
    // A null buffer still takes its position, as place 0, so content keeps its length and order on
    // the way.
    return [this.url, this.uncompress, this.content.map((buffer) => put(buffer, buffers))];
  }
}

/**
 * Null bytes say that the file couldn't be unpacked; ForwardActor then fetches it once more or
 * answers with 404.
 */
export class DecodeCompleteCommand implements Command {
  static readonly opcode = 6;
  readonly opcode = DecodeCompleteCommand.opcode;

  constructor(
    readonly url: string,
    readonly bytes: ArrayBuffer | null,
  ) {}

  static readTo([url, bytes]: readonly unknown[], buffers: Buffers): DecodeCompleteCommand {
    return new DecodeCompleteCommand(`${url}`, take(bytes, buffers));
  }

  writeTo(buffers: Buffers): readonly unknown[] {
    return [this.url, put(this.bytes, buffers)];
  }
}
