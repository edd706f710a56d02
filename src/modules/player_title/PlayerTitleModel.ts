import { GlobalData } from "../../base/GlobalData";
import { getPropCountById } from "../common/costs";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { ModulesUtil } from "../common/ModulesUtil";
import { DesignationCfg } from "../config/DesignationCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { State, type TitleRecord } from "./messages";

const TITLES = 11;

/** The titles that the player has, could have, and wears. */
export class PlayerTitleModel {
  static get instance(): PlayerTitleModel {
    return ModulesUtil.getInstance(PlayerTitleModel);
  }

  curWearId = 0;
  private records: ReadonlyMap<number, TitleRecord> = new Map();

  /** Answers what has changed without the player's doing, as lines of HTML. */
  save(records: readonly TitleRecord[], worn: number): string[] {
    const lost = [...this.records.values()].filter(
      ([id, state]) => state >= State.owned && !records.some(([other, now]) => other === id && now >= State.owned),
    );
    this.records = new Map(records.map((record) => [record[0], record]));
    this.curWearId = worn;
    GlobalData.dispatcher.event("PLAYER_TITLE_UPDATE");
    this.checkRP();
    return lost.map(([id]) => `称号${formatHtmlStrByColor("#ffd592", nameOf(id))}已过期`);
  }

  /** A title that the player has the item for can be had. */
  getRecord(id: number): TitleRecord {
    const [, state, end, level] = this.records.get(id) ?? [id, State.locked, 0, 0];
    return [id, state === State.locked && this.canPay(id) ? State.obtainable : state, end, level];
  }

  getLevelByID(id: number): number {
    return this.getRecord(id)[3];
  }

  canPay(id: number): boolean {
    const [item = 0, count = 0] = DesignationCfg.instance.getCfgById(id)?.cost ?? [];
    return item > 0 && getPropCountById(item) >= count;
  }

  /** Whether the player can get or raise a title now. */
  canActivate(id: number): boolean {
    return this.canPay(id) && this.getLevelByID(id) < (DesignationCfg.instance.getCfgById(id)?.topLevel ?? 0);
  }

  checkRP(): void {
    const isOn =
      FuncOpenModel.instance.getFuncIsOpen(TITLES) &&
      DesignationCfg.instance.get_arr().some(({ id }) => this.canActivate(id));
    RedPointCtrl.instance.setRPProperty("playerTitleRP", isOn);
  }
}

const nameOf = (id: number): string => DesignationCfg.instance.getCfgById(id)?.name ?? "";
