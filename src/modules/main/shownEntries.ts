import { SceneUtil } from "../../game/scene/SceneUtil";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { isOffered } from "./entries";
import { entryRule } from "./entryRules";

const NOT_LISTED = -1;

/** Whether a function belongs into the upper left corner now, folded or not. */
export function judgeIsShow(id: number): boolean {
  const group = ActionOpenCfg.instance.getCfgById(id)?.group ?? [];
  const isWanted = group.length === 0 || group.some((sub) => FuncOpenModel.instance.getFuncNeedShow(sub));
  return isOffered(id) && isWanted && !entryRule(id).isOver?.();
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
    if (isUnlisted && entryRule(id).isNeverUnlisted) continue;
    const isShown = isUnlisted
      ? !entryRule(id).isOver?.()
      : judgeIsShow(id) && (!isFolded || staysFolded(id, keepFolded));
    lists[isShown ? 0 : 1].push(id);
  }
  return lists;
}
