import { GlobalData } from "../../base/GlobalData";
import { Attr } from "../../utils/attr/Attr";
import type { AttrPair } from "../../utils/attr/attributes";
import { calcAttr } from "../common/AttrUtil";
import { DataCfg } from "../config/DataCfg";
import { CustomList } from "../widgets/CustomList";
import { ItemGroup } from "../widgets/ItemGroup";
import { BeastCtrl } from "./BeastCtrl";
import { BeastFazhenAttriItem, POWER } from "./BeastFazhenAttriItem";
import { BeastModel } from "./BeastModel";
import type { RefineEntry } from "./messages";
import { BeastFazhenViewUI } from "./ui/BeastFazhenViewUI";

/** The formation of the beasts: four materials, each with a level of its own. */
export class BeastFazhenPanel extends BeastFazhenViewUI {
  private readonly items = new ItemGroup<RefineEntry>();
  private readonly attributes = CustomList.create("v", 0, 0, 600, 150, BeastFazhenAttriItem) as CustomList<AttrPair>;

  protected override initialize(): void {
    super.initialize();
    this.items.setBtns(this.item1, this.item2, this.item3, this.item4);
    this.attributes.hCount = 2;
    this.attributes.spaceY = 3;
    this.attributes.fadeInTween = false;
    this.attriBox.addChild(this.attributes);
    this.step.take = () => BeastCtrl.instance.raiseRefine(this.type);
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(GlobalData.dispatcher, "DIVINE_BEAST_REFINE_REQLY", this, this.refresh);
    this.addAutoListener(this.items, "change", this, this.chosen);
  }

  /** Begins with what can be raised. */
  override onOpened(): void {
    super.onOpened();
    this.showLevels();
    const [ready] = BeastCtrl.instance.beastRefineRedData;
    this.items.selectedIndex = Math.max(
      0,
      this.items.datas.findIndex(([type]) => type === ready),
    );
  }

  protected override onDestroy(): void {
    this.items.destroy();
    super.onDestroy();
  }

  private get type(): number {
    return this.items.selectedData?.[0] ?? 0;
  }

  private refresh(): void {
    this.showLevels();
    this.chosen();
  }

  private showLevels(): void {
    const rows = DataCfg.rows("beast_refine");
    const attrs = rows.reduce((sum: AttrPair[], row) => {
      const level = BeastCtrl.instance.getRefineLv(row.type);
      return calcAttr(
        sum,
        row.attrs.map(([id, value]) => [id, value * level]),
      );
    }, []);
    this.items.datas = BeastModel.instance.divineBeastRefine?.[0] ?? [];
    this.attributes.datas = [[POWER, Attr.parserConfigAttr(attrs).convertFight()], ...attrs];
  }

  private chosen(): void {
    const row = DataCfg.getCfgById("beast_refine", this.type);
    const isFull = !row || BeastCtrl.instance.getRefineLv(row.type) >= row.blessing;
    this.step.setStep(isFull ? null : row.items[0], "升级");
    GlobalData.dispatcher.event("DIVINE_BEAST_REFINE_LIST_SELECT", this.type);
  }
}
