/*
 * Hosts a RefinePage for the sect refining rules. The panel supplies its controls and passes on
 * its life cycle: build, listen, open, destroy.
 */
import { RefinePage } from "../widgets/RefinePage";
import { SixSectsFaXiangAttriItem } from "./SixSectsFaXiangAttriItem";
import { sectRefining } from "./sectRefining";
import { SixSectsFaXiangViewUI } from "./ui/SixSectsFaXiangViewUI";

/** Elixirs build up a golden body. */
export class SixSectsFaXiangPanel extends SixSectsFaXiangViewUI {
  private page!: RefinePage<number>;

  protected override initialize(): void {
    super.initialize();
    this.page = new RefinePage(sectRefining, {
      cells: [this.item1, this.item2, this.item3, this.item4],
      // The cells get bare type numbers rather than whole rows, which is why typeOf hands its
      // argument straight back.
      datas: () => sectRefining.rows().map(({ type }) => type),
      typeOf: (type) => type,
      attriBox: this.attriBox,
      line: SixSectsFaXiangAttriItem,
      step: this.step,
      stepLabel: "服用",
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
    // The page holds controls of this panel, so it is destroyed before the panel's own teardown
    // runs.
    this.page.destroy();
    super.onDestroy();
  }
}
