/*
 * Holds the latest news of the climb for the controller and the windows. Each setter stores its
 * value first and then sends an event without data, so listeners read the new value back through
 * the getter. An event goes out even if the value is the same as before.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { ModulesUtil } from "../common/ModulesUtil";
import type { Climb, found, Place, promoted } from "./messages";

/** The climb of nine floors, as the server has told it last. */
export class NineModel {
  static get instance(): NineModel {
    return ModulesUtil.getInstance(NineModel);
  }

  /**
   * Sends no event; NineCtrl sets it just before it opens the window.
   */
  scenePromote: Replied<typeof promoted> | null = null;
  /**
   * This and the rank below are set by NineResultAlert from the settlement, also without an event.
   */
  jiesuanMyLv = 0;
  jiesuanMyRank = 0;
  private _nineCopy: Climb | null = null;
  private _score: readonly [score: number, gain: number] | null = null;
  private _searchObj: Replied<typeof found> | null = null;
  /**
   * Starts empty instead of null, so readers can take its length at once.
   */
  private _ranks: readonly Place[] = [];
  private _defeatInfo: readonly [defeated: number, winner: number] | null = null;

  get nineCopy(): Climb | null {
    return this._nineCopy;
  }

  set nineCopy(value: Climb | null) {
    this._nineCopy = value;
    GlobalData.dispatcher.event("NINE_COPY_INFO_UPDATE");
  }

  /** The floor that the player has reached. */
  get floor(): number {
    // The third field of the climb, or 1 before the first message.
    return this._nineCopy?.[2] ?? 1;
  }

  get score(): readonly [score: number, gain: number] | null {
    return this._score;
  }

  set score(value: readonly [score: number, gain: number] | null) {
    this._score = value;
    GlobalData.dispatcher.event("NINE_SCORE_UPDATE");
  }

  get searchObj(): Replied<typeof found> | null {
    return this._searchObj;
  }

  set searchObj(value: Replied<typeof found> | null) {
    this._searchObj = value;
    GlobalData.dispatcher.event("NINE_SEARCH_OBJ_UPDATE");
  }

  get ranks(): readonly Place[] {
    return this._ranks;
  }

  set ranks(value: readonly Place[]) {
    this._ranks = value;
    GlobalData.dispatcher.event("NINE_RANKS_UPDATE");
  }

  get defeatInfo(): readonly [defeated: number, winner: number] | null {
    return this._defeatInfo;
  }

  /**
   * The defeated comes first and the winner second; NineDefeatPanel relies on this order.
   */
  set defeatInfo(value: readonly [defeated: number, winner: number] | null) {
    this._defeatInfo = value;
    GlobalData.dispatcher.event("NINE_DEFEAT_UPDATE");
  }
}
