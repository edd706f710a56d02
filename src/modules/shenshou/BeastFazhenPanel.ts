/*
 * Hands the formation over to the shared RefinePage, which gets the cells, the step control and
 * the beast refining. The panel only passes its own life cycle on: the page is made in initialize,
 * before listen, open and destroy can use it.
 */
import { RefinePage } from "../widgets/RefinePage";
import { BeastFazhenAttriItem } from "./BeastFazhenAttriItem";
import { BeastModel } from "./BeastModel";
import { beastRefining } from "./beastRefining";
import type { RefineEntry } from "./messages";
import { BeastFazhenViewUI } from "./ui/BeastFazhenViewUI";

/** The formation of the beasts: four materials, each with a level of its own. */
export class BeastFazhenPanel extends BeastFazhenViewUI {
  private page!: RefinePage<RefineEntry>;

  protected override initialize(): void {
    super.initialize();
    this.page = new RefinePage(beastRefining, {
      cells: [this.item1, this.item2, this.item3, this.item4],
      // A function, not an array, because the model replaces its entries with each saved one.
      // Before the server has told, it gives an empty list.
      datas: () => BeastModel.instance.divineBeastRefine?.[0] ?? [],
      typeOf: ([type]) => type,
      attriBox: this.attriBox,
      line: BeastFazhenAttriItem,
      step: this.step,
      stepLabel: "升级",
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    this.page.listen(this);
  }

  override onOpened(): void {
    super.onOpened();
    this.page.open();
  }

  protected override onDestroy(): void {
    this.page.destroy();
    super.onDestroy();
  }
}
