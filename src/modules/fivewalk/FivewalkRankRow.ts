import { formatHtmlStrByColor } from "../common/htmlTexts";
import { showRewards } from "../lilian/showRewards";
import { showRankPlace } from "../widgets/showRankPlace";
import { FivewalkRankRowUI, type RankedPlace } from "./ui/FivewalkCopyRankDialogUI";

const GROUNDS = ["diyiming", "dierming", "disanming"];
const [PLAIN, NARROW, WIDE] = ["common/img_common_tongyonghd.png", 30, 25];

/** A place among players or guilds. */
export class FivewalkRankRow extends FivewalkRankRowUI {
  protected override initialize(): void {
    super.initialize();
    Object.assign(this.numTex.style, { font: "SimHei", fontSize: 20, color: "#ffffff", align: "left" });
  }

  override setData(place: RankedPlace | null): void {
    super.setData(place);
    if (!place) return;
    const { row, holder, sum, isNamed } = place;
    const [first = 0, last = 0] = row.rankRange;
    const isAlone = first === last;
    const ground = GROUNDS[first - 1];
    // The last row is open to all behind.
    const range = last >= 9999 ? `${first}+` : `${first}-${last}`;
    this.bg.skin = ground ? `wuxinghuanjing/floor_wxhj_${ground}.png` : PLAIN;
    this.bg.sizeGrid = ground ? "" : "24,24,24,24";
    this.rankTex.fontSize = isAlone ? NARROW : WIDE;
    showRankPlace(isAlone ? first : range, this.rankImg, this.rankTex);
    showRewards(this.items, row.rewards, 10);
    this.name.text = isNamed && isAlone ? (holder?.[0] ?? "") : "";
    this.numTex.visible = isNamed && isAlone && holder !== null;
    this.numTex.innerHTML = `${sum}层数:${formatHtmlStrByColor("#ffd592", holder?.[1] ?? 0)}`;
    this.noTex.text = isNamed && isAlone && !holder ? `${sum}${row.rankCondition}层可上榜` : "";
  }
}
