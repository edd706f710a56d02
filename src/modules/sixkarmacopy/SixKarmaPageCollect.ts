/*
 * Shows the gathering place on the HUB map, when it comes back, and the text from getGloveMaxName.
 * refresh() finds the place, keeps it in this.place and reports it to the panel through
 * selectHandler. showStates() then reads that field on each tick of the timer inherited from
 * SixKarmaPage to renew the countdown.
 */
import { GlobalData } from "../../base/GlobalData";
import { ruleHelp } from "../common/alerts";
import { getMonsterIconByID } from "../common/heads";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { msToDayHourMin } from "../common/timeFormats";
import { NpcCfg } from "../config/NpcCfg";
import { SceneCopySixKarmaCfg, type Unit } from "../config/SceneCopySixKarmaCfg";
import { GATHERED, HUB } from "./places";
import { SixKarmaCopyModel } from "./SixKarmaCopyModel";
import { SixKarmaCopyUnitModel } from "./SixKarmaCopyUnitModel";
import { SixKarmaPageCollectUI } from "./ui/SixKarmaPageCollectUI";

const RULE = 20947;
const named = (text: string): string => formatHtmlStrByColor("#ffd592", text);

/** Where might is gathered, and what the sects fight for with it. */
export class SixKarmaPageCollect extends SixKarmaPageCollectUI {
  override mapId = HUB;
  private place: Unit | null = null;

  protected override initialize(): void {
    super.initialize();
    Object.assign(this.txtDesc.style, { color: "#ffffff", font: "SimHei", fontSize: 24, align: "center", leading: 10 });
    // Both times are literal text, not read from the configuration.
    this.txtDesc.innerHTML = `截至${named("20:42")}威势值最高的六派将在${named("20:45")}获得最多虚弱加成`;
    this.goTipRewad.visible = true;
  }

  protected override addListeners(): void {
    super.addListeners();
    this.addAutoListener(this.goTipRewad, "click", this, () => ruleHelp(RULE));
  }

  protected override refresh(): void {
    const [, units] = SceneCopySixKarmaCfg.instance.getUnitGroupByMapId(HUB);
    this.place = units.find(({ objType }) => objType === GATHERED) ?? null;
    // Without a gathering place the id is 0; if no NPC is found, the name is empty and the icon
    // falls back to id 0.
    const npc = NpcCfg.instance.getCfgById(this.place?.occ ?? 0);
    this.txtCollectName.text = npc?.name ?? "";
    this.imgCollectIcon.skin = getMonsterIconByID(npc?.icon ?? 0);
    this.txtValueScore.text = SixKarmaCopyModel.instance.getGloveMaxName();
    // There is no list to select from here, so the page itself reports its one unit as chosen.
    if (this.place) this.selectHandler?.(this.place);
    // Fills in the countdown at once instead of leaving it to the next tick.
    this.showStates();
  }

  protected override showStates(): void {
    // The timer may tick before refresh() has found a place.
    if (!this.place) return;
    const [, revives] = SixKarmaCopyUnitModel.instance.getBossStatus(HUB, this.place);
    // Milliseconds until the place returns: 90000 ahead of server time counts down in red, while 0
    // or less shows it as back, in green.
    const left = revives - GlobalData.serverTime;
    this.txtCollectNjm.text = left > 0 ? msToDayHourMin(left, 2) : "已刷新";
    this.txtCollectNjm.color = left > 0 ? "#FF3e3e" : "#2be45e";
  }
}
