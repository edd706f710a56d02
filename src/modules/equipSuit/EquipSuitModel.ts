import { ModulesUtil } from "../common/ModulesUtil";
import { EquipSuitCfg } from "../config/EquipSuitCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { LightParts } from "./messages";
import { fitsSuit, SUIT_PARTS } from "./suitRules";

const SUITS = 194;
const FIRST_GRADE = 1;

/** What the player has lit of each suit. */
export class EquipSuitModel {
  static get instance(): EquipSuitModel {
    return ModulesUtil.getInstance(EquipSuitModel);
  }

  ids: readonly number[] = [];
  lightParts: LightParts = [];
  readonly parts: readonly number[] = SUIT_PARTS;
  selectId = 0;
  selectPart: readonly number[] = [];

  lightPartsById(suitId: number): readonly number[] | null {
    return this.lightParts.find(([id]) => id === suitId)?.[1] ?? null;
  }

  getLightCountById(suitId: number): number {
    return this.ids.includes(suitId) ? SUIT_PARTS.length : (this.lightPartsById(suitId)?.length ?? 0);
  }

  /** Whether the suit may be lit, and the level of rebirth that it waits for; 0 when it waits for the suit before. */
  getState(suitId: number): readonly [isOpen: boolean, level: number] {
    if (suitId % 10 > FIRST_GRADE) return [this.ids.includes(suitId - 1), 0];
    const level = EquipSuitCfg.instance.getCfgById(suitId)?.rebirth ?? 0;
    return [PlayerModel.instance.bornLev >= level, level];
  }

  compareResult(part: number, suitId: number): boolean {
    const worn = PlayerModel.instance.getEquipByPart(part);
    return worn !== null && fitsSuit(EquipSuitCfg.instance.getCfgById(suitId), part, worn[0]);
  }

  canLight(part: number, suitId: number): boolean {
    const isLit = this.ids.includes(suitId) || (this.lightPartsById(suitId)?.includes(part) ?? false);
    return !isLit && this.getState(suitId)[0] && this.compareResult(part, suitId);
  }

  checkEquipSuitTabRP(suitId: number): boolean {
    return SUIT_PARTS.some((part) => this.canLight(part, suitId));
  }

  checkRP(): void {
    const canLight = EquipSuitCfg.instance.ids.some((id) => this.checkEquipSuitTabRP(id));
    RedPointCtrl.instance.setRPProperty("elevenequipsuitRP", canLight && FuncOpenModel.instance.getFuncIsOpen(SUITS));
  }

  minOpenFuncId(): void {
    this.checkRP();
  }

  /** The window, by its place among those of the suits, and what it is opened with. */
  panelIndex(): { readonly first: number; readonly second: null } {
    return { first: 0, second: null };
  }
}
