/*
 * Builds the results of single features by chaining sections onto a `CopyResult`: what was
 * reached, who fought, the rewards and the way out. The features pass in plain numbers or finished
 * drawings and get back the result, which they still have to show themselves. Endings may be null,
 * and then the result simply has no rewards. Texts are put together as HTML with coloured spans.
 */
import type { Sprite } from "../../engine/display/Sprite";
import { escapeHtml } from "../../engine/html/escapeHtml";
import type { Ending } from "../dungeon/messages";
import { CopyResult } from "./CopyResult";
import { resultStatistics, type TeamMember } from "./resultStatistics";

type Items = Ending[1];
type Settled = Ending | null;

const FLOOR_MS = 3000;
const END_MS = 5000;
const QUIZ_MS = 4000;

/**
 * A missing ending and one without rewards both become an empty list, so the builders below need
 * no check.
 */
const rewardsOf = (ending: Settled): Items => ending?.[1] ?? [];
/**
 * The text goes into the HTML as it is, so anything that may contain markup has to be escaped by
 * the caller. A size of 0 leaves the font size out.
 */
const span = (colour: string, text: string | number, size = 0): string =>
  `<span style='color:${colour}${size ? `;font-size: ${size}px` : ""}'>${text}</span>`;

/** "Your team has passed that floor in so many seconds", and how far it may jump. */
export const teamFloorText = (seconds: number, floor: number, jumpsTo: number): string =>
  `恭喜您的队伍${span("#ffd592", `${seconds}秒`)}通关${span("#ffd592", `${floor}层`)}<br>` +
  `${span("#ffd592", "3秒")}后可直接跳至${span("#ffd592", `${jumpsTo}层`)}`;

/** Results whose numbers and drawings only one feature knows: it hands them over. */
export const featureResults = {
  /** The copy of the ten demons. */
  getResultZanghai: (ending: Settled, passLevel: number): CopyResult =>
    new CopyResult("胜利").reached("通关关数", `第${passLevel}关`).units().rewards(rewardsOf(ending)).leave(),

  /** The floor of a tower; nothing is said of a big reward that is 0 or fewer floors away. */
  getResultTower(
    [floor, hasNext, toBigReward]: readonly [floor: number, hasNext: boolean, toBigReward: number],
    ending: Settled = null,
    picture = "",
  ): CopyResult {
    // Held in a variable because the section for the big reward is added only when the distance is
    // positive.
    const result = new CopyResult("胜利").reached("通关层数", `${floor}层`).units().rewards(rewardsOf(ending));
    if (toBigReward > 0) result.nextBigReward(toBigReward, picture);
    return result.leaveOrClimb(hasNext);
  },

  /** The bronze mirror. Between its waves, which bring nothing yet, the players stay. */
  getResultOldCity(
    title: string,
    prefix: string,
    passLevel: number,
    rewards: Items | null = null,
    hasPassedAll = false,
  ): CopyResult {
    // `rewards` decides more than the items: null keeps `isLeave` false, while an empty list
    // already makes it true. So a caller between two waves has to pass null, not an empty list.
    const result = new CopyResult(title).reached("古铜镜", `${prefix}${passLevel}层`);
    if (hasPassedAll) result.says(span("#ffffff", "已通过所有关卡", 24));
    return result
      .addComponent("CompPlayerStatistcs2", resultStatistics.getCompPlayerStatistcs2VO("数据统计"))
      .rewards(rewards ?? [])
      .leave({ ms: FLOOR_MS, isLeave: rewards !== null });
  },

  // The caller says whether this is a record; nothing here compares the waves.
  getResultTeamBattle: (ending: Settled, waves: number, isRecord: boolean): CopyResult =>
    new CopyResult("胜利")
      .reached("通关波数", `${waves}波`, isRecord)
      .addComponent("CompPlayerStatistcs", resultStatistics.getCompPlayerStatistcsVO())
      .rewards(rewardsOf(ending))
      .leave(),

  getJiumenLeitaiWin: (rewards: Items, ranks: Sprite): CopyResult =>
    new CopyResult("胜利").part(ranks).rewards(rewards).leave(),

  // Differs from the victory in its title and in offering ways to become stronger before the way
  // out.
  getJiumenLeitaiFail: (rewards: Items, ranks: Sprite): CopyResult =>
    new CopyResult("失败").part(ranks).rewards(rewards).stronger().leave(),

  getResultLadderWin: (ending: Settled, score: Sprite): CopyResult =>
    new CopyResult("胜利").part(score).units().rewards(rewardsOf(ending)).leave(),

  // A defeat leaves out the units that the victory lists and shows the ways to become stronger
  // instead.
  getResultLadderLose: (ending: Settled, score: Sprite): CopyResult =>
    new CopyResult("失败").part(score).rewards(rewardsOf(ending)).stronger().leave(),

  // Reaching the best again counts as a record too: with 12 waves and a best of 12 the mark is
  // shown.
  getResultActivityBossCity: (waves: number, best: number): CopyResult =>
    new CopyResult("战斗结束")
      .reached("通关层数", `${waves}层`, waves >= best)
      .reached("历史最高层数", `${best}层`)
      .leave(),

  /** A floor of the five elements; after the last one, for which `jumpsTo` is 0, come the rewards. */
  getResultFivewalk(
    [ms, floor, jumpsTo, members]: readonly [
      ms: number,
      floor: number,
      jumpsTo: number,
      members: readonly TeamMember[],
    ],
    goOn: () => void,
  ): CopyResult {
    // This one flag picks the text, the wait of 5000 or 3000 ms and the last argument of the
    // statistics. The seconds are rounded down, so 61900 ms reads as 61. Since `isLeave` is false
    // both times, what happens next is up to `goOn`.
    const isOver = jumpsTo === 0;
    return new CopyResult("胜利")
      .says(isOver ? "挑战结束" : teamFloorText(Math.floor(ms / 1000), floor, jumpsTo))
      .addComponent("CompPlayerStatistcs2", resultStatistics.getCompPlayerVO("团队贡献", members, isOver))
      .leave({ ms: isOver ? END_MS : FLOOR_MS, handler: goOn, isLeave: false });
  },

  // Takes the floor and rewards directly instead of an ending, and waits as long as the result
  // between two floors.
  getResultFivewalkAward: (floor: number, rewards: Items): CopyResult =>
    new CopyResult("胜利").reached("五绝灵境", `第${floor}层`).rewards(rewards).leave({ ms: FLOOR_MS }),

  // Two spans make up one sentence, so the label stays white and only the score is coloured.
  getResultJiazuBoss: (ending: Settled, addedScore: number): CopyResult =>
    new CopyResult("围猎结束")
      .space(10)
      .says(span("#ffffff", "本次围猎值:", 24) + span("#ffd592", addedScore, 24))
      .units()
      .rewards(rewardsOf(ending))
      .leave(),

  // `helped` is a text from outside, and `span` doesn't escape, so it is escaped here before it
  // becomes part of the HTML.
  getResultFairyRob: (ending: Settled, helped: string): CopyResult =>
    new CopyResult("胜利")
      .space(10)
      .says(span("#ffffff", "协助:", 28) + span("#ffd592", escapeHtml(helped), 28) + span("#ffffff", "的秘书成功", 28))
      .rewards(rewardsOf(ending))
      .leave(),

  // The heading is added on its own because the drawing of the couple takes the place of the usual
  // statistics.
  getResultMarriageTrait: (ending: Settled, couple: Sprite): CopyResult =>
    new CopyResult("胜利")
      .space(10)
      .addComponent("CompTitleItem", "数据统计")
      .part(couple)
      .rewards(rewardsOf(ending))
      .leave(),

  // Only the victory hands over `names` and a title for the statistics; the defeat below relies on
  // the defaults.
  getResultMarriageSparringWin: (ending: Settled, lamps: Sprite, names: readonly string[]): CopyResult =>
    new CopyResult("胜利")
      .part(lamps)
      .addComponent("CompPlayerStatistcs", resultStatistics.getCompPlayerStatistcsVO("数据统计", names))
      .rewards(rewardsOf(ending))
      .leave(),

  getResultMarriageSparringLose: (ending: Settled, lamps: Sprite): CopyResult =>
    new CopyResult("失败")
      .part(lamps)
      .addComponent("CompPlayerStatistcs", resultStatistics.getCompPlayerStatistcsVO())
      .rewards(rewardsOf(ending))
      .leave(),

  /** The quiz of the guilds: nobody has to leave. */
  getResultAnswer: (rewards: Items): CopyResult =>
    new CopyResult("答题结束").rewards(rewards).leave({ label: "确定", ms: QUIZ_MS, isLeave: false }),
};
