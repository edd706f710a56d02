import { hash, type Pen } from "../paint";
import { animal, card, half, head, type Subject, someone } from ".";
import { beastNames } from "./beasts";
import { callings } from "./callings";
import type { Age } from "./people";

const ages: readonly Age[] = ["child", "young", "grown", "old"];
const sexes = ["woman", "man", "nv", "nan"] as const;

/** Words that change the picture, not who is in it. */
const apart = /^(?:heads?|half|cards?|body|lihui|touxiang|q[1-7])$/;

/**
 * Words in a name say what is known: "card/partner/woman-healer-q5-1001", "head/pet/fox-12", "half/boss/310001".
 * The head, card and half body of one name show the same figure, and so does each quality.
 */
export function subjectOf(name: string): Subject {
  const words = name.split(/[/_-]/);
  const seed = words.filter((word) => !apart.test(word)).join("-");
  const said = <T extends string>(list: readonly T[]): T | undefined => list.find((word) => words.includes(word));
  const grade = Number(said(["q1", "q2", "q3", "q4", "q5", "q6", "q7"])?.[1]) || undefined;
  const [kind, fierce] = [said(beastNames), /boss|monster|guai/.test(seed)];
  if (kind || /pet|mount|beast|chongwu|zuoqi/.test(seed) || (fierce && hash(seed) % 3)) return animal(seed, { kind, fierce, grade });
  const sex = said(sexes);
  return someone(seed, { calling: said(callings) ?? (fierce ? "undead" : undefined), age: said(ages), grade, woman: sex && /^(?:woman|nv)$/.test(sex) });
}

/** A head, a card or a large half body, as the name or else the size asks for. */
export function figure(pen: Pen, w: number, h: number, name: string): void {
  const cut = /half|body|lihui/.test(name) ? half : /card/.test(name) ? card : /head|touxiang/.test(name) ? head : w >= 260 ? half : h > w * 1.2 ? card : head;
  cut(pen, w, h, subjectOf(name));
}
