import { SceneUtil } from "../../game/scene/SceneUtil";
import { ModulesUtil } from "../common/ModulesUtil";
import { WindowManager } from "../core/WindowManager";

const [LEFT, RIGHT] = [250, 240];
/** Their panels take the whole edge. */
const TALL = [2821, 2594];
const [LEFT_UNDER_TALL, RIGHT_UNDER_TALL] = [481, 510];
const [EXPANDED, COLLAPSED] = [190, 90];
const PLAYERS = 1279;
const [BOSSES, RANKING] = [1278, 1293];
/** What else stands at the left edge there. */
const MORE: Readonly<Record<number, number>> = { 48: 170, 56: 90, 57: 90, 58: 90 };

interface Collapsible {
  readonly isExpand?: boolean;
}

/** How much room a list takes that can be folded. */
function heightOf(windowId: number): number {
  const windows = WindowManager.instance;
  if (!windows.isOpened(windowId)) return 0;
  return (windows.getPanelById(windowId) as Collapsible | null)?.isExpand ? EXPANDED : COLLAPSED;
}

const isTall = (): boolean => TALL.some((id) => WindowManager.instance.isOpened(id));

/** Where what stands at the edges of a boss scene begins, from the bottom. */
export class ZhandouModel {
  static get instance(): ZhandouModel {
    return ModulesUtil.getInstance(ZhandouModel);
  }

  getLetBottmStartValue(): number {
    if (isTall()) return LEFT_UNDER_TALL;
    return LEFT + heightOf(PLAYERS) + (MORE[SceneUtil.currScene] ?? 0);
  }

  getBottmStartValue(): number {
    return isTall() ? RIGHT_UNDER_TALL : RIGHT + heightOf(BOSSES) + heightOf(RANKING);
  }
}
