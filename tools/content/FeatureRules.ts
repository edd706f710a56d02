import { readdirSync, readFileSync } from "node:fs";
import { join, relative } from "node:path";
import { fileURLToPath } from "node:url";
import { type CodeHash, entriesOf } from "./codeHash";

/** An entry in one of the lists of `tools/look`, by its name there. */
export interface Rule {
  /** In `tools/look`. */
  readonly file: string;
  readonly name: string;
  readonly text: string;
  readonly pattern: RegExp;
}

export const look = fileURLToPath(new URL("../look", import.meta.url));

/** What the features draw themselves: the entries of all files in a folder, read without loading them. */
export class FeatureRules {
  /** By the folder of the pictures; names that say most come first. */
  private readonly rules = new Map<string, Rule[]>();

  constructor(folder: string) {
    for (const file of readdirSync(folder).sort()) {
      for (const rule of rulesIn(join(folder, file))) {
        const place = folderOf(rule.name);
        this.rules.set(place, [...(this.rules.get(place) ?? []), rule]);
      }
    }
    for (const list of this.rules.values()) list.sort((a, b) => said(b) - said(a));
  }

  get names(): readonly string[] {
    return [...this.rules.values()].flat().map(({ name }) => name);
  }

  of(path: string): Rule | undefined {
    return this.rules.get(folderOf(path))?.find(({ pattern }) => pattern.test(path));
  }
}

const folderOf = (path: string): string => path.slice(0, path.lastIndexOf("/"));

/** Whole names before those that leave something open. */
const said = ({ name }: Rule): number => (name.includes("*") ? name.length : 1000);

/** The entries of the object that begins at `start`. */
export const rulesIn = (file: string, start = /^export default \{$/m): Rule[] =>
  entriesOf(listIn(file, start)).map(([name, text]) => ({ file: nameOf(file), name, text, pattern: withGaps(name) }));

export const nameOf = (file: string): string => relative(look, file).replaceAll("\\", "/");

/** The text between a list's first line and its last. */
export function listIn(file: string, start: RegExp): string {
  const [, body = ""] = readFileSync(file, "utf8").split(start);
  return body.slice(0, body.search(/^[}\]]/m));
}

/** "icon/*" with its "*" for any text. */
export const withGaps = (name: string): RegExp =>
  new RegExp(`^${name.replace(/[$.+()]/g, "\\$&").replaceAll("*", "([^/]*)")}$`);

/** Codes of rules, each reckoned once. */
export function codesOf(hashes: CodeHash): (rule: Rule) => string {
  const codes = new Map<Rule, string>();
  return (rule) => {
    const code = codes.get(rule) ?? hashes.ofText(join(look, rule.file), rule.text);
    codes.set(rule, code);
    return code;
  };
}
