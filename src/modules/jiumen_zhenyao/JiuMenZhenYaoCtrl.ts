/*
 * Takes the server's replies on demons, treasures and help, writes them into JiuMenZhenYaoModel,
 * brings the red points up to date and raises an event where a view has to redraw. The model has
 * to be written before the event goes out, because listeners such as the demon panel read the
 * model and get no data with the event. The c2s methods only publish a request; the model changes
 * when the reply comes in. Both states are asked for once in setup and again on
 * JIUMEN_JOIN_SUCCESSFUL.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { ChatCtrl } from "../chat/ChatCtrl";
import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import { codeDispose, noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { JiuMenZhenYaoModel } from "./JiuMenZhenYaoModel";
import * as messages from "./messages";

const [RESULT, ASKS_FOR_HELP, CLAN_CHANNEL] = [2408, 33, 3];
/**
 * Life in percent that a demon is taken to have had before a blow when the model holds no earlier
 * figure for it.
 */
const UNTOUCHED = 100;

/** Speaks for the player where the clan subdues demons and snatches treasures. */
export class JiuMenZhenYaoCtrl extends BaseCtrl {
  static get instance(): JiuMenZhenYaoCtrl {
    return BaseCtrl.single(JiuMenZhenYaoCtrl);
  }

  private get model(): JiuMenZhenYaoModel {
    return JiuMenZhenYaoModel.instance;
  }

  override setup(): void {
    const { dispatcher } = GlobalData;
    Channel.instance
      .subscribe(messages.demons, this, this.s2cNinedoorKillListRes)
      .subscribe(messages.helps, this, ([, log, boxes]) => {
        // Both lists are stored before updateRp runs, since the assist red point is worked out
        // from askedBoxes.
        [this.model.helpLog, this.model.askedBoxes] = [log, boxes];
        this.model.updateRp();
        dispatcher.event("JIUMENDUOBAO_XIEZHU_LIST");
      })
      .subscribe(messages.demonCalled, this, ([code]) => codeDispose(code, "召唤成功"))
      .subscribe(messages.demonFought, this, this.s2cNinedoorKillFightRes)
      .subscribe(messages.demonTaken, this, ([code]) => noticeError(code))
      .subscribe(messages.helped, this, ([code]) => codeDispose(code, "协助成功"))
      .subscribe(messages.treasure, this, this.s2cJiuMenDuoBaoInfoRes)
      .subscribe(messages.guardAttacked, this, this.s2cNinedoorBoxAtkRes)
      .subscribe(messages.boxDug, this, ([code]) => {
        // The reply holds no digging times, so boxList is left as it is; the new times come with a
        // treasure reply.
        if (code !== 0) noticeError(code);
        else dispatcher.event("JIUMENDUOBAO_START_BOX_TIME");
      })
      .subscribe(messages.helpAsked, this, this.s2cNinedoorBoxCallAssistRes)
      .subscribe(messages.boxOpened, this, ([code]) => {
        if (code !== 0) noticeError(code);
        else dispatcher.event("JIUMENDUOBAO_LINGQU_REP");
      })
      .subscribe(messages.ticketTime, this, ([time]) => {
        this.model.rewardTm = time;
      });
    // Only members have something there.
    for (const event of ["BAG_UPDATE", "FACTION_INFO"] as const) dispatcher.on(event, this, this.refreshPoints);
    dispatcher.on("JIUMEN_JOIN_SUCCESSFUL", this, this.askAll);
    this.askAll();
  }

  private askAll(): void {
    this.c2sNinedoorKillListReq();
    this.c2sJiuMenDuoBaoInfo();
  }

  /**
   * Ticket counts and clan membership enter into both calculations, so a change in the bag or the
   * clan has to run the two together.
   */
  private refreshPoints(): void {
    this.model.updateRp();
    this.model.checkRp();
  }

  /**
   * Joins the two lists, either of which may be null, and takes the player's own demon out by its
   * id so that it does not show twice. With own id 7, others 7 and 8 and ofClan 9, killList
   * becomes 8 and 9.
   */
  private s2cNinedoorKillListRes([own, others, records, calls, ofClan]: Replied<typeof messages.demons>): void {
    const { model } = this;
    const all = [...(others ?? []), ...(ofClan ?? [])];
    model.selfKill = own;
    model.killList = own ? all.filter(([id]) => id !== own[0]) : all;
    [model.recordList, model.callNum] = [records, calls];
    model.checkRp();
    GlobalData.dispatcher.event("JIUMENZHENYAO_INFO");
  }

  /**
   * Replaces the struck demon wherever the model holds it, then opens the result dialog. The old
   * life has to be read before the new tuple is stored: with 80 in the model and 65 in the reply,
   * the dialog gets 80 as before and can show the fall from 80 to 65.
   */
  private s2cNinedoorKillFightRes([code, demon, ownLife]: Replied<typeof messages.demonFought>): void {
    if (code !== 0 || !demon) {
      noticeError(code);
      return;
    }
    const { model } = this;
    const isIt = ([id]: messages.Demon): boolean => id === demon[0];
    let before = UNTOUCHED;
    if (model.selfKill && isIt(model.selfKill)) {
      before = model.selfKill[5];
      model.selfKill = demon;
    } else {
      // For a demon that is not in the list this is -1; the lookup then yields undefined, before
      // stays at 100 and the map below changes nothing.
      const place = model.killList.findIndex(isIt);
      before = model.killList[place]?.[5] ?? UNTOUCHED;
      model.killList = model.killList.map((other, i) => (i === place ? demon : other));
    }
    model.checkRp();
    GlobalData.dispatcher.event("JIUMENZHENYAO_INFO");
    // The order of these three values has to match what setOpenParam of the result dialog takes
    // apart.
    WindowManager.instance.openDialog(RESULT, [ownLife, demon, before]);
  }

  /**
   * The four values replace the old state together. updateRp follows because boxes and guard
   * decide whether the treasure red point is lit.
   */
  private s2cJiuMenDuoBaoInfoRes([life, guardId, boxes, nextTicket]: Replied<typeof messages.treasure>): void {
    const { model } = this;
    [model.boxMonsterHp, model.boxMonsterCfgId, model.boxList, model.rewardTm] = [life, guardId, boxes, nextTicket];
    model.updateRp();
    GlobalData.dispatcher.event("JIUMENDUOBAO_INFO");
  }

  private s2cNinedoorBoxAtkRes([code, life, nextGuard]: Replied<typeof messages.guardAttacked>): void {
    if (code !== 0) {
      noticeError(code);
      return;
    }
    this.model.boxMonsterHp = life;
    // A number other than 0 means that another guard has taken over. The reply does not carry the
    // whole new state, so it is asked for; while the same guard stands, its life is enough.
    if (nextGuard) {
      GlobalData.dispatcher.event("JIUMENDUOBAO_ATT_REP_NEW");
      this.c2sJiuMenDuoBaoInfo();
    } else GlobalData.dispatcher.event("JIUMENDUOBAO_ATT_REP");
  }

  private s2cNinedoorBoxCallAssistRes([code, slot]: Replied<typeof messages.helpAsked>): void {
    if (code !== 0) {
      noticeError(code);
      return;
    }
    const { model } = this;
    // The reply names only the slot, which is an index into boxList. The tuple is read-only, so it
    // is built anew with its last field, the asked flag, set to 1; slot 2 changes the third box
    // and leaves the others.
    model.boxList = model.boxList.map((box, i) => (i === slot ? [box[0], box[1], box[2], box[3], 1] : box));
    GlobalData.dispatcher.event("JIUMENDUOBAO_Assist_REP", slot);
    SystemNoticeManager.instance.addNotice("协助发送成功");
    ChatCtrl.instance.sendBroadCastMsgToChatNoLimit(ASKS_FOR_HELP, CLAN_CHANNEL);
    model.updateRp();
  }

  // ---- requests

  c2sNinedoorKillListReq(): void {
    Channel.instance.publish(messages.askDemons);
  }

  c2sNinedoorKillCallReq(): void {
    Channel.instance.publish(messages.callDemon);
  }

  /**
   * The demon rows send this only while the demon has life left.
   */
  c2sNinedoorKillFightReq(id: number): void {
    Channel.instance.publish(messages.fightDemon, [id]);
  }

  /**
   * The demon rows send this for the player's own demon once its life is down to 0.
   */
  c2sNinedoorKillTakeReq(id: number): void {
    Channel.instance.publish(messages.takeDemon, [id]);
  }

  c2sJiuMenDuoBaoInfo(): void {
    Channel.instance.publish(messages.askTreasure);
  }

  c2sNinedoorBoxAtkReq(): void {
    Channel.instance.publish(messages.attackGuard);
  }

  c2sNinedoorBoxStartReq(slot: number): void {
    Channel.instance.publish(messages.digBox, [slot]);
  }

  c2sNinedoorBoxCallAssistReq(slot: number): void {
    Channel.instance.publish(messages.askHelp, [slot]);
  }

  c2sNinedoorBoxOpenReq(slot: number): void {
    Channel.instance.publish(messages.openBox, [slot]);
  }

  c2sNinedoorBoxListReq(): void {
    Channel.instance.publish(messages.askHelps);
  }

  /** 0 and 0 for everybody who has asked. */
  c2sNinedoorBoxAssistReq(ownerId: number, slot: number): void {
    Channel.instance.publish(messages.help, [ownerId, slot]);
  }
}
