import { GlobalData } from "../../base/GlobalData";
import type { PointLike } from "../../engine/display/Sprite";
import { ModulesUtil } from "../common/ModulesUtil";
import { AcitonPreviewCfg, type PreviewRow } from "../config/AcitonPreviewCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";

/** Places on the main screen that stand for no function. */
export const specialAniPoin = { cion: -1, yuanbao: -2, yugao: -3, offLine: -4 } as const;

export const CLAIMED = 0;
export const LOCKED = 1;
export const CLAIMABLE = 2;
export type PreviewState = typeof CLAIMED | typeof LOCKED | typeof CLAIMABLE;

/** Which functions come next, and where on the screen their buttons stand. */
export class actionPreviewModel {
  static get instance(): actionPreviewModel {
    return ModulesUtil.getInstance(actionPreviewModel);
  }

  /** The function of the row that is selected in the list. */
  selectedActionID = 0;
  /** A gate has just been passed. */
  _tianGuaIsUp = false;
  /** The middle of each button in stage coordinates, by function id or special place; kept up to date by the screen. */
  readonly _posSprite = new Map<number, PointLike>();
  /** Null until the server has told it. */
  private claimed: readonly number[] | null = null;

  get isKnown(): boolean {
    return this.claimed !== null;
  }

  setClaimed(funcIds: readonly number[]): void {
    this.claimed = funcIds;
    this.showRp();
    GlobalData.dispatcher.event("ACTION_PREVIEW_UPDATE");
  }

  addClaimed(funcId: number): void {
    this.setClaimed([...(this.claimed ?? []), funcId]);
  }

  get rows(): readonly PreviewRow[] {
    return AcitonPreviewCfg.instance.get_arr();
  }

  getState({ funcId }: PreviewRow): PreviewState {
    if (this.claimed?.includes(funcId)) return CLAIMED;
    return FuncOpenModel.instance.getFuncIsOpen(funcId) ? CLAIMABLE : LOCKED;
  }

  /** Nothing is left to show or to claim. */
  isNotAward(): boolean {
    return this.rows.every((row) => this.getState(row) === CLAIMED);
  }

  /** The next function to open. */
  getNotActionDate(): PreviewRow | null {
    return this.rows.find((row) => this.getState(row) === LOCKED) ?? null;
  }

  showRp(): void {
    const isLit = this.isKnown && this.rows.some((row) => this.getState(row) === CLAIMABLE);
    RedPointCtrl.instance.setRPProperty("actionPreviewEnterRP", isLit);
    RedPointCtrl.instance.setRPProperty("dailytaskCalendar", isLit);
  }

  getPosSprite(key: number): PointLike | null {
    return this._posSprite.get(key) ?? null;
  }
}
