/*
 * Connects the server with the two models of this module, one for the festival's pet and one for
 * refining. The request methods just publish and return nothing; answers arrive through the
 * subscriptions made in setup. These store new state in a model, open a window or show a notice.
 * Changes in the bag or the pet list also make the models work out their red points again.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BaseCtrl } from "../common/BaseCtrl";
import { WindowManager } from "../core/WindowManager";
import { codeDispose, noticeError } from "../notice/noticeError";
import { GuoqingModel } from "./GuoqingModel";
import * as messages from "./messages";
import { RefiningModel } from "./RefiningModel";

const SHOW = 902261;

/** Feeds the festival's pet, and refines those of the player. */
export class GuoqingCtrl extends BaseCtrl {
  static get instance(): GuoqingCtrl {
    return BaseCtrl.single(GuoqingCtrl);
  }

  override setup(): void {
    const model = (): GuoqingModel => GuoqingModel.instance;
    // Answers to a claim, a refining or eaten pills bring just a code for a notice. The numbers on
    // screen change when the feeding or refining state arrives, so don't update the models from
    // these codes.
    Channel.instance
      .subscribe(messages.feeding, this, (state: messages.FeedingState) => model().setState(state))
      .subscribe(messages.fed, this, ([code, rewards, growth]: Replied<typeof messages.fed>) => {
        // The order of the pair is what GuoqingActivityDrawShowDialog unpacks: rewards first, then
        // growth.
        if (code === 0) WindowManager.instance.openDialog(SHOW, [rewards, growth]);
        else noticeError(code);
      })
      .subscribe(messages.records, this, ([records]: Replied<typeof messages.records>) => {
        // Stored before the event, because the dialog reads the logs from the model as soon as it
        // hears it.
        model().logs = records;
        GlobalData.dispatcher.event("PET_DRAW_LOG_UPDATE");
      })
      .subscribe(messages.growthClaimed, this, ([code]: readonly [code: number]) => codeDispose(code, "领取成功"))
      .subscribe(messages.refining, this, ([pets]: Replied<typeof messages.refining>) =>
        RefiningModel.instance.setPets(pets),
      )
      .subscribe(messages.petRaised, this, ([code]: readonly [code: number]) => codeDispose(code, "炼化成功"))
      .subscribe(messages.pillsEaten, this, ([code]: readonly [code: number]) => codeDispose(code, "吞噬成功"))
      .subscribe(messages.pillSkillLearnt, this, ([code]: readonly [code: number]) => codeDispose(code, "领悟成功"))
      .subscribe(messages.feedingShared, this, ([code]: readonly [code: number]) => noticeError(code));
    GlobalData.dispatcher.on("BAG_UPDATE", this, () => {
      model().checkFood();
      RefiningModel.instance.check();
    });
    // Pet stars limit refining and eating, so the refining dots depend on the pet list too.
    GlobalData.dispatcher.on("PET_LIST", this, () => RefiningModel.instance.check());
  }

  override redDotInit(): void {
    GuoqingModel.instance.redDotInit();
    RefiningModel.instance.redDotInit();
  }

  askState(): void {
    Channel.instance.publish(messages.askFeeding);
  }

  /**
   * Takes the id of the food's row, not its index in the list.
   */
  ActivityGamePetDrawReq(foodId: number, times: number): void {
    Channel.instance.publish(messages.feed, [foodId, times]);
  }

  ActivityGamePetLogReq(kind: number): void {
    Channel.instance.publish(messages.askRecords, [kind]);
  }

  ActivityPetRewardGiveReq(type: number): void {
    Channel.instance.publish(messages.claimGrowth, [type]);
  }

  ActiviyuPetFenXiang(): void {
    Channel.instance.publish(messages.shareFeeding);
  }

  PetLianHuaUpLvReq(petId: number): void {
    Channel.instance.publish(messages.raisePet, [petId]);
  }

  /**
   * The pill is its kind counted from 1, as in PILLS, and not an item id.
   */
  PetEatDanYaoReq(petId: number, pill: number, count: number): void {
    Channel.instance.publish(messages.eatPills, [petId, pill, count]);
  }

  PetDanYaoLearnSkillReq(petId: number): void {
    Channel.instance.publish(messages.learnPillSkill, [petId]);
  }
}
