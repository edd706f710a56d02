/*
 * Sends the player's wishes for the spirit pet to the server and takes in the answers. The public
 * methods publish a request and change nothing themselves; new values arrive with the pet's
 * record, which keep writes into the model. Most replies carry a code that is shown to the player,
 * and some also start an effect. The circle that shows is the exception, as its reply updates the
 * model directly. Bag and level events lead to a new check of the red points.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { Channel } from "../../net/Channel";
import { BaseCtrl } from "../common/BaseCtrl";
import { ACTIVATED, SuccessEffectCtrl } from "../common/SuccessEffectCtrl";
import { FuncOpenCtrl } from "../funcOpen/FuncOpenCtrl";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { STAR_ROSE } from "../growthLine/successPictures";
import { IllusionModel } from "../illusion/IllusionModel";
import { registerTipModel } from "../item/tipModels";
import { codeDispose, noticeError } from "../notice/noticeError";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { DOTS, FEEDING } from "./functions";
import { MagicPetModel } from "./MagicPetModel";
import * as messages from "./messages";

type Code = readonly [code: number];

/** The items that activate illusions, and those for circles. */
const [ILLUSION_ITEMS, CIRCLE_ITEMS] = [77, 21] as const;

/** Speaks with the server about the spirit pet. */
export class MagicPetCtrl extends BaseCtrl {
  static get instance(): MagicPetCtrl {
    return BaseCtrl.single(MagicPetCtrl);
  }

  override setup(): void {
    // Feeding, advancing and refining share one handler, because their replies bring nothing but a
    // code.
    Channel.instance
      .subscribe(messages.petRecord, this, this.keep)
      .subscribe(messages.fed, this, this.done)
      .subscribe(messages.advanced, this, this.done)
      .subscribe(messages.refined, this, this.done)
      .subscribe(messages.circleRaised, this, this.circleRaised)
      .subscribe(messages.circleShown, this, this.circleShown)
      .subscribe(messages.petSkillRaised, this, this.skillRaised);
    for (const cause of ["BAG_UPDATE", "BAG_DATA_GOT", "PLAYER_UPDATE_LEVEL"] as const) {
      GlobalData.dispatcher.on(cause, this, this.lookAgain);
    }
    registerTipModel(ILLUSION_ITEMS, (showId) => MagicPetModel.instance.illusions.tipOf(showId));
    registerTipModel(CIRCLE_ITEMS, (skinId) => MagicPetModel.instance.circles.tipOf(skinId));
    FuncOpenCtrl.instance.registeFuncReq(FEEDING, messages.askPet);
  }

  override redDotInit(): void {
    // Object keys come back as strings, so the function's number has to be restored.
    for (const [funcId, names] of Object.entries(DOTS)) {
      RedPointCtrl.instance.registerFuncIDPropertys(Number(funcId), names);
    }
  }

  override requstData(): void {
    // While feeding is closed nothing is asked here; setup has registered the same request with
    // FuncOpenCtrl for that function.
    if (FuncOpenModel.instance.getFuncIsOpen(FEEDING)) Channel.instance.publish(messages.askPet);
  }

  feedPet(): void {
    Channel.instance.publish(messages.feed);
  }

  /** Buys what is missing if the player wants it so. */
  advancePet(): void {
    // The choice travels as a number: 1 to buy, 0 not to.
    Channel.instance.publish(messages.advance, [MagicPetModel.instance._bollZiDong ? 1 : 0]);
  }

  riseRefinePet(kind: number): void {
    Channel.instance.publish(messages.refine, [kind]);
  }

  /** Activates a circle or raises it by a level. */
  riseFaZhen(skinId: number): void {
    Channel.instance.publish(messages.raiseCircle, [skinId]);
  }

  changeFaZhen(skinId: number): void {
    Channel.instance.publish(messages.showCircle, [skinId]);
  }

  /** Activates a skill or raises it by a level. */
  riseSkill(skillClass: number): void {
    Channel.instance.publish(messages.raisePetSkill, [skillClass]);
  }

  /**
   * Before the first record the model has no feed and is filled by dataInit; later records go to
   * updatePetInfo. dataInit takes the parts in another order than the record, with the illusions
   * last, so they must not be passed on as they come.
   */
  private keep(record: messages.PetRecord): void {
    const [feed, rank, illusions, refine, circles, shown] = record;
    const model = MagicPetModel.instance;
    // A new rank is celebrated with the appearance that it has brought.
    IllusionModel.instance.magicShowId = shown;
    if (model.feed) model.updatePetInfo(record);
    else model.dataInit(feed, rank, refine, circles, illusions);
  }

  /**
   * Bag and level events can come in quick succession, so the check is put off instead of running
   * inside them.
   */
  private lookAgain(): void {
    timer.callLater(this, this.checkRedPoints);
  }

  private checkRedPoints(): void {
    MagicPetModel.instance.huanhuaRedPoint();
    MagicPetModel.instance.updateBag();
  }

  /**
   * Leaves the model alone: what feeding, advancing or refining has changed comes with the pet's
   * record.
   */
  private done([code]: Code): void {
    noticeError(code);
  }

  private circleRaised([code, skinId]: readonly [code: number, skinId: number]): void {
    noticeError(code);
    if (code !== 0) return;
    // Reads the star from the model, so the record with the new star has to arrive before this
    // reply. Star 1 then means a fresh activation, and star 2 or more a rise.
    const isNew = MagicPetModel.instance.circles.starOf(skinId) === 1;
    SuccessEffectCtrl.instance.play(isNew ? ACTIVATED : STAR_ROSE);
  }

  private circleShown([code, skinId]: readonly [code: number, skinId: number]): void {
    codeDispose(code, "更换成功");
    if (code !== 0) return;
    // Set before the event goes out, so that listeners already read the new circle. A failed
    // change has returned above and keeps the old one.
    MagicPetModel.instance.fazhenId = skinId;
    GlobalData.dispatcher.event("FZCHANGE_HUANHUA");
  }

  /**
   * Plays the same picture for a new skill and for a raised one, since it does not look at the
   * level.
   */
  private skillRaised([code]: readonly [code: number, skillClass: number]): void {
    noticeError(code);
    if (code === 0) SuccessEffectCtrl.instance.play(ACTIVATED);
  }
}
