/*
 * Composes the descriptions of how fights end, one builder for each kind of ending. A builder
 * chains calls on a `CopyResult`, and each call appends components, so the order of the chain is
 * the order on screen and `leave` stands last. Most take the settled ending, of which only the
 * rewards are read here; the rest comes from the models and the current scene at the moment of the
 * call. The helpers spread in at the top make statistics, next steps and feature results reachable
 * through the same object.
 */
import { SceneUtil } from "../../game/scene/SceneUtil";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { getIconById } from "../common/items";
import { bigNumToString } from "../common/numbers";
import { OnhookIncomeCfg } from "../config/OnhookIncomeCfg";
import { DungeonModel } from "../dungeon/DungeonModel";
import type { Ending } from "../dungeon/messages";
import { MissionModel } from "../mission/MissionModel";
import { CopyResult } from "./CopyResult";
import { featureResults } from "./featureResults";
import { nextSteps } from "./nextSteps";
import { TypeLastShot, TypeMvp } from "./resultData";
import { resultMs } from "./resultMs";
import { resultStatistics } from "./resultStatistics";

const TOMB_LEVEL = 2;
/**
 * Replaces the scene's own countdown for the two screens that come before the settlement, so they
 * give way after three seconds.
 */
const BEFORE_SETTLEMENT_MS = 3000;

type Settled = Ending | null;

/**
 * A missing ending counts as one without rewards, and `rewards` then adds neither heading nor
 * list.
 */
const rewardsOf = (ending: Settled): Ending[1] => ending?.[1] ?? [];
/**
 * The text goes in as markup, unescaped, so callers may pass only text that is fit for it.
 */
const large = (colour: string, text: string): string => `<span style='color:${colour};font-size: 28px'>${text}</span>`;

/** How all kinds of fights end. A copy of another kind tells its end with `CopyResult`. */
export const CommonResultUtil = {
  ...resultStatistics,
  ...nextSteps,
  ...featureResults,

  /** After how many ms a result leaves the copy by itself. */
  getCD: (): number => resultMs(SceneUtil.currScene),

  /** A level of the tomb is passed. */
  getResultLanyuan(ending: Settled = null): CopyResult {
    // `curLv` is already the level that comes next: at 8 the title reads 7号墓, and income and
    // forecast are looked up for 7 as well.
    const level = MissionModel.instance.curLv - 1;
    const result = new CopyResult("胜利").reached("倒斗下墓", `${level}号墓`).units().rewards(rewardsOf(ending));
    const income = OnhookIncomeCfg.instance.getExpInfo(level);
    // Heading, text and space belong together: a level without an income entry gets none of them.
    if (income) result.addComponent("CompTitleItem", "挂机奖励").says(incomeText(income)).space(5);
    const [isShown, forecast] = nextSteps.getCompFuncForcastVO(TOMB_LEVEL, level);
    // Added after the income and before the button, since components are shown in the order in
    // which they were added.
    if (isShown) result.addComponent("CompFuncForcast", forecast);
    return result.leave();
  },

  /** A copy of which nothing more is to be said. */
  getResultCopy: (ending: Settled = null): CopyResult =>
    new CopyResult("胜利")
      .addComponent("CompTitleItem", SceneUtil.sceneCfg?.name ?? "")
      .units()
      .rewards(rewardsOf(ending))
      .leave(),

  // Has no heading for the scene, unlike the plain copy above, and its title names neither victory
  // nor defeat.
  getResultJuqingZongzi: (ending: Settled = null): CopyResult =>
    new CopyResult("战斗结束").units().rewards(rewardsOf(ending)).leave(),

  getResultWorldBoss: (ending: Settled = null): CopyResult =>
    new CopyResult("胜利")
      .space(10)
      .addComponent("CompPlayerStatistcs", resultStatistics.getCompPlayerTopVO("大奖归属"))
      .rewards(rewardsOf(ending))
      .leave(),

  /** Comes before the settlement, as does the next one: the handler shows what follows. */
  getResultLastHit: (ending: Settled = null, handler: (() => void) | null = null): CopyResult =>
    new CopyResult("最后一击")
      .says(large("#ffd592", "恭喜您对BOSS造成最后一击"))
      .rewards(rewardsOf(ending))
      .leave({ label: "进入结算", type: TypeLastShot, ms: BEFORE_SETTLEMENT_MS, handler }),

  getResultMvp(ending: Settled = null, handler: (() => void) | null = null): CopyResult {
    // Read when the result is built, so the ranking must still hold this fight's damage. The
    // figure comes as text and is shown as it is.
    const [, damage] = DungeonModel.instance.ranking.getMyHurtInfo();
    const text = `${large("#ffffff", "您对BOSS造成伤害:")}${large("#ffd592", damage)}`;
    return new CopyResult("MVP")
      .says(`${large("#ffd592", "伤害排行第一")}<br>${text}`)
      .rewards(rewardsOf(ending))
      .leave({ label: "进入结算", type: TypeMvp, ms: BEFORE_SETTLEMENT_MS, handler });
  },

  // The caller chooses the title, and neither units nor statistics are shown.
  getResultQiWen: (ending: Settled, title: string): CopyResult =>
    new CopyResult(title).rewards(rewardsOf(ending)).leave(),

  /** The rewards lie face down: the callback shows them. */
  getResultSkyEye: (waves: string, callback: () => void, isRecord = false): CopyResult =>
    new CopyResult("胜利")
      .reached("通关波数", waves, isRecord)
      .addComponent("CompPlayerStatistcs", resultStatistics.getCompPlayerStatistcsVO())
      .leave({ label: "前往翻牌", handler: callback }),

  // The advice stands below whatever was still won; with no rewards it comes first.
  getResultLose: (ending: Settled = null): CopyResult =>
    new CopyResult("失败").rewards(rewardsOf(ending)).stronger().leave(),
};

/**
 * Gives a line of rich text: the item's picture, the hourly amount, and the third value in green
 * brackets with a plus sign.
 */
function incomeText([itemId, perHour, more]: readonly [itemId: number, perHour: number, more: number]): string {
  const picture = `<img src="${getIconById(itemId)}" style="width: 30px; height: 30px;"/>`;
  return `${picture} ${bigNumToString(perHour)}/小时${formatHtmlStrByColor("#4ae667", `(+${bigNumToString(more)})`)}`;
}
