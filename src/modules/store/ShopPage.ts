import { GlobalData } from "../../base/GlobalData";
import { getPropCountById } from "../common/costs";
import { getIconById } from "../common/items";
import { bigNumToString } from "../common/numbers";
import { StoreCfg } from "../config/StoreCfg";
import { StoreLine, WARES_A_LINE } from "./StoreLine";
import { ShopPageUI } from "./ui/ShopPageUI";
import { type Ware, waresOf } from "./wares";

const FRAME_Y = 380;
const FRAME_HEIGHT = 756;
/** The frame takes their room when there is but one tab. */
const TABS_HEIGHT = 58;

/** A page that sells all wares of one type, by their kinds. A shop says what it sells and for which currency. */
export abstract class ShopPage extends ShopPageUI {
  protected abstract readonly type: number;
  protected abstract readonly title: string;
  protected abstract readonly banner: string;
  /** May be another one on each tab. */
  protected abstract readonly currency: number;
  /** What its tabs are called, by the kind of their wares. */
  protected abstract readonly labels: Readonly<Record<number, string>>;
  /** Which of them shows first. */
  protected readonly firstKind: number = 0;
  protected readonly waresALine: number = WARES_A_LINE;
  /** Between the frame and the wares. */
  protected readonly gap: number = 6;
  private kinds: readonly number[] = [];

  protected override initialize(): void {
    super.initialize();
    this.nameTxt.text = this.title;
    this.bannerImg.skin = this.banner;
    this.goods.cell = StoreLine;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.tabList, "change", this, this.showWares);
    for (const event of ["PLAYER_UPDATE_MONEY", "UPDATE_ITEM_SCORE", "BAG_UPDATE"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.showPurse);
    }
    this.showTabs();
    this.showPurse();
  }

  /** Kinds of which the player can buy nothing yet have no tab. */
  private showTabs(): void {
    this.kinds = StoreCfg.instance
      .getChildMallTypeListByType(this.type)
      .filter((kind) => this.waresOf(kind).length > 0);
    const labels = this.kinds.map((kind) => this.labels[kind] ?? "");
    this.tabList.setValue(labels, [], this.kinds);
    const room = this.kinds.length > 1 ? 0 : TABS_HEIGHT;
    this.tabList.visible = room === 0;
    this.frameImg.y = FRAME_Y - room;
    this.frameImg.height = FRAME_HEIGHT + room;
    this.goods.y = FRAME_Y + this.gap - room;
    this.goods.height = FRAME_HEIGHT - 2 * this.gap + room;
    this.tabList.selectedIndex = Math.max(0, this.kinds.indexOf(this.firstKind));
  }

  private waresOf(kind: number): readonly Ware[] {
    return waresOf(this.type, kind);
  }

  /** What the list shows of the wares: lines of them, if nothing else is said. */
  protected rowsOf(wares: readonly Ware[]): readonly unknown[] {
    return Array.from({ length: Math.ceil(wares.length / WARES_A_LINE) }, (_, i) =>
      wares.slice(i * WARES_A_LINE, (i + 1) * WARES_A_LINE),
    );
  }

  private showWares(): void {
    this.goods.array = this.rowsOf(this.waresOf(this.kind));
    this.goods.scrollTo(0);
    this.showPurse();
  }

  /** The kind of the wares that show now. */
  protected get kind(): number {
    return this.tabList.getSelectGroupId();
  }

  /** Turns to the first ware of a sort, whichever tab it is on. */
  protected showFirst(isMeant: (ware: Ware) => boolean): void {
    const tab = this.kinds.findIndex((kind) => this.waresOf(kind).some(isMeant));
    if (tab < 0) return;
    this.tabList.selectedIndex = tab;
    this.goods.scrollTo(Math.floor(this.waresOf(this.kinds[tab] ?? 0).findIndex(isMeant) / this.waresALine));
  }

  private showPurse(): void {
    this.currencyImg.skin = getIconById(this.currency, true);
    this.currencyTxt.text = bigNumToString(getPropCountById(this.currency));
  }
}
