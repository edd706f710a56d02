import { NpcCtrl } from "../game/npc/NpcCtrl";
import { npcWindows } from "../game/npc/windows";
import { GroundTaps } from "../game/scene/GroundTaps";
import { GuideArrowCtrl } from "../game/scene/GuideArrowCtrl";
import { SceneGroupCtrl } from "../game/scene/SceneGroupCtrl";
import { sceneWindows } from "../game/scene/windows";
import { BagCtrl } from "../modules/bag/BagCtrl";
import { bagWindows } from "../modules/bag/windows";
import { BindPhoneCtrl } from "../modules/bindPhone/BindPhoneCtrl";
import { bindPhoneWindows } from "../modules/bindPhone/windows";
import type { BaseCtrl } from "../modules/common/BaseCtrl";
import { commonWindows } from "../modules/common/windows";
import type { WindowRow } from "../modules/core/WindowConfig";
import { createRoleWindows } from "../modules/createRole/windows";
import { DungeonCtrl } from "../modules/dungeon/DungeonCtrl";
import { dungeonWindows } from "../modules/dungeon/windows";
import { FirstPayCtrl } from "../modules/firstPay/FirstPayCtrl";
import { FuncOpenCtrl } from "../modules/funcOpen/FuncOpenCtrl";
import { FunctionEffectCtrl } from "../modules/functionEffect/FunctionEffectCtrl";
import { GuideCtrl } from "../modules/guide/GuideCtrl";
import { guideWindows } from "../modules/guide/windows";
import { itemTipWindows } from "../modules/itemTip/windows";
import { Joystick } from "../modules/joystick/Joystick";
import { MainCtrl } from "../modules/main/MainCtrl";
import { mainWindows } from "../modules/main/windows";
import { MissionCtrl } from "../modules/mission/MissionCtrl";
import { missionWindows } from "../modules/mission/windows";
import { noticeWindows } from "../modules/notice/windows";
import { OnceRewardCtrl } from "../modules/onceReward/OnceRewardCtrl";
import { onlineTipWindows } from "../modules/onlineTip/windows";
import { playerWindows } from "../modules/player/windows";
import { actionPreviewCtrl } from "../modules/preview/actionPreviewCtrl";
import { previewWindows } from "../modules/preview/windows";
import { RealNameCtrl } from "../modules/realName/RealNameCtrl";
import { realNameWindows } from "../modules/realName/windows";
import { RedPointCtrl } from "../modules/redPoint/RedPointCtrl";
import { RenameCtrl } from "../modules/rename/RenameCtrl";
import { resultWindows } from "../modules/result/windows";
import { ReviveCtrl } from "../modules/revive/ReviveCtrl";
import { reviveWindows } from "../modules/revive/windows";
import { SkillCtrl } from "../modules/skill/SkillCtrl";
import { StoreCtrl } from "../modules/store/StoreCtrl";
import { storyWindows } from "../modules/story/windows";
import { targetBarWindows } from "../modules/targetBar/windows";
import { TaskCtrl } from "../modules/task/TaskCtrl";

/** Every feature of the game, a line each: first its controller, in the order of their set-up, then its windows. */
export const controllers: readonly (() => BaseCtrl)[] = [
  () => RedPointCtrl.instance,
  () => FuncOpenCtrl.instance,
  () => GuideCtrl.instance,
  () => FunctionEffectCtrl.instance,
  () => actionPreviewCtrl.instance,
  () => BagCtrl.instance,
  () => MainCtrl.instance,
  () => DungeonCtrl.instance,
  () => MissionCtrl.instance,
  () => TaskCtrl.instance,
  () => Joystick.instance,
  () => StoreCtrl.instance,
  () => RenameCtrl.instance,
  () => SkillCtrl.instance,
  () => ReviveCtrl.instance,
  () => RealNameCtrl.instance,
  () => BindPhoneCtrl.instance,
  () => OnceRewardCtrl.instance,
  () => FirstPayCtrl.instance,
  () => SceneGroupCtrl.instance,
  () => GroundTaps.instance,
  () => NpcCtrl.instance,
  () => GuideArrowCtrl.instance,
];

export const windows: readonly (readonly WindowRow[])[] = [
  bagWindows,
  bindPhoneWindows,
  commonWindows,
  createRoleWindows,
  guideWindows,
  itemTipWindows,
  dungeonWindows,
  mainWindows,
  missionWindows,
  noticeWindows,
  npcWindows,
  sceneWindows,
  onlineTipWindows,
  playerWindows,
  previewWindows,
  realNameWindows,
  resultWindows,
  reviveWindows,
  storyWindows,
  targetBarWindows,
];
