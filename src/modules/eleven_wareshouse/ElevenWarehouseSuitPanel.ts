/*
 * Serves several windows with one class: the id under which the panel was opened picks the entry
 * of `ElevenWarehouseUtil`, and this gives the title and the sets to list. `setOpenParam` only
 * keeps the start index, which `onOpened` uses after filling the list, so it has to come first.
 */
import { ElevenWarehouseCfg } from "../config/ElevenWarehouseCfg";
import { CustomList } from "../widgets/CustomList";
import { ElevenWarehouseSuitItem } from "./ElevenWarehouseSuitItem";
import { ElevenWarehouseUtil } from "./ElevenWarehouseUtil";
import { ElevenWarehouseSuitViewUI } from "./ui/ElevenWarehouseSuitViewUI";

const GAP = 12;

/** The sets of one kind. Which one its window tells. */
export class ElevenWarehouseSuitPanel extends ElevenWarehouseSuitViewUI {
  private readonly list = CustomList.create<CustomList<number>>("v", 0, 0, 680, 1010, ElevenWarehouseSuitItem, GAP);
  private startIndex = 0;

  protected override initialize(): void {
    super.initialize();
    this.centerX = this.centerY = 0;
    this.itemPanel.addChild(this.list);
  }

  protected override setOpenParam(startIndex: number | null): void {
    this.startIndex = startIndex ?? 0;
  }

  override onOpened(): void {
    super.onOpened();
    // Panel 434, for example, is found at place 2 and lists the sets of `data_type` 3.
    const place = ElevenWarehouseUtil.findIndex(({ panel }) => panel === this.panelId);
    const kind = ElevenWarehouseUtil[place];
    if (!kind) throw new Error("归元仓配置错误---");
    console.debug("红点类型", kind.data_type, place);
    this.titleTxt.text = kind.name;
    this.list.datas = ElevenWarehouseCfg.instance.getSetIds(kind.data_type);
    this.list.scrollToIndex(this.startIndex);
    // The index holds for one opening; the next starts at the first set unless it brings its own.
    this.startIndex = 0;
  }

  protected override onDestroy(): void {
    this.list.destroy();
    super.onDestroy();
  }
}
