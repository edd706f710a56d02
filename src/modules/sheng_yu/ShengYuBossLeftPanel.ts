/*
 * Opens the window of spoils from the main screen and lets a bubble bounce over its button when
 * the spoils bag is nearly full. The scene's parameter decides which window the button leads to.
 * The bubble and its tween start and stop together, and the check runs at opening and on changes
 * of the bag.
 */
import { GlobalData } from "../../base/GlobalData";
import { Tween } from "../../engine/time/Tween";
import { BagModel } from "../bag/BagModel";
import { openIfBuilt } from "../core/openIfBuilt";
import { ShengYuBossModel } from "./ShengYuBossModel";
import { ShengYuBossLeftViewUI } from "./ui/ShengYuBossLeftViewUI";

const SPOILS = 7;
const [OF_HOME, OF_DOMAIN] = [410, 408];
const [LOW, HIGH] = [-61, -76];
const BOUNCE_MS = 600;
const FOR_EVER = 99_999_999;

/** Leads to what has been won from bosses, and warns before there is no room for more. */
export class ShengYuBossLeftPanel extends ShengYuBossLeftViewUI {
  private type = 0;
  private bounce: Tween | null = null;

  protected override initialize(): void {
    super.initialize();
    this.addAutoRegisteRedPoint(this.handbookRPImg, ["bossSpoilsRP"]);
  }

  protected override addListeners(): void {
    super.addListeners();
    // The type is read at the click, not when the listener is added, so a later open parameter
    // still counts.
    this.addAutoListener(this.handBookBtn, "click", this, () => openIfBuilt(this.type ? OF_HOME : OF_DOMAIN));
    this.addAutoListener(GlobalData.dispatcher, "BAG_UPDATE", this, this.checkRoom);
  }

  /**
   * Null and 0 leave the earlier type in place.
   */
  protected override setOpenParam(type: number | null): void {
    if (type) this.type = type;
  }

  override onOpened(): void {
    super.onOpened();
    // There may be no BAG_UPDATE after opening, so the first check is made here.
    this.checkRoom(SPOILS);
  }

  /**
   * The tween repeats practically without end, so it must be stopped when the panel goes.
   */
  protected override removeListeners(): void {
    this.stopBounce();
    super.removeListeners();
  }

  private checkRoom(bagId: number): void {
    this.stopBounce();
    if (bagId !== SPOILS || BagModel.instance.getBagEnoughById(SPOILS) > ShengYuBossModel.instance.tipsNum) return;
    // Set back first, because the tween starts from the present y. It then moves between -61 and
    // -76, 600 ms each way.
    this.BagManTipBox.y = LOW;
    this.BagManTipBox.visible = true;
    this.bounce = new Tween(this.BagManTipBox).to({ y: HIGH }, BOUNCE_MS).repeat(FOR_EVER).yoyo(true).start();
  }

  private stopBounce(): void {
    this.bounce?.stop();
    this.bounce = null;
    this.BagManTipBox.visible = false;
  }
}
