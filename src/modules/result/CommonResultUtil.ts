import { SceneUtil } from "../../game/scene/SceneUtil";
import { AcitonPreviewCfg } from "../config/AcitonPreviewCfg";
import { ActionOpenCfg } from "../config/ActionOpenCfg";
import { BlendCfg } from "../config/BlendCfg";
import { GetWayCfg } from "../config/GetWayCfg";
import { DungeonModel } from "../dungeon/DungeonModel";
import { FuncOpenModel } from "../funcOpen/FuncOpenModel";
import { MissionModel } from "../mission/MissionModel";
import type { ItemRecord } from "../player/messages";
import { CommonResultDlgVO } from "./CommonResultDlgVO";
import { CompArtFontVO, CompBtnLeaveVO, CompFuncForcastVO, CompUnitStatistcsVO, TypeLeave } from "./resultData";
import { resultMs } from "./resultMs";

/** The ways that make stronger, the best first. */
const WAYS_TO_STRENGTH = 901100;
const TOMB_LEVEL = 2;
const FORECAST = 1;
const MOST_FORECAST = 4;

/** Describes how copies end. */
export const CommonResultUtil = {
  /** After how many ms a result leaves the copy by itself. */
  getCD: (): number => resultMs(SceneUtil.currScene),

  /** A level of the tomb is passed. */
  getResultLanyuan(rewards: readonly ItemRecord[]): CommonResultDlgVO {
    const level = MissionModel.instance.curLv - 1;
    const result = new CommonResultDlgVO("胜利")
      .addComponent("CompTitleItem", "倒斗下墓")
      .addComponent("CompArtFont", CompArtFontVO.create(`${level}号墓`))
      .addComponent("CompUnitStatistcs", CommonResultUtil.getCompUnitStatistcsVO())
      .addComponent("CompTitleItem", "获得奖励")
      .addComponent("CompItemList", rewards);
    const [isShown, forecast] = CommonResultUtil.getCompFuncForcastVO(TOMB_LEVEL, level);
    if (isShown) result.addComponent("CompFuncForcast", forecast);
    return leave(result);
  },

  /** A copy of which nothing more is to be said. */
  getResultCopy(rewards: readonly ItemRecord[]): CommonResultDlgVO {
    const result = new CommonResultDlgVO("胜利")
      .addComponent("CompTitleItem", SceneUtil.sceneCfg?.name ?? "")
      .addComponent("CompUnitStatistcs", CommonResultUtil.getCompUnitStatistcsVO());
    if (rewards.length > 0) result.addComponent("CompTitleItem", "获得奖励").addComponent("CompItemList", rewards);
    return leave(result);
  },

  getResultLose(rewards: readonly ItemRecord[]): CommonResultDlgVO {
    const result = new CommonResultDlgVO("失败");
    if (rewards.length > 0) {
      result.addComponent("CompTitleItem", "获得奖励").addComponent("CompItemList", rewards);
    }
    const [hasWays, ways] = CommonResultUtil.getStrongerData();
    if (hasWays) result.addComponent("CompStrongNew", ways);
    return leave(result.addComponent("CompStrong", []));
  },

  getCompUnitStatistcsVO(): CompUnitStatistcsVO {
    const units = new CompUnitStatistcsVO();
    const [role = null, partners = [], pet = null] = DungeonModel.instance._PlayerAndMoreStatisticsRes ?? [];
    units.addUnit(role);
    units.addUnits(partners);
    units.addUnit(pet);
    return units;
  },

  /** The functions that open from a level on: first those that are open by now, then those to come. */
  getCompFuncForcastVO(
    kind: number,
    value: number,
    previewKind = FORECAST,
  ): [isShown: boolean, forecast: CompFuncForcastVO] {
    const open: [funcId: number, label: string][] = [];
    const coming: [funcId: number, label: string][] = [];
    for (const preview of AcitonPreviewCfg.instance.get_arr()) {
      const row = preview.kind === previewKind ? ActionOpenCfg.instance.getCfgById(preview.funcId) : null;
      const condition = row && CommonResultUtil.getOpenLevelCondition(row.openCond, kind);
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

const leave = (result: CommonResultDlgVO): CommonResultDlgVO =>
  result.addComponent("CompBtnLeave", [CompBtnLeaveVO.create(TypeLeave, "确认", true, CommonResultUtil.getCD())]);
