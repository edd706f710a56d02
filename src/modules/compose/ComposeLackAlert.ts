import { centerChainArr } from "../common/arrange";
import type { ComposeRow } from "../config/ComposeCfg";
import { getWaysOf } from "../item/getWays";
import { WayCell } from "../item/WayCell";
import { ComposeLackAlertUI } from "./ui/ComposeLackAlertUI";

/** This way leads back to the window that has just said that something is missing. */
const COMPOSING = 6;

/** Tells what a recipe needs, and where equipment comes from. */
export class ComposeLackAlert extends ComposeLackAlertUI {
  private cells: readonly WayCell[] = [];

  protected override initialize(): void {
    super.initialize();
    Object.assign(this.lackText.style, { align: "center", fontSize: 24, wordWrap: true, leading: 6 });
  }

  protected override setOpenParam(row: ComposeRow | null): void {
    if (!row) return;
    this.lackText.innerHTML = `<span style="color:#fdfdff">背包中缺少</span><span style="color:#ffa24a">${row.puts}装备</span>`;
    const ways = getWaysOf(row.itemId).filter((way) => way !== COMPOSING);
    this.destroyElement(this.cells);
    this.cells = ways.map((way) => {
      const cell = this.waysBox.addChild(WayCell.create());
      cell.data = way;
      return cell;
    });
    centerChainArr(this.waysBox.width, this.cells);
  }
}
