import type { RowOf } from "../../../content/table";
import { summed } from "../../utils/summed";
import { formatItemData, getItemQualityById } from "../common/items";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { AwardState } from "../pass_token/messages";
import { BOUND_INGOT, INGOT } from "../player/currencies";
import type { ItemRecord } from "../player/messages";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { battlePasses } from "./battlePasses";
import type { PassAward, PassProgress } from "./messages";

/** The battle passes: how far the player is with each, and what waits there. */
export class PassCheckModel {
  static get instance(): PassCheckModel {
    return ModulesUtil.getInstance(PassCheckModel);
  }

  /** By pass: its gold token is paid for. */
  readonly isOpenEx: Record<number, boolean> = {};
  /** The player has looked at the pass of the tomb. */
  isSeen = false;
  private readonly progress = new Map<number, PassProgress | undefined>();
  private readonly awards = new Map<number, readonly PassAward[]>();
  private readonly ends = new Map<number, number>();

  setActivityStats(passId: number, record: PassProgress | undefined): void {
    this.progress.set(passId, record);
  }

  setActivityAwardStats(passId: number, awards: readonly PassAward[]): void {
    this.awards.set(passId, awards);
  }

  setActivityLimitTime(passId: number, end: number): void {
    this.ends.set(passId, end);
  }

  updateActivityAward([passId, awards]: readonly [passId: number, awards: readonly PassAward[]]): void {
    this.setActivityAwardStats(passId, awards);
    this.checkRP();
  }

  levelOf(passId: number): number {
    return this.progress.get(passId)?.[1] ?? 0;
  }

  awardsOf(passId: number): readonly PassAward[] {
    return this.awards.get(passId) ?? [];
  }

  endOf(passId: number): number {
    return this.ends.get(passId) ?? 0;
  }

  rowsOf(passId: number): readonly RowOf<"pass_level">[] {
    return DataCfg.rows("pass_level").filter((row) => row.passId === passId);
  }

  /** All that the gold token brings in the end. */
  getAllrewardsByPassId(passId: number): ItemRecord[] {
    return formatItemData(summed(this.rowsOf(passId).flatMap(({ extraAward }) => extraAward)));
  }

  /** What a claim brings now, and what the gold token would add or adds. */
  dueOf(passId: number): readonly [normal: ItemRecord[], extra: ItemRecord[]] {
    const isDue = (row: RowOf<"pass_level">, place: 1 | 2): boolean =>
      this.awardsOf(passId).find(([level]) => level === row.level)?.[place] === AwardState.claimable;
    const rows = this.rowsOf(passId);
    return [
      formatItemData(summed(rows.filter((row) => isDue(row, 1)).flatMap(({ award }) => award))),
      formatItemData(summed(rows.filter((row) => isDue(row, 2)).flatMap(({ extraAward }) => extraAward))),
    ];
  }

  canClaim(passId: number): boolean {
    return this.awardsOf(passId).some(
      ([, normal, extra]) =>
        normal === AwardState.claimable || (extra === AwardState.claimable && this.isOpenEx[passId] === true),
    );
  }

  /** The next level, this one included, whose award hasn't been claimed; 0 after the last. */
  getNearLevel(passId: number, from: number): number {
    const isClaimed = (level: number): boolean =>
      this.awardsOf(passId).some(([of, normal]) => of === level && normal === AwardState.claimed);
    return this.rowsOf(passId).find(({ level }) => level >= from && !isClaimed(level))?.level ?? 0;
  }

  checkRP(): void {
    for (const { id, redPoint } of battlePasses) RedPointCtrl.instance.setRPProperty(redPoint, this.canClaim(id));
  }
}

const placeOf = (itemId: number): number => (itemId === INGOT ? 0 : itemId === BOUND_INGOT ? 1 : 2);

/** Ingots first, then bound ones, then the best. */
export const inAwardOrder = (awards: readonly ItemRecord[]): ItemRecord[] =>
  [...awards].sort(([a], [b]) => placeOf(a) - placeOf(b) || getItemQualityById(b) - getItemQualityById(a));
