import { SceneUtil } from "../../game/scene/SceneUtil";
import { BindPhoneModel } from "../bindPhone/BindPhoneModel";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { featureFacts } from "../player/roleFacts";
import { isOffered } from "./entries";
import { entryFacts } from "./entryFacts";

const NOT_LISTED = -1;
/** Not shown before the server knows of them. */
const NEVER_UNLISTED = [79000, 79050];

/** Functions whose entries go whatever else is said of them, and when. */
const withdrawn: readonly (readonly [funcIds: readonly number[], isOver: () => boolean])[] = [
  [[40], () => entryFacts.monthCardFlag() === 1],
  [[240, 24010, 24020, 24030, 241, 73010], () => featureFacts.firstPayState() === 0],
  [[73010], () => entryFacts.isMoneyCatOver()],
  [[5600], () => entryFacts.isWeekHidden()],
  [[479], () => entryFacts.isWeekCarnivalHidden()],
  [[77000], () => !entryFacts.hasWenjuan()],
  [[524], () => !BindPhoneModel.instance.checkShowBindPhone()],
];

const isWithdrawn = (id: number): boolean => withdrawn.some(([ids, isOver]) => ids.includes(id) && isOver());

/** Whether a function belongs into the upper left corner now, folded or not. */
export function judgeIsShow(id: number): boolean {
  const group = ActionOpenCfg.instance.getCfgById(id)?.group ?? [];
  const isWanted = group.length === 0 || group.some((sub) => FuncOpenModel.instance.getFuncNeedShow(sub));
  return isOffered(id) && isWanted && !isWithdrawn(id);
}

/** Whether an entry stays when the corner is folded: on the field by its own row, elsewhere by the scene's. */
function staysFolded(id: number, keepFolded: number): boolean {
  return SceneUtil.isCommonScene ? keepFolded !== 0 : (SceneUtil.sceneCfg?.entries ?? []).includes(id);
}

/** The functions with an entry in the corner, by whether it shows now. */
export function sortEntries(isFolded: boolean): readonly [shown: readonly number[], hidden: readonly number[]] {
  const lists: [number[], number[]] = [[], []];
  const rows = [...ActionOpenCfg.instance.getOperatorCfg()].sort((a, b) => Math.abs(a.place) - Math.abs(b.place));
  for (const { id, keepFolded } of rows) {
    const isUnlisted = FuncOpenModel.instance.getFuncStateById(id) === NOT_LISTED;
    if (isUnlisted && NEVER_UNLISTED.includes(id)) continue;
    const isShown = isUnlisted ? !isWithdrawn(id) : judgeIsShow(id) && (!isFolded || staysFolded(id, keepFolded));
    lists[isShown ? 0 : 1].push(id);
  }
  return lists;
}
