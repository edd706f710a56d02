import { readdirSync, readFileSync } from "node:fs";
import { join, relative } from "node:path";
import { fileURLToPath } from "node:url";
import { CodeHash } from "./codeHash";

/** Where the code stands that draws a picture. */
export interface Drawing {
  /** In `tools/look`. */
  readonly file: string;
  readonly list: "default" | "families" | "firstWords";
  readonly name: string;
  /** Changes with the code. */
  readonly code: string;
}

interface Rule extends Omit<Drawing, "code"> {
  readonly text: string;
  readonly pattern: RegExp;
}

const look = fileURLToPath(new URL("../look", import.meta.url));
const byKind = join(look, "ui/byKind.ts");

/**
 * Knows for every picture which code draws it, without loading that code: the features' own in `look/pictures`, or what
 * pictures of its kind look like.
 */
export class Drawings {
  /** By the folder of the pictures; names that say most come first. */
  private readonly own = new Map<string, Rule[]>();
  private readonly families = rulesIn(byKind, "families");
  private readonly firstWords = new Map(rulesIn(byKind, "firstWords").map((rule) => [rule.name, rule]));
  private readonly codes = new Map<Rule, string>();

  constructor(
    private readonly hashes = new CodeHash(),
    folder = join(look, "pictures"),
  ) {
    const rules = readdirSync(folder)
      .sort()
      .flatMap((file) => rulesIn(join(folder, file), "default"));
    for (const rule of rules) {
      const place = folderOf(rule.name);
      this.own.set(place, [...(this.own.get(place) ?? []), rule]);
    }
    for (const list of this.own.values()) list.sort((a, b) => said(b) - said(a));
  }

  /** What the features draw themselves. */
  get names(): readonly string[] {
    return [...this.own.values()].flat().map(({ name }) => name);
  }

  of(path: string): Drawing {
    const key = path.replace(/\.\w+$/, "");
    const fits = ({ pattern }: Rule): boolean => pattern.test(key);
    const rule = this.own.get(folderOf(key))?.find(fits) ?? this.families.find(fits) ?? this.byFirstWord(path);
    const { text, pattern: _, ...drawing } = rule;
    const code = this.codes.get(rule) ?? this.hashes.ofText(join(look, rule.file), text);
    this.codes.set(rule, code);
    return { ...drawing, code };
  }

  private byFirstWord(path: string): Rule {
    const word = /([a-z]+\d?)_[^/]*$/i.exec(path)?.[1]?.toLowerCase() ?? "";
    const rule = this.firstWords.get(word) ?? this.firstWords.get(path.slice(path.lastIndexOf(".") + 1));
    if (!rule) throw new Error(`nothing tells how to draw ${path}`);
    return rule;
  }
}

const folderOf = (path: string): string => path.slice(0, path.lastIndexOf("/"));

/** Whole names before those that leave something open. */
const said = ({ name }: Rule): number => (name.includes("*") ? name.length : 1000);

/** Reads a list of drawings entry by entry: each begins a line of its own, with two spaces before it. */
function rulesIn(file: string, list: Drawing["list"]): Rule[] {
  const source = readFileSync(file, "utf8");
  const [, body = ""] = source.split(
    list === "default" ? /^export default \{$/m : new RegExp(`^export const ${list} = .$`, "m"),
  );
  const entries = body.slice(0, body.search(/^[}\]]/m)).split(/^ {2}(?=["[\w])/m);
  return entries.flatMap((text): Rule[] => {
    const [, family, quoted, plain] =
      /^(?:\[\s*(\/(?:\\.|\[(?:\\.|[^\]\\])*\]|[^/\\[])+\/\w*),|"([^"]+)":|(\w+)[:,])/.exec(text) ?? [];
    const name = family ?? quoted ?? plain;
    if (!name) return [];
    return [
      {
        file: relative(look, file).replaceAll("\\", "/"),
        list,
        name,
        text,
        pattern: family ? regExpOf(family) : withGaps(name),
      },
    ];
  });
}

const regExpOf = (text: string): RegExp => {
  const end = text.lastIndexOf("/");
  return new RegExp(text.slice(1, end), text.slice(end + 1));
};

/** "icon/*" with its "*" for any text. */
export const withGaps = (name: string): RegExp =>
  new RegExp(`^${name.replace(/[$.+()]/g, "\\$&").replaceAll("*", "([^/]*)")}$`);
