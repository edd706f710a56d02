import { GlobalData } from "../../base/GlobalData";
import { ExteriorCfg } from "../config/ExteriorCfg";
import { XianfuAnimalCfg, XianfuTravelCfg } from "../config/estateTables";
import { WindowManager } from "../core/WindowManager";
import { AT_HOME, AWAY } from "./messages";
import { XianfuCtrl } from "./XianfuCtrl";
import { XianfuModel } from "./XianfuModel";

const [SEND_OUT, ON_ITS_WAY, END_TRIP] = [190, 192, 193];

/** An animal of the estate with what it takes along. */
export interface PetData {
  readonly _petId: number;
  readonly _lpId: number;
  readonly _isAmulet: boolean;
}

export const allPets = (): PetData[] =>
  XianfuAnimalCfg.instance.ids.map((_petId) => ({ _petId, _lpId: 0, _isAmulet: false }));

export function nameOfPet(id: number): string {
  const exterior = XianfuAnimalCfg.instance.getCfgById(id)?.exterior ?? 0;
  return ExteriorCfg.instance.getCfgById(exterior)?.name ?? "";
}

export const pictureOfPet = (id: number): string => `pankou/img_mc_${id}.png`;
export const pictureOfSite = (site: number): string => `pankou/img_yl_${site}.png`;

/** The part of its way that an animal has behind it, and how long it still takes. */
export function wayOf(site: number, end: number): readonly [share: number, left: number] {
  const left = Math.max(0, end - GlobalData.serverTime);
  const duration = XianfuTravelCfg.instance.getCfgById(site)?.duration ?? 0;
  return [duration > 0 ? 1 - Math.min(1, left / duration) : 1, left];
}

/** Shows where an animal could go, or where it is. */
export function showTrip(index: number): void {
  const { instance: model } = XianfuModel;
  const animal = model.getPetInfos(XianfuAnimalCfg.instance.ids[index] ?? 0);
  if (!animal) return;
  model.selectPetIndex = index;
  WindowManager.instance.openDialog(animal[3] === AT_HOME ? SEND_OUT : ON_ITS_WAY);
}

/** The next step of an animal: out to the chosen site, home at once, or the reward of its trip. */
export function goOn(index: number, { _petId, _lpId, _isAmulet }: PetData): void {
  const { instance: model } = XianfuModel;
  const state = model.getPetInfos(_petId)?.[3];
  if (state === AT_HOME) {
    const site = XianfuTravelCfg.instance.ids[model.selectSite];
    if (site === undefined) showTrip(index);
    else XianfuCtrl.instance.travel([_petId, site, _lpId, _isAmulet]);
  } else if (state === AWAY) {
    model.selectPetIndex = index;
    WindowManager.instance.openDialog(END_TRIP);
  } else if (state !== undefined) XianfuCtrl.instance.getTravelAward([_petId]);
}
