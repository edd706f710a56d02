import { GlobalData } from "../../base/GlobalData";
import type { Make } from "../../engine/layout/blueprint";
import type { ItemRender } from "../core/ItemRender";
import { CustomList } from "../widgets/CustomList";
import { ZDBossInfoViewUI } from "./ui/ZDBossInfoViewUI";

const [FOLDED, OPEN] = [180, 0];
const [WIDTH, HEIGHT] = [284, 132];
/** With nothing but its head and one line. */
const [OPEN_HEIGHT, FOLDED_HEIGHT] = [172, 70];

/** A list at the edge of a boss scene that the player folds by a tap on its head. */
export abstract class FoldingList<T> extends ZDBossInfoViewUI {
  isExpand = true;
  protected abstract readonly row: Make<ItemRender<T>>;
  protected list!: CustomList<T>;

  protected override initialize(): void {
    super.initialize();
    this.list = CustomList.create("v", 0, 2, WIDTH, HEIGHT, this.row as Make<ItemRender>, 1) as CustomList<T>;
    this.list.fadeInTween = false;
    this.listBox.addChild(this.list);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.openBtn, "click", this, () => this.fold(!this.isExpand));
  }

  override onOpened(): void {
    super.onOpened();
    this.fold(true);
  }

  protected override onCloseed(): void {
    super.onCloseed();
    this.callLater(tellNeighbours);
  }

  protected fold(isExpand: boolean): void {
    this.isExpand = isExpand;
    this.height = isExpand ? OPEN_HEIGHT : FOLDED_HEIGHT;
    this.listBox.visible = isExpand;
    this.arrow.rotation = isExpand ? OPEN : FOLDED;
    tellNeighbours();
  }
}

/** What stands above finds its place anew. */
const tellNeighbours = (): void => void GlobalData.dispatcher.event("ZD_BOSS_PANEL_OPEN");
