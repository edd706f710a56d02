/*
 * Shows the model of one prize on a draw page and lets the arrows go round the rest. The page
 * calls show() with a new list, and both that and the arrows end in step(), which sets the visible
 * parts, the avatar and the title.
 */
import type { Prize } from "../commonAlert/openAlert";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { getItemTipModelInfo } from "../item/ItemUtil";
import type { FestivalDrawUI } from "./ui/FestivalDrawUI";

/** The looks among the best prizes, one at a time. */
export class ModelShow {
  private prizes: readonly Prize[] = [];
  private index = 0;

  constructor(private readonly page: FestivalDrawUI) {
    page.avatar.avatarScale = 0.72;
    page.btnLeft.on("click", this, () => this.step(-1));
    page.btnRight.on("click", this, () => this.step(1));
  }

  /**
   * Changes only the index; nothing is redrawn until show() is called.
   */
  reset(): void {
    this.index = 0;
  }

  show(prizes: readonly Prize[]): void {
    // Prizes without a model are dropped, so the arrows never stop at one.
    this.prizes = prizes.filter(([id]) => getItemTipModelInfo([id, 1, 0, null]) !== null);
    this.step(0);
  }

  private step(by: number): void {
    const { page, prizes } = this;
    const count = prizes.length;
    page.modelShowBox.visible = count > 0;
    page.btnLeft.visible = page.btnRight.visible = count > 1;
    if (count === 0) return;
    // Wraps at both ends: with 3 prizes, back from 0 gives 2. It also brings an index left from a
    // longer list into range, as 4 becomes 1.
    this.index = (this.index + by + count) % count;
    const model = getItemTipModelInfo([prizes[this.index]?.[0] ?? 0, 1, 0, null]);
    if (!model) return;
    page.avatar.reset(model.showId);
    page.descTitle.text = ExteriorCfg.instance.getCfgById(model.showId)?.name ?? "";
  }
}
