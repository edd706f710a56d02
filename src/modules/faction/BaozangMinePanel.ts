/*
 * Lists the player's own boxes and offers to change those not dug yet for others at a price. The
 * list is drawn from the model on opening and again with each list update. A refresh may pass two
 * questions, first the warning that a good box would be lost and then the one about the price,
 * before the request goes out.
 */
import { GlobalData } from "../../base/GlobalData";
import { useCurrencyConfirm } from "../common/costs";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getNameById } from "../common/items";
import { BlendCfg } from "../config/BlendCfg";
import { WindowManager } from "../core/WindowManager";
import { FactionCtrl } from "./FactionCtrl";
import { FactionModel } from "./FactionModel";
import { BoxState } from "./messages";
import { REFRESHING } from "./rules";
import type { BoxRow } from "./ui/BaozangItemUI";
import { BaozangMineViewUI } from "./ui/BaozangMineViewUI";

/**
 * Both the window to open and the key under which that window stores its tick.
 */
const WARNING = 901851;
const PRECIOUS = 3;

/** The boxes that the player has found and dug. */
export class BaozangMinePanel extends BaozangMineViewUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.ruleTxt.style, { fontSize: 22, color: "#b8bfc9", wordWrap: true, leading: 6 });
    const ally = formatHtmlStrByColor("#2be45c", "盟友协助");
    this.ruleTxt.innerHTML = `可同时挖掘多个宝藏，每份宝藏均需一位${ally}后方<br/>可开启，否则无法获得宝藏奖励。`;
    this.refreshBtn.on("click", this, this.refresh);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "BAOZANG_LIST_UPDATE", this, this.showBoxes);
  }

  override onOpened(): void {
    super.onOpened();
    this.strip.show(this.panelId);
    this.showBoxes();
  }

  private get price(): readonly [itemId: number, count: number] {
    // Without the parameter the price is 0 of item 0.
    const [itemId = 0, count = 0] = BlendCfg.instance.getIntParam(REFRESHING) ?? [];
    return [itemId, count];
  }

  private showBoxes(): void {
    const { mineBoxList, sortByState } = FactionModel.instance;
    if (!mineBoxList) return;
    this.noBox.visible = mineBoxList.length === 0;
    // Sorting a copy leaves the model's order alone. The 1 marks each row as the player's own, on
    // which the label and the action of BaozangItem depend.
    this.list.array = [...mineBoxList].sort(sortByState).map((box): BoxRow => [box, 1]);
    const [itemId, count] = this.price;
    const hasFound = mineBoxList.some((box) => box[3] === BoxState.found);
    // Only found boxes can change, so button and price disappear together when there are none.
    this.refreshBtn.visible = this.refreshTxt.visible = hasFound;
    this.refreshTxt.text = `${count}${getNameById(itemId)}`;
  }

  /** Boxes that aren't dug yet change for others; nobody should lose a good one without a word. */
  private refresh(): void {
    // The price is read when this runs, which may be after the warning was answered.
    const refresh = (): void => useCurrencyConfirm(...this.price, () => FactionCtrl.instance.refreshBoxes());
    const found = (FactionModel.instance.mineBoxList ?? []).filter((box) => box[3] === BoxState.found);
    // A found box of quality 3 or more calls for the warning, unless the player has ticked it
    // away.
    const isWarned = !GlobalData.noMoreNoticeArr[WARNING] && found.some(([, , quality]) => quality >= PRECIOUS);
    // The dialog gets the function itself and calls it on confirmation; going back refreshes
    // nothing.
    if (isWarned) WindowManager.instance.openDialog(WARNING, refresh);
    else refresh();
  }
}
