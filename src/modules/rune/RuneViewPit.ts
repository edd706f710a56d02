/*
 * Draws one slot of a player's card from a single pair of slot and rune. Setting runeData redraws
 * the whole pit, so no part of the picture has to be updated on its own.
 */
import { getIconById } from "../common/items";
import { RuneRefineCfg } from "../config/itemTables";
import { RuneInlayItemUI } from "./ui/RuneInlayItemUI";

const [YANG, YIN] = [10, 11];

/** A place for a rune of another player. */
export class RuneViewPit extends RuneInlayItemUI {
  /**
   * Changing this redraws nothing; the highlight is frameImg, which RuneViewPanel switches.
   */
  selected = false;
  private pair: readonly [slot: number, rune: number] | null = null;

  get runeData(): readonly [slot: number, rune: number] | null {
    return this.pair;
  }

  set runeData(pair: readonly [slot: number, rune: number] | null) {
    this.pair = pair;
    this.draw();
  }

  /** The special places show what belongs there as long as they are empty. */
  private draw(): void {
    const [slot, rune] = this.pair ?? [0, 0];
    const { yang, yin } = RuneRefineCfg.instance;
    const shown = slot === YANG ? yang : slot === YIN ? yin : rune;
    this.lockImg.visible = this.pair === null;
    this.lvBox.visible = rune > 0;
    // The plus belongs to an open slot with nothing to show: [3, 0] has it, while null shows the
    // lock instead.
    this.addBtn.visible = this.pair !== null && shown === 0;
    this.dotImg.visible = false;
    this.iconImg.visible = this.pair !== null && shown > 0;
    this.iconImg.gray = rune === 0;
    if (shown > 0) this.iconImg.skin = getIconById(shown);
    this.lvTxt.text = `Lv.${(rune || shown) % 10_000}`;
  }
}
