/*
 * Shows the egg as waiting or ready, with a countdown and the progress of a recharge that also
 * unlocks it. refresh takes the time from the model and sets up everything that depends on it; the
 * countdown then works on its own copy until that runs out. A tap plays the breaking and then
 * sends the request, whose reply is handled by the controller.
 */
import { creatEff } from "../common/creatEff";
import { msToDayHourMin } from "../common/timeFormats";
import { BlendCfg } from "../config/BlendCfg";
import { WindowManager } from "../core/WindowManager";
import { VipModel } from "../vip/VipModel";
import { ProgressBarCtrl } from "../widgets/ProgressBarCtrl";
import { PetCtrl } from "./PetCtrl";
import { PetModel } from "./PetModel";
import { BAR, PetHatchUI } from "./ui/PetHatchUI";

const RECHARGE = 111;
const HATCHING_VIP = 71003;
const LAST_BECKON = 8;
const LAST_SHARD = 12;
const SECOND = 1000;
const BREAK_MS = 1500;

/** The egg that the first pet comes out of: how long it still takes, and a tap that breaks it. */
export class PetHatch extends PetHatchUI {
  private readonly beckon = creatEff(null, "eggClick", LAST_BECKON);
  /**
   * Unlike the beckoning clip, this one is made with extra arguments and is first played on a tap.
   */
  private readonly breaking = creatEff(null, "eggBreak", LAST_SHARD, 0, false);
  private progress!: ProgressBarCtrl;
  /** Seconds until it can hatch. */
  private seconds = 0;

  protected override initialize(): void {
    super.initialize();
    this.progress = ProgressBarCtrl.createProgressBar(this.imgProgress, BAR);
    this.beckon.pos(218, 34);
    this.beckon.mouseEnabled = false;
    this.breaking.pos(160, -60);
    this.breaking.mouseEnabled = false;
    this.addChildren(this.beckon, this.breaking);
    this.btnHatch.on("click", this, this.onHatchHandler);
    this.btnCharge.on("click", this, this.onChargeHandler);
  }

  protected override setOpenParam(_param: unknown): void {
    // A tap hides the button, so each opening has to bring it back.
    this.btnHatch.visible = true;
    // Its pictures are there by the time that the egg is tapped.
    this.breaking.visible = false;
    this.refresh();
  }

  protected override removeListeners(): void {
    this.clearTimer(this, this.countDown);
    super.removeListeners();
  }

  private refresh(): void {
    const left = PetModel.instance.getFudanLeftTime();
    const isWaiting = left > 0;
    this.seconds = left;
    // refresh also runs from within the countdown, so the old loop goes before a new one may
    // start.
    this.clearTimer(this, this.countDown);
    if (isWaiting) this.timerLoop(SECOND, this, this.countDown);
    this.beckon.visible = !isWaiting;
    if (isWaiting) this.beckon.stop();
    else this.beckon.play(0);
    this.boxHatch.visible = isWaiting;
    this.btnCharge.visible = WindowManager.instance.canOpen(RECHARGE);
    // Exactly 0: below 0 there is no egg to call complete.
    this.imgComplete.visible = left === 0;
    this.imgTitle.skin = isWaiting ? "fuhua/img_fh_ditu.png" : "fuhua/font_fuhua_fuhawangcheng.png";
    this.showTime();
    this.showRecharge();
  }

  private countDown(): void {
    // At the end the model is asked again, since the local count may have drifted from it. From 2
    // seconds the ticks show 2 and then 1, and the third comes here.
    if (this.seconds <= 0) {
      this.refresh();
      return;
    }
    this.showTime();
    this.seconds--;
  }

  private showTime(): void {
    this.txtTime.text = `${msToDayHourMin(this.seconds * SECOND, 2)}也可解锁`;
  }

  /** Who has paid enough doesn't have to wait. */
  private showRecharge(): void {
    // The floor of 1 keeps the index below from falling under 0: a missing parameter asks for
    // level 0, and a level of 4 asks for 3.
    const vipLevel = Math.max(1, BlendCfg.instance.getIntParam(HATCHING_VIP)?.[0] ?? 0);
    const { haveNum } = VipModel.instance;
    const needed = VipModel.instance.getNeedNum(vipLevel - 1);
    this.progress.setProgress(haveNum, needed);
    this.txtCharge.text = `已充值（${haveNum}/${needed}）元`;
  }

  /** Whether it is ready is for the server to say. */
  private onHatchHandler(): void {
    // With the button gone, a second tap can't send a second request.
    this.btnHatch.visible = this.beckon.visible = false;
    this.breaking.visible = true;
    this.breaking.play(0);
    // The request waits 1.5 seconds to let the breaking be seen.
    this.timerOnce(BREAK_MS, this, this.hatch);
  }

  private hatch(): void {
    PetCtrl.instance.getHatchPetReq();
    this.close();
  }

  private onChargeHandler(): void {
    // Closes the egg first, so the recharge window doesn't open beneath it.
    this.close();
    WindowManager.instance.open(RECHARGE);
  }
}
