import type { Content } from "./table";

type Skill = readonly [
  name: string,
  icon: string,
  attrs: readonly (readonly [id: number, value: number, name: string])[],
];

const PASSIVE = 1;
const CLASS = 10_000;

/**
 * The passive skills that a function teaches, in the order of its icons: their classes follow `firstClass`, and each
 * costs `cost` items.
 */
export const passiveSkills = (
  funcId: number,
  firstClass: number,
  cost: readonly [itemId: number, count: number],
  skills: readonly Skill[],
) =>
  ({
    skill: skills.map(([name, icon, attrs], i) => ({
      id: (firstClass + i) * CLASS + 1,
      name,
      icon,
      des: `${attrs.map(([, value, attribute]) => `${attribute}提升${value}`).join("，")}。`,
      kind: PASSIVE,
      skillType: PASSIVE,
      tipAttrs: attrs.map(([id, value]) => [id, value] as const),
    })),
    skill_active: skills.map((_, i) => ({
      id: (firstClass + i) * CLASS + 1,
      funcId,
      cost: [cost[0], cost[1] * (i + 1)],
    })),
  }) satisfies Content;
