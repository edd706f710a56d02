/*
 * Lists the clans that can be joined and offers to found a new one. Opening it asks the server for
 * the list and meanwhile shows the one stored in FactionModel; the answer redraws it through
 * FACTION_LIST. The conditions for founding are read from the configuration whenever they are
 * needed, so the cost shown and the cost charged in the dialog have the same source.
 */
import { GlobalData } from "../../base/GlobalData";
import { COLOR_GREEN, COLOR_RED } from "../common/colours";
import { getPropCountById, useCurrencyConfirm } from "../common/costs";
import { getIconById } from "../common/items";
import { checkVipBuy } from "../common/vip";
import { openAlert } from "../commonAlert/openAlert";
import { BlendCfg } from "../config/BlendCfg";
import { WindowManager } from "../core/WindowManager";
import { vipFacts } from "../vip/facts";
import { FactionCtrl } from "./FactionCtrl";
import { FactionModel } from "./FactionModel";
import { FOUNDING, LONGEST_NAME } from "./rules";
import { FactionJoinViewUI } from "./ui/FactionJoinViewUI";

const NAME_ALERT = 900817;
const WELCOME = 901841;

/** The clans that a player without one can join, and the way to found his own. */
export class FactionListPanel extends FactionJoinViewUI {
  private get founding() {
    // A missing setting counts as 0, which means no cost and no required SVIP level.
    const [itemId = 0, count = 0, svip = 0] = BlendCfg.instance.getIntParam(FOUNDING) ?? [];
    return { itemId, count, svip };
  }

  protected override initialize(): void {
    super.initialize();
    this.costImg.skin = getIconById(this.founding.itemId, true);
    this.createBtn.on("click", this, this.create);
    this.returnBtn.on("click", this, () => WindowManager.instance.open(WELCOME));
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "FACTION_LIST", this, this.showClans);
    this.addAutoListener(dispatcher, "PLAYER_UPDATE_MONEY", this, this.showCost);
    this.addAutoListener(dispatcher, "FACTION_INFO", this, this.leaveWhenIn);
  }

  override onOpened(): void {
    super.onOpened();
    // The request returns at once, so the two calls below draw what is already known instead of
    // leaving the page blank until the answer.
    FactionCtrl.instance.getFactionList();
    this.showClans();
    this.showCost();
  }

  private showClans(): void {
    const { factionList } = FactionModel.instance;
    this.list.array = factionList;
    this.emptyBox.visible = factionList.length === 0;
  }

  private showCost(): void {
    const { itemId, count, svip } = this.founding;
    this.costTxt.text = `${count}`;
    // Green from exactly the required count on. The money event repeats this, since the player can
    // gain or spend while the page is open.
    this.costTxt.color = getPropCountById(itemId) >= count ? COLOR_GREEN : COLOR_RED;
    this.needTxt.text = `需达到SVIP${svip}`;
    // The hint disappears once the level is reached: with 3 required it shows at level 2 and not
    // at 3.
    this.needTxt.visible = vipFacts.vipLevel() < svip;
  }

  private create(): void {
    const { itemId, count, svip } = this.founding;
    // Three steps, each run from the callback of the one before: the SVIP level, the consent to
    // the cost, and the name. The request is sent only from the last, so stopping earlier founds
    // nothing.
    checkVipBuy(svip, () =>
      useCurrencyConfirm(itemId, count, () => {
        // The configured length is halved and rounded down: 12 allows 6, and 13 allows 6 as well.
        const most = Math.floor((BlendCfg.instance.getIntParam(LONGEST_NAME)?.[0] ?? 0) / 2);
        openAlert(NAME_ALERT, [
          "创建家族",
          "点击输入家族名称",
          (name) => FactionCtrl.instance.createFaction(name),
          most,
        ]);
      }),
    );
  }

  /** An application has been accepted, or a clan has been founded. */
  private leaveWhenIn(): void {
    if (FactionModel.instance.hasNineDoor) WindowManager.instance.open(WELCOME);
  }
}
