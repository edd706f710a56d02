import { formatHtmlStrByColor } from "../common/htmlTexts";
import { SkillCfg } from "../config/SkillCfg";
import type { Talent } from "../growthDialogs/liveTips";
import { Obstacle } from "./CompanionModel";
import type { TalentNodeVO, TreePlace } from "./TalentTree";

const [GOOD, BAD, PLAIN] = ["#16ba17", "#ef432c", "#ffffff"];

interface TalentRow {
  readonly slotId: number;
  readonly skill: readonly number[];
  readonly reqId: number;
  readonly reqLevel: number;
  readonly type: number;
  readonly row: number;
  readonly column: number;
}

/** Whose talents a tree shows: it asks for everything that it draws. */
export interface TalentOwner<Row extends TalentRow = TalentRow> {
  /** Null beyond the last level. */
  rowOf(slotId: number, level: number): Row | null;
  topOf(slotId: number): number;
  /** 0 for what isn't learnt. */
  levelOf(slotId: number): number;
  obstacleOf(slotId: number): number;
  /** The points that are there and those that a level takes, where tips tell of them. */
  pointsFor?(next: Row): readonly [held: number, needed: number];
  raise(slotId: number): void;
}

/** Each talent at its place, as its level makes it; what isn't learnt shows its first level. */
export const talentPlaces = <Row extends TalentRow>(owner: TalentOwner<Row>, slots: readonly number[]): TreePlace[] =>
  slots.flatMap((slotId): TreePlace[] => {
    const row = shownRow(owner, slotId);
    const node = row && nodeOf(owner, row);
    if (!row || !node) return [];
    const { column, reqId } = row;
    return [{ slotId, row: row.row, column, reqId, isLearnt: owner.levelOf(slotId) > 0, node }];
  });

const shownRow = <Row extends TalentRow>(owner: TalentOwner<Row>, slotId: number): Row | null =>
  owner.rowOf(slotId, owner.levelOf(slotId) || 1);

/** Nothing for a talent whose skill no table knows. */
function nodeOf<Row extends TalentRow>(owner: TalentOwner<Row>, { slotId, skill, type }: Row): TalentNodeVO | null {
  const [skillID = 0] = skill;
  if (!nameOf(skillID)) return null;
  const level = owner.levelOf(slotId);
  return {
    skillID,
    showGray: level === 0,
    level: `${level}/${owner.topOf(slotId)}`,
    type,
    showRedDot: owner.obstacleOf(slotId) === Obstacle.none,
    tipVO: () => tipOf(owner, slotId),
  };
}

function nameOf(skillId: number): string | undefined {
  const row = SkillCfg.instance.getCfgById(skillId);
  if (!row) console.error(`天赋所对应的技能不存在,技能ID:${skillId}`);
  return row?.name;
}

function tipOf<Row extends TalentRow>(owner: TalentOwner<Row>, slotId: number): Talent | null {
  const row = shownRow(owner, slotId);
  const level = owner.levelOf(slotId);
  if (!row) return null;
  return {
    skill: row.skill[0] ?? 0,
    level,
    condition: conditionOf(owner, row, owner.rowOf(slotId, level + 1)),
    isFull: owner.obstacleOf(slotId) === Obstacle.top,
    activateOrUp: () => owner.raise(slotId),
  };
}

/** What has to be learnt before, and the points that it takes. */
function conditionOf<Row extends TalentRow>(owner: TalentOwner<Row>, { reqId }: Row, next: Row | null): string {
  if (!next || reqId === 0) return "";
  const name = nameOf(owner.rowOf(reqId, next.reqLevel)?.skill[0] ?? 0);
  if (!name) return "";
  const level = owner.levelOf(reqId);
  const isLearnt = level > 0 && level >= next.reqLevel;
  const prerequisite = [
    formatHtmlStrByColor(PLAIN, `前置条件：${name}`),
    formatHtmlStrByColor(isLearnt ? GOOD : BAD, `（${Math.min(level, next.reqLevel)}/${next.reqLevel}）`),
  ];
  const [held, needed] = owner.pointsFor?.(next) ?? [];
  if (held === undefined || needed === undefined) return prerequisite.join("");
  const points = [
    formatHtmlStrByColor(PLAIN, "需要天赋："),
    formatHtmlStrByColor(held >= needed ? GOOD : BAD, `${held}/${needed}`),
  ];
  return [...prerequisite, "<br/><br/>", ...points].join("");
}
