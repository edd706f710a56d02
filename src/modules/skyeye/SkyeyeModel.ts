import { GlobalData } from "../../base/GlobalData";
import { bossDungeonFacts } from "../bossDungeon/facts";
import { ModulesUtil } from "../common/ModulesUtil";
import { dungeonFacts } from "../dungeon/facts";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { RideCommonModel } from "../ride/RideCommonModel";
import { type AppearanceSystem, systems } from "../ride/systems";

const BOSSES = 1;
const PLAYERS = 2;

/** The sky eye that floats beside the player. */
export class SkyeyeModel extends RideCommonModel {
  static get instance(): SkyeyeModel {
    return ModulesUtil.getInstance(SkyeyeModel);
  }

  /** What the last of its dungeons has brought, as the server told it. */
  TianyanDungeonAward: unknown = null;

  protected commonInit(): AppearanceSystem {
    return systems.skyeye;
  }

  /** Chooses whom the role attacks in the sky eye's scene; -1 for nobody. */
  setSelectTarget(id: number, isBoss: boolean): void {
    if (id === -1) {
      PlayerModel.instance.selectTarget(BOSSES, -1);
      return;
    }
    if (!isBoss) {
      PlayerModel.instance.selectTarget(PLAYERS, id);
      return;
    }
    const cell = dungeonFacts.getBossCell(id);
    if (cell) {
      bossDungeonFacts.selectTargetPos = () => cell;
      bossDungeonFacts.selectLastBoss = id;
      PlayerModel.instance.selectTarget(BOSSES, id);
    } else SystemNoticeManager.instance.addNotice(`BOSS: ${id} 拿不到信息`, true);
    GlobalData.dispatcher.event("BOSS_OWN_UPDATE");
  }
}
