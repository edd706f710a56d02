/*
 * Runs the match panel over the field: it shows time, scores and skills, sends the player's role
 * to strongholds and tells what happens there. News arrives as dispatcher events, and the handlers
 * read or receive the details and redraw. A half-second tick drives the clock, the queue of news
 * lines and the patrol, so handlers push lines into that queue instead of showing them at once.
 * Going and gathering are separate steps: goTo picks a target, and the arrival event or a tap on
 * the button then calls gather.
 */
import type { GameEvents } from "../../base/GameEvents";
import { GlobalData } from "../../base/GlobalData";
import type { Sprite } from "../../engine/display/Sprite";
import { escapeHtml } from "../../engine/html/escapeHtml";
import { Tween, TweenGroup } from "../../engine/time/Tween";
import type { Image } from "../../engine/ui/Image";
import { GameCenter } from "../../game/GameCenter";
import { NpcCtrl } from "../../game/npc/NpcCtrl";
import { NpcModel } from "../../game/npc/NpcModel";
import { LocomotorComponent } from "../../game/roles/LocomotorComponent";
import { ChatModel } from "../chat/ChatModel";
import { ruleHelp } from "../common/alerts";
import { msToMMSS } from "../common/timeFormats";
import { BlendCfg } from "../config/BlendCfg";
import { EffectCfg } from "../config/EffectCfg";
import { SkillCfg } from "../config/SkillCfg";
import { WindowManager } from "../core/WindowManager";
import { JiazuModel } from "../jiazu/JiazuModel";
import { setFlyTarget } from "../main/entries";
import { noticeError } from "../notice/noticeError";
import { SystemNoticeManager } from "../notice/SystemNoticeManager";
import { PlayerModel } from "../player/PlayerModel";
import { actionPreviewCtrl } from "../preview/actionPreviewCtrl";
import { SoundCtrl } from "../sound/SoundCtrl";
import { JiazuGameAtkItem } from "./JiazuGameAtkItem";
import { JiazuGameCtrl } from "./JiazuGameCtrl";
import { JiazuGameModel } from "./JiazuGameModel";
import type { Capture } from "./messages";
import { AREAS, BOX_AREAS, LARGE_AREA, LEAGUE, P } from "./params";
import { timesOf } from "./schedule";
import { JiazuGameAtkViewUI } from "./ui/JiazuGameAtkViewUI";

const [OVER_THE_WORLD, ABOVE_BOTTOM] = [3, 230];
const [TICK_MS, SHOWN_MS, WALK_AFTER_MS, BANNER_MS] = [500, 3000, 500, 7000];
/**
 * Kinds of target, the first argument of selectTarget.
 */
const [MONSTERS, PLAYERS, NPCS] = [1, 2, 3];
const [RANKING, RULES, PREPARING] = [2720, 901811, 50184];
/**
 * map returns a plain string[], so the cast restores the three entries; keep names and cast equal
 * in number.
 */
const [KILL_ICON, NEWS_ICON, BOMB_ICON] = ["icon_kill", "icon_jzls_laba", "icon_jzls_zhadan"].map(
  (name) => `jiazuliansai/${name}.png`,
) as [string, string, string];
/** Lines of the chat for what is taken beside the strongholds. */
const [STRONGHOLD_TAKEN, BOX_OPENED] = [553, 554];
/** Where new uses of the two skills fly to. */
const [GUILD_SKILL, OWN_SKILL] = [LEAGUE, 2718];
const GLOW_SCALE = 0.62;
const [FREE, OWN, OTHERS] = ["#ffffff", "#2be45e", "#ef432c"];
/** Where a role goes by itself: the first that isn't its guild's. */
const PATROL = [3, 4, 5, 10, 9];
/**
 * Streaks up to this length are shown one by one, longer ones at its multiples.
 */
const FEW = 5;

/** The match: where to go, what to use, and what happens. */
export class JiazuGameAtkView extends JiazuGameAtkViewUI {
  private _startTime = 0;
  private _endTime = 0;
  /**
   * News waiting to be shown; the tick takes one from the front.
   */
  private readonly _show: (readonly [icon: string, html: string])[] = [];
  /**
   * Lines that have finished fading, kept for reuse.
   */
  private readonly _logImgs: JiazuGameAtkItem[] = [];
  /**
   * Holds every tween of the panel, so that closing can end them together.
   */
  private readonly tweens = new TweenGroup();
  private filling: Tween | null = null;
  private passing: Tween | null = null;
  /**
   * The area the passing treasure banner names, or -1 while none passes.
   */
  private _newtreasureAreaId = -1;
  /**
   * What gather will ask for: the object last reported near, or the one just arrived at.
   */
  private _objId = 0;
  private _npcId = 0;
  /** The guild's skill, and the bursts of spirit, as their buttons last showed them. */
  private _countFamily = 0;
  private _countPerson = 0;

  protected override initialize(): void {
    super.initialize();
    this.layer = OVER_THE_WORLD;
    this.closeByOthers = false;
    this.centerX = 0;
    this.bottom = ABOVE_BOTTOM;
    // Button and area are matched by position, so _pos and AREAS must keep the same order.
    for (const [i, button] of this._pos.entries()) button.on("click", this, this.goTo, [AREAS[i] ?? 0]);
    this.gatherBtn.on("click", this, this.gather);
    this.commandBtn.on("click", this, this.patrol);
    this.rankBtn.on("click", this, () => WindowManager.instance.openDialog(RANKING));
    this.helpBtn.on("click", this, () => ruleHelp(RULES));
    this.jiazuSkill.on("click", this, this.chooseSkill);
    for (const [i, button] of [this.buff0, this.buff1, this.buff2].entries()) {
      // The button's index, 0 to 2, is the choice handed on to useGuildSkill.
      button.on("click", this, () => {
        this.choiceBox.visible = false;
        JiazuGameCtrl.instance.useGuildSkill(i);
      });
    }
    this.personSkill.on("click", this, this.burst);
    // They lie over the bright ground of the field.
    const html = { align: "center", color: "#ffffff", stroke: 3, strokeColor: "#1c0d08" };
    Object.assign(this.decTex.style, html, { fontSize: 20 });
    Object.assign(this.txtTreasureTip.style, html, { fontSize: 26 });
    Object.assign(this.txtTip.style, html, { fontSize: 28, leading: 10 });
  }

  protected override addListeners(): void {
    super.addListeners();
    const { dispatcher } = GlobalData;
    this.addAutoListener(dispatcher, "JIAZU_GAME_UPDATE_ATK", this, this.draw);
    this.addAutoListener(dispatcher, "JIZU_GAME_GATHER", this, this.npcNear);
    this.addAutoListener(dispatcher, "PLAYER_TRIGGER_NPC", this, this.arrived);
    this.addAutoListener(dispatcher, "JIZU_GAME_KILL", this, this.onKill);
    this.addAutoListener(dispatcher, "JIZU_GAME_GATHER_END", this, this.onCapture);
    this.addAutoListener(dispatcher, "JIZU_GAME_AREA_GATHER", this, this.showTreasureBox);
    this.addAutoListener(dispatcher, "JIZU_GAME_PATROL_CHANGE", this, this.showTip);
    this.addAutoListener(dispatcher, "SCENE_NPC_GATHER_STATE_UPDATE", this, this.gatherChanged);
    this.addAutoListener(dispatcher, "BOSS_ATTACK_UPDATE", this, this.fightBack);
    this.addAutoListener(dispatcher, "JIZU_GAME_BOMB_HURT", this, this.onBurst);
    this.addAutoListener(dispatcher, "JOY_STICK", this, this.steered);
    this.timerLoop(TICK_MS, this, this.tick);
  }

  /**
   * Ends the timers and tweens that would otherwise go on changing parts after closing.
   */
  protected override removeListeners(): void {
    this.clearTimer(this, this.tick);
    this.clearTimer(this, this.hideKill);
    this.clearTimer(this, this.hideCapture);
    this.tweens.removeAll();
    super.removeListeners();
  }

  override onOpened(): void {
    super.onOpened();
    const { model } = this;
    model.init();
    for (const part of [this.centerBox, this.goTip, this.goTreasureRefreshTip, this.barBg, this.bar, this.killImg]) {
      part.visible = false;
    }
    this.helpBtn.visible = this.gatherBtn.visible = this.choiceBox.visible = false;
    // Lines of the last visit may still stand there.
    this.logBox.removeChildren();
    this._show.length = 0;
    this._newtreasureAreaId = -1;
    // Taken from the model before the first draw; starting at 0 would make skills won earlier fly
    // to their buttons at each opening.
    this._countFamily = model.BuffId;
    this._countPerson = model.bursts;
    const entry = model.allTime[model._curNum];
    // Without an entry both times become 0, and tick then treats the match as already begun.
    const times = entry && timesOf(entry, GlobalData.serverTime);
    this._startTime = times?.begins ?? 0;
    this._endTime = times?.closes ?? 0;
    for (const [i, button] of this._pos.entries()) {
      // Shortens the name to fit the button: "东据点" becomes "东", and a name that is nothing but
      // "据点" becomes "大".
      button.label = model.getAreaName(AREAS[i] ?? 0).replace("据点", "") || "大";
    }
    GlobalData.dispatcher.event("JIZU_GAME_MOVE", false);
    // Both run at once, so the panel doesn't stand empty until the first tick half a second later.
    this.draw();
    this.tick();
  }

  private get model(): JiazuGameModel {
    return JiazuGameModel.instance;
  }

  /**
   * The sequence, 9 before 10, has to agree with AREAS, which is read by the same index.
   */
  private get _pos() {
    return [this.pos2, this.pos3, this.pos4, this.pos5, this.pos6, this.pos9, this.pos10] as const;
  }

  // ---- the clock

  private tick(): void {
    const now = GlobalData.serverTime;
    const isPreparing = now < this._startTime;
    this.txtTimeLbl.text = isPreparing ? "备战阶段" : "活动倒计时";
    // Counts down to the start while preparing and to the end afterwards: with a start at 60000
    // and now at 45000, 15000 ms are left.
    this.startTex.text = msToMMSS((isPreparing ? this._startTime : this._endTime) - now);
    this.helpBtn.visible = !isPreparing;
    this.model.updateFilterArea(isPreparing);
    this.showSkills();
    this.showNextLine();
    // Asked twice a second, so a patrol that was interrupted resumes without an event to wake it.
    if (this.model.isPatrol && !isPreparing) this.patrolOn();
  }

  private showNextLine(): void {
    const next = this._show.shift();
    // An entry with empty html is dropped, but still uses up this tick.
    if (!next || next[1] === "") return;
    const line = this._logImgs.pop() ?? JiazuGameAtkItem.create();
    line.show(...next);
    // A reused line ended at y -20 and alpha 0.6, so both are set back before it rises again from
    // 100.
    line.pos(0, 100);
    line.alpha = 1;
    this.logBox.addChild(line);
    // Takes the line off the stage before offering it for reuse.
    const end = (): void => {
      line.removeSelf();
      this._logImgs.push(line);
    };
    const fade = (): void => void new Tween(line, this.tweens).to({ y: -20, alpha: 0.6 }, 200).onComplete(end).start();
    // Rising takes 700 ms and fading 200, longer than the 500 ms tick, so two lines can be on
    // their way together; that is why one fixed line wouldn't do.
    new Tween(line, this.tweens).to({ y: 0 }, 700).onComplete(fade).start();
  }

  // ---- how it stands

  private draw(): void {
    const { model } = this;
    const own = JiazuModel.instance.myJiazuId;
    for (const [i, button] of this._pos.entries()) {
      const [isHeld, isOwn] = model.getAreaBelongInfo(AREAS[i] ?? 0);
      // White for a free stronghold, green for the own guild's, red for another's.
      button.labelColors = isHeld ? (isOwn ? OWN : OTHERS) : FREE;
    }
    // Finds the first score whose guild is, or isn't, the own one. With own = 7 and scores [7,
    // 120] and [9, 80], true gives 120 and false gives 80; a missing side counts as 0.
    const scoreOf = (isOwn: boolean): string => `${model._scoreInfo.find(([id]) => (id === own) === isOwn)?.[1] ?? 0}`;
    this.ownScore.text = `我方 ${scoreOf(true)}`;
    this.otherScore.text = `${scoreOf(false)} 敌方`;
    this.showSkills();
    this.showTip();
  }

  /** Tells of the stronghold that the player is taking, or to which he goes. */
  private showTip(): void {
    const { model } = this;
    // The area the player is taking comes first; when that is 0, the one he was sent to is used.
    const area = model.getisPlayerOccupyArea(PlayerModel.instance.actorId)[1] || model.areaId;
    const [isTaken, isOwn] = model.getisOccupyArea(area);
    this.onAreaUpdate(isTaken ? area : 0, isOwn);
  }

  onAreaUpdate(area: number, isOwn = false): void {
    // The patrol text gives way while the capture banner is up; hideCapture calls showTip to bring
    // it back.
    const isPatrolling = this.model.isPatrol && !this.centerBox.visible;
    const taken = area > 0 ? `${isOwn ? "我方" : "敌方"}正在占领中` : "";
    // A capture in progress outranks the patrol text, and with neither the tip disappears.
    const text = taken || (isPatrolling ? "正在巡逻，自动击杀敌对玩家" : "");
    this.goTip.visible = text !== "";
    this.txtTip.innerHTML = `<span style="color:#EF432C">${text}</span>`;
  }

  // ---- going and gathering

  private goTo(area: number): void {
    const { model } = this;
    // Refused before anything changes, so a running gathering or the present target survives the
    // tap.
    if (model.getState()) {
      noticeError(PREPARING);
      return;
    }
    // Gathering is broken off before the new target is chosen.
    if (NpcModel.instance.isGathering) NpcCtrl.instance.gatherInterrupt();
    model._areaId = area;
    const npc = model.getScene(area);
    // With an npc in the area it is enough to select it: arrived does the rest. Otherwise the role
    // walks to the area's position and no gathering follows from here.
    if (npc > 0) {
      PlayerModel.instance.selectTarget(NPCS, npc);
      return;
    }
    const [x, y] = model.getAreaPos(area) ?? [];
    const mover = GameCenter.instance.getMyRole()?.getComponent(LocomotorComponent);
    // Leaves when the area has no position or the role no locomotor; a coordinate of 0 is still
    // accepted.
    if (x === undefined || y === undefined || !mover) return;
    mover.stop();
    PlayerModel.instance.selectTarget(0, -1);
    // The old walk is stopped and the target cleared first; the new walk starts half a second
    // later.
    this.timerOnce(WALK_AFTER_MS, this, () => mover.moveToCoordinate({ x, y }));
  }

  private npcNear(objectId = 0, npcId = 0): void {
    this._objId = objectId;
    this._npcId = npcId;
    // Called without an object, this hides the button again.
    this.gatherBtn.visible = objectId > 0;
  }

  /** Who was sent there begins when he has arrived. */
  private arrived(objectId: number): void {
    this._objId = objectId;
    this.gather();
  }

  private gather(): void {
    const { model } = this;
    // A missing role counts as 0 hp and is turned away like a fallen one.
    if ((GameCenter.instance.getMyRole()?.property.get("hp")?.[0] ?? 0) <= 0) {
      SystemNoticeManager.instance.addNotice("角色复活中，无法采集", true);
      return;
    }
    // Whoever taps the button while aiming at something else, such as a player, gets the nearby
    // npc as target; an npc already selected is kept.
    if (PlayerModel.instance.selectTargetType !== NPCS) PlayerModel.instance.selectTarget(NPCS, this._npcId);
    NpcCtrl.instance.gather(this._objId);
    // The request has gone out by now; this merely adds a notice when a teammate or an opponent is
    // already at work there.
    const [isTaken, isOwn] = model.getisOccupyArea(model.areaId);
    if (!isTaken) return;
    const who = isOwn ? "队友" : "对手";
    SystemNoticeManager.instance.addNotice(`${who}在${model.getActionName(model.areaId)}中了`, true);
  }

  private gatherChanged(): void {
    const { isGathering, gatherMs } = NpcModel.instance;
    // Begins an empty bar when gathering starts; a time of 0 hides it when gathering ends.
    this.startAnimCDGather(0, isGathering ? gatherMs : 0);
  }

  /** Fills the bar from a share on within so many ms; without time it goes. */
  startAnimCDGather(progress: number, ms: number): void {
    const full = this.barBg.width;
    // Two tweens on the same width would pull against each other, so the former one stops first.
    this.filling?.stop();
    this.barBg.visible = this.bar.visible = ms > 0;
    // Shares above 1 are cut to a full bar. With a full width of 200, a share of 0.25 starts at 50
    // and still takes the whole ms for the other 150.
    this.bar.width = Math.min(1, progress) * full;
    if (ms > 0) this.filling = new Tween(this.bar, this.tweens).to({ width: full }, ms).start();
  }

  private patrol(): void {
    this.model.isPatrol = !this.model.isPatrol;
    // Switching off also drops the target, so the role isn't left bound to a stronghold or an
    // enemy. Switching on moves nothing yet; the next tick does.
    if (!this.model.isPatrol) PlayerModel.instance.selectTarget(MONSTERS, -1);
    GlobalData.dispatcher.event("JIZU_GAME_PATROL_CHANGE");
  }

  /** Goes on to the next stronghold whenever there is nothing left to do, also after a fall or a blow that held the role. */
  private patrolOn(): void {
    const { selectTargetType, selectTargetId } = PlayerModel.instance;
    const isFighting = selectTargetType === PLAYERS && selectTargetId > 0;
    // Each of these would be spoilt by a new goTo, which breaks off gathering and replaces the
    // target.
    const isBusy = NpcModel.instance.isGathering || this.isOnHisWay || isFighting;
    // Free and enemy strongholds both qualify. If the guild holds 3 and 4, the role goes to 5; if
    // it holds the whole list, next is undefined and the role stays.
    const next = PATROL.find((area) => !this.model.getAreaBelongInfo(area)[1]);
    if (!isBusy && next !== undefined) this.goTo(next);
  }

  /** Who steers himself no longer patrols. */
  private steered(): void {
    // patrol toggles, so without this check steering would switch a resting patrol on.
    if (this.model.isPatrol) this.patrol();
  }

  private get isOnHisWay(): boolean {
    // Without a role or its locomotor the answer is true, which keeps patrolOn and fightBack from
    // acting.
    return GameCenter.instance.getMyRole()?.getComponent(LocomotorComponent)?.running ?? true;
  }

  private fightBack(attackerId = 0): void {
    const player = PlayerModel.instance;
    // Strikes back only when standing idle, and doesn't select the attacker again on every further
    // blow.
    const isIdle = !this.isOnHisWay && !NpcModel.instance.isGathering && player.selectTargetId !== attackerId;
    if (attackerId > 0 && isIdle && GameCenter.instance.getRole(attackerId)?.isPlayer()) {
      player.selectTarget(PLAYERS, attackerId);
    }
  }

  // ---- skills

  private showSkills(): void {
    const { model } = this;
    const now = GlobalData.serverTime;
    // Before the guild has an effect running, the first configured one lends its icon to the
    // button.
    const buff = EffectCfg.instance.getCfgById(model.BuffId || (BlendCfg.instance.getIntParam(P.buffs[0])?.[0] ?? 0));
    const skill = SkillCfg.instance.getCfgById(model.skillIdBomb);
    this.skill1.skin = buff ? `resources/icon/effect/${buff.icon}.png` : "";
    this.skill2.skin = skill ? `resources/icon/skill/${skill.icon}.png` : "";
    // The time left of the guild's effect; without one it is negative, which showUse takes as not
    // running.
    const running = (model._buff[1] ?? 0) - now;
    const coolDown = PlayerModel.instance.getSkillCD(model.skillIdBomb);
    this.name1.text = `谋略${model.guildSkills > 0 ? `x${model.guildSkills}` : ""}`;
    this.name2.text = `灵力爆发${model.bursts > 0 ? `x${model.bursts}` : ""}`;
    showUse(this.use1, this.shadow1, running, model.guildSkills);
    showUse(this.use2, this.shadow2, coolDown, model.bursts);
    // Glows only when the cooldown is over and at least one burst is left.
    this.showNewUses(coolDown <= 0 && model.bursts > 0);
  }

  /** What has just been won flies to its button; a burst that can be used glows. */
  private showNewUses(canBurst: boolean): void {
    const { BuffId, bursts } = this.model;
    // Compared with the last values before they are overwritten below. Any new effect flies, but a
    // burst only when the count rises from none: 0 to 1 does, 1 to 2 doesn't.
    if (BuffId > 0 && BuffId !== this._countFamily) flyTo(this.jiazuSkill, GUILD_SKILL, this.skill1.skin);
    if (this._countPerson <= 0 && bursts > 0) flyTo(this.personSkill, OWN_SKILL, this.skill2.skin);
    this._countFamily = BuffId;
    this._countPerson = bursts;
    // The skills are redrawn at each tick, so the glow is touched only when it has to change.
    if (canBurst === (this.getEffect("burst") !== null)) return;
    if (canBurst)
      this.addEffect("burst", "activeCircle2", this.personSkill).pos(-16, -16).scale(GLOW_SCALE, GLOW_SCALE);
    else this.removeEffect("burst");
  }

  private chooseSkill(): void {
    if (this.model.guildSkills > 0) this.choiceBox.visible = !this.choiceBox.visible;
    else SystemNoticeManager.instance.addNotice("帮会怒气值不足", true);
  }

  private burst(): void {
    const { model } = this;
    const coolDown = PlayerModel.instance.getSkillCD(model.skillIdBomb);
    // The cooldown is checked before the count, so it is the reason given when both forbid the
    // burst. Rounded up, 1200 ms reads as 2 seconds.
    if (coolDown > 0) SystemNoticeManager.instance.addNotice(`技能CD中${Math.ceil(coolDown / 1000)}秒`, true);
    else if (model.bursts < 1) {
      // Tells how many defeats are still missing: with 5 needed and 3 gathered, 2.
      SystemNoticeManager.instance.addNotice(`还需战败${model._bombNeedNum - model._lingqi}次才能使用`, true);
    } else GameCenter.instance.getMyRole()?.publish("useSkill", 0, model.skillIdBombPure);
  }

  // ---- news

  private tagOf(player: string, guild: string): string {
    // Keeps what follows the first dot of a player's name, "12.Lin" giving "Lin", or the whole
    // name if it has no dot. Escaped here because the result goes into html.
    return `[S${this.model.getCrossId(guild)}]${escapeHtml(player.split(".")[1] ?? player)}`;
  }

  private onKill(): void {
    const kill = this.model._killData;
    // The event carries no data itself, so nothing is shown while the model holds no kill.
    if (!kill) return;
    const [isNews, killer, killerGuild, fallen, fallenGuild, streak] = kill;
    const own = PlayerModel.instance.roleName;
    const red = (text: string): string => `<span style="color:#ef432c">${text}</span>`;
    if (killer === own) {
      // Streaks 1 to 5 and then 10, 15 and so on get a picture; 7 gets none. A first kill is shown
      // only when marked as news.
      if (streak > 0 && (streak <= FEW || streak % FEW === 0) && (isNews || streak > 1)) this.showStreak(streak);
      this._show.push([KILL_ICON, `你击败了${red(this.tagOf(fallen, fallenGuild))}`]);
    }
    // Kills between other players leave no line.
    if (fallen === own) this._show.push([KILL_ICON, `${red(this.tagOf(killer, killerGuild))}击败了你`]);
  }

  private showStreak(streak: number): void {
    // Streaks above 5 share step 6, so 10 and 25 use the same picture and sound.
    const step = streak <= FEW ? streak : FEW + 1;
    this.killImg.skin = `jiazuliansai/img_jmls_jisha${step}.png`;
    this.killImg.visible = true;
    SoundCtrl.instance.playSoundByName(`liansai_${step}`);
    // Without this, the timer of an earlier streak would hide the new picture too soon.
    this.clearTimer(this, this.hideKill);
    this.timerOnce(SHOWN_MS, this, this.hideKill);
  }

  private hideKill(): void {
    this.killImg.visible = false;
  }

  /** Who has set off a burst of spirit, and whom it has struck, read how hard it was. */
  private onBurst([targetId, share, sourceId, isDead]: GameEvents["JIZU_GAME_BOMB_HURT"][0]): void {
    const { actorId } = PlayerModel.instance;
    // Bursts between other players are ignored.
    if (targetId !== actorId && sourceId !== actorId) return;
    // Whichever of the two isn't the player; if that role is no longer found, its name stays
    // empty.
    const other = GameCenter.instance.getRole(targetId === actorId ? sourceId : targetId)?.property.get("name") ?? "";
    const name = `<span style="color:#ef432c">${escapeHtml(other)}</span>`;
    // For a deadly hit the share of life lost is left out.
    const loss = isDead ? "倒地不起" : `损失${share}%生命`;
    this._show.push([
      BOMB_ICON,
      targetId === actorId ? `${name}的灵力爆发使你${loss}` : `你的灵力爆发使${name}${loss}`,
    ]);
  }

  private onCapture(): void {
    const capture = this.model._gatherData;
    if (!capture) return;
    // Captures in the listed areas get the large banner, others a line and a chat message. The
    // cast lets includes take any number.
    if ((AREAS as readonly number[]).includes(capture[1])) this.showCapture(capture);
    else this.tellCapture(capture);
  }

  /** Beside the strongholds something is taken in passing: a line says so, and one in the chat. */
  private tellCapture([kind, area, player, guild, score]: Capture): void {
    const isBox = kind === 1;
    const tag = this.tagOf(player, guild);
    const colour = guild === JiazuModel.instance.getJiazuName() ? "#4677f2" : "#ef432c";
    const what = isBox ? "开启宝箱" : "占领据点";
    // The tag is already escaped by tagOf and goes into the html as it is.
    this._show.push([NEWS_ICON, `<span style="color:${colour}">${tag}</span>${what},获得${score}积分`]);
    const place = this.model.getAreaName(area);
    // The two chat lines take the same three values in different orders.
    if (isBox) ChatModel.instance.buildSystemMsg(BOX_OPENED, [guild, tag, place]);
    else ChatModel.instance.buildSystemMsg(STRONGHOLD_TAKEN, [place, guild, tag]);
  }

  private showCapture([kind, area, player, guild]: Capture): void {
    const isOwn = guild === JiazuModel.instance.getJiazuName();
    const verb = kind === 1 ? "开启" : "占领";
    this.imgAreaBig.visible = area === LARGE_AREA;
    const name = BOX_AREAS.includes(area) && kind === 1 ? "宝箱" : this.model.getAreaName(area);
    // The large area is named by its own picture, so the text stays empty there.
    this.txtAreaName.text = area === LARGE_AREA ? "" : name;
    this.txtAreaActionName.text = verb;
    this.ownTex.text = isOwn ? "我方" : "敌方";
    const zone = `<span style="color:#2be45e">[S${this.model.getCrossId(guild)}]</span>`;
    // Unlike tagOf this shows the full name, any part before a dot included, so it is escaped
    // here.
    this.decTex.innerHTML = `${zone}<span style="color:#ffd592">${escapeHtml(player)}</span>成功${verb}`;
    this.centerBox.skin = `jiazuliansai/img_jmls_zhanling${isOwn ? 2 : 1}.png`;
    this.centerBox.visible = true;
    // A second capture within three seconds gets its full time.
    this.clearTimer(this, this.hideCapture);
    this.timerOnce(SHOWN_MS, this, this.hideCapture);
  }

  private hideCapture(): void {
    this.centerBox.visible = false;
    this.showTip();
  }

  showTreasureBox(area: number): void {
    // Repeated reports of the same area don't send the running banner back to its start.
    if (area === this._newtreasureAreaId) return;
    this._newtreasureAreaId = area;
    const tip = this.goTreasureRefreshTip;
    const name = `<span style="color:#6bda8a">[${this.model.getAreaName(area)}]</span>`;
    this.txtTreasureTip.innerHTML = `${name}出现积分宝箱，可前往采集！`;
    this.passing?.stop();
    // Starts just past the right edge and leaves on the left: in a view 720 wide, a 400 px tip
    // travels from 720 to -580.
    tip.x = this.width;
    tip.visible = true;
    const end = (): void => {
      // Once the banner has passed, the same area may be announced again.
      this._newtreasureAreaId = -1;
      tip.visible = false;
    };
    this.passing = new Tween(tip, this.tweens)
      .to({ x: -tip.width - 180 }, BANNER_MS)
      .onComplete(end)
      .start();
  }
}

function flyTo(button: Sprite, key: number, picture: string): void {
  // The button is registered as the target for this key before the animation looks for it by that
  // key.
  setFlyTarget(button, [key]);
  actionPreviewCtrl.instance.playFlyAnim(picture, key);
}

/**
 * Time left comes before the count: 4300 ms shows 5 seconds in green under the cover, even with
 * none left to use. At 0 ms, a count of 2 uncovers the icon and a count of 0 covers it with red
 * text.
 */
function showUse(text: { text: string; color: string }, cover: Image, restMs: number, count: number): void {
  const isOn = restMs > 0;
  cover.visible = isOn || count < 1;
  text.text = isOn ? `已开启${Math.ceil(restMs / 1000)}秒` : count > 0 ? "可使用" : "可使用x0";
  text.color = isOn || count > 0 ? "#2be45e" : "#ef432c";
}
