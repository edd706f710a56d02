/*
 * Runs a level on the server's clock. initRole makes the gun; setLvInfo then takes over the
 * level's units and moments and starts onUpdate, which brings units, leads the boss, shoots,
 * moves, collides and sweeps, in that order. Whatever is hit or picked is marked with isGone, and
 * sweep destroys it. Picked buffs add to sums, which later shots read. The boss's death or the end
 * of the time leads to showResultPnl, which stops the frames but leaves the river standing until
 * empty clears it.
 */
import type { RowOf } from "../../../content/table";
import type { ShootingUnit } from "../../../content/tables/shooting_detail";
import { SOUTH } from "../../base/animation/directions";
import { GlobalData } from "../../base/GlobalData";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { AvatarConst, ModelType, RUN } from "../../game/avatar/AvatarConst";
import { GameCenter } from "../../game/GameCenter";
import { CameraComponent } from "../../game/world/CameraComponent";
import { ModulesUtil } from "../common/ModulesUtil";
import { ShootingGameCfg } from "../config/ShootingGameCfg";
import { WindowManager } from "../core/WindowManager";
import { meets } from "./areas";
import { type BulletInfo, kinds } from "./BulletInfo";
import { ShootingBullet, shotPath } from "./ShootingBullet";
import { ShootingGameModel } from "./ShootingGameModel";
import type { ShootingGameView } from "./ShootingGameView";
import { ShootingGate } from "./ShootingGate";
import { ShootingGun } from "./ShootingGun";
import { ShootingTarget } from "./ShootingTarget";

const [PANEL, RESULT] = [1001, 902605];
const [LONG_FRAME, SECOND, PER_SECOND, COLLISION] = [1000, 1000, 10, 50];
const [SILENT_MS, BEAM, CRITICAL] = [3000, 120, 2];
const NEXT_PARTNER = 1;

interface Sums {
  attack: number;
  speed: number;
  range: number;
  crit: number;
  bullets: number;
}

/** What happens on the river, frame by frame. */
export class ShootingGameScene {
  static getInstance(): ShootingGameScene {
    return ModulesUtil.getInstance(ShootingGameScene);
  }

  private gun: ShootingGun | null = null;
  private cfgLv: RowOf<"shooting_level"> | null = null;
  /**
   * Bonuses on top of a shot's own figures: speed is in per cent, crit is a chance out of 100, and
   * bullets counts extra shots per volley.
   */
  private readonly sums: Sums = { attack: 0, speed: 0, range: 0, crit: 0, bullets: 0 };
  private waiting: ShootingUnit[] = [];
  private warnings: number[] = [];
  private bossReady = 0;
  private bossStrike = 0;
  private monsters: ShootingTarget[] = [];
  private buffs: ShootingTarget[] = [];
  private bullets: ShootingBullet[] = [];
  private sequence = 1;
  private groupTime = 0;
  private group = 0;
  /**
   * Groups count from 0, so -1 matches none of them.
   */
  private lastPicked = -1;
  private isStarted = false;
  private isShooting = false;
  private isPaused = false;
  private isHidden = false;
  private startTime = 0;
  private pausedMs = 0;
  private lastFrame = 0;
  private silentUntil = 0;
  private boss: ShootingTarget | null = null;

  get panel(): ShootingGameView | null {
    return WindowManager.instance.getPanelById(PANEL) as ShootingGameView | null;
  }

  setListeners(value: boolean): void {
    const { dispatcher } = GlobalData;
    const change = value ? "on" : "off";
    dispatcher[change]("shooting_gamestart", this, this.gameStart);
    dispatcher[change]("shooting_gameend", this, this.gameEnd);
    dispatcher[change]("shooting_bossSkill", this, this.bossSkill);
    Stage.instance[change]("visibilitychange", this, this.visibilityChanged);
  }

  initRole(): void {
    const role = GameCenter.instance.getMyRole();
    if (!role) return;
    this.gun = new ShootingGun(role);
    this.gun.init();
    // Puts the gun in the middle of the river.
    this.gun.onJoyStick(0.5);
  }

  get hasGun(): boolean {
    return this.gun?.isDrawn ?? false;
  }

  /** Of whoever comes down the river, and of all shots. */
  picturesOf({ units }: RowOf<"shooting_detail">): readonly string[] {
    const { TypeMonster, TypeMonsterMove } = ShootingTarget;
    const monsters = units.flatMap(([, kind, , id]) => (kind === TypeMonster || kind === TypeMonsterMove ? id : []));
    return [
      ...monsters.map((id) => {
        const { monster = 0 } = ShootingGameCfg.instance.getAvatarCfg(id) ?? {};
        return AvatarConst.getAvatarPath(monster, ModelType.monster) + AvatarConst.getFileName(RUN, SOUTH);
      }),
      ...Object.values(kinds).map(({ res }) => `${shotPath(res)}${SOUTH}.atlas`),
    ];
  }

  setLvInfo(cfgLv: RowOf<"shooting_level">, detail: RowOf<"shooting_detail">): void {
    // Ends a run still going and unhooks its listeners before they are hooked again below, so
    // neither frames nor events are handled twice.
    this.empty();
    this.cfgLv = cfgLv;
    this.waiting = [...detail.units];
    this.warnings = [...detail.warnings];
    this.bossReady = detail.bossReady;
    this.bossStrike = detail.bossStrike;
    this.startTime = this.lastFrame = GlobalData.serverTime;
    this.pausedMs = 0;
    this.isStarted = true;
    this.gun?.show();
    this.panel?.tell("出发！", true);
    this.setListeners(true);
    timer.eachFrame(this, this.onUpdate);
  }

  get pause(): boolean {
    return this.isPaused;
  }

  set pause(value: boolean) {
    this.isPaused = value;
  }

  /** Steers: 0 is the left end of the river, 1 the right one. */
  steer(offset: number): void {
    if (!this.isPaused) this.gun?.onJoyStick(Math.max(0, Math.min(1, offset)));
  }

  /** ms of play. */
  get elapsed(): number {
    // A start at 10000, a last frame at 25000 and 3000 paused make 12000. It rests on the last
    // frame, not on the present moment, so the steps of one frame work with the same time.
    return this.lastFrame - this.startTime - this.pausedMs;
  }

  // ---- each frame

  onUpdate(): void {
    if (!this.isStarted || !this.cfgLv) return;
    const now = GlobalData.serverTime;
    const gap = now - this.lastFrame;
    // Who looks at something else loses no time.
    const isPaused = this.isPaused || this.isHidden;
    // The whole gap counts as pause, so elapsed stands still: a frame of 1500 ms brings no unit
    // nearer. lastFrame moves on even while paused, or the same gap would be added again next
    // time.
    if (isPaused || gap > LONG_FRAME) this.pausedMs += gap;
    this.lastFrame = now;
    if (isPaused) return;
    if (this.elapsed > this.cfgLv.duration) {
      this.showResultPnl(false);
      return;
    }
    this.panel?.showState(this.cfgLv.duration - this.elapsed, ShootingGameModel.instance.getScore());
    // Units come before the boss is led, so a boss due in this very frame is already known when
    // his sign or strike falls due.
    this.bringUnits();
    this.leadBoss();
    if (this.isShooting && timer.now >= this.silentUntil) this.shoot();
    this.move(GameCenter.instance.getDeltaTime() / SECOND);
    if (this.isStarted) this.collide();
    // Runs even if a collision has just ended the level, so what was hit still leaves the screen.
    this.sweep();
  }

  private bringUnits(): void {
    const due = this.waiting.filter(([time]) => time <= this.elapsed);
    if (due.length === 0) return;
    // Taken off the list before they are added, so each entry comes once.
    this.waiting = this.waiting.filter((unit) => !due.includes(unit));
    for (const unit of due) this.addUnit(unit);
  }

  private leadBoss(): void {
    const { elapsed } = this;
    // 0 stands for no such moment; going back to 0 afterwards makes the sign, and below it the
    // strike, happen once.
    if (this.bossReady > 0 && elapsed >= this.bossReady) {
      if (this.boss?.figure) this.boss.effect.playWarningEffect(this.boss.figure);
      else console.error("shootingGame,_bossUnit is null ", this.bossReady);
      this.bossReady = 0;
    }
    if (this.bossStrike > 0 && elapsed >= this.bossStrike) {
      // Reaches bossSkill through the listener that setListeners hooks.
      if (this.boss) GlobalData.dispatcher.event("shooting_bossSkill");
      else console.error("shootingGame,_bossUnit is null ", this.bossStrike);
      this.bossStrike = 0;
    }
    if (!this.warnings.some((time) => time <= elapsed)) return;
    this.warnings = this.warnings.filter((time) => time > elapsed);
    this.panel?.setBossWarniningVisible(true);
  }

  private shoot(): void {
    const { gun, sums } = this;
    for (const slot of gun?.bulletList ?? []) {
      // A speed bonus of 30 turns an interval of 260 ms into 260 / 1.3 = 200 ms. Each slot keeps
      // its own time, so different kinds of shots fire at their own pace.
      if (timer.now - slot.lastShootTime < slot.inerval / (1 + sums.speed / 100)) continue;
      slot.lastShootTime = timer.now;
      const total = 1 + sums.bullets;
      for (let i = 0; i < total; i++) this.addBullet(slot, i, total);
      this.sequence++;
    }
  }

  private addBullet(slot: BulletInfo, index: number, total: number): void {
    const area = this.gun?.boundingArea;
    if (!area) return;
    const [x, y] = slot.offset;
    // Starts at the middle of the gun's lower edge; the offset's y counts upwards and is therefore
    // subtracted. Each shot needs an object of its own, because the bullet keeps it and moves it.
    const from = { x: area.x + area.width / 2 + x, y: area.y + area.height - y };
    this.bullets.push(new ShootingBullet(slot, from, index, total, this.sums.range));
  }

  private move(seconds: number): void {
    for (const thing of [...this.bullets, ...this.monsters, ...this.buffs]) if (!thing.isGone) thing.move(seconds);
  }

  private collide(): void {
    const area = this.gun?.boundingArea;
    if (!area) return;
    for (const monster of this.monsters) {
      if (monster.isGone) continue;
      // The gun is asked first: a monster that has reached it is gone, and shots that meet it in
      // the same frame are neither spent nor rewarded.
      if (meets(monster.boundingArea, area)) this.onMonsterHitRole(monster);
      for (const bullet of this.bullets) {
        // Both marks are read anew for each pair, since a hit in this loop changes them; one shot
        // strikes one monster at most.
        if (monster.isGone || bullet.isGone || !meets(bullet.boundingArea, monster.boundingArea)) continue;
        this.onMonsterHitBullet(monster, bullet);
      }
    }
    for (const buff of this.buffs) {
      if (buff.isGone || !meets(buff.boundingArea, area)) continue;
      // A gate handles the passing itself, while a buff counts only if its group isn't the one
      // picked last.
      if (buff instanceof ShootingGate) buff.pass();
      else if (buff.group !== this.lastPicked) this.onBuffHitRole(buff);
    }
  }

  /** What has gone, or has passed the gun, leaves the river. */
  private sweep(): void {
    // A unit leaves once its upper edge is more than 300 below the player's starting place.
    const bottom = ShootingGameModel.instance.getCenterY() + 300;
    const keep = <T extends { readonly isGone: boolean; destroy(): void }>(list: readonly T[]): T[] =>
      list.filter((thing) => {
        // During play things are destroyed here alone; since they drop out of the list in the same
        // pass, destroy isn't called twice.
        if (thing.isGone) thing.destroy();
        return !thing.isGone;
      });
    for (const unit of [...this.monsters, ...this.buffs]) if (unit.boundingArea.y > bottom) unit.isGone = true;
    this.bullets = keep(this.bullets);
    this.monsters = keep(this.monsters);
    this.buffs = keep(this.buffs);
  }

  // ---- who comes

  addUnit(info: ShootingUnit): void {
    const [time, kind, , , [x, y]] = info;
    const { TypeGateStart, TypeMonster, TypeMonsterMove } = ShootingTarget;
    const top = GameCenter.instance.world.getComponent(CameraComponent)?.toWorld(0, 0).y ?? 0;
    // Table places are relative, x to the player's starting place and y to the top of the view, so
    // a negative y begins above the screen.
    const place = { x: ShootingGameModel.instance.getCenterX() + x, y: top + y };
    const unit =
      kind === TypeGateStart
        ? new ShootingGate(this.sequence, info, place)
        : new ShootingTarget(this.sequence, info, place);
    unit.show();
    if (kind === TypeMonster || kind === TypeMonsterMove) {
      this.monsters.push(unit);
      if (unit.isBoss) this.boss = unit;
      return;
    }
    // Buffs of the same time form one choice: times 4000, 4000 and 9000 give groups 1, 1 and 2. A
    // buff at time 0 stays in group 0, because groupTime starts there.
    if (unit.isBuff() && time !== this.groupTime) {
      this.groupTime = time;
      this.group++;
    }
    unit.group = this.group;
    this.buffs.push(unit);
  }

  // ---- what meets

  private onMonsterHitRole(monster: ShootingTarget): void {
    // The monster goes without giving its score, and the player loses 50, though addScore stops at
    // 0.
    monster.isGone = true;
    ShootingGameModel.instance.addScore(-COLLISION);
    GameCenter.instance.world.publish("shakeCamera", true, 8, [300, 80]);
    this.panel?.tell(`-${COLLISION}分`, false);
  }

  private onMonsterHitBullet(monster: ShootingTarget, bullet: ShootingBullet): void {
    bullet.isGone = true;
    const { attack, crit } = this.sums;
    // A shot of 10 with an attack bonus of 5 does 15, or 30 when critical. At crit 0 the test
    // never holds, from 100 on it always does.
    const factor = Math.random() * 100 < crit ? CRITICAL : 1;
    if (!monster.hurt((bullet.slot.kind.attack + attack) * factor)) return;
    monster.isGone = true;
    ShootingGameModel.instance.addScore(monster.row?.score ?? 0);
    // Comes after the boss's own score is added, since gameEnd opens the result and the total must
    // be complete by then.
    if (monster === this.boss) GlobalData.dispatcher.event("shooting_gameend");
  }

  private onBuffHitRole(buff: ShootingTarget): void {
    const [, , , id] = buff.info;
    this.lastPicked = buff.group;
    // The picked buff belongs to the group too, so it goes together with those not chosen.
    for (const other of this.buffs) if (other.group === buff.group) other.isGone = true;
    this.onNewBuff(id);
  }

  onNewBuff(id: number): void {
    const row = ShootingGameModel.instance.buffOf(id);
    if (!row) return;
    for (const name of ["attack", "speed", "range", "crit", "bullets"] as const) {
      // A row can also take away: a bonus of 10 less 25 ends at 0, so shots never fall below their
      // own figures.
      this.sums[name] = Math.max(0, this.sums[name] + row[name]);
    }
    if (row.bullet > 0) for (const slot of this.gun?.bulletList ?? []) slot.bullet = row.bullet;
    if (row.assist === NEXT_PARTNER) this.gun?.activeBullet();
    this.panel?.tell(row.name, !row.name.includes("-"));
  }

  // ---- begin, blows, end

  private gameStart(): void {
    // Until this event units already come down the river, but the gun holds its fire.
    this.isShooting = true;
  }

  /** He strikes straight down: a gun below him falls silent for a while. */
  private bossSkill(): void {
    const [boss, gun] = [this.boss?.boundingArea, this.gun?.boundingArea];
    if (!boss || !gun) return;
    const middle = boss.x + boss.width / 2;
    this.panel?.showBeam(middle - BEAM, 2 * BEAM);
    // With the boss's middle at 300 the beam covers 180 to 420: a gun that starts at 430 is
    // spared, one that just touches 420 is hit.
    if (gun.x > middle + BEAM || gun.x + gun.width < middle - BEAM) return;
    this.silentUntil = timer.now + SILENT_MS;
    this.panel?.tell("炮膛受潮，暂时哑火！", false);
  }

  private gameEnd(): void {
    const left = this.cfgLv ? this.cfgLv.duration - this.elapsed : 0;
    // Full seconds count: 12700 ms left give 12 * 10 = 120 points. They must be added before the
    // result opens and reads the score.
    ShootingGameModel.instance.addScore(Math.max(0, Math.floor(left / SECOND)) * PER_SECOND);
    this.showResultPnl(true);
  }

  private showResultPnl(isWin: boolean): void {
    // The first ending wins: stop clears isStarted, so a later call opens no second result.
    if (!this.isStarted) return;
    this.stop();
    WindowManager.instance.openDialog(RESULT, [isWin]);
  }

  private visibilityChanged(onScreen: boolean): void {
    // Kept apart from isPaused, so coming back to the page doesn't lift a pause set through the
    // setter.
    this.isHidden = !onScreen;
  }

  private stop(): void {
    this.isStarted = this.isShooting = false;
    timer.clear(this, this.onUpdate);
    this.setListeners(false);
  }

  private empty(): void {
    this.stop();
    // Destroyed here and not in stop, so the river stays as it was behind the result. The bonuses
    // below go too, and the next run starts without them.
    for (const thing of [...this.bullets, ...this.monsters, ...this.buffs]) thing.destroy();
    this.bullets = [];
    this.monsters = [];
    this.buffs = [];
    this.waiting = [];
    this.boss = null;
    this.isHidden = false;
    this.sequence = 1;
    this.groupTime = this.group = this.silentUntil = 0;
    this.lastPicked = -1;
    Object.assign(this.sums, { attack: 0, speed: 0, range: 0, crit: 0, bullets: 0 });
  }

  dispose(): void {
    this.empty();
    this.gun?.dispose();
    // Until initRole makes a new gun, hasGun is false and steering does nothing.
    this.gun = null;
  }
}
