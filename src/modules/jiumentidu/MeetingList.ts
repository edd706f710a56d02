/*
 * Base of the meeting's dialogs, which show either ranked rows or lines of text in one frame. A
 * subclass supplies the title, the tab names and `update`. Opening or clicking a tab goes through
 * `choose`, which stores the index in `chosen` and calls `update`; that in turn fills the dialog
 * by `showPlaces`, `showRecords` or `show`. The first two end in `show` as well, so it alone
 * decides what is visible.
 */
import { escapeHtml } from "../../engine/html/escapeHtml";
import type { Button } from "../../engine/ui/Button";
import { CommonRankAlertItem } from "../common/CommonRankAlertItem";
import { formatItemData } from "../common/items";
import { pownerNumToString } from "../common/numbers";
import { DataCfg } from "../config/DataCfg";
import { JiuMenTiduModel, type RecordLine } from "./JiuMenTiduModel";
import { MeetingListUI } from "./ui/MeetingListUI";

const [MIDDLE, GAP, WITHOUT_REWARDS] = [360, 12, 10];
const VACANT = '<span style="color:#b8bfc9">虚位以待</span>';

/** The lists of the meeting: who leads, and what has happened. */
export abstract class MeetingList extends MeetingListUI {
  protected chosen = 0;
  private first = 0;

  protected get model(): JiuMenTiduModel {
    return JiuMenTiduModel.instance;
  }

  protected abstract get title(): string;
  /** The names of the tabs, if there are any. */
  protected get names(): readonly string[] {
    return [];
  }
  protected abstract update(): void;

  private get tabs(): readonly Button[] {
    return [this.btn1, this.btn2, this.btn3];
  }

  protected override initialize(): void {
    super.initialize();
    this.list.itemRender = CommonRankAlertItem;
    this.list.spaceY = 4;
    this.records.fontSize = 24;
    for (const [i, tab] of this.tabs.entries()) tab.on("click", this, this.choose, [i]);
  }

  /** The number of a tab; without one it is the first. */
  protected override setOpenParam(tab: number | null): void {
    // Callers count tabs from 1, the dialog from 0: null and 1 both give 0, and 3 gives 2.
    // Anything below 1 is raised to the first tab.
    this.first = Math.max(0, (tab ?? 1) - 1);
  }

  override onOpened(): void {
    super.onOpened();
    // A tab that does not exist at the moment falls back to the first. Dialogs without tabs come
    // here with 0 as well, and this call is what draws them for the first time.
    this.choose(this.first < this.names.length ? this.first : 0);
  }

  private choose(index: number): void {
    const { names, tabs } = this;
    // Must be set before `title` is read, because a subclass may derive its title from the chosen
    // tab.
    this.chosen = index;
    this.titleTxt.text = this.title;
    const step = this.btn1.width + GAP;
    for (const [i, tab] of tabs.entries()) {
      tab.visible = i < names.length;
      tab.label = names[i] ?? "";
      tab.selected = i === index;
      // Centres the visible tabs around MIDDLE. With buttons 200 wide the step is 212, so three
      // tabs take 3 * 212 - 12 = 624 and begin at 48, 260 and 472.
      tab.x = MIDDLE - (names.length * step - GAP) / 2 + i * step;
    }
    this.update();
  }

  /** With `isAll` the places that nobody holds are there, too. */
  protected showPlaces(isAcross: boolean, isAll: boolean): void {
    const { model } = this;
    const type = model.rewardType(isAcross);
    const rewards = DataCfg.rows("xiangmo_rank").filter((row) => row.type === type);
    const ranks = model.ranksOf(isAcross);
    const own = model.ownRank(isAcross);
    // The full list reaches down to the lowest rewarded place but has at least ten rows, even if
    // no reward row matches the type. Otherwise there are just as many rows as ranked players.
    const count = isAll ? Math.max(...rewards.map(({ rank }) => rank), WITHOUT_REWARDS) : ranks.length;
    // Index i stands for place i + 1, so `ranks` has to be in order of place. Names are escaped
    // because the same field also carries the markup of VACANT. `isOwn` compares references, not
    // contents.
    const rows = Array.from({ length: count }, (_, i) => {
      const row = ranks[i];
      return {
        rank: i + 1,
        name: row ? escapeHtml(row[2]) : VACANT,
        score: row ? pownerNumToString(row[5]) : "",
        rewardList: formatItemData(rewards.find(({ rank }) => rank === i + 1)?.reward ?? []),
        isOwn: row !== undefined && row === own,
      };
    });
    // Has to come before the two own lines, since `show` empties them.
    this.show(rows, []);
    this.txtMyRank.text = `我的排名：${own?.[4] ?? "-"}`;
    this.txtMyScore.text = `我的积分：${pownerNumToString(own?.[5] ?? 0)}`;
  }

  protected showRecords(lines: readonly RecordLine[]): void {
    const icon = (skin: string): string => `<img src="${skin}" style="width:34px;height:34px"/>`;
    this.show(
      [],
      lines.map(({ icon: skin, contentHtml }) => `${icon(skin)} ${contentHtml}`),
    );
  }

  /** One of both has something in it, or the dialog says that there is nothing. */
  protected show(rows: readonly unknown[], texts: readonly string[]): void {
    this.list.datas = rows;
    this.records.texts = texts;
    this.headBox.visible = this.list.visible = rows.length > 0;
    this.emptyBox.visible = rows.length + texts.length === 0;
    // Cleared on each call, so that the own rank and points do not stay behind when a tab with
    // records follows one with places.
    this.txtMyRank.text = this.txtMyScore.text = "";
  }
}
