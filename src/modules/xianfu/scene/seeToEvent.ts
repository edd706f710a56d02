import { SceneHomesteadCfg } from "../../config/estateTables";
import { PlayerModel } from "../../player/PlayerModel";
import { XianfuModel } from "../XianfuModel";

/** Kinds of events: monsters that break in, thieves, an herb, and a chest. */
export const [RAID, THEFT, HERB] = [2, 3, 4];
const [MONSTERS, NPCS] = [1, 3];

/** Sends the role to what goes on, to fight or to gather. */
export function seeToEvent(): void {
  const { xianfuEvent, fengshuiLv } = XianfuModel.instance;
  const [kind = 0, , , wheel = 0] = xianfuEvent ?? [];
  if (kind === RAID || kind === THEFT) {
    PlayerModel.instance.hunt(MONSTERS);
    return;
  }
  const row = SceneHomesteadCfg.instance.getCfgByLvAndWheel(fengshuiLv, wheel);
  const [npcId = 0] = (kind === HERB ? row?.herb : row?.treasure) ?? [];
  if (npcId > 0) PlayerModel.instance.selectTarget(NPCS, npcId);
}
