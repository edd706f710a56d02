import { createHash } from "node:crypto";
import { existsSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";

/** A hash of a module's source and of all project modules that it imports. */
export function codeHash(file: string): string {
  const hash = createHash("sha256");
  const seen = new Set<string>();
  const take = (path: string): void => {
    if (seen.has(path)) return;
    seen.add(path);
    const source = readFileSync(path, "utf8");
    hash.update(source);
    for (const [, from = ""] of source.matchAll(/^(?:import|export|\}) [^;]*?from "(\.[^"]+)";$/gm)) {
      const base = join(dirname(path), from.replace(/\.js$/, ""));
      take([`${base}.ts`, join(base, "index.ts")].find(existsSync) ?? base);
    }
  };
  take(file);
  return hash.digest("hex");
}
