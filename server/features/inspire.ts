import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { SceneCfg } from "../../src/modules/config/SceneCfg";
import { type Inspiration, inspirations, inspire, inspired } from "../../src/modules/dungeon/messages";
import { BOUND_INGOT, COPPER } from "../../src/modules/player/currencies";
import { REFUSED, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import type { Fighter } from "../scene/Fighter";
import { pay } from "./purse";
import { visitOf } from "./scene";

/** By type of inspiration: what it costs, and the parameter that says how much. */
const PRICES = [
  [COPPER, 10304],
  [BOUND_INGOT, 10305],
] as const;
const MOST = 10318;
const PER_CENT = 901101;

/** Scene types where roles can be inspired: the trials; features add theirs. */
export const inspiringScenes = new Set([5, 6, 35]);

/** How often, by type. It lasts as long as the fighter is there. */
const counts = new WeakMap<Fighter, number[]>();

answer(inspire, (player, [type]) => {
  const visit = visitOf(player);
  const price = PRICES[type - 1];
  if (!visit || !price || !inspiringScenes.has(SceneCfg.instance.getSceneType(visit.room.sceneId))) {
    player.send(inspired, [REFUSED]);
    return;
  }
  const { fighter } = visit;
  const param = (id: number): readonly number[] => BlendCfg.instance.getIntParam(id) ?? [];
  const count = counts.get(fighter) ?? [0, 0];
  const used = count[type - 1] ?? 0;
  const [currency, priceId] = price;
  if (used >= (param(MOST)[type - 1] ?? 0)) player.send(inspired, [REFUSED]);
  else if (!pay(player, [[currency, param(priceId)[0] ?? 0]])) player.send(inspired, [TOO_POOR]);
  else {
    count[type - 1] = used + 1;
    counts.set(fighter, count);
    const list = count.map((times, i): Inspiration => [i + 1, times, (times * (param(PER_CENT)[i] ?? 0)) / 100, 1]);
    fighter.inspired = list.reduce((sum, [, , share]) => sum + share, 0);
    player.send(inspired, [0]);
    player.send(inspirations, [list]);
  }
});
