/*
 * Keeps the latest talisman records of the player and tells the rest of the game when they change.
 * A reply replaces the whole list, then sets the red point, then fires the event. Listeners that
 * read the model back therefore find the new records in place.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { ModulesUtil } from "../common/ModulesUtil";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { TalismanRecord, talismans } from "./messages";

const NONE = -1;

/**
 * [7, 2, 5] is behind, since 2 < 5; [7, -1, 5] isn't, as a talisman that isn't active at all
 * doesn't count.
 */
const isBehind = ([, active, reached]: TalismanRecord): boolean => active !== NONE && active < reached;

/** The talismans that the player has bought. */
export class FightTalismanModel {
  static get instance(): FightTalismanModel {
    return ModulesUtil.getInstance(FightTalismanModel);
  }

  list: readonly TalismanRecord[] = [];
  state = false;

  getTalismanInfoReply([list]: Replied<typeof talismans>): void {
    this.list = list;
    this.state = list.length > 0;
    RedPointCtrl.instance.setRPProperty("fightTalismanRP", list.some(isBehind));
    GlobalData.dispatcher.event("FIGHT_TALISMAN_UPDATE");
  }

  checkRed(rechargeId: number): boolean {
    const record = this.getState(rechargeId);
    return record !== null && isBehind(record);
  }

  getState(rechargeId: number): TalismanRecord | null {
    return this.list.find(([id]) => id === rechargeId) ?? null;
  }
}
