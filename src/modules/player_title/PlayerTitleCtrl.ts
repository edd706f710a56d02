/*
 * Carries title requests to the server and its answers to the model and the dialogs. Requests to
 * get, wear or take off a title change nothing locally; the lists that arrive as titles or
 * titlesChanged do, through saved. The answers to single requests serve to report errors and,
 * after activation, to open the dialog that shows the gain. The flag that hides notices of lost
 * titles is kept here too, for the dialogs that offer it.
 */
import { GlobalData } from "../../base/GlobalData";
import { LocalData } from "../../base/LocalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { AttrUtil } from "../common/AttrUtil";
import { BaseCtrl } from "../common/BaseCtrl";
import { DesignationCfg } from "../config/DesignationCfg";
import { WindowManager } from "../core/WindowManager";
import { noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import * as messages from "./messages";
import { PlayerTitleModel } from "./PlayerTitleModel";

const TITLES = 11;
/**
 * Both must match the windows registered in feature.ts.
 */
const [OBTAINED, CHANGED] = [901308, 901309];
const NOT_TODAY = "titleChangesHidden";

/**
 * The day comes from the server's clock but is written in the time zone of the device.
 */
const today = (): string => new Date(GlobalData.serverTime).toDateString();

export class PlayerTitleCtrl extends BaseCtrl {
  static get instance(): PlayerTitleCtrl {
    return BaseCtrl.single(PlayerTitleCtrl);
  }

  override setup(): void {
    const channel = Channel.instance;
    channel.subscribe(messages.titles, this, this.saved);
    channel.subscribe(messages.titlesChanged, this, this.saved);
    channel.subscribe(messages.activated, this, this.activated);
    // Success needs no step here, since the new state arrives with the list of titles.
    for (const done of [messages.worn, messages.takenOff]) {
      channel.subscribe(done, this, ([code]) => {
        if (code !== 0) noticeError(code);
      });
    }
    // The check goes through all titles, so it is put off rather than run inside the bag event.
    GlobalData.dispatcher.on("BAG_UPDATE", this, () => timer.callLater(this, this.checkRP));
    // Asked last, when the handlers for the answer are in place.
    channel.publish(messages.askTitles);
  }

  override redDotInit(): void {
    RedPointCtrl.instance.registerFuncIDProperty(TITLES, "playerTitleRP");
  }

  ActiveDesignation(id: number): void {
    Channel.instance.publish(messages.activate, [id]);
  }

  WearDesignation(id: number): void {
    Channel.instance.publish(messages.wear, [id]);
  }

  TakeoffDesignation(id: number): void {
    Channel.instance.publish(messages.takeOff, [id]);
  }

  /** Names and values in turn; a title that isn't held yet shows its first level. */
  getAttrLvTip(entries: readonly number[], level: number): string[] {
    // Ids stand at even places, each followed by its value; odd places add nothing. With [7, 10,
    // 8, 5] and level 3 the values become 30 and 15, and at level 0 they stay 10 and 5. An id
    // without a value counts as 0.
    return entries.flatMap((attrId, i) =>
      i % 2 === 0 ? AttrUtil.getResultByAttr([attrId, (entries[i + 1] ?? 0) * Math.max(1, level)]) : [],
    );
  }

  getNotShowTittleAlert(): boolean {
    // Keeping the day instead of a yes or no lets the flag lapse by itself when the day changes.
    return LocalData.get(NOT_TODAY) === today();
  }

  setNotShowTittleAlert(flag: boolean): void {
    LocalData.set(NOT_TODAY, flag ? today() : "");
  }

  private saved([records, worn]: Replied<typeof messages.titles>): void {
    // Saved before the flag is looked at, so hiding the notice never holds back the data. The
    // first list is compared with an empty model and so reports no losses.
    const changes = PlayerTitleModel.instance.save(records, worn);
    if (changes.length > 0 && !this.getNotShowTittleAlert()) {
      WindowManager.instance.openDialog(CHANGED, changes.join("<br/>"));
    }
  }

  private activated([code, id]: Replied<typeof messages.activated>): void {
    if (code !== 0) {
      noticeError(code);
      return;
    }
    const entries = DesignationCfg.instance.getCfgById(id)?.levelAttrs ?? [];
    const attrdatas = this.getAttrLvTip(entries, PlayerTitleModel.instance.getLevelByID(id));
    WindowManager.instance.openDialog(OBTAINED, { type: "title", id, src: "", attrdatas });
  }

  private checkRP(): void {
    PlayerTitleModel.instance.checkRP();
  }
}
