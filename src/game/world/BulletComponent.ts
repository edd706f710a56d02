/*
 * Launches bullets, flies them by tweens and hurts those they reach. A shot goes from
 * launchBullet, which settles start, target and number, to launchBulletByPos, which makes the
 * Bullet and starts its tween; the steps of the tween call fly, its end calls arrive. A flying
 * bullet with hit_check 0 hurts its target on arrival, while the others are watched by
 * PhysicsComponent and do harm through hitData. The map of bullets holds those under way, and
 * removeBulletEffect takes them out of it.
 */
import { timer } from "../../engine/time/Timer";
import { ParticlePool2D } from "../../modules/effect2d/ParticlePool2D";
import { zombieFacts } from "../../modules/mini_game_unit2/facts";
import { PlayerModel } from "../../modules/player/PlayerModel";
import type { Entity } from "../entity/Entity";
import { EntityComponent } from "../entity/EntityComponent";
import { GameCenter } from "../GameCenter";
import { Bullet } from "./Bullet";
import { LayerComponent } from "./LayerComponent";
import { PhysicsComponent } from "./PhysicsComponent";

const FOLDER = "resources/effect/shooting_game/bullet/";
/**
 * Degrees between the bullets of a fan when the skill gives no angle above 0.
 */
const USUAL_STEP = 30;
const SHORTEST_FLIGHT_MS = 500;
const END_CHECK_MS = 500;
const MUZZLE = 120;
const FLIES = 2;
const STAYS = 3;

interface Point {
  readonly x: number;
  readonly y: number;
}

/** The bullets of the shooting game: their flight, their hits and their end. Places have a y that runs up. */
export class BulletComponent extends EntityComponent {
  private readonly layers: LayerComponent | undefined;
  private readonly bullets = new Map<number, Bullet>();

  constructor(owner: Entity) {
    super(owner);
    this.layers = owner.getComponent(LayerComponent);
  }

  override setup(): void {
    this.owner.on("launchBullet", this, this.launchBullet);
    this.owner.on("hitData", this, this.onHitData);
    this.owner.on("leaveScene", this, this.leaveScene);
  }

  override update(): void {
    for (const bullet of this.bullets.values()) {
      const { endCheckStart } = bullet;
      // Ends a bullet that has waited END_CHECK_MS at its goal without a hit. A Map allows the
      // entry being visited to be deleted during the walk.
      if (endCheckStart > 0 && timer.now - endCheckStart >= END_CHECK_MS) this.removeBulletEffect(bullet.id);
    }
  }

  launchBullet(
    attackerId: number,
    targetId: number,
    skillId: number,
    skillSN: number,
    start: Point | null = null,
    isUp = true,
    isDelayed = false,
  ): void {
    const from = start ?? this.getStartPosByAtkRole(attackerId, skillId);
    const skill = zombieFacts.skill(skillId);
    const missile = skill && zombieFacts.missile(skill.missile);
    if (!missile || !from) return;
    if (missile.delay_time > 0 && !isDelayed) {
      // Hands on the start as it was given, not the place worked out above: without a given start
      // the bullet leaves from where the attacker stands after the delay. The last argument keeps
      // the second call from waiting again.
      const again = (): void => this.launchBullet(attackerId, targetId, skillId, skillSN, start, isUp, true);
      timer.after(missile.delay_time, again, again);
      return;
    }
    // Who has left the scene meanwhile can't be shot at.
    const target = GameCenter.instance.getRole(targetId)?.property.get("transform");
    if (!target) return;
    const count = zombieFacts.bulletNumber(skillId, attackerId);
    if (count <= 1) {
      const bullet = this.launchBulletByPos(attackerId, skillId, skillSN, target, from);
      // Only a single bullet gets a targetID. Those of a fan keep 0, so with hit_check 0 they hurt
      // nobody on arrival.
      if (bullet) bullet.targetID = targetId;
      return;
    }
    const step = skill.bullet_angle > 0 ? skill.bullet_angle : USUAL_STEP;
    const distance = Math.hypot(target.x - from.x, target.y - from.y);
    const heading = Math.atan2(target.y - from.y, target.x - from.x);
    for (let i = 0; i < count; i++) {
      // Three bullets with a step of 30 get -45, -15 and 15 degrees from the heading. Their aims
      // are laid off from the target, not from the start, so the bullets fly on past its distance.
      const angle = heading + ((i - count / 2) * step * Math.PI) / 180;
      const aim = { x: target.x + Math.cos(angle) * distance, y: target.y + Math.sin(angle) * distance };
      this.launchBulletByPos(attackerId, skillId, skillSN, aim, from);
    }
  }

  launchBulletByPos(
    attackerId: number,
    skillId: number,
    skillSN: number,
    aim: Point,
    start: Point | null = null,
  ): Bullet | null {
    const missile = zombieFacts.missile(zombieFacts.skill(skillId)?.missile ?? 0);
    const from = start ?? this.getStartPosByAtkRole(attackerId, skillId);
    // Null tells the caller that nothing was launched: no missile, no start, or a path_type other
    // than these two.
    if (!missile || !from || (missile.path_type !== FLIES && missile.path_type !== STAYS)) return null;
    const sprite = ParticlePool2D.instance.loadParticle(`${FOLDER}${missile.res}/std/std_`, true);
    const place = missile.path_type === STAYS ? { x: aim.x - 1, y: aim.y - 1 } : from;
    const bullet = new Bullet(sprite, missile, attackerId, skillId, skillSN, timer.now, place);
    this.layers?.foregroundLayer.addChild(sprite);
    this.bullets.set(bullet.id, bullet);
    if (missile.hit_check !== 0) this.owner.getComponent(PhysicsComponent)?.watch(bullet);
    bullet.tween.onUpdate(() => this.fly(bullet)).onComplete(() => this.arrive(bullet));
    if (missile.path_type === FLIES) {
      // The constructor of Bullet shows it before it has moved, which turns nothing; without this
      // the first picture would lack its direction.
      if (missile.rotate_type === 1) this.setEffectRotate(bullet, from, aim);
      const ms = (Math.hypot(aim.x - from.x, aim.y - from.y) / missile.fly_speed) * 1000;
      // Short ways are slowed down: 80 pixels at speed 320 would take 250 ms, but take 500.
      bullet.tween.to({ x: aim.x, y: aim.y }, Math.max(SHORTEST_FLIGHT_MS, ms)).start();
    } else {
      // A bullet that stays has no way to go; the tween serves as its clock and calls arrive after
      // live_time.
      bullet.tween.to({ alpha: 1 }, missile.live_time).start();
    }
    return bullet;
  }

  getStartPosByAtkRole(attackerId: number, skillId: number): Point | null {
    const role = GameCenter.instance.getRole(attackerId);
    const place = role?.property.get("transform");
    const missile = zombieFacts.missile(zombieFacts.skill(skillId)?.missile ?? 0);
    if (!place || !missile) return null;
    const side = role?.property.get("avatar")?.isFlipX ? -1 : 1;
    // A flipped attacker mirrors the offset: at x 300 with offset_x 50 the bullet starts at 250
    // instead of 350.
    return { x: place.x + side * missile.offset_x, y: place.y + MUZZLE + missile.offset_y };
  }

  setEffectRotate(bullet: Bullet, from: Point, to: Point): void {
    bullet.setBulletRotate(from, to);
  }

  /** The own role hurts everybody but players; all others hurt only the own role. */
  checkSendHit(attackerId: number, targetId: number): boolean {
    const target = GameCenter.instance.getRole(targetId);
    // The target may have left or died while the bullet flew.
    if (!target || target.isDeath()) return false;
    const { actorId } = PlayerModel.instance;
    return attackerId === actorId ? !target.isPlayer() : targetId === actorId;
  }

  sendHitTarget(attackerId: number, targetId: number, skillId: number): void {
    zombieFacts.addHurt(targetId, attackerId, skillId);
  }

  onHitData(bulletId: number, roleIds: readonly number[]): void {
    const bullet = this.bullets.get(bulletId);
    if (!bullet) {
      console.log("onHitData p is null");
      return;
    }
    // Stops the countdown at the goal, so that update doesn't end a bullet that flies on.
    bullet.endCheckStart = 0;
    for (const roleId of roleIds) this.sendHitTarget(bullet.attackerId, roleId, bullet.skillID);
    const { penetrate, live_time, fly_speed } = bullet.missile;
    const left = live_time - (timer.now - bullet.startTime);
    // Flying on takes a missile that penetrates, some life left and a tween still running; a
    // bullet already at its goal ends with its hit.
    if (penetrate === 0 || live_time <= 0 || left <= 0 || !bullet.tween.isPlaying) {
      this.removeBulletEffect(bulletId);
      return;
    }
    const [dx, dy] = [bullet.x - bullet.previous.x, bullet.y - bullet.previous.y];
    // Counts how many steps like the last one fit into the remaining life. With 2000 ms left at
    // speed 320 that is 640 pixels, or 100 steps of 6.4, so direction and speed stay as they were.
    // The 1 avoids a division by zero when the bullet hasn't moved.
    const distance = ((left / 1000) * fly_speed) / (Math.hypot(dx, dy) || 1);
    bullet.tween.to({ x: bullet.x + dx * distance, y: bullet.y + dy * distance }, left).start();
  }

  removeBulletEffect(id: number): void {
    const bullet = this.bullets.get(id);
    // Comes before the pool takes the sprite back: the id is read from that sprite, and a running
    // tween would go on moving it.
    if (bullet) this.forget(bullet);
    ParticlePool2D.instance.removeByEffGUID(id);
  }

  private fly(bullet: Bullet): void {
    if (bullet.isOver(timer.now)) this.removeBulletEffect(bullet.id);
    else bullet.show();
  }

  private arrive(bullet: Bullet): void {
    const { missile, id, attackerId, targetID, skillID } = bullet;
    this.owner.getComponent(PhysicsComponent)?.test(bullet);
    // The test just made can end in onHitData, which may have removed the bullet already.
    if (!this.bullets.has(id)) return;
    if (missile.path_type !== STAYS && !bullet.isOver(timer.now) && missile.hit_check === 1) {
      // From now on isTested holds for this bullet, which waits at its goal until something
      // touches it or update ends it.
      bullet.endCheckStart = timer.now;
      return;
    }
    const isHit = missile.path_type === FLIES && missile.hit_check === 0 && !bullet.isOver(timer.now);
    this.removeBulletEffect(id);
    if (isHit && this.checkSendHit(attackerId, targetID)) this.sendHitTarget(attackerId, targetID, skillID);
  }

  private leaveScene(): void {
    for (const { id } of [...this.bullets.values()]) this.removeBulletEffect(id);
  }

  private forget(bullet: Bullet): void {
    bullet.tween.stop();
    this.bullets.delete(bullet.id);
    this.owner.getComponent(PhysicsComponent)?.forget(bullet);
  }
}
