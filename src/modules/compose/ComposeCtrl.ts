/*
 * Sends requests to compose and to dissolve, and passes the replies on through ComposeModel. It
 * also keeps the red points current: bag, rebirth and equipment events lead to one delayed
 * recount, while a reply recounts at once. Views learn of a recount through COMPOSE_RED_UPDATE,
 * and of replies through the events that the model's setters send.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { TraceUtils } from "../../utils/TraceUtils";
import { itemsResolved, resolveItems } from "../bag/messages";
import { BaseCtrl } from "../common/BaseCtrl";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import type { ItemRecord } from "../player/messages";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { ComposeModel } from "./ComposeModel";
import * as messages from "./messages";
import { ResolveModel } from "./ResolveModel";

export type ResolveEntry = readonly [itemId: number, uids: readonly number[], count: number];

/** Spirit tools and what may be dissolved depend on what is worn. */
const CAUSES = ["BAG_DATA_GOT", "BAG_UPDATE", "BORN_UPDATE", "PLAYER_EQUIPS_INITED", "PLAYER_WEAR_EQUIPS"] as const;
const [BEASTS, ELEMENTS] = [91000, 92000];

/** Speaks with the server about making things of others, and about dissolving them. */
export class ComposeCtrl extends BaseCtrl {
  static get instance(): ComposeCtrl {
    return BaseCtrl.single(ComposeCtrl);
  }

  override setup(): void {
    Channel.instance
      .subscribe(messages.composed, this, this.GetComposeReply)
      .subscribe(itemsResolved, this, this.GetResolveReply);
    // Every drop changes the bag: it is counted once for all of them.
    for (const cause of CAUSES) GlobalData.dispatcher.on(cause, this, this.lookAgain);
    // A first count, so that the red points do not wait for one of the causes.
    this.setDotDic();
  }

  override redDotInit(): void {
    const points = RedPointCtrl.instance;
    points.registerFuncIDPropertys(BEASTS, ["forgeGreatBeastRP", "resolveRP"]);
    points.registerFuncIDProperty(ELEMENTS, "fivewalkEquipRP");
  }

  compose(composeId: number, materials: readonly ItemRecord[], count = 1): void {
    // Only records with a uid above 0 are named to the server: uids 5001 and 0 are sent as [5001].
    // The list may end up empty.
    const uids = materials.map(([, , uid]) => uid).filter((uid) => uid > 0);
    Channel.instance.publish(messages.compose, [composeId, uids, count]);
  }

  /** Makes something of what the player has put in. Asked for with nothing, the server would choose by itself. */
  forge(composeId: number, pieces: readonly ItemRecord[]): boolean {
    if (pieces.length === 0) SystemNoticeManager.instance.addNotice("未放入道具", true);
    else this.compose(composeId, pieces);
    return pieces.length > 0;
  }

  resolve(entries: readonly ResolveEntry[]): void {
    Channel.instance.publish(resolveItems, [entries]);
  }

  setDotDic(): void {
    // Both models are brought up to date before the event, because its listeners read the new
    // results, such as _redData.
    ComposeModel.instance.setDotDic();
    ResolveModel.instance.checkRP();
    GlobalData.dispatcher.event("COMPOSE_RED_UPDATE");
  }

  private lookAgain(): void {
    timer.callLater(this, this.setDotDic);
  }

  private GetComposeReply(reply: Replied<typeof messages.composed>): void {
    this.setDotDic();
    const model = ComposeModel.instance;
    // The id has to be stored first: assigning ComposeReply sends COMPOSE_REPLY, and a listener
    // reads ComposeId while handling it.
    model.ComposeId = reply[1];
    model.ComposeReply = reply[0];
    TraceUtils.log("---------------合成返回", reply);
  }

  private GetResolveReply(reply: Replied<typeof itemsResolved>): void {
    this.setDotDic();
    // This assignment sends RESOLVE_REPLY, so listeners run before the notice for the code is
    // raised.
    ComposeModel.instance.ResolveReply = reply[0];
    noticeError(reply[0]);
    TraceUtils.log("---------------分解返回", reply);
  }
}
