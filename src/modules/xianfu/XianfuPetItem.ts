import { msToMMSS } from "../common/timeFormats";
import { XianfuAnimalCfg, XianfuTravelCfg } from "../config/estateTables";
import { AWAY, BACK } from "./messages";
import { nameOfPet, type PetData, pictureOfPet, showTrip, wayOf } from "./pets";
import { XianfuPetItemUI } from "./ui/XianfuPetItemUI";
import { XianfuModel } from "./XianfuModel";

const BAR = 210;
/** At home, away and back: what is said, what can be done, and the colour of the words. */
const STATES = [
  ["在府中歇息", "出游", "#b8bfc9"],
  ["正在游历", "立即结束", "#7fd0ff"],
  ["满载而归", "领取", "#2be45e"],
] as const;

/** A spirit animal: where it is, and its next step. */
export class XianfuPetItem extends XianfuPetItemUI {
  private act: (index: number) => void = () => {};

  protected override initialize(): void {
    super.initialize();
    this.goBtn.on("click", this, () => this.act(this.index));
    this.petImg.on("click", this, () => showTrip(this.index));
  }

  /** What the button does. */
  override setExternalData(act: unknown): void {
    this.act = act as (index: number) => void;
  }

  override setData(pet: PetData | null): void {
    super.setData(pet);
    if (!pet) return;
    this.nameTxt.text = nameOfPet(pet._petId);
    this.petImg.skin = pictureOfPet(pet._petId);
    this.refresh();
  }

  /** Time goes on. */
  refresh(): void {
    const id = this.data?._petId ?? 0;
    const animal = XianfuModel.instance.getPetInfos(id);
    this.petImg.gray = this.lockImg.visible = !animal;
    this.goBtn.visible = this.tripsTxt.visible = !!animal;
    this.wayBox.visible = animal?.[3] === AWAY;
    this.dotImg.visible = animal?.[3] === BACK;
    if (!animal) {
      this.stateTxt.text = `盘口${XianfuAnimalCfg.instance.getCfgById(id)?.level ?? 0}级入住`;
      this.stateTxt.color = "#ff7462";
      return;
    }
    const [, , , state, end, site, trips] = animal;
    const [words, label, colour] = STATES[state] ?? STATES[0];
    const place = XianfuTravelCfg.instance.getCfgById(site)?.name ?? "";
    this.stateTxt.text = state === AWAY ? `${words}[${place}]` : words;
    this.stateTxt.color = colour;
    this.goBtn.label = label;
    this.tripsTxt.text = `今日游历 ${trips}/${XianfuModel.instance.tripsADay}`;
    const [share, left] = wayOf(site, end);
    this.wayImg.width = Math.max(28, BAR * share);
    this.leftTxt.text = msToMMSS(left);
  }
}
