/*
 * Lays out attribute pairs as tiles and works out its own height from their number. setData hands
 * the pairs to the list, whose cells format them one by one.
 */
import type { AttrPair } from "../../../utils/attr/attributes";
import { bigNumToString } from "../../common/numbers";
import { AttrItemCfg } from "../../config/AttrItemCfg";
import { TipAttTile, TipCompAttTypeListUI } from "../ui/TipCompAttTypeListUI";

const COLUMNS = 3;
const TILE = 94;
const SPACE = 12;
const BORDERS = 16;

class AttTile extends TipAttTile {
  override setData(attribute: AttrPair | null): void {
    super.setData(attribute);
    const [id, value] = attribute ?? [0, 0];
    const row = AttrItemCfg.instance.getCfgById(id);
    this.txtName.text = row?.name ?? "";
    // Shares are fractions: 0.05 shows as "5.00%". Other values go through bigNumToString.
    this.txtValue.text = row?.isShare ? `${(value * 100).toFixed(2)}%` : bigNumToString(value);
  }
}

/** Attributes as tiles, three to a row. */
export class TipCompAttTypeList extends TipCompAttTypeListUI {
  protected override initialize(): void {
    super.initialize();
    this.list.cell = AttTile;
  }

  override setData(attributes: readonly AttrPair[] | null): void {
    super.setData(attributes);
    this.list.array = attributes;
    this.updatHeight();
  }

  updatHeight(): void {
    const rows = Math.ceil((this.data?.length ?? 0) / COLUMNS);
    // The last row has no space below it. Four attributes make 2 rows: 2 * 106 - 12 = 200, and 216
    // with borders. The max keeps an empty list at 0 instead of -12.
    this.list.height = Math.max(0, rows * (TILE + SPACE) - SPACE);
    this.height = this.list.height + BORDERS;
  }
}
