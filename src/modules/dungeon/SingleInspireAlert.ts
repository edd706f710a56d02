/*
 * Handles one way of inspiration, chosen at opening, with a button to buy it and two switches for
 * what happens by itself. One switch is stored on the player under a key that depends on the way,
 * the other in DungeonModel for both ways alike. A purchase shows up only through the inspire
 * event, which leads to update.
 */
import { GlobalData } from "../../base/GlobalData";
import { COLOR_RED } from "../common/colours";
import { bigNumToString } from "../common/numbers";
import { WindowManager } from "../core/WindowManager";
import { PlayerModel } from "../player/PlayerModel";
import { DungeonModel } from "./DungeonModel";
import { buyInspiration, getMaxInspireTimes, inspireByItself, inspiredBy, priceOf, type Way } from "./inspiration";
import { COPPER_INSPIRES, INGOT_INSPIRES } from "./messages";
import { SingleInspireAlertUI } from "./ui/SingleInspireAlertUI";

const TOP_UP = 111;
const LEFT_COLOUR = "#6bda8d";
/** What the player has chosen to be done by itself, by way. */
const CHOICE = { [COPPER_INSPIRES]: "IconInspireLilian", [INGOT_INSPIRES]: "IngotInspireLilian" } as const;

/** Inspirations of one kind, for who fights alone. */
export class SingleInspireAlert extends SingleInspireAlertUI {
  private way: Way = COPPER_INSPIRES;

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "DUNGEON_INSPIRE_UPDATE", this, this.update);
    this.addAutoListener(this.inspireBtn, "click", this, () => buyInspiration(this.way));
    this.addAutoListener(this.autoBtn, "change", this, () => {
      // The choice is stored before inspireByItself is called, so that the call already meets the
      // new value. The other switch keeps the same order.
      PlayerModel.instance[CHOICE[this.way]] = this.autoBtn.selected;
      inspireByItself();
    });
    this.addAutoListener(this.autoSpire, "change", this, () => {
      DungeonModel.instance.isSingleInsprie = this.autoSpire.selected;
      inspireByItself();
    });
  }

  protected override setOpenParam(way: Way | null): void {
    // The way must be set first, since the icon, the price, the stored choice and update all
    // depend on it. Opening without one means copper.
    this.way = way ?? COPPER_INSPIRES;
    this.coinImg.skin = `common/icon_tongyong_${this.way}.png`;
    this.coinTxt.text = `${getMaxInspireTimes(COPPER_INSPIRES)}次`;
    this.inspireBtn.label = `${bigNumToString(priceOf(this.way))}鼓舞`;
    // Both boxes are filled from the same fields that their change handlers write, so a choice is
    // still shown when the dialog is opened again.
    this.autoBtn.selected = PlayerModel.instance[CHOICE[this.way]];
    this.autoSpire.selected = DungeonModel.instance.isSingleInsprie;
    this.update();
  }

  openRecharge(): void {
    this.close();
    WindowManager.instance.open(TOP_UP);
  }

  private update(): void {
    const inspired = inspiredBy([this.way]);
    // Without a result the counts already on show are kept.
    if (!inspired) return;
    const most = getMaxInspireTimes(this.way);
    // With 5 allowed and 4 used, 1/5 appears in the lighter colour; after the fifth it is 0/5 in
    // red. The share beside it is a fraction, so 0.2 reads as 20%.
    const left = most - inspired.times;
    this.curInspireTxt.text = `当前鼓舞：攻击+${(inspired.share * 100).toFixed(0)}%`;
    this.coinNum.text = `${left}/${most}`;
    this.coinNum.color = left > 0 ? LEFT_COLOUR : COLOR_RED;
  }
}
