/*
 * Keeps which award packs are taken and derives from it what the pages and the main screen show.
 * Each server message replaces the whole state in `update`, which then closes finished pages, sets
 * the red point and fires `OPEN_AWARD_UPDATE`, in that order. Pages read the state back through
 * `types` and `isTaken`.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { OpenAwards } from "./messages";

/** By their pages. */
export const FUNCTIONS: Readonly<Record<number, number>> = { 1: 27210, 2: 27220, 3: 27230 };
const [NOT_TAKEN, TAKEN] = [0, 1];
const CLOSED = 2;

/** The packs of a server's first week; a page closes with its last one. */
export class OpenAwardModel {
  static get instance(): OpenAwardModel {
    return ModulesUtil.getInstance(OpenAwardModel);
  }

  time = 0;
  private states: ReadonlyMap<number, number> = new Map();

  update([time, states]: OpenAwards): void {
    this.time = time;
    this.states = new Map(states);
    this.checkCloseIfAllRewardReceived();
    // The red point marks packs that cost neither ingots nor a recharge and are not yet taken;
    // paid packs don't light it.
    const isFree = DataCfg.rows("open_award").some(
      ({ id, price, rechargeId }) => price === 0 && rechargeId === 0 && this.states.get(id) === NOT_TAKEN,
    );
    RedPointCtrl.instance.setRPProperty("openAwardRP", isFree);
    GlobalData.dispatcher.event("OPEN_AWARD_UPDATE");
  }

  types = (tab: number): readonly RowOf<"open_award">[] => DataCfg.rows("open_award").filter((row) => row.tab === tab);

  isTaken = (id: number): boolean => this.states.get(id) === TAKEN;

  private checkCloseIfAllRewardReceived(): void {
    // With no states no pack counts as left, so without this return an empty message would close
    // all three pages.
    if (this.states.size === 0) return;
    for (const [tab, funcId] of Object.entries(FUNCTIONS)) {
      // A pack without a state doesn't keep its page open. If tab 2 has states 0 and 1 it stays;
      // with 1 and 1 function 27220 is set to `CLOSED`.
      const isLeft = this.types(Number(tab)).some(({ id }) => this.states.get(id) === NOT_TAKEN);
      if (!isLeft) FuncOpenModel.instance.setActionOpen(funcId, CLOSED);
    }
  }
}
