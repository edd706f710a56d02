/*
 * Shows what draws have brought and offers a button for each way to draw again. Opening builds
 * these buttons first, then has the banner lay out the items and leave room, and places the
 * buttons last. Each button keeps its cost up to date by itself and closes the window before it
 * draws.
 */
import { GlobalData } from "../../base/GlobalData";
import { COLOR_GREEN, COLOR_RED } from "../common/colours";
import { getPropCountById } from "../common/costs";
import { getIconById } from "../common/items";
import { bigNumToString } from "../common/numbers";
import { ItemBanner } from "./ItemBanner";
import type { AlertParams, DrawAgain } from "./openAlert";
import { AGAIN_HEIGHT, AGAIN_WIDTH, DrawAgainUI, MAIN } from "./ui/DrawAgainUI";

const GAP = 40;

class DrawAgainButton extends DrawAgainUI {
  /**
   * Bag and money change while the window is open, and either may change what the player holds of
   * the cost.
   */
  protected override addListeners(): void {
    super.addListeners();
    for (const event of ["BAG_UPDATE", "PLAYER_UPDATE_MONEY"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, () => this.showCost());
    }
  }

  override setData(again: DrawAgain | null): void {
    super.setData(again);
    this.btn.label = again?.label ?? "";
    this.showCost();
  }

  private showCost(): void {
    // Without data or a cost, id and price are both 0.
    const [id = 0, price = 0] = this.data?.cost ?? [];
    const held = getPropCountById(id);
    this.costImg.skin = getIconById(id);
    this.costTxt.text = `${bigNumToString(held)}/${price}`;
    // Holding exactly the price is enough and shows green.
    this.costTxt.color = held < price ? COLOR_RED : COLOR_GREEN;
  }
}

/** What several draws at once have brought, with the ways to draw again below. */
export class DrawResult extends ItemBanner {
  protected readonly grid = {
    gap: [25, 40],
    mostRows: 2,
    scrolled: 290,
    title: "jiesuan/font_gongxihuodei.png",
  } as const;
  private buttons: DrawAgainButton[] = [];

  protected override get footRoom(): number {
    // Depends on the buttons, so they have to exist before show asks for the height.
    return this.buttons.length > 0 ? AGAIN_HEIGHT + GAP : 0;
  }

  protected override setOpenParam(param: AlertParams[315] | null): void {
    if (!param) return;
    const [items, ways = []] = param;
    // Buttons of an earlier opening are still children here and would stay beneath the new ones.
    for (const button of this.buttons) button.destroy();
    this.buttons = ways.map((way) => this.buttonOf(way));
    // Only the last button gets the look of MAIN; without buttons the values go to an object that
    // is thrown away.
    Object.assign(this.buttons.at(-1)?.btn ?? {}, MAIN);
    this.show(items);
    // Two buttons take 2 * (AGAIN_WIDTH + 40) - 40, as no gap follows the last.
    const width = ways.length * (AGAIN_WIDTH + GAP) - GAP;
    for (const [i, button] of this.buttons.entries()) {
      // Waits for show, which sets the y of goBtn that the row stands at.
      button.pos((this.width - width) / 2 + i * (AGAIN_WIDTH + GAP), this.goBtn.y);
    }
  }

  private buttonOf(way: DrawAgain): DrawAgainButton {
    const button = this.addChild(DrawAgainButton.create());
    button.data = way;
    button.btn.on("click", this, () => {
      this.close();
      way.draw();
    });
    return button;
  }
}
