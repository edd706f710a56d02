import { CommonConfig } from "../../base/CommonConfig";
import { GlobalData } from "../../base/GlobalData";
import { CustomList } from "../widgets/CustomList";
import { BottomIconItem } from "./BottomIconItem";
import { type FunctionRow, LeftBottomModel } from "./LeftBottomModel";
import { BottomMorePanelUI } from "./ui/BottomMorePanelUI";

const [LIST_X, LIST_Y] = [89, 1015];
const GAP = 10;
const COLUMNS = 5;
const LINE = 100;
/** How much higher than the list its frame is. */
const AROUND = 30;
/** How far above the list its frame begins. */
const FRAME = 18;

/** The functions that the bar has no room for. */
export class BottomMorePanel extends BottomMorePanelUI {
  private readonly list = CustomList.create<CustomList<FunctionRow>>(
    "v",
    LIST_X,
    LIST_Y,
    614,
    100,
    BottomIconItem,
    GAP,
    COLUMNS,
  );

  protected override initialize(): void {
    super.initialize();
    this.showMask = this.closeOnSide = false;
    this.list.fadeInTween = false;
    this.addChild(this.list);
    this.ground.on("click", this, () => this.close());
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "RESIZE_UI", this, this.place);
  }

  override onOpened(): void {
    super.onOpened();
    const rows = LeftBottomModel.instance.drawerRows;
    const lines = Math.max(1, Math.ceil(rows.length / COLUMNS));
    this.list.height = lines * (LINE + GAP) - GAP;
    this.frameImg.height = this.list.height + AROUND;
    this.place();
    this.list.datas = rows;
  }

  /** It grows upwards from the bar, which is lower on tall screens. A tap anywhere beside it closes it. */
  private place(): void {
    const { viewWidth, viewHeight } = CommonConfig;
    const [aside, below] = [(viewWidth - this.width) / 2, (viewHeight - this.height) / 2];
    this.ground.pos(-aside, -below).size(viewWidth, viewHeight);
    this.list.y = LIST_Y + LINE - this.list.height + below;
    this.frameImg.y = this.list.y - FRAME;
  }

  /** The icon of a function, where new things fly to and the tutorial points at. */
  getFunc(funcId: number): BottomIconItem | null {
    const isIts = (item: unknown): item is BottomIconItem => item instanceof BottomIconItem && item.isFunc(funcId);
    return this.list.items.find(isIts) ?? null;
  }
}
