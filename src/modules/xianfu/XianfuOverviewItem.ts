/*
 * Shows one row of the estate overview: name, level, state in words and a dot when something can
 * be collected. The row's data is a building type or KENNEL, and that choice decides where the
 * state comes from and which window a tap opens. The surrounding list calls refresh repeatedly, so
 * everything is read anew from XianfuModel and no state is kept here.
 */
import { GlobalData } from "../../base/GlobalData";
import { getTimeTypeAndTime, msToMMSS } from "../common/timeFormats";
import { XianfuBuildCfg } from "../config/estateTables";
import { WindowManager } from "../core/WindowManager";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { furnaceNames, producers } from "./buildings";
import { AWAY, BACK, IDLE, SMELTED } from "./messages";
import { XianfuOverviewItemUI } from "./ui/XianfuOverviewItemUI";
import { LONG_WORK, XianfuModel } from "./XianfuModel";

const [ESTATE, ACCOUNT, FURNACE] = [170, 901626, 901623];
const ANIMALS_TAB = 5;
/** Stands among the buildings for the house of the animals. */
export const KENNEL = 5;

/** A building of the estate and what it is doing; a tap leads there. */
export class XianfuOverviewItem extends XianfuOverviewItemUI {
  override setData(type: number | null): void {
    super.setData(type);
    if (type === null) return;
    this.buildImg.skin = `pankou/img_pk_build_${type}.png`;
    this.refresh();
  }

  refresh(): void {
    const { data: type, isBuilt } = this;
    // A row without data can still be refreshed by the list, so it has to be passed over here.
    if (type === null) return;
    const level = XianfuModel.instance.getBuildInfo(type)?.[1];
    this.nameTxt.text = `${producers[type]?.name ?? furnaceNames[type] ?? "萌宠屋"}${level ? ` ${level}级` : ""}`;
    this.lockImg.visible = this.buildImg.gray = !isBuilt;
    const [words, isReady] = type === KENNEL ? animalsState() : buildingState(type);
    this.stateTxt.text = words;
    this.stateTxt.color = isReady ? "#2be45e" : "#b8bfc9";
    this.dotImg.visible = isReady;
  }

  private get isBuilt(): boolean {
    // The animals' house has no lock and counts as built at all times. For a row without data, -1
    // is looked up as a type that matches no building.
    return this.data === KENNEL || XianfuModel.instance.getBuildInfo(this.data ?? -1) !== undefined;
  }

  override clickHandler(): void {
    super.clickHandler();
    const { data: type } = this;
    const windows = WindowManager.instance;
    if (type === null) return;
    if (!this.isBuilt) SystemNoticeManager.instance.addNotice("盘口等级不足", true);
    else if (type === KENNEL) {
      windows.close(208);
      windows.open(ESTATE, [ANIMALS_TAB]);
    } else {
      // Set before the dialog opens, because the dialogs are shared and find their building
      // through this field.
      XianfuModel.instance.buildType = type;
      windows.openDialog(type in producers ? ACCOUNT : FURNACE);
    }
  }
}

type State = readonly [words: string, isReady: boolean];

function buildingState(type: number): State {
  const record = XianfuModel.instance.getBuildInfo(type);
  if (!record) return [`盘口${XianfuBuildCfg.instance.getCfgByIdAndLv(type, 1)?.estateLevel ?? 1}级开启`, false];
  // The third field has two meanings: for a producer it is a span of work already done, for a
  // furnace the server time at which the run ends. Hence the first is compared with LONG_WORK and
  // the second has the present time taken off.
  const [, , time, state] = record;
  if (type in producers) return [`已积攒 ${getTimeTypeAndTime(time)}`, time >= LONG_WORK];
  if (state === IDLE) return ["炉火待燃", false];
  if (state === SMELTED) return ["丹成待取", true];
  return [`炼制中 ${msToMMSS(time - GlobalData.serverTime)}`, false];
}

function animalsState(): State {
  const states = [...XianfuModel.instance.getAllPetInfos().values()].map(([, , , state]) => state);
  const [away, back] = [AWAY, BACK].map((state) => states.filter((each) => each === state).length);
  // Returned animals take precedence over those away: with three animals, one away and one back,
  // only the one that is back is mentioned.
  return back ? [`${back}只满载而归`, true] : [`${states.length}只萌宠，${away}只在外`, false];
}
