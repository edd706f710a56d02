import type { RowOf } from "../../content/table";
import { OnhookIncomeCfg } from "../../src/modules/config/OnhookIncomeCfg";
import { SceneCfg } from "../../src/modules/config/SceneCfg";
import { COPPER, EXPERIENCE } from "../../src/modules/player/currencies";
import { clock } from "../game/clock";
import type { Player } from "../game/Player";
import type { Fighter } from "../scene/Fighter";
import { Room } from "../scene/Room";
import { give } from "./bag";
import { passedGates } from "./gates";
import { cardShare } from "./monthCard";

const FIELD = 0;
const MINUTE = 60_000;
const MINUTES = 60;
/** As the gains of a fight: silent, also for who reads his mail. */
const SILENT = 1;

/** Until when a role on the field has been paid. */
const paidUntil = new WeakMap<Fighter, number>();

/** Each full minute on the field brings its part of what the gate is worth in an hour. */
Room.guests.push({
  entered: (_room, fighter) => void paidUntil.set(fighter, clock.now()),
  tick: (room) => {
    if (SceneCfg.instance.getSceneType(room.sceneId) !== FIELD) return;
    for (const fighter of room.fighters.values()) {
      const since = paidUntil.get(fighter) ?? clock.now();
      if (clock.now() - since < MINUTE) continue;
      paidUntil.set(fighter, since + MINUTE);
      pay(fighter);
    }
  },
});

export function incomePerHour(player: Player): RowOf<"onhook_income"> | null {
  const gate = passedGates(player);
  const cfg = OnhookIncomeCfg.instance;
  return cfg.getIncomeCfgByLv(gate + 1) ?? cfg.getIncomeCfgByLv(gate);
}

function pay({ player }: Fighter): void {
  const row = incomePerHour(player);
  if (!row || !player.session) return;
  const share = 1 + cardShare(player);
  const ofMinute = (perHour: number): number => Math.floor((perHour * share) / MINUTES);
  give(
    player,
    [
      [COPPER, ofMinute(row.copper)],
      [EXPERIENCE, ofMinute(row.exp)],
    ],
    SILENT,
  );
}
