/*
 * Shows the sets of collectibles in a menu and the pieces, score, conditions and gains of the
 * chosen one. The menu's selection is the only state: showSet derives all the rest from it, both
 * when another set is chosen and when the server's data changes. The lists are created with the
 * panel and placed in their holders by initialize.
 */
import { GlobalData } from "../../base/GlobalData";
import { pownerNumToString } from "../common/numbers";
import { ElevenWarehouseCfg } from "../config/ElevenWarehouseCfg";
import { CustomList } from "../widgets/CustomList";
import { type CollectionCell, ElevenWarehouseCollectionItem } from "./ElevenWarehouseCollectionItem";
import { ElevenWarehouseCollectionMenuItem } from "./ElevenWarehouseCollectionMenuItem";
import { ElevenWarehouseModel } from "./ElevenWarehouseModel";
import { ElevenWarehouseUtil, SetKind } from "./ElevenWarehouseUtil";
import { givesText, wantsText } from "./levelTexts";
import { ElevenWarehouseCollectionViewUI } from "./ui/ElevenWarehouseCollectionViewUI";

const COLUMNS = 2;
const GAP = 8;

/** The sets of collectibles: all of them at the side, and the chosen one with its pieces. */
export class ElevenWarehouseCollectionPanel extends ElevenWarehouseCollectionViewUI {
  private readonly menu = CustomList.create<CustomList<number>>(
    "v",
    0,
    0,
    196,
    1004,
    ElevenWarehouseCollectionMenuItem,
    GAP,
  );
  private readonly pieces = CustomList.create<CustomList<CollectionCell>>(
    "v",
    0,
    0,
    452,
    640,
    ElevenWarehouseCollectionItem,
    GAP,
    COLUMNS,
  );

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.menu.selectEnable = true;
    this.pieces.fadeInTween = false;
    this.menuPanel.addChild(this.menu);
    this.itemPanel.addChild(this.pieces);
    Object.assign(this.nameTxt.style, { color: "#ffd592", fontSize: 24, bold: true });
    Object.assign(this.attrTxt.style, { color: "#b8bfc9", fontSize: 22, leading: 8 });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.menu, "select", this, this.showSet);
    this.addAutoListener(GlobalData.dispatcher, "ELEVEN_WAREHOUSE_UPDATE", this, this.showSet);
  }

  /** Opens on the first set that has something to do. */
  override onOpened(): void {
    super.onOpened();
    const model = ElevenWarehouseModel.instance;
    const uiType = ElevenWarehouseUtil.find(({ kind }) => kind === SetKind.collectible)?.data_type ?? 0;
    // The ids come from the config, so sets for which the server has sent no record are in the
    // menu too.
    const setIds = ElevenWarehouseCfg.instance.getSetIds(uiType);
    const lit = setIds.findIndex((setId) => model.checkRedStateById(setId));
    // The data goes in before the index, since the index counts in this list.
    this.menu.datas = setIds;
    // With no set to act on, the earlier choice stays; an index of -1 becomes 0, the first set.
    this.menu.selectedIndex = lit >= 0 ? lit : Math.max(0, this.menu.selectedIndex);
  }

  protected override onDestroy(): void {
    // The panel made both lists itself, so it ends them before its own teardown.
    this.menu.destroy();
    this.pieces.destroy();
    super.onDestroy();
  }

  private showSet(): void {
    const model = ElevenWarehouseModel.instance;
    const row = model.getCurrentRow(this.menu.selectedData ?? 0);
    if (!row) return;
    // A cell carries only key and place, and each item looks up the rest by itself.
    this.pieces.datas = row.conditionParam.map((_, i) => ElevenWarehouseCollectionItem.GetItemVO(row.keyId, i));
    this.scoreTxt.value = pownerNumToString(model.getFight(row.Id));
    this.nameTxt.innerHTML = wantsText(row);
    // A string pattern replaces only the first match, so just the first colon becomes a line break
    // and later ones stay.
    this.attrTxt.innerHTML = givesText(row, "<br/>").replace("：", "<br/>");
    this.step.show(row);
  }
}
