import { mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { relative } from "node:path";
import { gzipSync } from "node:zlib";
import type { Plugin, Rolldown } from "vite";

type Chunk = Rolldown.OutputChunk;

/** A download that the player waits for: an entry and all that it imports before it can begin. */
export interface Download {
  readonly name: string;
  /** The module that it begins with. */
  readonly entry: string;
  /** What the player has by then. */
  readonly after?: string;
  /** Compressed, in KB. */
  readonly most: number;
}

/** What was in each download when it last kept its limit, by module, in bytes of code. */
const KEPT = ".cache/firstDownload.json";
const NAMED = 20;

type Sizes = Readonly<Record<string, number>>;

/** Fails the build when the player would wait for more than was agreed, and names what came in. */
export function limitDownloads(downloads: readonly Download[]): Plugin {
  return {
    name: "first-download",
    apply: "build",
    generateBundle(_, bundle) {
      const chunks = Object.values(bundle).filter((file): file is Chunk => file.type === "chunk");
      const kept = readKept();
      for (const { name, entry, after, most } of downloads) {
        const there = after ? chunksOf(chunks, after) : new Set<Chunk>();
        const waited = [...chunksOf(chunks, entry)].filter((chunk) => !there.has(chunk));
        const size = waited.reduce((sum, { code }) => sum + gzipSync(code).length, 0) / 1024;
        const sizes = modulesOf(waited);
        if (size > most) this.error(tooLarge(name, size, most, cameIn(sizes, kept[name] ?? {})));
        kept[name] = sizes;
      }
      mkdirSync(".cache", { recursive: true });
      writeFileSync(KEPT, JSON.stringify(kept));
    },
  };
}

function chunksOf(chunks: readonly Chunk[], entry: string): Set<Chunk> {
  const first = chunks.find(({ facadeModuleId }) => facadeModuleId?.endsWith(entry));
  if (!first) throw new Error(`no download begins with ${entry}`);
  const found = new Set([first]);
  for (const { imports } of found) {
    for (const chunk of chunks) if (imports.includes(chunk.fileName)) found.add(chunk);
  }
  return found;
}

function modulesOf(chunks: readonly Chunk[]): Sizes {
  const modules = chunks.flatMap((chunk) => Object.entries(chunk.modules));
  return Object.fromEntries(modules.map(([id, { renderedLength }]) => [relative(".", id), renderedLength]));
}

/** The modules that have grown or are new, the largest first. */
function cameIn(sizes: Sizes, before: Sizes): readonly string[] {
  return Object.entries(sizes)
    .map(([id, size]) => [id, size - (before[id] ?? 0)] as const)
    .filter(([, more]) => more > 0)
    .sort(([, a], [, b]) => b - a)
    .slice(0, NAMED)
    .map(([id, more]) => `  ${(more / 1024).toFixed(1)} KB  ${id}`);
}

const tooLarge = (name: string, size: number, most: number, what: readonly string[]): string =>
  `The ${name} has ${size.toFixed(0)} KB to load, ${most} are agreed. What came in, before compressing:
${what.join("\n")}
Views belong behind \`() => import("./View")\` in a feature.ts; models and controllers import no view.`;

function readKept(): Record<string, Sizes> {
  try {
    return JSON.parse(readFileSync(KEPT, "utf8"));
  } catch {
    return {};
  }
}
