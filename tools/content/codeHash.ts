import { createHash } from "node:crypto";
import { existsSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";

/** One declaration or statement of a module. */
interface Piece {
  readonly digest: string;
  /** Every word in it: some name other pieces, "icons.sword" only a part of one. */
  readonly words: ReadonlySet<string>;
  /** The entries of a list by their names. */
  readonly parts?: ReadonlyMap<string, Piece>;
}

interface Module {
  readonly declared: ReadonlyMap<string, Piece>;
  /** What runs when the module is loaded. */
  readonly statements: readonly Piece[];
  readonly imported: ReadonlyMap<string, { readonly from: string; readonly name: string }>;
  readonly passedOn: readonly string[];
}

/**
 * Hashes of code that change only with what is really used: a declaration, and all that it refers to in any module of
 * the project. One more brush in a file, a type or a comment changes nothing.
 */
export class CodeHash {
  private readonly modules = new Map<string, Module>();
  private readonly used = new Map<Piece, readonly Piece[]>();

  /** Of what a module exports as `name`. */
  of(file: string, name = "default"): string {
    return this.hash(this.find(file, name));
  }

  /** Of a part of a module's code. */
  ofText(file: string, text: string): string {
    const piece = pieceOf(text);
    return this.hash([piece, ...this.usedBy(piece, file)]);
  }

  private hash(start: readonly Piece[]): string {
    // A set grows while it is walked through.
    const all = new Set(start);
    for (const piece of all) for (const other of this.used.get(piece) ?? []) all.add(other);
    const digests = [...all].map(({ digest }) => digest).sort();
    return createHash("sha256").update(digests.join()).digest("hex");
  }

  /** What a module knows by this name, ready to be followed. */
  private find(file: string, word: string): readonly Piece[] {
    const { declared, statements, imported, passedOn } = this.module(file);
    const [name = "", part] = word.split(".");
    const source = imported.get(name);
    if (source?.name === "*" && part) return this.find(source.from, part);
    if (source) return this.find(source.from, part ? `${source.name}.${part}` : source.name);
    const piece = declared.get(name);
    const own = name === "*" ? [...declared.values()] : piece ? [piece.parts?.get(part ?? "") ?? piece] : [];
    if (own.length > 0) own.push(...statements);
    for (const each of own) this.usedBy(each, file);
    const more = name === "*" || own.length === 0 ? passedOn : [];
    return [...own, ...more.flatMap((from) => this.find(from, word))];
  }

  private usedBy(piece: Piece, file: string): readonly Piece[] {
    const known = this.used.get(piece);
    if (known) return known;
    const found: Piece[] = [];
    this.used.set(piece, found);
    for (const word of piece.words) found.push(...this.find(file, word));
    return found;
  }

  private module(file: string): Module {
    const known = this.modules.get(file) ?? read(file);
    this.modules.set(file, known);
    return known;
  }
}

const pieceOf = (text: string): Piece => ({
  digest: createHash("sha256").update(text.trim()).digest("base64url").slice(0, 16),
  words: new Set(text.match(/[A-Za-z_$][\w$]*(?:\.[A-Za-z_$][\w$]*)?/g)),
});

/** The entries of an object that is written line by line, as `{ name: text }`. */
export const entriesOf = (text: string): (readonly [name: string, text: string])[] =>
  text.split(/^(?: {2}(?=["\w./])|(?=[}\]]))/m).flatMap((entry) => {
    const [, quoted, plain] = /^(?:"([^"]+)":|([\w$]+)[:(,])/.exec(entry) ?? [];
    const name = quoted ?? plain;
    return name ? [[name, entry] as const] : [];
  });

/** Only what begins at the margin begins something new. */
const BEGIN = /^(?=[\w$])/m;
const COMMENT = /^\/\*[\s\S]*?\*\/\n|^\/\/.*\n/gm;
const TYPE = /^(?:export )?(?:declare )?(?:type|interface) |^import type /;
const LINK = /^(?:import|export) (?:([\w$*{][^"]*?) from )?"([^"]+)";/;
const OBJECT = /^(?:export )?const [^\n]*= \{\n/;
const DECLARATION =
  /^(?:export )?(?:default )?(?:async |abstract )*(?:const|let|function\*?|class) (?:([\w$]+)|([[{].*?[\]}])(?= =|:))/;

function read(file: string): Module {
  const declared = new Map<string, Piece>();
  const statements: Piece[] = [];
  const imported = new Map<string, { from: string; name: string }>();
  const passedOn: string[] = [];
  const source = readFileSync(file, "utf8");
  const parts = file.endsWith(".ts") ? source.replace(COMMENT, "").split(BEGIN) : [`export default ${source}`];
  for (const text of parts) {
    if (TYPE.test(text)) continue;
    const link = LINK.exec(text);
    if (link) {
      const [, names = "", path = ""] = link;
      // Packages count by their versions.
      if (!path.startsWith(".")) continue;
      const from = fileOf(file, path);
      if (names === "*") passedOn.push(from);
      else for (const [name, as] of namesIn(names)) imported.set(as, { from, name });
      continue;
    }
    const [, name, several] = DECLARATION.exec(text) ?? [];
    const names = [name, ...(several?.match(/[\w$]+/g) ?? []), text.startsWith("export default ") && "default"];
    const parts = new Map(OBJECT.test(text) ? entriesOf(text).map(([key, entry]) => [key, pieceOf(entry)]) : []);
    const piece = { ...pieceOf(text), parts };
    for (const each of names) if (each) declared.set(each, piece);
    if (!names.some(Boolean)) statements.push(piece);
  }
  return { declared, statements, imported, passedOn };
}

/** What `usual, { one, two as other }` or `* as all` takes, and how it is called here. */
function namesIn(clause: string): [name: string, as: string][] {
  const [usual = "", braces = ""] = clause.split("{");
  const all = /^\* as ([\w$]+)/.exec(usual)?.[1];
  const first = /^[\w$]+/.exec(usual)?.[0];
  const named = [...braces.matchAll(/(?<!type )\b([\w$]+)(?: as ([\w$]+))?\s*[,}]/g)];
  return [
    ...(all ? [["*", all] as [string, string]] : []),
    ...(first ? [["default", first] as [string, string]] : []),
    ...named.map(([, name = "", as = name]): [string, string] => [name, as]),
  ];
}

function fileOf(importer: string, from: string): string {
  const base = join(dirname(importer), from.replace(/\.js$/, ""));
  return [`${base}.ts`, join(base, "index.ts")].find(existsSync) ?? base;
}
