import { createHash } from "node:crypto";
import { access, readdir, readFile, rm, stat } from "node:fs/promises";
import { join } from "node:path";
import { fileURLToPath } from "node:url";
import { CodeHash } from "./codeHash";
import { Drawings } from "./Drawings";
import { LATER, stepOf } from "./firstSeen";
import { type PictureWish, picturesOf } from "./PictureWish";
import { type Recipe, recipesOf } from "./recipes";
import { Workers } from "./Workers";

interface Entry {
  readonly recipe: Recipe;
  readonly index: number;
  /** Changes with everything that the file depends on. */
  readonly key: string;
}

const days = 24 * 60 * 60 * 1000;

/** The game's drawn files: made when they are first asked for, and kept until something that they depend on changes. */
export class ContentStore {
  private readonly entries = new Map<string, Entry>();
  private readonly underWay = new Map<string, Promise<void>>();
  private readonly workers = new Workers();
  private closed = false;

  constructor(
    wishes: readonly PictureWish[],
    more: (hashes: CodeHash) => readonly Recipe[] = () => [],
    private readonly folder = fileURLToPath(new URL("../../.cache/content", import.meta.url)),
  ) {
    const hashes = new CodeHash();
    const drawings = new Drawings(hashes);
    const codes = new Map<string, string>();
    const pictures = picturesOf(wishes).map((picture) => ({ ...picture, drawing: drawings.of(picture.path) }));
    for (const recipe of [...recipesOf(pictures), ...more(hashes)]) {
      const { job, data, files, source } = recipe;
      const code = codes.get(job) ?? hashes.of(fileURLToPath(new URL(`./jobs/${job}.ts`, import.meta.url)));
      codes.set(job, code);
      const before = source && this.entries.get(source);
      const key = createHash("sha256")
        .update(JSON.stringify([code, data, before && [before.key, before.index]]))
        .digest("hex")
        .slice(0, 32);
      for (const [index, path] of files.entries()) this.entries.set(path, { recipe, index, key });
    }
  }

  /** Every path that `read` answers, with a version that changes when the file does. */
  files(): { path: string; version: string }[] {
    return [...this.entries].map(([path, { key }]) => ({ path, version: key.slice(0, 8) }));
  }

  /** The bytes of a game file such as "res/atlas/common.png"; nothing when the game has no such file. */
  async read(path: string): Promise<Uint8Array | undefined> {
    const entry = this.entries.get(path);
    if (!entry) return undefined;
    await this.make(entry);
    return readFile(this.fileOf(entry));
  }

  /** Draws what is still missing. What is asked for meanwhile goes first. */
  async drawAll(): Promise<void> {
    const paths = [...this.entries].flatMap(([path, { index }]) => (index === 0 ? [path] : []));
    const soon = paths.filter((path) => stepOf(path) < LATER).sort((a, b) => stepOf(a) - stepOf(b));
    // The player's browser needs a core or two.
    await this.drawEach(soon, Math.max(1, this.workers.count - 2));
    // Quietly now: the game is being played.
    await this.drawEach(paths, Math.ceil(this.workers.count / 4));
    await this.workers.rest();
    await this.forget();
  }

  close(): Promise<void> {
    this.closed = true;
    return this.workers.close();
  }

  private async drawEach(paths: string[], threads: number): Promise<void> {
    const drawOn = async (): Promise<void> => {
      for (let path = paths.shift(); path && !this.closed; path = paths.shift()) {
        await this.workers.whenCalm();
        const entry = this.entries.get(path);
        if (entry) await this.make(entry).catch((error) => this.closed || console.error(error));
      }
    };
    await Promise.all(Array.from({ length: threads }, drawOn));
  }

  private fileOf({ key, index }: Entry): string {
    return join(this.folder, key, String(index));
  }

  private make(entry: Entry): Promise<void> {
    const { key } = entry;
    const made = this.underWay.get(key) ?? this.draw(entry).finally(() => this.underWay.delete(key));
    this.underWay.set(key, made);
    return made;
  }

  private async draw(entry: Entry): Promise<void> {
    const { job, data, source, files } = entry.recipe;
    const folder = join(this.folder, entry.key);
    if (await exists(folder)) return;
    const before = source ? this.entries.get(source) : undefined;
    if (before) await this.make(before);
    await this.workers.run({ job, data, source: before && this.fileOf(before), folder }).catch((cause) => {
      throw new Error(`${files[0]} could not be drawn`, { cause });
    });
  }

  /** Clears away what nothing has needed for a week. */
  private async forget(): Promise<void> {
    const current = new Set([...this.entries.values()].map(({ key }) => key));
    for (const name of await readdir(this.folder).catch(() => [])) {
      const path = join(this.folder, name);
      if (!current.has(name) && (await stat(path)).mtimeMs < Date.now() - 7 * days) await rm(path, { recursive: true });
    }
  }
}

const exists = (path: string): Promise<boolean> =>
  access(path).then(
    () => true,
    () => false,
  );
