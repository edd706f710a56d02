import { DrawPoolCfg, DrawUnitCfg } from "../../src/modules/config/drawTables";
import { draw, drawn } from "../../src/modules/draw/messages";
import type { Player } from "../game/Player";
import { NO_ROOM, REFUSED, TOO_POOR } from "../game/refusals";
import { answer } from "../game/requests";
import { give, hasRoom, spend } from "./bag";
import { pick } from "./lottery";

type Amounts = readonly (readonly [itemId: number, count: number])[];

const DRAWN = 1002;
const COUNTS = [1, 10, 100];

answer(draw, (player, [poolId, count]) => {
  const [code, rewards] = drawFrom(player, poolId, count);
  player.send(drawn, [code, poolId, count, rewards]);
});

function drawFrom(player: Player, poolId: number, count: number): [code: number, rewards: Amounts] {
  const row = DrawPoolCfg.instance.getConfig(poolId);
  if (!row || !COUNTS.includes(count)) return [REFUSED, []];
  const percent = row.discounts.find(([draws]) => draws === count)?.[1] ?? 100;
  const units = DrawUnitCfg.instance.getPool(poolId);
  const rewards = Array.from({ length: count }, () => pick(units)?.rewards ?? []).flat();
  if (rewards.length === 0) return [REFUSED, []];
  if (!hasRoom(player, rewards)) return [NO_ROOM, []];
  const isPaid = row.price.some(([itemId, each]) =>
    spend(player, [[itemId, Math.ceil((each * count * percent) / 100)]]),
  );
  if (!isPaid) return [TOO_POOR, []];
  give(player, rewards, DRAWN);
  return [0, rewards];
}
