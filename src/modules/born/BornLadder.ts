import type { RowOf } from "../../../content/table";
import { DataCfg } from "../config/DataCfg";
import { BornModel } from "./BornModel";
import { BornLadderUI } from "./ui/BornLadderUI";

const ATTRS = 8;
const TOP = 100;
const SECTION = 230;
const BELOW = 40;

/** What the realm brings in all once it is complete, and what the next one adds. */
export class BornLadder extends BornLadderUI {
  override onOpened(): void {
    super.onOpened();
    const ends = realmEnds();
    const { lv } = BornModel.instance;
    const at = Math.max(
      0,
      ends.findIndex(({ level }) => level >= lv),
    );
    const [now, after] = [ends[at], ends[at + 1]];
    this.nowstate.text = now?.realm ?? "";
    this.nowAttrs.setRows(now, null, ATTRS);
    this.secBox.visible = after !== undefined;
    this.height = TOP + SECTION + (after ? SECTION : 0) + BELOW;
    if (!now || !after) return;
    this.afterState.text = after.realm;
    this.afterAttrs.setRows(now, after, ATTRS);
    this.nextState.text = `${now.realm}圆满后开启`;
  }
}

/** The last level of each realm that has something to give. */
function realmEnds(): RowOf<"promotion">[] {
  const rows = DataCfg.rows("promotion");
  return rows.filter((row, i) => row.attrs.length > 0 && rows[i + 1]?.realm !== row.realm);
}
