/*
 * Sends waves of monsters around the first human in the room and lets living fighters strike by
 * themselves on each tick. A wave sets the count of monsters left, kills bring it down, and at
 * zero the run is settled or the next wave follows after a rest. During that rest the count stays
 * at zero, which also keeps the weapons still.
 */
import { cast } from "../../src/game/scene/messages";
import { getSkillIdByPureIdAndLv } from "../../src/modules/common/itemIds";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { SkillCfg } from "../../src/modules/config/SkillCfg";
import { bossComes } from "../../src/modules/dungeon/messages";
import type { Course, Run } from "../features/copies";
import { clock } from "../game/clock";
import type { Player } from "../game/Player";
import type { Fighter } from "../scene/Fighter";
import { hit, REACH } from "../scene/fight";

const [NEAR, FAR] = [200, 340];
/** So long the players read how the wave has gone. */
const REST_MS = 4000;

interface Rules {
  /** The weapons of a player, which strike by themselves. */
  weaponsOf(player: Player): readonly (readonly [pureId: number, level: number])[];
  waveOver(player: Player, wave: number, isWon: boolean): void;
}

/** Wave after wave steps out of the mirror, each with its lord. */
export class MirrorFight implements Course {
  wave = 0;
  passed = 0;
  private left = 0;

  constructor(
    private readonly run: Run,
    private readonly rules: Rules,
  ) {
    this.send();
  }

  killed(): void {
    if (--this.left > 0) return;
    this.passed = this.wave;
    if (this.wave >= DataCfg.rows("scene_copy_gutongjing").length) {
      this.run.settle(true);
      return;
    }
    this.run.tellShares();
    for (const { player } of this.run.room.fighters.values()) this.rules.waveOver(player, this.wave, true);
    clock.after(REST_MS, () => this.send());
  }

  tick(now: number): void {
    if (this.left === 0) return;
    for (const fighter of this.run.room.fighters.values()) if (!fighter.isDead) this.strike(fighter, now);
  }

  private strike(fighter: Fighter, now: number): void {
    const { room } = this.run;
    // Copied into an array, so the blow works on a fixed list. With nobody in reach the method
    // ends before a cooldown is spent.
    const near = [...room.beasts.values()].filter((beast) => !beast.isDead && fighter.distanceTo(beast) <= REACH);
    if (near.length === 0) return;
    // One weapon per fighter and tick: the first in the order of weaponsOf whose cooldown has run
    // out.
    const ready = this.rules.weaponsOf(fighter.player).find(([pureId]) => (fighter.coolDowns.get(pureId) ?? 0) <= now);
    const row = ready && SkillCfg.instance.getCfgById(getSkillIdByPureIdAndLv(...ready));
    if (!ready || !row) return;
    const [pureId] = ready;
    fighter.coolDowns.set(pureId, now + row.cd);
    room.tell(cast, [fighter.id, pureId, 0, 0, row.cd, 0, 0, row.id]);
    hit(room, fighter, pureId, row.damage, near);
  }

  private send(): void {
    const { room, state } = this.run;
    const [first] = room.humans;
    // Checked before the wave number is raised, since the run can end or the room empty during the
    // rest.
    if (state !== "on" || !first) return;
    const monsters = DataCfg.getCfgById("scene_copy_gutongjing", ++this.wave)?.monsters ?? [];
    // Counts only those that spawn really placed; a refused one could never be killed, and the
    // wave would not end.
    this.left = monsters.filter((id) => this.run.spawn(id, room.grid.around(first.cell, NEAR, FAR))).length;
    room.tell(bossComes, []);
  }
}
