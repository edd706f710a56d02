/*
 * Reads the zombie game's tables afresh on each call: single rows by id, waves by a scan for their
 * level. It also turns total experience into a level and tells which maps belong to the game.
 */
import type { RowOf } from "../../../content/table";
import { ZOMBIES } from "../miniGame/games";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

type BuffLevel = readonly [topLevel: number, level: number, exp: number, need: number];

/** The game against the dead: levels, waves, and what both sides are able to. */
export class MiniZombieCfg {
  static get instance(): MiniZombieCfg {
    return accessor(MiniZombieCfg);
  }

  getLvCfg(levelId: number): RowOf<"mini_zombie_level"> | null {
    return DataCfg.getCfgById("mini_zombie_level", levelId);
  }

  getLvDetailCfg(levelId: number): readonly RowOf<"mini_zombie_wave">[] {
    return DataCfg.rows("mini_zombie_wave").filter((wave) => wave.levelId === levelId);
  }

  getMonsterCfg(id: number): RowOf<"mini_zombie_monster"> | null {
    return DataCfg.getCfgById("mini_zombie_monster", id);
  }

  getAvatarCfg(id: number): RowOf<"mini_zombie_avatar"> | null {
    return DataCfg.getCfgById("mini_zombie_avatar", id);
  }

  getSkillCfg(id: number): RowOf<"mini_zombie_skill"> | null {
    return DataCfg.getCfgById("mini_zombie_skill", id);
  }

  /** What a skill or a choice looks like. */
  getIconUrl(icon: string): string {
    return `resources/icon/zombie_game/${icon}.png`;
  }

  getBossId(levelId: number): number {
    return this.getLvCfg(levelId)?.boss ?? 0;
  }

  /** Behind the last level the player can't rise any more. */
  getBuffLevelByExp(totalExp: number): BuffLevel {
    // Row order matters, since each need is taken off in turn. With needs 10 and 20 for levels 1
    // and 2, a total of 15 gives [2, 2, 5, 20], and exactly 10 gives [2, 2, 0, 10 + 10].
    const rows = DataCfg.rows("mini_zombie_exp");
    let rest = totalExp;
    for (const { level, need } of rows) {
      if (rest < need) return [level, level, rest, need];
      rest -= need;
    }
    // Two rows make the top level 3, which relies on levels counted from 1 without gaps. The need
    // is 0 here, so don't divide by it.
    const top = rows.length + 1;
    return [top, top, 0, 0];
  }

  belongMap(mapId: number): boolean {
    return DataCfg.rows("mini_game_lv").some((row) => row.game === ZOMBIES && row.mapId === mapId);
  }
}
