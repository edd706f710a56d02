import { CustomList } from "../widgets/CustomList";
import { BottomIconItem } from "./BottomIconItem";
import { type FunctionRow, LeftBottomModel } from "./LeftBottomModel";
import { BottomMorePanelUI } from "./ui/BottomMorePanelUI";

const GAP = 10;
const COLUMNS = 5;

/** The functions that the bar has no room for. */
export class BottomMorePanel extends BottomMorePanelUI {
  private readonly list = CustomList.create<CustomList<FunctionRow>>(
    "v",
    89,
    1015,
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

  override onOpened(): void {
    super.onOpened();
    this.list.datas = LeftBottomModel.instance.drawerRows;
  }

  /** The icon of a function, where new things fly to and the tutorial points at. */
  getFunc(funcId: number): BottomIconItem | null {
    const isIts = (item: unknown): item is BottomIconItem => item instanceof BottomIconItem && item.isFunc(funcId);
    return this.list.items.find(isIts) ?? null;
  }
}
