/*
 * Fills a dialog about one daily copy from the row it is opened with: the present difficulty, the
 * next one with its condition, the stars won and a description. The names of the difficulties are
 * read once per instance, the level needed comes from the trial table, and the description is
 * found through the copy's material. Without a row, nothing is changed.
 */
import { getColorByQuality } from "../common/colours";
import { BlendCfg } from "../config/BlendCfg";
import { ShilianCfg } from "../config/ShilianCfg";
import { dailyCopies } from "../dailyDungeon/dailyCopies";
import type { TimesRow } from "./messages";
import { DungeonDegreeAlertUI } from "./ui/DungeonDegreeAlertUI";

const DIFFICULTIES = 10333;
const BEST = 3;
const [HEIGHT, HEIGHT_WITHOUT_TEXT, BELOW] = [609, 380, 21];
const [LIT, DARK] = ["lilian/icon_shilian_nandu1.png", "lilian/icon_shilian_nandu2.png"];

/** How hard a daily copy is for the player now, and what opens the next difficulty. */
export class DungeonDegreeAlert extends DungeonDegreeAlertUI {
  private readonly _strs = BlendCfg.instance.getStringParam(DIFFICULTIES) ?? [];

  protected override initialize(): void {
    super.initialize();
    Object.assign(this.descTxt.style, { color: "#ffffff", fontSize: 24, lineHeight: 28 });
  }

  protected override setOpenParam(row: TimesRow | null): void {
    if (!row) return;
    const [mapId, difficulty, , , stars] = row;
    // Difficulties count from 1 and the names from 0, so `difficulty - 1` is the present name and
    // `difficulty` the next. With four names, difficulty 3 shows indices 2 and 3, while difficulty
    // 4 has no next and hides its stars and condition.
    const hasNext = difficulty < this._strs.length;
    const current = this._strs[difficulty - 1] ?? "";
    this.curDegreeTxt.text = current;
    this.curDegreeTxt.color = getColorByQuality(difficulty + 1);
    this.nextDegreeTxt.text = hasNext ? (this._strs[difficulty] ?? "") : "已达最高难度";
    this.nextDegreeTxt.color = getColorByQuality(hasNext ? difficulty + 2 : BEST);
    for (const part of [this.nextStar1, this.nextStar2, this.nextStar3, this.conTxt]) part.visible = hasNext;
    const level = ShilianCfg.instance.getCfgByLv(difficulty)?.nextLevel ?? 0;
    this.conTxt.text = `${current}难度三星通关且玩家${level}级以上开启`;
    // With 2 stars, indices 0 and 1 are lit and the third stays dark.
    for (const [i, star] of [this.curStar1, this.curStar2, this.curStar3].entries()) star.skin = stars > i ? LIT : DARK;
    const description = dailyCopies.get(mapId)?.material?.description ?? 0;
    const text = BlendCfg.instance.getStringParam(description)?.[0] ?? "";
    this.descTxt.innerHTML = text;
    // The height must be set before the tip is placed under it: 609 + 21 puts the tip at 630, or
    // 380 + 21 at 401 without a description.
    this.height = text ? HEIGHT : HEIGHT_WITHOUT_TEXT;
    this.tipTxt.y = this.height + BELOW;
  }
}
