import { PlatParams } from "../platform/PlatParams";

/** After this many failures a file waits before it is asked for again. */
const PATIENT_AFTER = 3;
const PATIENCE_MS = 1000;
const SILENCE_MS = 60_000;

export interface DownloadFrom {
  readonly first: string;
  /** The host of all further attempts. */
  readonly later: string;
  /** The file's name there, with its version; the plain path without one. */
  readonly name?: string;
  /** Past the browser's own copy. */
  readonly anew?: boolean;
}

/** Gets one file: from its own host first, then from the backup until no attempt is left. */
export class Download {
  private attempt = new AbortController();
  private isCancelled = false;

  constructor(
    readonly path: string,
    private readonly from: DownloadFrom,
  ) {}

  /** Null when no host has the file, or when nobody wants it any more. */
  async run(attempts: number): Promise<ArrayBuffer | null> {
    const { first, later, name = this.path } = this.from;
    for (let failures = 0; !this.isCancelled; ) {
      try {
        const data = await this.fetch((failures === 0 ? first : later) + name);
        if (!this.isCancelled) return data;
      } catch (error) {
        if (this.isCancelled) return null;
        const left = attempts - ++failures;
        if (left <= 0) {
          console.warn("no host has", this.path, error);
          return null;
        }
        PlatParams.recordStep(30042, `${this.path}_${left}`);
        if (failures >= PATIENT_AFTER) await new Promise((over) => setTimeout(over, PATIENCE_MS));
      }
    }
    return null;
  }

  cancel(): void {
    this.isCancelled = true;
    this.attempt.abort();
  }

  /** A host that falls silent counts as one that fails. */
  private async fetch(address: string): Promise<ArrayBuffer> {
    const attempt = new AbortController();
    this.attempt = attempt;
    const giveUp = (): void => attempt.abort(new Error(`${address}: silent for ${SILENCE_MS} ms`));
    let silence = setTimeout(giveUp, SILENCE_MS);
    try {
      const answer = await fetch(address, { signal: attempt.signal, cache: this.from.anew ? "reload" : "default" });
      if (!answer.ok || !answer.body) throw new Error(`${address}: ${answer.status}`);
      const pieces: Uint8Array<ArrayBuffer>[] = [];
      const reader = answer.body.getReader();
      for (let piece = await reader.read(); !piece.done; piece = await reader.read()) {
        clearTimeout(silence);
        silence = setTimeout(giveUp, SILENCE_MS);
        pieces.push(piece.value);
      }
      return join(pieces);
    } finally {
      clearTimeout(silence);
    }
  }
}

function join(pieces: readonly Uint8Array<ArrayBuffer>[]): ArrayBuffer {
  const [only] = pieces;
  if (only && pieces.length === 1 && only.byteLength === only.buffer.byteLength) return only.buffer;
  const whole = new Uint8Array(pieces.reduce((size, { length }) => size + length, 0));
  let at = 0;
  for (const piece of pieces) {
    whole.set(piece, at);
    at += piece.length;
  }
  return whole.buffer;
}
