/*
 * Lists the boxes and marks those the player has keys for. A tap on a box leads to its dialog,
 * while the one button opens the next affordable box directly. refresh redraws the whole page from
 * the model and the tables, on opening and on box or bag events, so the panel keeps no state of
 * its own.
 */
import { GlobalData } from "../../base/GlobalData";
import { DrawBoxCfg } from "../config/drawGiftTables";
import { CustomList } from "../widgets/CustomList";
import { DrawBoxCtrl } from "./DrawBoxCtrl";
import { DrawBoxModel } from "./DrawBoxModel";
import { DrawBoxCellUI, DrawBoxViewUI } from "./ui/DrawBoxViewUI";

const FULL = 100;
const WIDTH = 504;

class DrawBoxCell extends DrawBoxCellUI {
  protected override initialize(): void {
    super.initialize();
    // An empty cell has no id and ignores the tap.
    this.on("click", this, () => this.data && DrawBoxModel.instance.showBoxDialog([this.data]));
  }

  /**
   * Cells are filled again with other ids, so both parts are set each time, also for null.
   */
  override setData(id: number | null): void {
    super.setData(id);
    this.nameTxt.text = DrawBoxCfg.instance.getConfig(id ?? 0)?.name ?? "";
    this.redImg.visible = DrawBoxModel.instance.canOpen(id ?? 0);
  }
}

/** Boxes that keys open. The first one fills a bar, and gives its best when that is full. */
export class DrawBoxPanel extends DrawBoxViewUI {
  private readonly list = CustomList.create("v", 0, 0, 642, 460, DrawBoxCell, 12, 3) as CustomList<number>;

  protected override initialize(): void {
    super.initialize();
    this.list.fadeInTween = false;
    this.boxes.addChild(this.list);
    this.firstBox.on("click", this, () => DrawBoxModel.instance.showBoxDialog([DrawBoxModel.instance.getFirst]));
    this.oneOpen.on("click", this, this.openNext);
  }

  protected override addListeners(): void {
    super.addListeners();
    // This event brings new progress for the bar, and the bag event below brings a new count of
    // keys. Either can change without the other.
    this.addAutoListener(GlobalData.dispatcher, "DRAW_BOX_STATE", this, this.refresh);
    this.addAutoListener(GlobalData.dispatcher, "BAG_UPDATE", this, this.refresh);
  }

  override onOpened(): void {
    super.onOpened();
    this.refresh();
  }

  private refresh(): void {
    const { instance: model } = DrawBoxModel;
    this.firstTxt.text = DrawBoxCfg.instance.getConfig(model.getFirst)?.name ?? "";
    this.redImg.visible = model.canOpen(model.getFirst);
    // Progress of 25 gives 504 * 25 / 100 = 126 of the 504 pixels.
    this.gressImg.width = (WIDTH * model._press) / FULL;
    this.gressImg.visible = model._press > 0;
    this.gressTex.text = `${model._press}/${FULL}`;
    // The model groups the ids by three, but this list takes single ids, so the lines are joined
    // again.
    this.list.datas = model.getBoxList.flat();
    // Uses the same search as the button, so the point is lit exactly when a tap would open a box.
    this.rpImg.visible = this.nextToOpen !== undefined;
  }

  /**
   * Goes through the ids in table order, so the first box wins over the others when several can be
   * paid for. Without a match it is undefined.
   */
  private get nextToOpen(): number | undefined {
    return DrawBoxCfg.instance.getIds().find((id) => DrawBoxModel.instance.canOpen(id));
  }

  /** The first one that the player has keys for; without any he sees what the first one asks for. */
  private openNext(): void {
    const { nextToOpen } = this;
    if (nextToOpen) DrawBoxCtrl.instance.getDrawOpenBox(nextToOpen);
    else DrawBoxModel.instance.showBoxDialog([DrawBoxModel.instance.getFirst]);
  }
}
