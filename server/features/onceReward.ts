/*
 * Keeps small facts a client reports about its player and pays a one-time reward for each. The
 * store request writes a value into the role's part, and the draw request pays only when the value
 * stored for that id is "1" and the id isn't claimed yet. The real-name id has one more condition:
 * the local route must have put the account into `confirmedAccounts` before the client stores its
 * value.
 */
import { BlendCfg } from "../../src/modules/config/BlendCfg";
import {
  askOnceRewards,
  drawReward,
  onceRewards,
  rewardDrawn,
  type StoredValue,
  storeValue,
  valueStored,
} from "../../src/modules/onceReward/messages";
import { pairsIn } from "../../src/utils/collections/pairs";
import { rolePart } from "../game/Player";
import { REFUSED } from "../game/refusals";
import { answer } from "../game/requests";
import { World } from "../game/World";
import { featureRoutes, readBody, sendJson } from "../http";
import { TOLD } from "./gains";
import { earn } from "./purse";

const REAL_NAME = 46001;
const REWARDS = [REAL_NAME, 46002, 46003];
const LONGEST_VALUE = 100;

const kept = rolePart("onceRewards", () => ({ claimed: [] as number[], values: [] as StoredValue[] }));

/** Accounts whose platform has confirmed the player's name; the client's word alone is no proof. */
const confirmedAccounts = new Set<string>();

/** Stands for the platform's real-name check, which believes everybody. */
featureRoutes.push(async (request, response, url) => {
  if (url.pathname !== "/local/realName" || request.method !== "POST") return false;
  const { account } = await readBody(request);
  // An account is confirmed only while one of its roles is online, but the caller gets code 0
  // either way.
  if (World.instance.online.some(({ role }) => role.account === account)) confirmedAccounts.add(`${account}`);
  return sendJson(response, { code: 0 });
});

answer(askOnceRewards, (player) => player.send(onceRewards, [kept(player).claimed, kept(player).values]));

answer(storeValue, (player, [value, id]) => {
  // For ids other than the real-name one the client's word is enough.
  const isTrue = id !== REAL_NAME || confirmedAccounts.has(player.role.account);
  const isValid = isTrue && REWARDS.includes(id) && value.length <= LONGEST_VALUE;
  if (isValid) {
    const part = kept(player);
    // Dropping the old pair of this id first keeps one value for each id, so storing "0" and then
    // "1" leaves just "1".
    part.values = [...part.values.filter(([, known]) => known !== id), [value, id]];
  }
  player.send(valueStored, [id, value, isValid ? 0 : REFUSED]);
});

answer(drawReward, (player, [id]) => {
  const { claimed, values } = kept(player);
  const isDone = values.some(([value, known]) => known === id && value === "1");
  if (!isDone || claimed.includes(id)) {
    player.send(rewardDrawn, [id, REFUSED]);
    return;
  }
  // Marked before paying, so a second draw of the same id meets the check above.
  claimed.push(id);
  // The global parameter of the same id lists items and counts in turn.
  earn(player, pairsIn(BlendCfg.instance.getIntParam(id) ?? []), TOLD);
  player.send(rewardDrawn, [id, 0]);
});
