/*
 * Keeps a vertical list of units and makes sure one is chosen whenever there are any. Subclasses
 * give the function id, cell and sizes; refresh() fetches the units for that id and sets the
 * selection, and the list's select event passes the unit on to selectHandler. A caller may set
 * wanted before the refresh to have a certain boss chosen.
 */
import type { Make } from "../../engine/layout/blueprint";
import type { Unit } from "../config/SceneCopySixKarmaCfg";
import { CustomList } from "../widgets/CustomList";
import { SixKarmaCopyModel } from "./SixKarmaCopyModel";
import type { SixKarmaLordItem } from "./SixKarmaLordItem";
import { SixKarmaPage } from "./SixKarmaPage";
import type { SixKarmaUnitItem } from "./SixKarmaUnitItem";

/** A page whose units stand in a list. */
export abstract class SixKarmaPageList extends SixKarmaPage {
  protected abstract readonly funcId: number;
  protected abstract readonly cell: Make<SixKarmaLordItem | SixKarmaUnitItem>;
  protected abstract readonly perLine: number;
  protected abstract readonly listWidth: number;
  protected readonly listHeight: number = 394;
  /** The boss that the player has come for. */
  wanted = 0;
  private list: CustomList<Unit> | null = null;

  protected override refresh(): void {
    // Made at the first refresh and not in a constructor, where the fields a subclass declares
    // would not be set yet.
    this.list ??= this.makeList();
    const units = SixKarmaCopyModel.instance.getUnitCfgListByFuncId(this.funcId);
    // Compares references, so the same array from the model is not assigned again.
    if (units !== this.list.datas) this.list.datas = units;
    const [index, wanted] = [this.list.selectedIndex, units.findIndex(({ occ }) => occ === this.wanted)];
    // Used up by one refresh, so that later ones keep the player's own choice.
    this.wanted = 0;
    // Without a wanted boss the old index is kept within range: -1 becomes 0, and 5 among 3 units
    // becomes 2. An empty list gives -1, which selects nothing.
    this.list.selectedIndex = wanted >= 0 ? wanted : Math.min(Math.max(0, index), units.length - 1);
    if (wanted >= 0) this.list.scrollToIndex(wanted);
  }

  protected override showStates(): void {
    // Before the first refresh there is no list, and the loop has nothing to do.
    for (const item of this.list?.items ?? []) (item as SixKarmaLordItem | SixKarmaUnitItem).refresh();
  }

  private makeList(): CustomList<Unit> {
    const list = CustomList.create<CustomList<Unit>>(
      "v",
      20,
      0,
      this.listWidth,
      this.listHeight,
      this.cell,
      6,
      this.perLine,
    );
    list.selectEnable = true;
    list.fadeInTween = false;
    list.on("select", this, () => {
      // A selection without a unit, as in an empty list, is not reported.
      if (list.selectedData) this.selectHandler?.(list.selectedData);
    });
    return this.addChild(list);
  }
}
