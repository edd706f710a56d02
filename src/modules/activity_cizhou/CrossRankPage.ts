/*
 * Shows one ranking from the rows that ActivityCizhouModel holds: the first place large at the
 * top, the others in a list, the player's own standing below. Opening asks for fresh rows and at
 * once draws those already held; a RANK_UPDATE of the same type draws again. Subclasses supply
 * title, type, value name and end, and may replace sentences, rule and jump. A timer renews the
 * countdown each second while the listeners are on.
 */
import { GlobalData } from "../../base/GlobalData";
import { showCard } from "../chat/showCard";
import { ruleHelp } from "../common/alerts";
import { bigNumToString } from "../common/numbers";
import { RankEmailCfg } from "../config/RankEmailCfg";
import { WindowManager } from "../core/WindowManager";
import { fillSlots } from "../item/fillSlots";
import { PlayerModel } from "../player/PlayerModel";
import type { RankRow } from "../rankingList/messages";
import { ActivityCizhouCtl } from "./ActivityCizhouCtl";
import { ActivityCizhouModel } from "./ActivityCizhouModel";
import { CrossRankItem } from "./CrossRankItem";
import { CrossRankPageUI } from "./ui/CrossRankPageUI";

const SECOND = 1000;
const SPACE = 7;
const FIGURE_SCALE = 0.78;

/**
 * A ranking over all servers: who leads, dressed as he is, all further places with what they bring, and the player's own.
 * A page says which ranking it is; rules and way come from its row in the table of rankings unless the page has others.
 */
export abstract class CrossRankPage extends CrossRankPageUI {
  protected abstract readonly title: string;
  protected abstract get rankType(): number;
  /** What is ranked: "积分". */
  protected abstract get valueName(): string;
  /** On the server's clock; 0 for never. */
  protected abstract get end(): number;

  /** Who is ranked, as the server has told it last. */
  protected get ranked(): readonly RankRow[] {
    return ActivityCizhouModel.instance.rowsOf(this.rankType);
  }

  /**
   * Second element of what the model holds for this type, and 0 as long as it holds nothing.
   */
  protected get ownValue(): number {
    return ActivityCizhouModel.instance.GetCrossActivityRank(this.rankType)?.[1] ?? 0;
  }

  protected ask(): void {
    ActivityCizhouCtl.instance.getCrossActivityRank(this.rankType);
  }

  /** What else is said of somebody. */
  protected detailOf(_row: RankRow): string {
    return "";
  }

  /**
   * The id given to ruleHelp. Opening hides the button unless it is above 0.
   */
  protected get rule(): number {
    return ActivityCizhouModel.instance.getActivityRankRuler(this.rankType);
  }

  /** What it takes to stand at a place that nobody holds, in words of its own. */
  protected asks(_condition: number): string | undefined {
    return undefined;
  }

  /**
   * Stands in the place of the leader's value, so unlike asks() it has to return a text.
   */
  protected asksOfFirst(condition: number): string {
    return `${this.valueName}达到${bigNumToString(condition)}可上榜`;
  }

  /** Leads to what earns points. */
  protected jump(): void {
    WindowManager.instance.openByActionId(ActivityCizhouModel.instance.getActivityRankGameId(this.rankType));
  }

  protected override initialize(): void {
    super.initialize();
    this.list.itemRender = CrossRankItem;
    this.list.spaceY = SPACE;
    this.list.selectEnable = true;
    this.compHead.showVip(false);
    this.goModel.mouseEnabled = true;
    this.figure.avatarScale = FIGURE_SCALE;
  }

  protected override addListeners(): void {
    super.addListeners();
    // The event names the type that has changed, and a page for another ranking ignores it.
    this.addAutoListener(GlobalData.dispatcher, "RANK_UPDATE", this, (type) => type === this.rankType && this.show());
    // A place is a list of rank, entry and reward row, so place[1]?.[0] is the id of the player
    // who holds it; a vacant place gives 0.
    this.addAutoListener(this.list, "select", this, () => showCard(this.list.selectedData?.place[1]?.[0] ?? 0));
    for (const node of [this.compHead, this.goModel]) {
      // The leader is looked up at the tap and not when listening begins, because the rows may
      // have changed in between.
      this.addAutoListener(node, "click", this, () => showCard(this.first?.[0] ?? 0));
    }
    this.addAutoListener(this.btnRule, "click", this, () => ruleHelp(this.rule));
    this.addAutoListener(this.btnJump, "click", this, () => this.jump());
    this.timerLoop(SECOND, this, this.showEnd);
  }

  protected override removeListeners(): void {
    // Caller and method have to be the same as in timerLoop, or the countdown would run on after
    // the page has closed.
    this.clearTimer(this, this.showEnd);
    super.removeListeners();
  }

  override onOpened(): void {
    if (this.titleTxt) this.titleTxt.text = this.title;
    super.onOpened();
    // The answer comes later; until then show() below works with the rows kept from before, which
    // may be none.
    this.ask();
    this.btnRule.visible = this.rule > 0;
    this.list.scrollTo(0);
    this.showEnd();
    this.show();
  }

  /**
   * Searches by the place number in the fifth element, so the order of the rows does not matter;
   * undefined while nobody stands first.
   */
  private get first() {
    return this.ranked.find(([, , , , place]) => place === 1);
  }

  protected show(): void {
    const { rankType, valueName, ranked: rows } = this;
    const own = rows.find(([id]) => id === PlayerModel.instance.actorId);
    // The list begins with the second place, as showRank1 draws the first one above it.
    const places = RankEmailCfg.instance.getRankListData(rankType, rows, 2);
    this.list.datas = places.map((place) => {
      const [, entry, { rankCondition }] = place;
      return { place, valueName, detail: entry ? this.detailOf(entry) : "", asks: this.asks(rankCondition) };
    });
    this.myRankTxt.text = `我的排名：${own ? `第${own[4]}名` : "未上榜"}`;
    // The value comes from ownValue and not from the player's row, so he sees it even when he is
    // not ranked; the detail needs a row.
    this.myDamageTxt.text = `我的${valueName}：${bigNumToString(this.ownValue)}${own ? this.detailOf(own) : ""}`;
    this.showRank1();
  }

  private showRank1(): void {
    const { first, valueName } = this;
    // Read whether or not somebody leads, since the condition and the prizes are shown for a
    // vacant first place too.
    const reward = RankEmailCfg.instance.getRankEmailItem(this.rankType, 1);
    this.figure.playerId = first?.[0] ?? 0;
    this.imgEmpty.visible = !first;
    this.compHead.visible = first !== undefined;
    this.txtTopPlayerName.text = first?.[2] ?? "虚位以待";
    // A leader whose value is 0 is treated like a vacant place here: the text says what is asked,
    // with 0 as the condition if there is no reward row.
    this.txtRankConditionFirstPlayer.text = first?.[5]
      ? `${valueName}：${bigNumToString(first[5])}\n${this.detailOf(first)}`
      : this.asksOfFirst(reward?.rankCondition ?? 0);
    // Without a leader the head keeps its former picture, which does not show because compHead has
    // been hidden above.
    if (first) {
      this.compHead.setHeadIcon(first[8], first[1]);
      this.compHead.setHeadBg(first[7]);
    }
    const { reward1, reward2, reward3, reward4, reward5, reward6 } = this;
    fillSlots([reward1, reward2, reward3, reward4, reward5, reward6], reward?.rewards ?? []);
  }

  /**
   * An end of 0 hides the text and never reaches updateCdTxt.
   */
  private showEnd(): void {
    this.txtCd.visible = this.end > 0;
    if (this.end > 0) ActivityCizhouModel.instance.updateCdTxt(this.txtCd, this.end);
  }
}
