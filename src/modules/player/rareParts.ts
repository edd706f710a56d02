import { BlendCfg } from "../config/BlendCfg";
import { WindowManager } from "../core/WindowManager";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "./PlayerModel";

const TREASURE_HUNT = 92;
const SHOWN_FROM_LEVEL = 53001;
/** Parts whose equipment isn't found in tombs. */
const rare = [
  { part: 8, name: "手镯" },
  { part: 9, name: "摸金符" },
  { part: 10, name: "霁川尺" },
] as const;

/** Whether one of the rare parts, 0 to 2, is empty on a role that is grown enough for it. */
export function isPartMissing(type: number): boolean {
  const { level } = PlayerModel.instance;
  const isGrown = level >= (BlendCfg.instance.getIntParam(SHOWN_FROM_LEVEL)?.[0] ?? 0);
  return isGrown && !PlayerModel.instance.getEquipByPart(rare[type]?.part ?? 0);
}

/** Leads to where its equipment comes from, or says so while the way is closed. */
export function showWayToPart(type: number): void {
  if (FuncOpenModel.instance.getFuncIsOpen(TREASURE_HUNT)) WindowManager.instance.openByActionId(TREASURE_HUNT);
  else SystemNoticeManager.instance.addNotice(`${rare[type]?.name ?? "摸金符"}可通过装备寻宝获得`, true);
}
