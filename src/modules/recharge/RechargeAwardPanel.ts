/*
 * Lists the packs of the chosen page as rows with a button that pays or opens another window. A
 * page change, a recharge record or a ZHIZUN_UPDATE event runs refresh, which has offersOf choose
 * the packs and rowOf turn each into a row. What was bought is read from RechargeModel every time,
 * so the panel keeps no state of its own about it.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import { groupBy } from "../../utils/collections/indexes";
import { DataCfg } from "../config/DataCfg";
import { RechargeCfg } from "../config/RechargeCfg";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import { buyAfterFirstPay } from "./buyAfterFirstPay";
import { DAILY_PAGE } from "./packs";
import { getPrizeStr } from "./prices";
import { ELSEWHERE } from "./RechargeItem";
import { RechargeModel } from "./RechargeModel";
import { RechargeAwardPanelUI } from "./ui/RechargeAwardPanelUI";

const PAGES = ["超值特权", "每日特惠", "折扣豪礼", "战令返利"];

type Offer = RowOf<"recharge_path">;

/**
 * A product without a count has not been bought.
 */
const isBought = (index: number): boolean => (RechargeModel.instance.getRechargeCountByIndex(index) ?? 0) > 0;

/** The packs of a page: what is bought of a tagged group goes, and its next one comes. */
function offersOf(page: number): readonly Offer[] {
  const rows = DataCfg.rows("recharge_path").filter((row) => row.page === page);
  return [...groupBy(rows, ({ group }) => group).values()].flatMap((members) => {
    // The first member as grouped, before sorting, speaks for the whole group: its tag decides
    // whether bought packs disappear.
    const [lead] = members;
    // Sorting a copy leaves the grouped array in its order.
    const open = [...members]
      .sort((a, b) => a.sort - b.sort)
      .filter(({ jump }) => FuncOpenModel.instance.getFuncIsOpen(jump));
    if (!lead?.tag) return open;
    const left = open.filter(({ rechargeId }) => !isBought(rechargeId));
    // In a tagged group with sorts 1, 2 and 3, buying the first leaves just the second on show.
    // Group 0 is no sequence, so all that is left of it is shown.
    return lead.group === 0 ? left : left.slice(0, 1);
  });
}

/** Packs that are sold for money, on up to four pages. */
export class RechargeAwardPanel extends RechargeAwardPanelUI {
  protected override initialize(): void {
    super.initialize();
    this.pages.on("change", this, this.refresh);
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const event of ["UPDATE_RECHARGE_INFO", "ZHIZUN_UPDATE"] as const) {
      this.addAutoListener(GlobalData.dispatcher, event, this, this.refresh);
    }
  }

  override onOpened(): void {
    super.onOpened();
    // The highest page in the table sets the number of tabs: 3 gives the first three titles. The 0
    // covers an empty table, where Math.max alone would give -Infinity.
    const count = Math.max(0, ...DataCfg.rows("recharge_path").map(({ page }) => page));
    const shown = PAGES.slice(0, count);
    this.pages.setValue(
      shown,
      shown.map(() => ""),
      shown.map((_, page) => page),
    );
    // Not idle: onOpened does not call refresh itself, and the list is filled by the change
    // handler of the tabs.
    this.pages.selectedIndex = this.pages.selectedIndex;
  }

  private refresh(): void {
    // Tabs count from 0 and the table's pages from 1, so the second tab is DAILY_PAGE.
    const page = this.pages.selectedIndex + 1;
    this.list.emptyTxt.text = page === DAILY_PAGE ? "今日礼包已售罄，明日再来" : "礼包已售罄";
    // An offer whose product is not in the recharge table gets no row.
    this.list.rows = offersOf(page).flatMap(({ id, rechargeId }) => {
      const row = rowOf(id, rechargeId);
      return row ? [row] : [];
    });
  }
}

function rowOf(id: number, index: number): Claimable | null {
  const offer = RechargeCfg.instance.getRecharCfgByIndex(index);
  if (!offer) return null;
  // A product with its own window is never marked as claimed here, and its button opens that
  // window instead of paying.
  const window = ELSEWHERE[index];
  return {
    id,
    text: offer.name,
    rewards: offer.rewards,
    state: !window && isBought(index) ? ClaimState.claimed : ClaimState.notYet,
    // Nothing is claimed from these rows: their state is either claimed or notYet, and go does the
    // work.
    claim: () => {},
    go: window
      ? ["查看", () => WindowManager.instance.open(window)]
      : [`${getPrizeStr(offer.price)}`, () => buyAfterFirstPay(index)],
  };
}
