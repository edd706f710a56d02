/*
 * Describes each master as one entry of data and functions, so that MasterFrame and StoneMaster
 * can draw and raise any of them without knowing its system. The functions read the models when
 * called, which means that callers get current values but must ask again after the entry's event.
 * A caller takes the level from state() first and passes it to rowAt() and progress().
 */
import type { GameSignal } from "../../base/GameEvents";
import type { AttrPair } from "../../utils/attr/attributes";
import { IntensiveCfg } from "../config/IntensiveCfg";
import { StoneCfg } from "../config/StoneCfg";
import { XiLianRiseCfg } from "../config/XiLianRiseCfg";
import { IntensiveCtrl } from "../intensive/IntensiveCtrl";
import { IntensiveModel } from "../intensive/IntensiveModel";
import { EVEN_PARTS } from "../intensive/messages";
import { XiLianCtrl } from "../xiLian/XiLianCtrl";
import { XiLianModel } from "../xiLian/XiLianModel";
import { StoneCtrl } from "./StoneCtrl";
import { StoneModel } from "./StoneModel";

interface Master {
  readonly title: string;
  /** Says that it has changed. */
  readonly event: GameSignal;
  /** The attributes that its panel shows, in this order. */
  readonly attrIds: readonly number[];
  readonly state: () => readonly [level: number, canRise: boolean];
  /**
   * Null means that there is no such level; callers ask for level + 1 to learn whether the last
   * one is reached.
   */
  readonly rowAt: (level: number) => { readonly attrs: readonly AttrPair[] } | null;
  /** How far the player is on the way to the next level. */
  readonly progress: (level: number) => readonly [value: number, needed: number];
  /** What the next level asks for. */
  readonly condition: (needed: number) => string;
  readonly rise: () => void;
}

const AMOUNTS = [1, 2, 3];
const OF_STRENGTHENING = [37, 38, 39, 40, 41, 42, 43, 44, ...AMOUNTS];
const OF_GEMS = [45, 46, 47, 48, 49, 50, 51, 52, ...AMOUNTS];
const OF_REFINING = [143, 144, 145, 146, 147, 148, 149, 150, 151, ...AMOUNTS];

/**
 * The part that both strengthening masters share; title, progress and condition differ and are
 * added where it is spread.
 */
const strengthening = (kind: 1 | 2) =>
  ({
    event: "INTENSIVE_UPDATE",
    attrIds: OF_STRENGTHENING,
    // Kinds count from 1 and the list from 0, so kind 2 reads entry 1. Without an entry the master
    // stands at level 0 and cannot rise.
    state: () => IntensiveModel.instance.levState[kind - 1] ?? [0, false],
    rowAt: (level) => IntensiveCfg.instance.getCfgBy_DASHI_Lev(level),
    rise: () => IntensiveCtrl.instance.upGradeMaster(kind),
  }) satisfies Partial<Master>;

/** The masters by the kind with which their panel opens. */
export const masters: readonly Master[] = [
  {
    title: "宝石大师",
    event: "STONE_UPDATA",
    attrIds: OF_GEMS,
    state: () => [StoneModel.instance.otherValue[0], StoneModel.instance.otherValue[1]],
    rowAt: (level) => StoneCfg.instance.getUpStoneByLev(level),
    progress: (level) => [StoneModel.instance.otherValue[3], StoneCfg.instance.sumNeededAt(level)],
    condition: (needed) => `宝石总等级达到${needed}级`,
    rise: () => StoneCtrl.instance.upGradeMaster(),
  },
  {
    ...strengthening(1),
    title: "强化大师",
    progress: (level) => [IntensiveModel.instance.levSum, IntensiveCfg.instance.getCfgBy_DASHI_Lev(level)?.sum ?? 0],
    condition: (needed) => `强化总等级达到${needed}级`,
  },
  {
    ...strengthening(2),
    title: "均衡大师",
    // Counts parts that have reached the level named in the current row, not a sum of levels. The
    // count is capped, so extra parts never push the bar past EVEN_PARTS.
    progress: (level) => [
      Math.min(
        EVEN_PARTS,
        IntensiveModel.instance.getComProCount(IntensiveCfg.instance.getCfgBy_DASHI_Lev(level)?.partLevel ?? 0),
      ),
      EVEN_PARTS,
    ],
    condition: (needed) => {
      // `needed` is only the number of parts here, so the level they must reach is looked up again
      // from the state of kind 2, at entry 1.
      const [level] = IntensiveModel.instance.levState[1] ?? [0];
      return `${needed}个部位强化到${IntensiveCfg.instance.getCfgBy_DASHI_Lev(level)?.partLevel ?? 0}级`;
    },
  },
  {
    title: "洗炼大师",
    event: "XI_LIAN_INFO_UPDATE",
    attrIds: OF_REFINING,
    state: () => XiLianModel.instance.rise,
    rowAt: (level) => XiLianRiseCfg.instance.getCfgByLv(level),
    // The current level's row holds what the step to the next one needs, so the level is passed on
    // without adding 1.
    progress: (level) => [XiLianModel.instance.gradeSum, XiLianRiseCfg.instance.getCfgByLv(level)?.need ?? 0],
    condition: (needed) => `洗炼品质总和达到${needed}`,
    rise: () => XiLianCtrl.instance.xilianRiseAddLevel(),
  },
];
