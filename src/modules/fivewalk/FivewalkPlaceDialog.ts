import { GlobalData } from "../../base/GlobalData";
import { BagModel } from "../bag/BagModel";
import { AttrUtil } from "../common/AttrUtil";
import { getColorByQuality } from "../common/colours";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { compareGear, getItemQualityById, getNameById } from "../common/items";
import { FiveElementsPositionCountCfg } from "../config/fiveElementsTables";
import { ItemMaterialCfg } from "../config/itemTables";
import { WindowManager } from "../core/WindowManager";
import { ELEMENT_BAG, EYE, fitsPlace } from "./arrays";
import { FivewalkCtrl } from "./FivewalkCtrl";
import { FivewalkModel } from "./FivewalkModel";
import { colourOf, nameOf, REALM_FUNC } from "./realm";
import { type Choice, FivewalkChoiceUI, FivewalkPlaceDialogUI } from "./ui/growthDialogs";

const RULES = 2;

class ChoiceRow extends FivewalkChoiceUI {
  protected override initialize(): void {
    super.initialize();
    this.item.nameVisible = false;
    this.chooseBtn.on("click", this, () => this.data?.choose());
  }

  override setData(choice: Choice | null): void {
    super.setData(choice);
    if (!choice) return;
    const { itemId, isWorn } = choice;
    this.item.dataSource = [itemId, 1, 0, null];
    this.nameTex.text = getNameById(itemId);
    this.nameTex.color = getColorByQuality(getItemQualityById(itemId));
    const texts = (ItemMaterialCfg.instance.getItemCfgById(itemId)?.attrs ?? []).map((attr) =>
      AttrUtil.getResultByAttr(attr).join("+"),
    );
    this.attrTex1.text = texts.slice(0, 2).join("　");
    this.attrTex2.text = texts.slice(2).join("　");
    this.chooseBtn.label = isWorn ? "取下" : "镶嵌";
  }
}

/** Puts a piece into a place of an array, or takes it out. */
export class FivewalkPlaceDialog extends FivewalkPlaceDialogUI {
  private element = 1;
  private place = EYE;

  protected override initialize(): void {
    super.initialize();
    this.list.cell = ChoiceRow;
    Object.assign(this.ruleTex.style, { font: "SimHei", fontSize: 22, color: "#b8bfc9", align: "center" });
    this.goBtn.on("click", this, () => {
      this.close();
      WindowManager.instance.openByActionId(REALM_FUNC);
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "FIVEWALK_POS_INFO", this, this.refresh);
  }

  protected override setOpenParam([element, place]: readonly [element: number, place: number]): void {
    this.element = element;
    this.place = place;
    this.refresh();
  }

  private refresh(): void {
    const { element, place } = this;
    const table = FiveElementsPositionCountCfg.instance;
    const kind = place === EYE ? element : (table.getCfg(element, RULES)?.need[0] ?? 0);
    const worn = FivewalkModel.instance.slotsOf(element).find(([known]) => known === place)?.[1] ?? 0;
    const pieces = (BagModel.instance.getItemsByBagId(ELEMENT_BAG) ?? [])
      .filter(([itemId]) => fitsPlace(element, place, itemId))
      .sort(([a], [b]) => compareGear(b, a));
    const choice = (itemId: number, uid: number): Choice => ({
      itemId,
      uid,
      isWorn: uid === 0,
      choose: () => FivewalkCtrl.instance.wuxingWearEquipReq(element, [[place, uid]]),
    });
    this.nameTex.text = table.getCfg(element, place + 1)?.positionName ?? "";
    this.ruleTex.innerHTML = `可镶嵌${formatHtmlStrByColor(colourOf(kind), `${nameOf(kind)}行灵珠`)}`;
    this.list.array = [...(worn > 0 ? [choice(worn, 0)] : []), ...pieces.map(([itemId, , uid]) => choice(itemId, uid))];
    this.emptyBox.visible = this.list.array.length === 0;
  }
}
