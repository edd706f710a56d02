/*
 * Writes the countdowns of party and bath and shows or hides the sign of double rewards, for
 * whichever widget passes its texts. It keeps nothing between calls, so callers repeat it each
 * second.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Sprite } from "../../engine/display/Sprite";
import type { Text } from "../../engine/text/Text";
import { timeStampToHHMMSS, timeStampToMMSS } from "../common/timeFormats";
import { DungeonModel } from "../dungeon/DungeonModel";
import { KunLunModel } from "./KunLunModel";

export const PARTY_SCENE = 22;

/** The times of the party stand in two widgets: its own, the player's, and that of his double rewards. */
export function showTimes(
  [party, bath]: readonly [party: Text, bath: Text],
  [buff, buffTime]: readonly [buff: Sprite, time: Text],
  [partyLabel, bathLabel]: readonly [party: string, bath: string] = ["", ""],
): void {
  const state = DungeonModel.instance.getCopySceneStateByType(PARTY_SCENE);
  const model = KunLunModel.instance;
  // Without a state of the scene, or with no end time for the bath, the text stays as it was.
  if (state) party.text = partyLabel + timeStampToHHMMSS(state[3]);
  if (model.time > 0) bath.text = bathLabel + timeStampToMMSS(model.time);
  buff.visible = buffTime.visible = model.buffTime > GlobalData.serverTime;
  if (buff.visible) buffTime.text = timeStampToMMSS(model.buffTime);
}
