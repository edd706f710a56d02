/*
 * Keeps what the host reports about the player's doings in the game's circle, and derives reward
 * states and red points from it. updateYouxuquanStatus asks the host, take stores the answer, and
 * setUseForbiden then tells listeners that everything is up to date. Nothing is stored between
 * sessions here: the fields start at zero and false.
 */
import { GlobalData } from "../../base/GlobalData";
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import type { CommunityData } from "../../base/platform/MiniGameHost";
import { PlatParams } from "../../base/platform/PlatParams";
import { ModulesUtil } from "../common/ModulesUtil";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { MainCtrl } from "../main/MainCtrl";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { wenjuanFacts } from "../wenjuan/facts";

const WECHAT = 1;
/** Whether the player follows the game's circle, and what he has liked, commented and written there today. */
const TYPES = [1, 8, 9, 6];
const [CIRCLE, QUESTIONNAIRE] = [89015, 77000];
const CIRCLE_TASKS = [89011, 89012, 89013, 89016];
const COMMUNITY_TASKS = [5007, 5002, 5003, 5004, 5005];
const ENDED = 2;

/**
 * A single open function with a reward left is enough.
 */
const hasReward = (ids: readonly number[]): boolean =>
  ids.some((id) => FuncOpenModel.instance.getFuncIsOpen(id) && MainCtrl.instance.checkHasLoginReward(id));

/** What the player has done in the communities of the host. */
export class WXGalleryModel {
  static get instance(): WXGalleryModel {
    return ModulesUtil.getInstance(WXGalleryModel);
  }

  /**
   * Despite the names, these three hold counts, not flags.
   */
  isPost = 0;
  isSend = 0;
  ismySend = 0;
  private follows = false;
  private isRefused = false;

  isFollowYouxiquan = (): boolean => this.follows;
  /**
   * Like the setters of the counts, this one tells nobody; only setUseForbiden sends the event.
   */
  setFollowYouxiquan(follows: boolean): void {
    this.follows = follows;
  }

  /** The player hasn't allowed the host to tell. */
  isUseForbiden = (): boolean => this.isRefused;
  setUseForbiden(isRefused: boolean): void {
    this.isRefused = isRefused;
    GlobalData.dispatcher.event("WX_GALLERY_STATUS_UPDATE");
  }

  getPost = (): number => this.isPost;
  setPost(count: number): void {
    this.isPost = count;
  }
  getSend = (): number => this.isSend;
  setSend(count: number): void {
    this.isSend = count;
  }
  getmySend = (): number => this.ismySend;
  setmySend(count: number): void {
    this.ismySend = count;
  }

  /** The answer comes later. */
  updateYouxuquanStatus(): false {
    if (DeviceInfoManager.os() === WECHAT) {
      // take reads the answer by position, so the order of TYPES and the order of its
      // destructuring have to change together.
      PlatParams.sdk?.getQuanData({ dataTypeList: TYPES.map((type) => ({ type })) }, (data) => this.take(data));
    }
    return false;
  }

  getYouxuquanStatus(actionId: number): 0 | 1 | 2 {
    const isOver = FuncOpenModel.instance.getFuncStateById(actionId) === ENDED;
    // Comes before the question of following: a player who follows but has no reward left gets 2,
    // not 1.
    if (isOver || !MainCtrl.instance.checkHasLoginReward(actionId)) return 2;
    return this.follows ? 1 : 0;
  }

  /** What the list of communities offers. */
  getItemList(): number[] {
    const isAsked = FuncOpenModel.instance.getFuncIsOpen(QUESTIONNAIRE) && wenjuanFacts.hasWenjuan();
    return [CIRCLE, ...(isAsked ? [QUESTIONNAIRE] : []), 454, 453];
  }

  updateRp(): void {
    const points = RedPointCtrl.instance;
    const isOpen = FuncOpenModel.instance.getFuncIsOpen(CIRCLE);
    // The circle's tasks count only while CIRCLE itself is open; the community tasks have no such
    // gate.
    points.setRPProperty("rpWXGalleryRP", isOpen && hasReward(CIRCLE_TASKS));
    points.setRPProperty("rpQQGalleryRP", hasReward(COMMUNITY_TASKS));
  }

  private take(data: CommunityData | null): void {
    if (data) {
      // Values that the answer lacks count as 0, so a missing dataList means nothing done.
      const [follow = 0, liked = 0, commented = 0, written = 0] =
        data.rawData.dataList?.map(({ value }) => value) ?? [];
      this.setFollowYouxiquan(follow > 0);
      this.setPost(liked);
      this.setSend(commented);
      this.setmySend(written);
    }
    // Has to come last, because its event makes the dialog read the counts at once. A null answer
    // counts as a refusal and leaves the former counts as they were.
    this.setUseForbiden(data === null);
  }
}
