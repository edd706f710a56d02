/*
 * Switches one background picture between five tabs. A click passes the tab's position to
 * choose(), which stores it, marks that tab and loads the matching picture; each opening starts at
 * the first.
 */
import { SixKarmaMapPreviewUI } from "./ui/SixKarmaMapPreviewUI";

const [CHOSEN, PLAIN] = ["common/btn_common_duananniu.png", "common/btn_common_duanqianwang.png"];

/** What the linked maps look like, and where one meets whom. */
export class SixKarmaMapPreview extends SixKarmaMapPreviewUI {
  private _selectIndex = 0;

  protected override addListeners(): void {
    super.addListeners();
    for (const [i, tab] of this.tabs.entries()) this.addAutoListener(tab, "click", this, () => this.choose(i));
  }

  override onOpened(): void {
    super.onOpened();
    this.choose(0);
  }

  private get tabs() {
    return [this.tab1, this.tab2, this.tab3, this.tab4, this.tab5];
  }

  private choose(index: number): void {
    this._selectIndex = index;
    for (const [i, tab] of this.tabs.entries()) tab.skin = i === this._selectIndex ? CHOSEN : PLAIN;
    // The pictures count from 1 while the tabs count from 0, so index 0 loads ditu01 and index 4
    // ditu05.
    this.imgBg.skin = `liudaolunhui/img_ldlh_ditu0${index + 1}.png`;
  }
}
