/*
 * Joins the pets' server messages, their model and the button on the main screen, on top of what
 * all companions share. Requests go out through the channel; replies change the model first, and
 * then the red points or the button are worked out from it. While the egg is there the button
 * leads to the egg dialog, afterwards to the pets' tab.
 */
import { GlobalData } from "../../base/GlobalData";
import { Channel } from "../../net/Channel";
import type { Replied } from "../../net/message";
import { BagModel } from "../bag/BagModel";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { BaseCtrl } from "../common/BaseCtrl";
import { CompanionCtrl } from "../companion/CompanionCtrl";
import type { CompanionMessages } from "../companion/messages";
import { WindowManager } from "../core/WindowManager";
import type { StarUp } from "../growthDialogs/results";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import * as messages from "./messages";
import { PetButton } from "./PetButton";
import { EGG, PetModel, POSITION_FUNCTIONS } from "./PetModel";

const EGG_DIALOG = 529;
const FIRST_POSITION = 1;

export class PetCtrl extends CompanionCtrl<messages.PetRecord> {
  static get instance(): PetCtrl {
    return BaseCtrl.single(PetCtrl);
  }

  private readonly button = new PetButton();

  get model(): PetModel {
    return PetModel.instance;
  }

  override setup(): void {
    Channel.instance
      .subscribe(messages.skillsRolled, this, this.skillsChanged)
      .subscribe(messages.rolledKept, this, this.skillsChanged)
      .subscribe(messages.rolledDropped, this, this.skillsChanged)
      .subscribe(messages.eggHatched, this, this.eggHatched);
    GlobalData.dispatcher.on("PET_BOTTOM_CLICK", this, this.openPet);
    GlobalData.dispatcher.on("pet_func_show", this, this.processBtn);
    GlobalData.dispatcher.on("FUNC_OPEN_UPDATE", this, this.onFuncUpdate);
    // A new day makes the button read its remaining time again.
    GlobalData.dispatcher.on("SERVER_DAY_CHANGE", this, this.processBtn);
    super.setup();
  }

  override dispose(): void {
    // Otherwise the tick would go on for a controller that is no longer in use.
    this.button.stop();
  }

  // ---- what is asked

  setReq(id: number, type: number): void {
    Channel.instance.publish(messages.deployPet, [id, type]);
  }

  override upEquip(slot: number, id: number): void {
    const { cfg } = this.model;
    // Slot 0 stands for all three slots at once.
    const slots = slot > 0 ? [slot] : [1, 2, 3];
    const open = slots.flatMap((each) => {
      const row = cfg.getEquipCfg(id, each);
      // A slot stays in the list while its row's star differs from the star owned, with 0 for no
      // equipment. A row of star 5 against an owned 4 stays; against 5 it drops out, and with no
      // slot left everything counts as full.
      return row && row.star !== (this.model.getEquip(id, each)?.star ?? 0) ? [row] : [];
    });
    if (open.length === 0) SystemNoticeManager.instance.addNotice("已满级", true);
    else if (open.some(({ costItemId }) => BagModel.instance.getItemCountById(costItemId) > 0)) super.upEquip(slot, id);
    else SystemNoticeManager.instance.addNotice("道具不足", true);
  }

  /** Rolls the skills of the cells that aren't locked: kind 0 plainly, 1 for better ones. */
  refreshPetSkill(id: number, locked: readonly number[], kind: number): void {
    Channel.instance.publish(messages.rollSkills, [id, locked, kind]);
  }

  replacePetSkill(id: number): void {
    Channel.instance.publish(messages.keepRolled, [id]);
  }

  revertPetSkill(id: number): void {
    Channel.instance.publish(messages.dropRolled, [id]);
  }

  getHatchPetReq(): void {
    Channel.instance.publish(messages.hatchEgg);
  }

  // ---- what the server says

  protected override takeMembers([list, hatched]: Replied<CompanionMessages<messages.PetRecord>["members"]>): void {
    // The flag may be missing from the reply, and then the model keeps what it knew. It has to be
    // set before processBtn, which asks the model for the time left.
    if (hatched !== undefined) this.model.setHatched(hatched);
    this.model.setListData(list);
    this.processBtn();
  }

  protected override getStarUp(id: number, star: number): StarUp {
    const row = this.model.cfg.getStarCfg(id, star);
    // Only stars with an awake entry get the award title; the others keep the shared result.
    if (!row || row.awake.length === 0) return super.getStarUp(id, star);
    return { star, title: "觉醒奖励", award: row.award.map(([itemId, count]) => [itemId, count, 0, null]) };
  }

  /** The first pet comes before any position has been told of. */
  protected override findPlace(id: number, star: number): void {
    // Missing and empty position data count alike. A first-star pet is then put in position 1
    // before the shared handling goes on.
    if (star === 1 && !this.model.getPetGroupData()?.length) this.setReq(id, FIRST_POSITION);
    super.findPlace(id, star);
  }

  private skillsChanged([code]: readonly [code: number]): void {
    noticeError(code);
    // Asked for whatever the code was, so the skills shown come from the server even after a
    // refusal.
    this.getDataReq();
    GlobalData.dispatcher.event("PET_REFRESH_SKILL");
  }

  private eggHatched([code]: readonly [code: number]): void {
    noticeError(code);
    if (code !== 0) return;
    // Marked here without waiting for a new list, and before the two calls below, so that they
    // work with the hatched state.
    this.model.setHatched(1);
    this.model.checkRP();
    this.processBtn();
  }

  // ---- the way to the pets

  /** Until the egg has hatched there is nothing else to see. Answers whether that is so. */
  showEgg(): boolean {
    // 0 counts as waiting too: the egg is ready but not yet broken. Without a configured dialog
    // the answer is false, and openPet goes on to the tab.
    const waits = this.model.getFudanLeftTime() >= 0 && !!WindowManager.instance.getWindowConfigById(EGG_DIALOG);
    if (waits) WindowManager.instance.openDialog(EGG_DIALOG, null);
    return waits;
  }

  private openPet(): void {
    if (!this.showEgg()) BottomTabCtrl.instance.openTabByFunc(this.model.kind.funcId, true);
  }

  private onFuncUpdate(funcIds: readonly number[]): void {
    // Openings that concern neither the pets, the egg nor a position change nothing here.
    if (![this.model.kind.funcId, EGG, ...POSITION_FUNCTIONS].some((id) => funcIds.includes(id))) return;
    this.model.checkRP();
    this.processBtn();
  }

  processBtn(): void {
    // When the button's time runs out, this calls show again with the model's own time, which
    // clears the finished countdown. Should the model still say 1 second, the button counts that
    // second too.
    this.button.show(this.model.getFudanLeftTime(), () => {
      this.model.checkRP();
      this.processBtn();
    });
  }

  // ---- what all companions have, by the names for pets

  readonly getPetDataReq = this.getDataReq;
  /**
   * Holds the same function under a second name; it has to be called on the controller, or it
   * loses its this.
   */
  readonly getPetEquip = this.getEquip;
}
