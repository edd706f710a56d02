/*
 * Plays the server through a test line and watches how the controllers react, once by a red point
 * and once by a request sent. Tables, login and setup come before the first message in both tests,
 * since the answers depend on all three.
 */
import { expect, it } from "vitest";
import waveRows from "../../../content/rows/activityBossCity";
import appearances from "../../../content/rows/appearances";
import { GameLine } from "../../../test/GameLine";
import { useTables } from "../../../tools/tables/useTables";
import { timer } from "../../engine/time/Timer";
import { PlayerModel } from "../player/PlayerModel";
import { askRank } from "../rankingList/messages";
import { PlayerRankingModel } from "../rankingList/PlayerRankingModel";
import { RedPointCtrl } from "../redPoint/RedPointCtrl";
import { mountMessages } from "../ride/messages";
import { RideCtrl } from "../ride/RideCtrl";
import { ActivityBossCityCtl } from "./ActivityBossCityCtl";
import { ActivityBossCityModel } from "./ActivityBossCityModel";
import * as messages from "./messages";
import { WAVES_RANK } from "./places";

/**
 * The slot of the mounts in a line-up: 座驾 is third in skinFuncIdList, hence index 2.
 */
const MOUNTS = 2;

it("lights the way to a better line-up as soon as a skin is won, until it is on duty", async () => {
  await useTables(waveRows, appearances);
  const line = new GameLine();
  line.logIn();
  RideCtrl.instance.setup();
  ActivityBossCityCtl.instance.setup();
  // Only the line-up differs from call to call; its six entries follow the order of
  // skinFuncIdList, and 0 is an empty slot.
  const hear = (onDuty: readonly number[]): void => {
    line.say(messages.PomoGetInfoRes, [0, 1, 0, 2, onDuty, 1, [], [], 0]);
  };
  // The timer moves on first, so that work put off to it is done before the red point is read.
  const isLit = (): boolean => {
    timer.advance(16);
    return RedPointCtrl.instance.getRPProperty("rpActivityBCFight");
  };
  hear([0, 0, 0, 0, 0, 0]);
  const before = isLit();
  // The division cuts off the last three digits, so ids from 31000 to 31999 pass.
  const [skin] = waveRows.pomo_fight.flatMap(({ nodes }) => nodes).filter((id) => Math.floor(id / 1000) === 31);
  if (!skin) throw new Error("no mount is special");
  line.say(mountMessages.changed, [[0, 0, []], [0, [[skin, 1, 10, []]]], 0, 10]);
  const won = isLit();
  const best = ActivityBossCityModel.instance.getBestFightSkinArr();
  // With the best line-up on duty there is nothing left to improve, and the light has to go out.
  hear(best);
  expect([before, won, best[MOUNTS], isLit()]).toEqual([false, true, skin, false]);
});

it("asks for the ranking again as soon as it tells an old bonus of the player", async () => {
  await useTables(waveRows, appearances);
  const line = new GameLine();
  line.logIn();
  ActivityBossCityCtl.instance.setup();
  const [{ taskId, type }] = waveRows.pomo_task as [(typeof waveRows.pomo_task)[0]];
  const hear = (isClaimed: number): number => {
    const task = [[taskId, 2, [[0, 1, 1]]], isClaimed] as const;
    line.say(messages.PomoGetInfoRes, [0, 1, 0, 2, [0, 0, 0, 0, 0, 0], type, [task], [], 0]);
    return line.askedFor(askRank).length;
  };
  hear(0);
  const bonus = ActivityBossCityModel.instance.getTotalBuffValue();
  // Carries the bonus the model has just worked out, so the ranking and the model agree at this
  // point.
  const own = [PlayerModel.instance.actorId, 1, "霁月", 0, 1, 30, 0, 0, 0, bonus] as const;
  PlayerRankingModel.instance.updateRank([WAVES_RANK, 0, [own]]);
  // Entries run from left to right: the unchanged task comes first and must ask for nothing, then
  // the claimed one changes the bonus and makes the row old.
  expect([hear(0), hear(1) > 0]).toEqual([0, true]);
});
