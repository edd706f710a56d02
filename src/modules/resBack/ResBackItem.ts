/*
 * Draws one row of the list of missed things and opens the dialog for fetching it back. `setData`
 * looks up the name and rewards in `RetrieveCfg` by kind and id, while the count left and the
 * price come from the server's entry. The click handler is set once and reads the row's current
 * data, so it stays right when the row is given another entry.
 */
import { layout } from "../../engine/layout/layout";
import { getIconById } from "../common/items";
import { goldButton } from "../common/ui/dialogParts";
import { RetrieveCfg } from "../config/RetrieveCfg";
import { ItemRender } from "../core/ItemRender";
import { WindowManager } from "../core/WindowManager";
import { BaseItem } from "../item/BaseItem";
import { INGOT } from "../player/currencies";
import type { ItemRecord } from "../player/messages";
import type { Missed } from "./messages";

/**
 * The width equals that of the list in `ResBackViewUI`.
 */
const [WIDTH, HEIGHT] = [660, 158];
const ALERT = 902314;

/** Something missed: how often, what it brings, and its price. */
export class ResBackItem extends layout(ItemRender<Missed>, { width: WIDTH, height: HEIGHT }, [
  { type: "Image", skin: "common/img_claim_row.png", sizeGrid: "24,24,24,24", width: WIDTH, height: HEIGHT },
  { type: "HTMLDivElement", var: "StatementHTML", x: 20, y: 14, width: 420, height: 32 },
  {
    type: "List",
    var: "rewardList",
    x: 20,
    y: 56,
    width: 440,
    height: 100,
    scaleX: 0.84,
    scaleY: 0.84,
    repeatY: 1,
    spaceX: 8,
    cell: BaseItem,
  },
  { type: "Image", var: "coinImg", x: 516, y: 22, width: 36, height: 36 },
  { type: "Text", var: "numTxt", x: 558, y: 26, width: 90, fontSize: 24, color: "#ffd592" },
  { ...goldButton, var: "btn", label: "找回", x: 488, y: 70, width: 152, height: 66 },
  {
    type: "Image",
    var: "overImg",
    skin: "common/img_common_yiwancheng.png",
    x: 500,
    y: 42,
    width: 126,
    height: 86,
  },
]) {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.StatementHTML.style, { fontSize: 24, color: "#fff3d6", bold: true });
    this.coinImg.skin = getIconById(INGOT, true);
    this.btn.on("click", this, () => {
      // Without data the fallback to an empty array leaves `left` undefined, so nothing opens,
      // just as with a count of 0.
      const [kind, id, left, price] = this.data ?? [];
      // Price and count change places here, because the dialog expects the price first.
      if (left) WindowManager.instance.openDialog(ALERT, [kind, id, price, left]);
    });
  }

  override setData(missed: Missed | null): void {
    super.setData(missed);
    // With no entry the row keeps what it last showed.
    if (!missed) return;
    const [kind, id, left, price] = missed;
    const row = RetrieveCfg.instance.get(kind, id);
    const isLeft = left > 0;
    this.StatementHTML.innerHTML = `${row?.name ?? ""}<span style='color:#2be45c'>(可找回${left}次)</span>`;
    // The table gives pairs of item and count; the last two fields fill up the record that
    // `BaseItem` is given.
    this.rewardList.array = (row?.rewards ?? []).map(([item, count]): ItemRecord => [item, count, 0, null]);
    this.numTxt.text = `${price}/次`;
    // Either the button with its price shows or the finished mark, which lies over the same area.
    this.btn.visible = this.coinImg.visible = this.numTxt.visible = isLeft;
    this.overImg.visible = !isLeft;
  }
}
