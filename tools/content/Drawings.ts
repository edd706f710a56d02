import { join } from "node:path";
import { CodeHash } from "./codeHash";
import { codesOf, FeatureRules, listIn, look, nameOf, type Rule, rulesIn } from "./FeatureRules";

/** Where the code stands that draws a picture. */
export interface Drawing {
  /** In `tools/look`. */
  readonly file: string;
  readonly list: "default" | "families" | "firstWords";
  readonly name: string;
  /** Changes with the code. */
  readonly code: string;
}

const byKind = join(look, "ui/byKind.ts");

/**
 * Knows for every picture which code draws it, without loading that code: the features' own in `look/pictures`, or what
 * pictures of its kind look like.
 */
export class Drawings {
  private readonly own: FeatureRules;
  private readonly families = familiesIn(byKind);
  private readonly firstWords = new Map(
    rulesIn(byKind, /^export const firstWords = \{$/m).map((rule) => [rule.name, rule]),
  );
  private readonly codeOf: (rule: Rule) => string;

  constructor(hashes = new CodeHash(), folder = join(look, "pictures")) {
    this.own = new FeatureRules(folder);
    this.codeOf = codesOf(hashes);
  }

  /** What the features draw themselves. */
  get names(): readonly string[] {
    return this.own.names;
  }

  of(path: string): Drawing {
    const key = path.replace(/\.\w+$/, "");
    const own = this.own.of(key);
    const rule = own ?? this.families.find(({ pattern }) => pattern.test(key)) ?? this.byFirstWord(path);
    const list = own ? "default" : rule.name.startsWith("/") ? "families" : "firstWords";
    return { file: rule.file, list, name: rule.name, code: this.codeOf(rule) };
  }

  private byFirstWord(path: string): Rule {
    const word = /([a-z]+\d?)_[^/]*$/i.exec(path)?.[1]?.toLowerCase() ?? "";
    const rule = this.firstWords.get(word) ?? this.firstWords.get(path.slice(path.lastIndexOf(".") + 1));
    if (!rule) throw new Error(`nothing tells how to draw ${path}`);
    return rule;
  }
}

/** Each begins a line: `[/pattern/, draw],`. */
const familiesIn = (file: string): Rule[] =>
  listIn(file, /^export const families = \[$/m)
    .split(/^ {2}(?=[[/])/m)
    .flatMap((text) => {
      const [, name, source = "", flags] = /^\[\s*(\/((?:\\.|\[(?:\\.|[^\]\\])*\]|[^/\\[])+)\/(\w*)),/.exec(text) ?? [];
      return name ? [{ file: nameOf(file), name, text, pattern: new RegExp(source, flags) }] : [];
    });
