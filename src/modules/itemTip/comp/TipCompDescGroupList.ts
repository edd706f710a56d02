import { TipCompDescGroupListUI, type TipDescGroupItem, TipDescLine } from "../ui/TipCompDescGroupListUI";
import { GAP, styleText } from "./TipPart";

const MOST_LINES = 5;
const ABOVE_LINES = 50;
const BETWEEN_LINES = 10;

/** What skills or talents do together, a line each. */
export class TipCompDescGroupList extends TipCompDescGroupListUI {
  private isTalent = false;
  private readonly lines: TipDescLine[] = [];

  protected override initialize(): void {
    super.initialize();
    for (let i = 0; i < MOST_LINES; i++) {
      const line = TipDescLine.create();
      styleText(line.txtHtmlDesc);
      this.lines.push(line);
    }
  }

  /** To be said before the data. */
  setIsTalentSkill(flag: boolean): void {
    this.isTalent = flag;
  }

  override setData(items: readonly TipDescGroupItem[] | null): void {
    super.setData(items);
    this.txtTitle.text = this.isTalent ? "天赋效果" : "连携效果";
    this.con.removeChildren();
    let height = ABOVE_LINES + GAP;
    for (const [i, line] of this.lines.entries()) {
      const item = items?.[i];
      if (!item) break;
      line.imgDian.skin = item.isActive ? "common/icon_common_dian.png" : "common/icon_common_dian01.png";
      line.txtHtmlDesc.color = item.isActive ? "#ffffff" : "#848484";
      line.txtHtmlDesc.innerHTML = item.desc;
      line.height = line.txtHtmlDesc.contextHeight + BETWEEN_LINES;
      this.con.addChild(line);
      height += line.height;
    }
    this.height = height;
  }

  /** The height follows from the data alone. */
  updatHeight(): void {}

  /** Lines that don't show now stand in no tree that would end them. */
  protected override onDestroy(): void {
    for (const line of this.lines) line.destroy();
    super.onDestroy();
  }
}
