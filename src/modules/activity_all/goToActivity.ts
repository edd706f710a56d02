import { SceneUtil } from "../../game/scene/SceneUtil";
import { SceneCfg } from "../config/SceneCfg";
import { WindowManager } from "../core/WindowManager";
import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";

const OPENS_FUNCTION = 1;

/** Opens the function, or leads into the scene that an activity is held in. */
export function goToActivity(kind: number, funcId: number, sceneType: number): void {
  if (kind === OPENS_FUNCTION) WindowManager.instance.openByActionId(funcId);
  else if (SceneUtil.currScene === sceneType) SystemNoticeManager.instance.addNotice("您已在该场景中", true);
  else void DungeonCtrl.instance.reqEnterScene(SceneCfg.instance.getSceneIdByType(sceneType));
}
