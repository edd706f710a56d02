import { AcitonPreviewCfg } from "../config/AcitonPreviewCfg";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { BlendCfg } from "../config/BlendCfg";
import { GetWayCfg } from "../config/GetWayCfg";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { CompFuncForcastVO } from "./resultData";

/** The ways that make stronger, the best first. */
const WAYS_TO_STRENGTH = 901100;
const FORECAST = 1;
const MOST_FORECAST = 4;

/** What results offer to go on with. */
export const nextSteps = {
  /** The functions that open from a level on: first those that are open by now, then those to come. */
  getCompFuncForcastVO(
    kind: number,
    value: number,
    previewKind = FORECAST,
  ): [isShown: boolean, forecast: CompFuncForcastVO] {
    const open: [funcId: number, label: string][] = [];
    const coming: [funcId: number, label: string][] = [];
    for (const preview of AcitonPreviewCfg.instance.ofKind(previewKind)) {
      const row = ActionOpenCfg.instance.getCfgById(preview.funcId);
      const condition = row && nextSteps.getOpenLevelCondition(row.openCond, kind);
      if (!row || !condition || (condition[1] ?? 0) < value) continue;
      if (FuncOpenModel.instance.getFuncIsOpen(row.id)) open.push([row.id, "开启"]);
      else coming.push([row.id, `${row.openCond[0]?.[0]?.[1]}号墓开启`]);
    }
    const shown = [...open, ...coming].slice(0, MOST_FORECAST);
    return [shown.length > 0, new CompFuncForcastVO(shown)];
  },

  /** What the player can do at once to be stronger. */
  getStrongerData(): [hasWays: boolean, wayIds: readonly number[]] {
    const ways = (BlendCfg.instance.getIntParam(WAYS_TO_STRENGTH) ?? []).filter((id) =>
      FuncOpenModel.instance.getFuncIsOpen(GetWayCfg.instance.getCfgById(id)?.target[0] ?? 0),
    );
    return [ways.length > 0, ways];
  },

  getOpenLevelCondition: (
    groups: readonly (readonly (readonly number[])[])[],
    kind: number,
  ): readonly number[] | null => groups.flat().find(([known]) => known === kind) ?? null,
};
