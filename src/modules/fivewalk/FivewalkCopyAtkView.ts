/*
 * Runs the player's side of a trip through the realm: choosing an area, seeing the tokens there,
 * gathering them and reading the news. FIVEWALK_UPDATE_POS drives refresh, which finds the area
 * from the player's own position and hands it to showArea; there the tokens appear and, in auto
 * mode, gathering starts. The fields _gathering and waiting hold the token under way and the one
 * to follow, and SCENE_NPC_GATHER_STATE_UPDATE leads from one to the other. News strips share one
 * tween group, so they can be stopped together.
 */
import { GlobalData } from "../../base/GlobalData";
import type { Sprite } from "../../engine/display/Sprite";
import { escapeHtml } from "../../engine/html/escapeHtml";
import type { Text } from "../../engine/text/Text";
import { timer } from "../../engine/time/Timer";
import { Tween, TweenGroup } from "../../engine/time/Tween";
import type { Box } from "../../engine/ui/Box";
import type { Image } from "../../engine/ui/Image";
import { GameCenter } from "../../game/GameCenter";
import { MapUtils } from "../../game/map/MapUtils";
import { NpcCtrl } from "../../game/npc/NpcCtrl";
import { NpcModel } from "../../game/npc/NpcModel";
import { LocomotorComponent } from "../../game/roles/LocomotorComponent";
import { SceneModel } from "../../game/scene/SceneModel";
import type { CustomClip } from "../common/CustomClip";
import { creatEff } from "../common/creatEff";
import { getMonsterIconByID } from "../common/heads";
import { formatHtmlStrByColor } from "../common/htmlTexts";
import { timeStampToMMSS } from "../common/timeFormats";
import { BlendCfg } from "../config/BlendCfg";
import { MonsterResCfg } from "../config/MonsterResCfg";
import { NpcCfg } from "../config/NpcCfg";
import { WindowManager } from "../core/WindowManager";
import { DungeonModel } from "../dungeon/DungeonModel";
import { LayerManager } from "../layer/LayerManager";
import { PlayerModel } from "../player/PlayerModel";
import { BtnGroup } from "../widgets/BtnGroup";
import { FivewalkAtkItem } from "./FivewalkAtkItem";
import { FivewalkModel } from "./FivewalkModel";
import { FRENZIED, NO_EFFECT, type Token, WEAK } from "./messages";
import { AREA_NAMES, AREA_NODES, CENTRE, CENTRE_BUTTON, colourOf, SMALL_MAP, tokenIcon } from "./realm";
import { TOKENS } from "./realmWindows";
import { FivewalkCopyAtkViewUI } from "./ui/FivewalkCopyAtkViewUI";

const [MAIN_UI, SKIP_SECONDS, LAST_GLOW, LAST_SHIFT] = [3, 280002, 11, 11];
const [NOTHING, MONSTERS] = [0, 1];
const [ANNOUNCED_MS, CROSSING_MS, BEHIND_MS] = [2000, 7000, 2700];
const [LANES, LANE_HEIGHT, RING] = [6, 40, 58];
const [ALONE_X, LEFT_X] = [59, 8];
const [GREEN, GOLD] = ["#2be45e", "#ffd592"];
/** What a token does to the lord: its effect on the screen, its name, and what follows from it. */
const SHIFTS: Readonly<Record<number, readonly [effect: string, state: string, result: string]>> = {
  [FRENZIED]: ["bigkuangbao", "狂暴状态", ",造成伤害增加！"],
  [WEAK]: ["bigxunruo", "虚弱状态", ",受到伤害增加！"],
};

/**
 * A missing row gives an empty name in the colour of element 0, so the news can still be built.
 */
const tokenName = (npcId: number): string => {
  const row = NpcCfg.instance.getCfgById(npcId);
  return formatHtmlStrByColor(colourOf(row?.element ?? 0), row?.name ?? "");
};

/** The player's part in a run through the realm: where he goes, and what he picks up there. */
export class FivewalkCopyAtkView extends FivewalkCopyAtkViewUI {
  private readonly _btnGroup = new BtnGroup();
  private readonly strips = new TweenGroup();
  private readonly glows: CustomClip[] = [];
  private _auto = false;
  /** The token that is being gathered. */
  private _gathering = 0;
  /**
   * Set by gather when another token is still under way, and used up by gatherNext.
   */
  private waiting: Token | null = null;
  private _startTime = 0;
  private _totalTime = 0;
  /**
   * The lane of the latest strip, from 0 to 5; say moves it on before using it.
   */
  private _pos = 0;

  private get model(): FivewalkModel {
    return FivewalkModel.instance;
  }

  protected override initialize(): void {
    super.initialize();
    this.layer = MAIN_UI;
    this.closeByOthers = false;
    this._btnGroup.setBtns(this.btn1, this.btn2, this.btn3, this.btn4, this.btn5);
    // Only the part under the pie that drawRing paints is seen, so the icon fills up while the
    // gathering goes on.
    this.curImg.mask = this.maskSp;
    for (const item of [this.item1, this.item2]) {
      const glow = creatEff(item.getChildByName("light"), "activityEnter", LAST_GLOW);
      glow.pos(-14, -12).scale(1.1, 1.1);
      // Kept so that onOpened can start them each time the view opens.
      this.glows.push(glow);
    }
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(this._btnGroup, "change", this, this.pick);
    this.addAutoListener(this.attrBtn, "click", this, () =>
      WindowManager.instance.openDialog(TOKENS, this.model.copyData[0]),
    );
    this.addAutoListener(dispatcher, "FIVEWALK_UPDATE_POS", this, this.refresh);
    this.addAutoListener(dispatcher, "FIVEWALK_UPDATE_BUFF", this, this.tellResonance);
    this.addAutoListener(dispatcher, "FIVEWALK_CHANGE", this, this.change);
    this.addAutoListener(dispatcher, "FIVEWALK_OVER", this, () => this.hpCom.updateProgress(null));
    this.addAutoListener(dispatcher, "SCENE_NPC_GATHER_STATE_UPDATE", this, this.gatherNext);
  }

  protected override removeListeners(): void {
    // Ends what could outlast the view: the delayed news, the ring's frame loop on the shared
    // timer, and strips still on their way.
    this.clearTimer(this, this.announce);
    this.endRing();
    this.strips.removeAll();
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    this._pos = 0;
    this.curBox.visible = false;
    for (const glow of this.glows) glow.play();
    // Every opening begins at the centre, which also sets jumpTime and starts the wait for the
    // first news.
    this.change(CENTRE_BUTTON);
    this.refresh();
  }

  // ---- where the player goes

  private change(button: number): void {
    this._btnGroup.selectedIndex = button;
    if (button !== CENTRE_BUTTON) {
      // Has to come after the index is set, because pick, which listens to the group's change,
      // turns auto off. From here on showArea may gather by itself.
      this._auto = true;
      return;
    }
    // The first number of the parameter is in seconds and the clock in milliseconds: 30 puts
    // jumpTime 30,000 ahead. Without the parameter jumpTime is the present moment.
    const [seconds = 0] = BlendCfg.instance.getIntParam(SKIP_SECONDS) ?? [];
    this.model.jumpTime = GlobalData.serverTime + seconds * 1000;
    this.timerOnce(ANNOUNCED_MS, this, this.announce);
  }

  private pick(): void {
    this._auto = false;
    const index = this._btnGroup.selectedIndex;
    for (const [i, button] of this._btnGroup.btns.entries()) button.alpha = i === index ? 1 : 0;
    const player = PlayerModel.instance;
    // Monsters are the target only with the centre button, the place where showArea can show the
    // boss.
    player.selectTargetType = index === CENTRE_BUTTON ? MONSTERS : NOTHING;
    // An index without a node sends the player to the centre.
    player.moveArea = AREA_NODES[index] ?? CENTRE;
  }

  // ---- what he sees

  private refresh(): void {
    const { pos, copyData } = this.model;
    const { actorId } = PlayerModel.instance;
    this.showArea(this.currentArea());
    const others = [this.people1, this.people2];
    for (const marker of [this.people0, ...others]) marker.visible = false;
    for (const [id, x, y] of pos.slice(0, 3)) {
      // The player's own entry takes people0, and others take people1 and people2 as they come.
      // When both are used up, shift gives undefined and the entry is skipped.
      const marker = id === actorId ? this.people0 : others.shift();
      if (!marker) continue;
      marker.visible = true;
      marker.pos(x - SMALL_MAP.marker.x, y - SMALL_MAP.marker.y);
    }
    // Sorts a copy, so the model's list keeps its order. The comparison is -1 when a is the
    // player, which brings him to role1, and the rest stay in their order because equal entries
    // are not swapped.
    const team = [...pos].sort(([a], [b]) => Number(b === actorId) - Number(a === actorId));
    for (const [i, head] of [this.role1, this.role2, this.role3].entries()) head.data = team[i] ?? null;
    const { fightEnd } = DungeonModel.instance;
    // An end that has passed leaves the text empty instead of counting below zero.
    this.timeTex.text = fightEnd > GlobalData.serverTime ? timeStampToMMSS(fightEnd) : "";
    this.curTex.text = `灵境${copyData[3]}层`;
    if (copyData[0] !== 0) this.hpCom.updateProgress(copyData);
  }

  /** The path node where the player stands. */
  private currentArea(): number {
    // The y of the transform changes sign before it goes to getPosition. Without a role there is
    // no place to look up, and the result is -1.
    const place = GameCenter.instance.getMyRole()?.property.get("transform");
    return place ? MapUtils.nearbyPathNode(MapUtils.getPosition(place.x, -place.y))[0] : -1;
  }

  private showArea(node: number): void {
    const [boss] = SceneModel.instance.monsters;
    const tokens = this.model.gatherTable.get(node) ?? [];
    const isArea = AREA_NODES.some((area) => area === node);
    this.bossBox.visible = node === CENTRE && boss !== undefined;
    this.gatherBox.visible = tokens.length > 0;
    this.noTex.visible = !this.bossBox.visible && !this.gatherBox.visible;
    if (this.bossBox.visible && boss) {
      const look = MonsterResCfg.instance.getCfgById(boss[1]);
      this.bossImg.skin = getMonsterIconByID(look?.icon ?? 0);
      this.nameTex.text = look?.name ?? "";
    }
    // Standing on a node outside the areas breaks off the gathering. This comes before the tokens
    // are drawn, because it resets _gathering, which decides whose light shows.
    if (!isArea && this._gathering > 0) this.interrupt();
    const [first, second] = tokens;
    this.showToken(this.item1, first);
    this.showToken(this.item2, second);
    // A single token stands at x 59; with two, the first moves to 8 to make room.
    this.item1.x = second ? LEFT_X : ALONE_X;
    const walks = GameCenter.instance.getMyRole()?.getComponent(LocomotorComponent)?.running ?? false;
    // Auto mode takes only the first token, and only while the player stands still with nothing
    // under way. If he is still walking, a later position update brings him here again.
    if (first && this._auto && !NpcModel.instance.isGathering && !walks) this.gather(first);
  }

  private showToken(item: Box, token: Token | undefined): void {
    item.visible = token !== undefined;
    // This runs on each refresh, so the old handler must go first; otherwise clicks would pile up
    // and still ask for tokens shown earlier.
    item.offAll("click");
    if (!token) return;
    const row = NpcCfg.instance.getCfgById(token[1]);
    const element = row?.element ?? 0;
    const name = item.getChildByName("name") as Text;
    name.text = row?.name ?? "";
    name.color = colourOf(element);
    (item.getChildByName("icon") as Image).skin = tokenIcon(element);
    (item.getChildByName("light") as Sprite).visible = this._gathering === token[0];
    item.on("click", this, this.gather, [token]);
  }

  // ---- gathering

  /** Another token waits until the first one is let go. */
  private gather(token: Token): void {
    const [objectId, npcId] = token;
    // A repeated click on the token under way must not restart its ring.
    if (objectId === this._gathering) return;
    if (NpcModel.instance.isGathering) {
      // Noted before the interrupt, so that gatherNext finds it even if the gather state changes
      // within that call.
      this.waiting = token;
      this.interrupt();
      return;
    }
    const row = NpcCfg.instance.getCfgById(npcId);
    this._gathering = objectId;
    NpcCtrl.instance.gather(objectId, 0);
    this.curImg.skin = tokenIcon(row?.element ?? 0);
    this.curBox.visible = true;
    this._totalTime = row?.gatherMs ?? 0;
    this._startTime = GlobalData.serverTime;
    // Clearing first keeps it at one frame loop when a new token follows.
    timer.clear(this, this.drawRing);
    timer.eachFrame(this, this.drawRing);
  }

  private gatherNext(): void {
    // While a gathering is still under way, the ring and the waiting token are left alone.
    if (NpcModel.instance.isGathering) return;
    this.endRing();
    const { waiting } = this;
    // Taken out before gather is called, so the same token is not started again by the next change
    // of state.
    this.waiting = null;
    if (waiting) this.gather(waiting);
  }

  private interrupt(): void {
    // This also sets _gathering to 0, so the same token can be chosen again afterwards.
    this.endRing();
    NpcCtrl.instance.gatherInterrupt();
  }

  private drawRing(): void {
    // The max avoids 0 / 0 on the first frame when the row gives no time. With 1,000 of 4,000 ms
    // gone the share is 0.25, and the pie runs from -90 to 0 degrees, a quarter of the circle.
    const share = (GlobalData.serverTime - this._startTime) / Math.max(1, this._totalTime);
    // Full time ends only the ring; a waiting token is still left to gatherNext.
    if (share >= 1) {
      this.endRing();
      return;
    }
    this.maskSp.graphics.clear();
    this.maskSp.graphics.drawPie(0, 0, RING, -90, 360 * share - 90, "#ffffff");
  }

  private endRing(): void {
    timer.clear(this, this.drawRing);
    this._gathering = 0;
    this.curBox.visible = false;
  }

  // ---- news

  /** What lay on the floor before is gone, and the news of it with it. */
  private announce(): void {
    // The tweens go before the strips they move are destroyed.
    this.strips.removeAll();
    this.newsBox.destroyChildren();
    // Gives one piece of news per token, so an area with two tokens has two. The first six start
    // at once and the next six 2,700 ms later, each group filling the six lanes.
    const news = [...this.model.gatherTable].flatMap(([area, tokens]) => {
      const name = formatHtmlStrByColor(GREEN, `${AREA_NAMES[AREA_NODES.indexOf(area)]}区域`);
      return tokens.map(([, npcId]) => `${tokenName(npcId)}在${name}刷新，快去拾取吧!`);
    });
    // A lane that is taken has room again behind the first strip.
    for (const [i, html] of news.entries()) this.say(html, Math.floor(i / LANES) * BEHIND_MS);
  }

  private tellResonance(type: number): void {
    const { gathrtName, npcId } = this.model;
    // A type without an entry leaves all three undefined, so no effect plays and the strip tells
    // just who picked up what, with an added sentence for NO_EFFECT.
    const [effect, state, result] = SHIFTS[type] ?? [];
    // The name is escaped because the strip sets its text as innerHTML, where a < in it would be
    // read as markup.
    const found = `${formatHtmlStrByColor(GREEN, escapeHtml(gathrtName))}已拾取${tokenName(npcId)},<br>`;
    if (effect && state) {
      this.playShift(effect);
      this.say(`${found}BOSS进入${formatHtmlStrByColor(GOLD, state)}${result}`);
    } else this.say(found + (type === NO_EFFECT ? "未与BOSS达成元素共鸣,此仙令无任何效果！" : ""));
  }

  private playShift(name: string): void {
    const clip = creatEff(null, name, LAST_SHIFT, 0, false);
    // Nothing here keeps hold of the clip to take it away later, so it has to remove itself.
    clip.autoRemove = true;
    clip.mouseEnabled = false;
    clip.pos(40, 420);
    LayerManager.instance.addToEffectLayer(clip);
    clip.play(0);
  }

  private say(html: string, delay = 0): void {
    const strip = FivewalkAtkItem.create();
    strip.html = html;
    this.newsBox.addChild(strip);
    this._pos = (this._pos + 1) % LANES;
    // Starting from _pos 0, six strips get the offsets 0, -40, -80, -120, -160 and 40; the seventh
    // is back at 0.
    strip.centerY = (this._pos - 1) * -LANE_HEIGHT;
    strip.x = this.width + 50;
    // The strip crosses from 50 beyond the right edge to 50 beyond the left in 7 seconds and is
    // then destroyed. Being in the group lets announce and removeListeners stop it halfway.
    new Tween<Sprite>(strip, this.strips)
      .to({ x: -strip.width - 50 }, CROSSING_MS)
      .delay(delay)
      .onComplete(() => strip.destroy())
      .start();
  }
}
