/*
 * Fills the scroll panel with one block for each grade that has prizes, stacked from the top down.
 * A grade without prizes is skipped and leaves no gap, because y moves on after a block has been
 * added.
 */
import { BaseItem } from "../item/BaseItem";
import { shownPrizes } from "./prizes";
import { QiYuanChiInfoViewUI, QiyuanGradeUI } from "./ui/QiyuanChiViewUI";

const GRADES = ["绝世珍品", "稀世珍品", "上等佳品", "寻常之物", "随缘小礼"];
const A_LINE = 5;
const STEP = 128;
const [HEAD, GAP] = [58, 16];

/** All prizes of the pool in their grades, each with its chance. */
export class QiyuanChi_Info extends QiYuanChiInfoViewUI {
  protected override initialize(): void {
    super.initialize();
    let y = 0;
    for (const [i, name] of GRADES.entries()) {
      // Grades count from 1 in the table and from 0 in GRADES, so sort 1 belongs to the first
      // name.
      const prizes = shownPrizes().filter(({ sort }) => sort === i + 1);
      const [first] = prizes;
      if (!first) continue;
      const grade = QiyuanGradeUI.create();
      grade.nameTxt.text = name;
      // The first prize speaks for the whole grade. The table counts in tenths of a percent: odds
      // of 25 show as 2.5%.
      grade.oddsTxt.text = `${first.odds / 10}%`;
      for (const [place, { award }] of prizes.entries()) {
        const cell = BaseItem.create();
        const [itemId = 0, count = 0] = award[0] ?? [];
        cell.dataSource = [itemId, count, 0, null];
        cell.pos(14 + (place % A_LINE) * STEP, HEAD + Math.floor(place / A_LINE) * STEP);
        grade.addChild(cell);
      }
      // Seven prizes need two rows: 58 + 2 * 128 = 314.
      grade.height = HEAD + Math.ceil(prizes.length / A_LINE) * STEP;
      grade.pos(0, y);
      this.m_panel.addChild(grade);
      y += grade.height + GAP;
    }
  }
}
