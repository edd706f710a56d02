import { partners, pets, tokenOf } from "./companions";
import { titleItem } from "./plan/economy";
import appearances from "./rows/appearances";
import spirits from "./rows/spirits";

/** A line of growth that is ranked on certain days, by power first and by points later. */
interface RankedLine {
  readonly type: number;
  /** How tasks call what rises there, and how far the first task goes. */
  readonly task: readonly [name: string, target: number];
  /** The least power that is ranked: above what everybody has from the beginning. */
  readonly floor: number;
  /** What it eats; in the ranking by points each is worth some. */
  readonly material: number;
  /** Where it grows. */
  readonly funcId: number;
  /** Its best look, which the first place brings, and how that is shown. */
  readonly prize: number;
  readonly exteriorId: number;
  readonly titleId: number;
}

const lookItem = (id: number): number => appearances.appearance_skin.find(({ showId }) => showId === id)?.items[0] ?? 0;
const companionItem = (kind: 51 | 61, id: number): number => {
  const member = [...partners, ...pets].find((one) => one.id === id);
  return member ? tokenOf(kind, member) : 0;
};
const BEST_SPIRIT = 6005;
const spiritItem = spirits.psychic_skin.find(({ showId }) => showId === BEST_SPIRIT)?.items[0] ?? 0;

type Line = readonly [
  task: RankedLine["task"],
  floor: number,
  material: number,
  funcId: number,
  prize: number,
  exteriorId: number,
];
const lines: readonly Line[] = [
  [["伙伴阵位", 5], 3000, 17130001, 300, companionItem(51, 4104), 4154],
  [["座驾阶级", 2], 300, 11140001, 45, lookItem(31004), 31504],
  [["神武阶级", 2], 600, 11140002, 901402, lookItem(32005), 32505],
  [["背饰阶级", 2], 400, 11140004, 32, lookItem(34005), 34505],
  [["天眼阶级", 2], 400, 11140005, 177, lookItem(35006), 35506],
  [["纹身阶级", 2], 400, 11140006, 901409, lookItem(36006), 36006],
  [["通灵战力", 6000], 3000, 16740001, 316, spiritItem, BEST_SPIRIT],
  [["宠物阵位", 5], 3000, 17130002, 310, companionItem(61, 4204), 4254],
  [["时装阶级", 2], 400, 11140003, 174, lookItem(33006), 33006],
];

/** Whoever wins the ranking of a line has its title. */
const FIRST_TITLE = 201;

export const rankedLines: readonly RankedLine[] = lines.map(
  ([task, floor, material, funcId, prize, exteriorId], i) => ({
    type: i + 1,
    task,
    floor,
    material,
    funcId,
    prize,
    exteriorId,
    titleId: FIRST_TITLE + i,
  }),
);

/** The places that are paid alike, the best first. */
export const gradesUpTo = (last: number): readonly (readonly [first: number, last: number])[] => [
  [1, 1],
  [2, 3],
  [4, 10],
  [11, last],
];

type Item = readonly [itemId: number, count: number];

export const BOUND_INGOT_OF_GRADE = [3000, 1500, 800, 400];

/** What a grade of such a ranking brings. */
export const gradeBrings = (
  { prize, material, titleId }: RankedLine,
  grade: number,
  better: readonly Item[],
): Item[] => [
  ...(grade === 0 ? [[prize, 1] as const, [titleItem(titleId), 1] as const] : []),
  [material, [300, 200, 120, 60][grade] ?? 30],
  ...better,
];
