/*
 * Holds the last replies about the mirror and derives from them what windows, red points and
 * results need. GuTongJingCtrl writes the fields; each stays null or empty until its message has
 * come, so the readers here fall back to defaults. Whether the activity function is open picks
 * both the skill table and the set of windows. A finished wave passes through the one method that
 * also opens a window, and checkRP turns the selection and the tries left into red points.
 */
import type { RowOf } from "../../../content/table";
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { getSkillPureIdById } from "../common/itemIds";
import { ModulesUtil } from "../common/ModulesUtil";
import { BlendCfg } from "../config/BlendCfg";
import { DataCfg } from "../config/DataCfg";
import { WindowManager } from "../core/WindowManager";
import type { Ending } from "../dungeon/messages";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { CommonResultUtil } from "../result/CommonResultUtil";
import { featureResults } from "../result/featureResults";
import type * as messages from "./messages";
import { edition } from "./mirror";

type SkillRow = RowOf<"gutongjing_skill">;
type Wave = Replied<typeof messages.wave>;

const ZONE_NAMES = 99008;
const [WON, LOST] = [2836, 2837];

/** What the server has told of the bronze mirror last. */
export class GuTongJingModel {
  static get instance(): GuTongJingModel {
    return ModulesUtil.getInstance(GuTongJingModel);
  }

  serverRankInfo: messages.ZoneInfo | null = null;
  /** The strongest of each zone. */
  zonePlayers: ReadonlyMap<number, readonly messages.ZonePlayer[]> = new Map();
  gutongjingSkillInfo: readonly [skills: readonly messages.SkillEntry[]] | null = null;
  selectData: messages.Selection | null = null;
  reqGutongjingBossReply: messages.BossInfo | null = null;
  teamData: readonly messages.TopTeam[] = [];
  broadcastGuTongJingCopyMonsterWare: Wave | null = null;
  _score = 0;

  /**
   * Asked on every use and not stored, so the tables and windows switch as soon as the function
   * opens or closes.
   */
  get isAcitivity(): boolean {
    return FuncOpenModel.instance.getFuncIsOpen(edition.activity.func);
  }

  /** The windows that belong together now. */
  get edition(): (typeof edition)["normal" | "activity"] {
    return edition[this.isAcitivity ? "activity" : "normal"];
  }

  private get skillRows(): readonly SkillRow[] {
    return DataCfg.rows(this.isAcitivity ? "gutongjing_skill_activity" : "gutongjing_skill");
  }

  /** The groups of skills. */
  getType(): readonly number[] {
    // The Set drops repeats and keeps the order in which the groups first appear in the table.
    return [...new Set(this.skillRows.map(({ type }) => type))];
  }

  getSkillCfg(skillId: number): SkillRow | null {
    return this.skillRows.find((row) => row.skillId === skillId) ?? null;
  }

  /**
   * Several rows can share one pure id, and the first row of the group decides its jump. Keys and
   * values of a Map come in the same order, so both lists match by index, which
   * isSkillGroupAllActive relies on.
   */
  getPureSkillIdListByType(type: number): [pureIds: number[], jumps: number[]] {
    const jumps = new Map<number, number>();
    for (const row of this.skillRows) {
      const pureId = getSkillPureIdById(row.skillId);
      if (row.type === type && !jumps.has(pureId)) jumps.set(pureId, row.jump);
    }
    return [[...jumps.keys()], [...jumps.values()]];
  }

  /** Whether all skills of a group are active, and the function that leads to the first that isn't. */
  isSkillGroupAllActive(type: number): [isActive: boolean, jump: number] {
    const [pureIds, jumps] = this.getPureSkillIdListByType(type);
    // Without a reply nothing counts as active, and 0 stands for no function to lead to.
    if (!this.gutongjingSkillInfo) return [false, 0];
    const [entries] = this.gutongjingSkillInfo;
    // Entries at level 0 are left out. The ids are reduced to pure ids, because the list from the
    // table holds those too.
    const active = new Set(entries.filter(([[, level]]) => level > 0).map(([[id]]) => getSkillPureIdById(id)));
    const missing = pureIds.findIndex((pureId) => !active.has(pureId));
    // With pure ids 11, 12 and 13 and only 12 missing, the index is 1 and the second jump is
    // returned. A group without rows has nothing missing and counts as active.
    return missing < 0 ? [true, 0] : [false, jumps[missing] ?? 0];
  }

  /** How many waves the player's team has passed in the copy. */
  getPassLevel(): number {
    // Wave 5 won gives 5, wave 5 lost gives 4. Before any wave is told, the defaults 1 and false
    // give 0.
    const [wave = 1, isWon = false] = this.broadcastGuTongJingCopyMonsterWare ?? [];
    return isWon ? wave : wave - 1;
  }

  /**
   * Ids count from 1 and the configured names from 0. Id 0, an id past the end or a missing
   * setting gives an empty string, which callers test for.
   */
  getCrossName(crossId: number): string {
    return BlendCfg.instance.getStringParam(ZONE_NAMES)?.[crossId - 1] ?? "";
  }

  /**
   * The name at the slot comes first, and the one for the zone's id steps in when that is empty.
   * Without a slot both are the same.
   */
  getCrossNameByCrossID(crossId: number, slot = crossId): string {
    return this.getCrossName(slot) || this.getCrossName(crossId);
  }

  /** A wave is over: after the last one, or a lost one, the players leave. */
  BroadcastGuTongJingCopyMonsterWare(told: Wave): void {
    const [wave, isWon, last, score] = told;
    // Must be stored before getPassLevel is called below, since that reads this field and not the
    // argument.
    this.broadcastGuTongJingCopyMonsterWare = told;
    this._score = score;
    // The rewards belong to the highest wave passed: wave 5 lost takes the row of wave 4, wave 5
    // won its own. Taking the last match relies on the table being sorted by wave.
    const passed = DataCfg.rows("scene_copy_gutongjing").filter(({ ware }) => ware < wave || (isWon && ware === wave));
    const rewards: Ending[1] = passed.at(-1)?.awardTips ?? [];
    const level = this.getPassLevel();
    const { getResultOldCity } = featureResults;
    const isOver = !isWon || wave === last;
    const text = isOver
      ? getResultOldCity("战斗结束", "", level, rewards, isWon)
      : getResultOldCity("胜利", "通关第", level);
    // A loss in the first wave leaves no passed wave to show, so the plain defeat window opens. A
    // loss in a later wave still opens the other window, with the rewards reached.
    if (!isWon && wave <= 1) WindowManager.instance.open(LOST, [CommonResultUtil.getResultLose()]);
    else WindowManager.instance.open(WON, [text]);
  }

  checkRP(): void {
    // Until a selection arrives, choice is 0, and the defaults for isPaid and time keep isReady
    // false.
    const [choice = 0, , isPaid = 1, time = Number.POSITIVE_INFINITY] = this.selectData ?? [];
    const isReady = choice !== 0 && isPaid !== 1 && GlobalData.serverTime >= time;
    const hasTries = (this.reqGutongjingBossReply?.[4] ?? 0) > 0;
    const points = RedPointCtrl.instance;
    points.setRPProperty("gutongjingChatRp", isReady);
    points.setRPProperty("gutongjingChatRp1", choice === 0);
    points.setRPProperty("gutongjingBossRp", hasTries);
    points.setRPProperty("gutongjingBossActivityRp", hasTries);
    // The entrance lights for any of the three reasons: a reward to claim, no zone chosen yet, or
    // tries left.
    points.setRPProperty("entry81000RP", isReady || choice === 0 || hasTries);
  }
}
