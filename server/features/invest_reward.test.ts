/*
 * Takes an investor over a level and reads what he is told. He starts one level short of a return,
 * pays the recharge of its plan and then earns the experience listed for his level, after which
 * the last news must say ready instead of not yet.
 */
import { expect, it, vi } from "vitest";
import { DataCfg } from "../../src/modules/config/DataCfg";
import { HumanCfg } from "../../src/modules/config/HumanCfg";
import { investmentsChanged } from "../../src/modules/invest_reward/messages";
import { EXPERIENCE } from "../../src/modules/player/currencies";
import { ClaimState } from "../../src/modules/widgets/Claimable";
import { Visitor } from "../../test/Visitor";
import { loadRows } from "../../tools/tables/build";
import { useTables } from "../../tools/tables/useTables";
import "../game/features";
import { passGate } from "./gates";
import { growth } from "./player";
import { earn } from "./purse";
import { paid } from "./recharge";

vi.mock("../scene/maps", () => import("../../test/openGround"));

/**
 * The place of the level in the list of conditions that the feature keeps.
 */
const LEVEL = 2;

it("tells an investor at once of the return that a new level brings", async () => {
  await useTables(...(await loadRows()));
  const row = DataCfg.rows("invest_reward").find(({ condition: [kind] }) => kind === LEVEL);
  const level = row?.condition[1] ?? 0;
  const visitor = new Visitor(level - 1);
  for (let gate = 0; gate < 30; gate++) passGate(visitor.player);
  growth(visitor.player).level = level - 1;
  paid(visitor.player, row?.rechargeId ?? 0);
  const state = (): unknown => visitor.last(investmentsChanged)[1].find(([id]) => id === row?.id)?.[1];
  expect(state()).toBe(ClaimState.notYet);
  // No request is sent between the two looks, so the news has to come from the new level itself.
  earn(visitor.player, [[EXPERIENCE, HumanCfg.instance.getHumanCfgByAiIdAndLv(1, level - 1)?.exp ?? 0]], 0);
  expect(state()).toBe(ClaimState.ready);
});
