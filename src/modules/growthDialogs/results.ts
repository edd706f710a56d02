import { WindowManager } from "../core/WindowManager";
import type { ItemRecord } from "../player/messages";

/** What a rise has brought beside itself. */
export interface Gains {
  readonly skill?: number;
  readonly award?: readonly ItemRecord[];
  /** What stands above them. */
  readonly title?: string;
}

export interface StarUp extends Gains {
  readonly star: number;
}

export interface GradeUp extends Gains {
  readonly grade: number;
}

interface Rank {
  readonly star: number;
  readonly skill: readonly number[];
}

const STAR_UP = 515;
const GRADE_UP = 518;
const STARS = 10;

export const showStarUp = (result: StarUp): void => WindowManager.instance.openDialog(STAR_UP, result);

/** A rank has reached its next grade, every ten stars; its table tells of the skill that rises with it. */
export const showGradeUp = (grade: number, ranks: readonly Rank[]): void =>
  WindowManager.instance.openDialog(GRADE_UP, gradeUpOf(grade, ranks));

export function gradeUpOf(grade: number, ranks: readonly Rank[]): GradeUp {
  const first = (grade - 1) * STARS;
  const rank = ranks.findLast(({ star, skill }) => star > first - STARS && star <= first && skill.length > 0);
  return { grade, skill: rank?.skill[0] ?? 0, title: "被动升级" };
}
