import { vi } from "vitest";
import { strengthens, tellAttributes } from "../server/features/attributes";
import { visitOf } from "../server/features/scene";
import { skillsOf } from "../server/features/skills";
import type { Player } from "../server/game/Player";
import { strike } from "../server/scene/fight";
import { SkillCfg } from "../src/modules/config/SkillCfg";
import { copyEnded } from "../src/modules/dungeon/messages";
import { Visitor } from "./Visitor";

const ACTIVE = 2;
/** From this level on systems make a role stronger: its attack, life and defence. */
const GROWS_FROM = 14;
const GAINS = [1.25, 18, 0.45];

const grown = new WeakMap<Player, number>();
strengthens((player) => GAINS.map((gain, i) => [i + 1, Math.round(gain * (grown.get(player) ?? 0))]));

/** A visitor who has followed the main road, and made what it brings, or a share of it, into strength. */
export class GrownVisitor extends Visitor {
  constructor(level: number, share = 1, fellow: Visitor | null = null) {
    super(level, fellow);
    grown.set(this.player, share * (level ** 2 - GROWS_FROM ** 2));
    tellAttributes(this.player);
  }

  /** Strikes with the best skill that is ready until one side has fallen. */
  fight(): { readonly isWon: boolean; readonly seconds: number } {
    const { room, fighter } = visitOf(this.player) ?? {};
    const start = Date.now();
    while (this.heard(copyEnded).length === 0) {
      vi.advanceTimersByTime(700);
      const skill = skillsOf(this.player).findLast(
        ([id, of]) =>
          (fighter?.coolDowns.get(id) ?? 0) <= Date.now() && SkillCfg.instance.getCfgClsByLV(id, of)?.kind === ACTIVE,
      );
      const enemy = this.alive.find(({ row }) => row.bossType > 0);
      if (!room || !fighter || fighter.isDead || !skill || !enemy) continue;
      fighter.cell = enemy.cell;
      strike(room, fighter, skill[0], enemy.id);
    }
    return { isWon: this.last(copyEnded)[0], seconds: (Date.now() - start) / 1000 };
  }
}
