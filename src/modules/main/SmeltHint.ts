/*
 * Makes a round button throb as long as needsSmelting holds, which is checked on opening and on
 * each BAG_UPDATE; a click opens the smelting tab. throbbing doubles as the state: it is null
 * while the button is at rest.
 */
import { GlobalData } from "../../base/GlobalData";
import { Tween } from "../../engine/time/Tween";
import { needsSmelting } from "../bag/BagUtil";
import { BottomTabCtrl } from "../bottomTab/BottomTabCtrl";
import { RoundButton } from "./RoundButton";

const SMELTING = 108;
const SWOLLEN = 1.14;
const SWELL_MS = 450;

/** Throbs while the equipment bag is nearly full and smelting would make room. */
export class SmeltHint extends RoundButton {
  private throbbing: Tween<SmeltHint> | null = null;

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "BAG_UPDATE", this, this.updateSmelt);
    this.addAutoListener(this, "click", this, () => BottomTabCtrl.instance.openTabByPanel(SMELTING));
  }

  override onOpened(): void {
    super.onOpened();
    this.updateSmelt();
  }

  protected override removeListeners(): void {
    super.removeListeners();
    this.show(false);
  }

  private updateSmelt(): void {
    this.show(needsSmelting());
  }

  private show(isShown: boolean): void {
    // Without this check each bag update would restart the swell from size 1.
    if (isShown === (this.throbbing !== null)) return;
    this.visible = isShown;
    this.smeltEffectLoop(isShown);
  }

  private smeltEffectLoop(throbs: boolean): void {
    this.throbbing?.stop();
    this.throbbing = null;
    // A stopped swell leaves a size between 1 and 1.14, so the next one starts from 1 again.
    this.scale(1);
    if (!throbs) return;
    const swell = new Tween<SmeltHint>(this).to({ scaleX: SWOLLEN, scaleY: SWOLLEN }, SWELL_MS);
    this.throbbing = swell.repeat(Number.POSITIVE_INFINITY).yoyo().start();
  }
}
