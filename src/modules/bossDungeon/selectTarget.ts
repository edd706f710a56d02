import { GlobalData } from "../../base/GlobalData";
import { DungeonModel } from "../dungeon/DungeonModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { BossDungeonModel } from "./BossDungeonModel";

const [BOSSES, PLAYERS] = [1, 2];
const NOBODY = -1;

/** The role goes for a boss, by its kind, or for a player, by his id; -1 for nobody. All boss scenes choose this way. */
export function selectTarget(id: number, isBoss: boolean): void {
  const player = PlayerModel.instance;
  if (id === NOBODY || !isBoss) {
    player.selectTarget(id === NOBODY ? BOSSES : PLAYERS, id);
    return;
  }
  const row = DungeonModel.instance.bosses.getBossInfoById(id);
  if (row) {
    const model = BossDungeonModel.instance;
    model.selectTargetPos = row[3];
    model.selectLastBoss = id;
    player.selectTarget(BOSSES, id);
  } else SystemNoticeManager.instance.addNotice(`BOSS: ${id} 拿不到信息`, true);
  GlobalData.dispatcher.event("BOSS_OWN_UPDATE");
}
