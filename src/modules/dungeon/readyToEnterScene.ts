/*
 * Decides whether the player may go to a map, trying the free ways before the paid one: a scene of
 * another type, then the VIP level, and only then a price, which also needs enough rebirths. Only
 * the price makes the caller wait, until the player has answered the alert.
 */
import { DeviceInfoManager } from "../../base/platform/DeviceInfoManager";
import { alert } from "../common/alerts";
import { getPropCountById, useCurrencyConfirm } from "../common/costs";
import { getNameById } from "../common/items";
import { pownerNumToString } from "../common/numbers";
import { SceneCfg } from "../config/SceneCfg";
import { SceneHomeBossCfg } from "../config/SceneHomeBossCfg";
import { noticeError } from "../notice/noticeError";
import { PlayerModel } from "../player/PlayerModel";
import { vipFacts } from "../vip/facts";
import { BOSS_HOME } from "./bossPlaces";

const REBIRTH_TOO_LOW = 50201;

/** Whether the player may go to a map now. Only bosses at home ask anything: a VIP level, or a price instead. */
export async function readyToEnterScene(mapId = 0, level = 1): Promise<boolean> {
  const scene = SceneCfg.instance.getCfgById(mapId);
  // A map without a scene has no type either, so it ends here and is refused when the lookup gives
  // null.
  if (scene?.type !== BOSS_HOME) return scene !== null;
  const row = SceneHomeBossCfg.instance.getCfgByMapIdAndLevel(mapId, level);
  if (!row) return false;
  if (vipFacts.vipLevel() >= row.vip) return true;
  if (PlayerModel.instance.bornLev < row.bornLev) {
    noticeError(REBIRTH_TOO_LOW);
    return false;
  }
  const [cost] = row.costItem;
  if (!cost || DeviceInfoManager.isIOSShenhe()) return false;
  const [id, count] = cost;
  const question = `SVIP等级不足，是否花费${pownerNumToString(count)}${getNameById(id)}前往？`;
  return new Promise((answer) => {
    const pay = (): void => {
      // A promise settles only once: with too little in the bag the answer stays false, whatever
      // the confirmation below calls later.
      if (getPropCountById(id) < count) answer(false);
      useCurrencyConfirm(id, count, () => answer(true));
    };
    alert("温馨提示", question, [pay], [() => answer(false), null, true]);
  });
}
