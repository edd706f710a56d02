/*
 * Sets up the wheel that is turned for ingots and has a pool for each server. Part of every
 * payment flows into the pool, and the first cell pays out a tenth of it besides its prize. The
 * players of a server share one entry in the world part, which counts as 50000 until it is first
 * changed.
 */
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { INGOT } from "../../src/modules/player/currencies";
import { jackpot, jackpotChanged } from "../../src/modules/rotary_table_soraing/messages";
import type { Player } from "../game/Player";
import { days } from "../game/periods";
import { veteran } from "../game/veteran";
import { World, worldPart } from "../game/World";
import { TOLD } from "./gains";
import { earn } from "./purse";
import { rotaryTable } from "./rotaryTables";

const [PRICES, POOL_SHARE] = [902502, 41004];
const [TYPE, PARAM] = [2, 1];
/** The first prize pays a part of the pool besides. */
const [GREAT, GREAT_SHARE] = [1, 0.1];
const FIRST_POOL = 50_000;

/** What lies in the pool of each server. */
const pools = worldPart("jackpots", (): Record<number, number> => ({}));
/**
 * Rounded down for reading alone; change works on the stored number, so fractions go on adding up.
 */
const poolOf = ({ role: { serverId } }: Player): number => Math.floor(pools()[serverId] ?? FIRST_POOL);

function change(player: Player, by: number): void {
  const { serverId } = player.role;
  pools()[serverId] = (pools()[serverId] ?? FIRST_POOL) + by;
}

const part = rotaryTable({
  name: "jackpotTable",
  title: "九州夺宝",
  funcId: 217,
  messages: jackpot,
  currency: INGOT,
  period: days(),
  prices() {
    const [one = 0, ten = 0] = BlendCfg.instance.getIntParam(PRICES) ?? [];
    return [one, ten];
  },
  edition: () => [TYPE, PARAM],
  milestones: () => DataCfg.rows("jz_duobao_reward"),
  poolOf,
  paid(player, price, notes) {
    // Goes in before the prizes are looked at, so a winner also gets his share of what he has just
    // paid.
    change(player, price * (BlendCfg.instance.getIntParam(POOL_SHARE)?.[0] ?? 0));
    for (const [, , cell] of notes) {
      if (cell !== GREAT) continue;
      // Read anew for each hit: two in one draw from a pool of 50000 pay 5000 and then 4500.
      const share = Math.floor(poolOf(player) * GREAT_SHARE);
      change(player, -share);
      earn(player, [[INGOT, share]], TOLD);
    }
    for (const other of World.instance.online) {
      if (other.role.serverId === player.role.serverId) other.send(jackpotChanged, [poolOf(player)]);
    }
  },
});

veteran((player) => {
  Object.assign(part(player), { score: 130, claimed: [1], notes: [[20130001, 3, 2]] });
});
