import { HonorAwardItem } from "../commonAlert/HonorAwardItem";
import { TiantiAwardsCfg, TiantiCfg } from "../config/TiantiCfg";
import { CustomList } from "../widgets/CustomList";
import { LadderGradeAwardItem } from "./LadderGradeAwardItem";
import { LadderModel } from "./LadderModel";
import { LadderRankAwardItem } from "./LadderRankAwardItem";
import { LadderGradeAwardAlertUI } from "./ui/LadderGradeAwardAlertUI";

const PAID_BY_MAIL = "排行奖励通过邮件发送";
const TABS = [
  ["排行奖励", PAID_BY_MAIL],
  ["段位奖励", "段位晋级奖励通过邮件发送"],
  ["每日奖励", PAID_BY_MAIL],
] as const;
/** The heights of rows, by tab. */
const [GRADE_ROW, DAILY_ROW] = [134, 73];

/** What the ladder pays: for places, for new grades, and every day. */
export class LadderGradeAwardAlert extends LadderGradeAwardAlertUI {
  private lists: readonly CustomList[] = [];

  protected override initialize(): void {
    super.initialize();
    const grades = [...TiantiCfg.instance.cfgs].reverse();
    const { width, height } = this.listBox;
    this.lists = [LadderRankAwardItem, LadderGradeAwardItem, HonorAwardItem].map((row) =>
      CustomList.create("v", 0, 0, width, height, row),
    );
    const daily = grades.map(({ icon, name, score, daily: [honour] }) => {
      return { icon, grade: name, score, honor: honour?.[1] ?? 0 };
    });
    const rows = [
      TiantiAwardsCfg.instance.rows.filter((row) => row.rankRewards.length > 0),
      grades.slice(0, -1),
      daily,
    ];
    for (const [i, list] of this.lists.entries()) list.datas = rows[i] ?? [];
  }

  protected override addListeners(): void {
    super.addListeners();
    for (const [i, button] of [this.rankBtn, this.gradeBtn, this.dailyBtn].entries()) {
      this.addAutoListener(button, "click", this, () => this.select(i));
    }
  }

  override onOpened(): void {
    super.onOpened();
    this.select(0);
    const grades = [...TiantiCfg.instance.cfgs].reverse();
    const place = Math.max(
      0,
      grades.findIndex(({ id }) => id === LadderModel.instance.tiantiScore?.[0]),
    );
    this.lists[1]?.scrollTo(place * GRADE_ROW);
    this.lists[2]?.scrollTo(place * DAILY_ROW);
  }

  protected override onDestroy(): void {
    for (const list of this.lists) list.destroy();
    super.onDestroy();
  }

  private select(tab: number): void {
    for (const [i, button] of [this.rankBtn, this.gradeBtn, this.dailyBtn].entries()) button.selected = i === tab;
    for (const [i, ground] of [this.rankTitleBg, this.gradeTitleBG, this.dailyTitleBg].entries())
      ground.visible = i === tab;
    for (const list of this.lists) list.removeSelf();
    const list = this.lists[tab];
    if (list) this.listBox.addChild(list);
    const [title, tip] = TABS[tab] ?? TABS[0];
    if (this.titleTxt) this.titleTxt.text = title;
    this.TipText.text = tip;
  }
}
