/*
 * Shows the damage of the day and a clock that runs down, with a button that leads to the item for
 * more time. The remaining time comes from the model on opening and with each copy info, and in
 * between it is counted down here. Each new info therefore replaces the local count and corrects
 * it.
 */
import { GlobalData } from "../../base/GlobalData";
import { openBagItemTip, openLackPropAlert } from "../bag/BagUtil";
import { getPropCountById } from "../common/costs";
import { bigNumToString } from "../common/numbers";
import { msToMMSS } from "../common/timeFormats";
import { BlendCfg } from "../config/BlendCfg";
import { FactionModel } from "./FactionModel";
import { COPY_TIME } from "./rules";
import { FactionCopyBottomViewUI } from "./ui/FactionCopyBottomViewUI";

const OVER_THE_WORLD = 3;
const BOTTOM = 300;
const SECOND = 1000;

/** What the player has dealt to the clan's boss today, and how long he can go on. */
export class FactionCopyBottomPanel extends FactionCopyBottomViewUI {
  private leftMs = 0;

  protected override initialize(): void {
    super.initialize();
    this.layer = OVER_THE_WORLD;
    this.closeByOthers = false;
    this.centerX = 0;
    this.bottom = BOTTOM;
    this.btn.on("click", this, this.addTime);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "FACTION_HURT_INFO", this, this.showDamage);
    this.addAutoListener(GlobalData.dispatcher, "FACTION_COPY_INFO", this, this.takeTime);
    this.timerLoop(SECOND, this, this.countDown);
  }

  protected override removeListeners(): void {
    // The loop was started by hand in addListeners and has to be stopped by hand as well.
    this.clearTimer(this, this.countDown);
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.showDamage();
    this.takeTime();
  }

  private showDamage(): void {
    this.txt.text = `本日累计诛仙伤害:${bigNumToString(FactionModel.instance.hurt)}`;
  }

  private takeTime(): void {
    // The first entry is a span in milliseconds, not a point in time; without any info it counts
    // as 0.
    this.leftMs = FactionModel.instance.copyInfo?.[0] ?? 0;
    this.countDown();
  }

  private countDown(): void {
    // With no time left the text isn't touched.
    if (this.leftMs <= 0) return;
    this.timeTxt.text = msToMMSS(this.leftMs);
    // Taken off after drawing, so a fresh value is shown in full first: 65000 is drawn as it is,
    // and 64000 a second later.
    this.leftMs -= SECOND;
  }

  private addTime(): void {
    const [itemId = 0] = BlendCfg.instance.getIntParam(COPY_TIME) ?? [];
    const held = getPropCountById(itemId);
    // An item in the bag opens its tip with the number held; without one the alert asks for a
    // single piece.
    if (held > 0) openBagItemTip([itemId, held, 0, null]);
    else openLackPropAlert(itemId, 1);
  }
}
