/*
 * Holds the state of the contest that the controller, the dialogs and the battle view share.
 * Server messages enter through takeMiners and takeOwn, which store the values and then raise
 * events for whoever draws them. The leader in firstDate and the attack modes are written by
 * SnakeZdView instead, so they follow what that view has seen and what the player taps there.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Replied } from "../../net/message";
import { ModulesUtil } from "../common/ModulesUtil";
import { DataCfg } from "../config/DataCfg";
import { SceneCopySnakeCfg } from "../config/SceneCopySnakeCfg";
import { jiazuFacts } from "../jiazu/facts";
import { PlayerModel } from "../player/PlayerModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { type Claimable, ClaimState } from "../widgets/Claimable";
import type { Miner, MinerGuild, miners, ownMine, Plunder } from "./messages";

const [PLAYERS] = [1];

/** The contest for the crystals of the snakes' mine. */
export class SnakeModel {
  static get instance(): SnakeModel {
    return ModulesUtil.getInstance(SnakeModel);
  }

  allRole: readonly Miner[] = [];
  /**
   * SnakeZdView shows the first number by itself and the other two as a fraction; awards measures
   * progress by the second.
   */
  score: Replied<typeof miners>[2] = [0, 0, 0];
  /** How many the player has struck down, and whom just now. */
  killData: readonly [count: number, name: string] | null = null;
  hopeData = 0;
  inspireCount = 0;
  /** Awards that wait to be claimed. */
  getAwardData: readonly number[] = [];
  claimed: readonly number[] = [];
  atkLog: readonly Plunder[] = [];
  bossEnd = false;
  /** Who leads, and his guild. */
  firstDate: readonly [id: number, guildId: number] | null = null;
  /**
   * SnakeZdView sets roleAtk and bossAtk together, so that at most one of them is on; autoAtk
   * switches independently.
   */
  roleAtk = false;
  bossAtk = false;
  autoAtk = false;
  private guilds: readonly MinerGuild[] = [];

  getGameRank(kind: 1): readonly Miner[];
  getGameRank(kind: 2): readonly MinerGuild[];
  getGameRank(kind: 1 | 2): readonly Miner[] | readonly MinerGuild[] {
    return kind === PLAYERS ? this.allRole : this.guilds;
  }

  takeMiners([players, guilds, score, isBossOver]: Replied<typeof miners>): void {
    // Read before the assignment, or the comparison below could never notice a change.
    const wasOver = this.bossEnd;
    Object.assign(this, { allRole: players, guilds, score, bossEnd: isBossOver });
    // Goes out before the boss event: SnakeZdView renews firstDate on this one, and the label it
    // draws on the next depends on that leader.
    GlobalData.dispatcher.event("SNAKE_GAME_RANK_UPDATE");
    if (wasOver !== isBossOver) GlobalData.dispatcher.event("SNAKE_MAX_BOSS_UPDATE");
  }

  takeOwn([kills, victim, blessings, inspired, awards, claimed]: Replied<typeof ownMine>): void {
    const before = this.killData?.[0] ?? 0;
    Object.assign(this, { hopeData: blessings, inspireCount: inspired, getAwardData: awards, claimed });
    RedPointCtrl.instance.setRPProperty("snakeAwardRp", awards.length > 0);
    const { dispatcher } = GlobalData;
    for (const event of ["SNAKE_HOPE_UPDATE", "SNAKE_INSPIRE_UPDATE", "SNAKE_TARGET_UPDATE"] as const) {
      dispatcher.event(event);
    }
    // Going from 3 to 4 names the victim; an unchanged or lower count leaves the name empty, so a
    // later redraw has nobody to announce.
    this.killData = [kills, kills > before ? victim : ""];
    if (kills !== before) dispatcher.event("SNAKE_KILL_UPDATE");
  }

  /** Whether the first of all belongs to another guild. */
  checkFamily(): boolean {
    // The leader's guild is a number here and the player's own a string, so it is converted before
    // comparing.
    return this.firstDate !== null && `${this.firstDate[1]}` !== jiazuFacts.guildId();
  }

  /** The role begins with a boss, whatever it hunted before. */
  choseBoss(): void {
    const [boss] = SceneCopySnakeCfg.instance.getBoss();
    if (boss) PlayerModel.instance.hunt();
  }

  /** What crystals bring, as a list of claims. */
  awards(claim: (id: number) => void): Claimable[] {
    // The state comes from the server's two lists, not from the progress, and claimed wins if an
    // id stands in both. With 60 in the score and 100 needed, progress is 60 of 100.
    return DataCfg.rows("snake_award").map(({ id, score, award }) => ({
      id,
      text: `获得${score}龙晶`,
      progress: [this.score[1], score] as const,
      rewards: award,
      state: this.claimed.includes(id)
        ? ClaimState.claimed
        : this.getAwardData.includes(id)
          ? ClaimState.ready
          : ClaimState.notYet,
      claim: () => claim(id),
    }));
  }
}
