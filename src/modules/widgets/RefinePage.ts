/*
 * Ties together the cells of the materials, a list of the attributes they give in total, and a
 * step that raises the chosen material. The choice is held by the item group alone, and the type
 * is derived from it whenever it is needed. When levels change, the totals are worked out again
 * and the choice is then told anew; a new choice only updates the step and raises the event named
 * by refining.chosen.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Make } from "../../engine/layout/blueprint";
import type { Box } from "../../engine/ui/Box";
import type { AttrPair } from "../../utils/attr/attributes";
import { calcAttr } from "../common/AttrUtil";
import { worthOf } from "../common/worth";
import type { BaseView } from "../core/BaseView";
import type { ItemRender } from "../core/ItemRender";
import { CustomList } from "./CustomList";
import type { GrowthStep } from "./GrowthStep";
import { ItemGroup } from "./ItemGroup";
import { POWER } from "./RefineAttriItem";
import { type Refining, rowOf } from "./refining";

interface Parts<T> {
  readonly cells: readonly ItemRender<T>[];
  /** What the cells are given now. */
  readonly datas: () => readonly T[];
  readonly typeOf: (data: T) => number;
  readonly attriBox: Box;
  readonly line: Make<ItemRender>;
  readonly step: GrowthStep;
  readonly stepLabel: string;
}

/** Materials with their levels, all that they give, and the next level of the chosen one. Lives as long as its view. */
export class RefinePage<T> {
  private readonly items = new ItemGroup<T>();
  private readonly attributes: CustomList<AttrPair>;

  constructor(
    private readonly refining: Refining,
    private readonly parts: Parts<T>,
  ) {
    this.items.setBtns(...parts.cells);
    this.attributes = CustomList.create<CustomList<AttrPair>>("v", 0, 0, 600, 150, parts.line);
    this.attributes.hCount = 2;
    this.attributes.spaceY = 3;
    this.attributes.fadeInTween = false;
    parts.attriBox.addChild(this.attributes);
    // The type is read when the step is taken, not here, so it is that of the cell chosen at that
    // moment.
    parts.step.take = () => refining.raise(this.type);
  }

  /** To be called with the other listeners of the view. */
  listen(view: BaseView): void {
    view.addAutoListener(GlobalData.dispatcher, this.refining.changed, this, this.refresh);
    view.addAutoListener(this.items, "change", this, this.chosen);
  }

  /** Begins with what can be raised. */
  open(): void {
    this.showLevels();
    const [ready] = this.refining.ready();
    // findIndex gives -1 when nothing is ready or no cell has that type; the maximum turns this
    // into the first cell.
    this.items.selectedIndex = Math.max(
      0,
      this.items.datas.findIndex((data) => this.parts.typeOf(data) === ready),
    );
  }

  destroy(): void {
    this.items.destroy();
  }

  private get type(): number {
    const { selectedData } = this.items;
    return selectedData === null ? 0 : this.parts.typeOf(selectedData);
  }

  private refresh(): void {
    this.showLevels();
    this.chosen();
  }

  private showLevels(): void {
    const { refining } = this;
    // Each row counts once for each level: 5 of an attribute at level 3 contributes 15, and a
    // material at level 0 contributes 0.
    const attrs = refining.rows().reduce((sum: AttrPair[], row) => {
      const level = refining.levelOf(row.type);
      return calcAttr(
        sum,
        row.attrs.map(([id, value]) => [id, value * level]),
      );
    }, []);
    this.items.datas = this.parts.datas();
    // The power leads the list and is worked out from the same totals that follow it.
    this.attributes.datas = [[POWER, worthOf(attrs)], ...attrs];
  }

  private chosen(): void {
    const row = rowOf(this.refining, this.type);
    // A type without a row counts as full, so the step gets null then as well as at the highest
    // level.
    const isFull = !row || this.refining.levelOf(row.type) >= row.blessing;
    this.parts.step.setStep(isFull ? null : row.items[0], this.parts.stepLabel);
    GlobalData.dispatcher.event(this.refining.chosen, this.type);
  }
}
