/*
 * Keeps the last video state from the server and derives the red dots from it. initData replaces
 * the state as a whole, then sets the dots, then tells the views. checkRp can also run alone, as
 * it does when functions open.
 */
import { GlobalData } from "../../base/GlobalData";
import { ModulesUtil } from "../common/ModulesUtil";
import { BlendCfg } from "../config/BlendCfg";
import { DataCfg } from "../config/DataCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import type { VideoState } from "./messages";

const FUNCTION = 7710;
const A_DAY = 390004;
const WAITS = 0;

/** The videos that the player has watched today and this week. */
export class VoideModel {
  static get instance(): VoideModel {
    return ModulesUtil.getInstance(VoideModel);
  }

  /**
   * Empty until the first reply; the getters then give 0, an empty list or false.
   */
  private state: Partial<VideoState> = [];

  initData(state: Partial<VideoState>): void {
    this.state = state;
    this.checkRp();
    GlobalData.dispatcher.event("VOIDE_UPDATE");
  }

  get getTimes(): number {
    return this.state[0] ?? 0;
  }

  get arry(): VideoState[1] {
    return this.state[1] ?? [];
  }

  getOther(id: number): boolean {
    return this.state[2]?.includes(id) ?? false;
  }

  get rewardId(): number {
    return this.state[3] ?? 0;
  }

  get weekCount(): number {
    return this.state[4] ?? 0;
  }

  get mostADay(): number {
    return BlendCfg.instance.getIntParam(A_DAY)?.[0] ?? 0;
  }

  checkRp(): void {
    const isOpen = FuncOpenModel.instance.getFuncIsOpen(FUNCTION);
    // Worth a visit while videos are left today or a reward waits: with 5 of 5 watched, one entry
    // in state 0 still lights the dot.
    const canWatch = this.getTimes < this.mostADay || this.arry.some(([, state]) => state === WAITS);
    // A milestone counts once its number of videos is reached and its id is above the last one
    // claimed.
    const isReached = DataCfg.rows("advertisement_week").some(
      ({ id, times }) => times <= this.weekCount && id > this.rewardId,
    );
    RedPointCtrl.instance.setRPProperty("voideRp", isOpen && canWatch);
    RedPointCtrl.instance.setRPProperty("voideListRp", isOpen && isReached);
  }
}
