import { GlobalData } from "../../base/GlobalData";
import type { Sprite } from "../../engine/display/Sprite";
import type { Text } from "../../engine/text/Text";
import { Tween, TweenGroup } from "../../engine/time/Tween";
import type { Box } from "../../engine/ui/Box";
import { ruleHelp } from "../common/alerts";
import type { CustomClip } from "../common/CustomClip";
import { creatEff } from "../common/creatEff";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { numToUpperCase } from "../common/numbers";
import { FiveElementsPositionCountCfg, FiveElementsRankLevelCfg } from "../config/fiveElementsTables";
import { WindowManager } from "../core/WindowManager";
import { noticeError } from "../notice/noticeError";
import { FivewalkCtrl } from "./FivewalkCtrl";
import { FivewalkModel } from "./FivewalkModel";
import { ELEMENTS } from "./realm";
import { ATTRIBUTES, SEALS } from "./realmWindows";
import { FivewalkSealViewUI, sealPlaces } from "./ui/FivewalkSealViewUI";

const [RULE, STILL_SEALED] = [280016, 50199];
const [LAST_FIRE, LAST_SEAL, BASIC] = [11, 11, 3];
const FIRES = ["WuJueFireGreen", "WuJueFireRed", "WuJueFireOrange", "WuJueFireYellow", "WuJueFireBlue"];
const [FIRST_LIT_TIER, RISE_MS] = [2, 500];
const FROM = [360, 1010] as const;
const TURNS = [0, 19, 19, -19, -19];

/** Five seals that rise in turn. */
export class FivewalkSealView extends FivewalkSealViewUI {
  private readonly fires = new Map<number, CustomClip>();
  private readonly rises = new TweenGroup();
  private lockClip!: CustomClip;
  private openClip!: CustomClip;

  private get model(): FivewalkModel {
    return FivewalkModel.instance;
  }

  private get seals(): readonly Box[] {
    return [this.item1, this.item2, this.item3, this.item4, this.item5];
  }

  protected override initialize(): void {
    super.initialize();
    Object.assign(this.decTex.style, { font: "SimHei", fontSize: 20, color: "#ffffff", align: "center" });
    this.compSHenjia.setShowBtnAtt(false);
    this.step.goBtn.label = "提升";
    this.step.take = () => this.rise();
    this.lockClip = creatEff(this.lockImg, "WuJuefeng", LAST_SEAL);
    this.openClip = creatEff(this, "WuJuejie", LAST_SEAL, 0, false);
    for (const clip of [this.lockClip, this.openClip]) clip.mouseEnabled = false;
    this.openClip.pos(180, 300);
    this.openClip.on("complete", this, () => {
      this.openClip.visible = false;
    });
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "FIVEWALK_INFO", this, this.refresh);
    this.addAutoListener(dispatcher, "FIVEWALK_UP", this, this.playRise);
    this.addAutoListener(this.lockImg, "click", this, this.unseal);
    this.addAutoListener(this.allBtn, "click", this, this.allHandler);
    this.addAutoListener(this.helpBtn, "click", this, () => ruleHelp(RULE));
  }

  protected override removeListeners(): void {
    this.rises.removeAll();
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this.strip.show(SEALS);
    this.openClip.visible = false;
    this.lockClip.play();
    FivewalkCtrl.instance.wuxingDataInfoReq(0);
    this.refresh();
  }

  private refresh(): void {
    const [current = 1, isSealed = false, , power = 0] = this.model.info ?? [];
    const table = FiveElementsRankLevelCfg.instance;
    const level = this.model.levelOf(current);
    const row = table.getCfg(current, level);
    this.lockImg.visible = isSealed;
    this.decTex.visible = !isSealed;
    for (const [i, item] of this.seals.entries()) this.showSeal(item, ELEMENTS[i] ?? 1, current);
    const next = table.getCfg(current, level + 1);
    this.attrs.setRows(row, next, BASIC);
    const [, tier] = table.getNext(current, level);
    this.decTex.innerHTML = this.hint(current, level);
    this.curAttr.text = `${row?.name ?? ""}·${numToUpperCase(tier)}重`;
    this.compSHenjia.setValue(power);
    this.step.setStep(next ? row?.cost[0] : null);
  }

  /** What the next tier opens. */
  private hint(seal: number, level: number): string {
    const table = FiveElementsRankLevelCfg.instance;
    const [, tier, isTop] = table.getNext(seal, level);
    if (isTop) return "";
    const place = FiveElementsPositionCountCfg.instance.getCfg(seal, tier + 1);
    if (!place) return "已到达最高重";
    const reached = formatHtmlStrByColor("#ffd592", `${tier + 1}重`);
    return `${table.getCfg(seal, level)?.name}升到${reached}可解锁${formatHtmlStrByColor("#ff4633", place.positionName)}`;
  }

  private showSeal(item: Box, seal: number, current: number): void {
    const table = FiveElementsRankLevelCfg.instance;
    const level = this.model.levelOf(seal);
    const [bound, tier, isTop] = table.getNext(seal, level);
    (item.getChildByName("light") as Sprite).visible = seal === current;
    (item.getChildByName("name") as Text).text = table.getCfg(seal, level)?.name ?? "";
    (item.getChildByName("lv") as Text).text = `${tier}重·${level}/${isTop ? bound : bound - 1}`;
    const icon = item.getChildByName("icon") as Box;
    icon.visible = tier >= FIRST_LIT_TIER;
    if (!icon.visible) return;
    const fire = this.fires.get(seal) ?? creatEff(icon, FIRES[seal - 1] ?? "", LAST_FIRE);
    this.fires.set(seal, fire);
    fire.pos(-15, -40);
    fire.play();
  }

  private rise(): void {
    if (this.model.info?.[1]) noticeError(STILL_SEALED);
    else FivewalkCtrl.instance.wuxingUpLevelRankReq();
  }

  private unseal(): void {
    FivewalkCtrl.instance.wuxingUnLockReq();
    this.openClip.visible = true;
    this.openClip.play(0);
  }

  private allHandler(): void {
    const table = FiveElementsRankLevelCfg.instance;
    const attrs = [...this.model.lvs].flatMap(([seal, level]) => table.getCfg(seal, level)?.basicAttr ?? []);
    WindowManager.instance.openDialog(ATTRIBUTES, [attrs, this.model.info?.[3] ?? 0]);
  }

  /** A light flies from the button to the seal. */
  private playRise(): void {
    const index = (this.model.info?.[0] ?? 1) - 1;
    const [x, y] = sealPlaces[index] ?? sealPlaces[0];
    const light = creatEff(this, "WuJueUp", LAST_SEAL);
    light.pivot(60, 240);
    light.pos(...FROM);
    light.rotation = TURNS[index] ?? 0;
    light.play();
    new Tween<Sprite>(light, this.rises)
      .to({ x, y }, RISE_MS)
      .onComplete(() => light.destroy())
      .start();
  }
}
