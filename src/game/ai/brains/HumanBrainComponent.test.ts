/*
 * Puts a role with its brain into a small sketched world and judges it by what comes out: whom it
 * casts at, where it stands and which action it names. The function enter builds the world and
 * records the casts; then time is moved on, either by a fixed span or until a condition holds. The
 * role and the list of casts are shared variables, so each test has to enter before it reads them.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import {
  addMonster,
  addNpc,
  addPlayer,
  cellOf,
  enterWorld,
  leaveWorld,
  OWN_ID,
  passUntil,
  type Sketch,
} from "../../../../test/world";
import { GlobalData } from "../../../base/GlobalData";
import { timer } from "../../../engine/time/Timer";
import { bossDungeonFacts } from "../../../modules/bossDungeon/facts";
import { dungeonFacts } from "../../../modules/dungeon/facts";
import { Joystick } from "../../../modules/joystick/Joystick";
import { PlayerModel } from "../../../modules/player/PlayerModel";
import { snakeFacts } from "../../../modules/snake/facts";
import { storyFacts } from "../../../modules/story/facts";
import { TaskModel } from "../../../modules/task/TaskModel";
import type { Role } from "../../entity/Role";
import { RoleComponent } from "../../entity/RoleComponent";
import { GameCenter } from "../../GameCenter";
import { CombatComponent } from "../../roles/CombatComponent";
import { enterRole } from "../../roles/enterRole";
import { LocomotorComponent } from "../../roles/LocomotorComponent";
import { CONTROLLED, DEAD, IDLE } from "../../roles/status";
import { GuideArrowCtrl } from "../../scene/GuideArrowCtrl";
import { HumanBrainComponent } from "./HumanBrainComponent";

const BOSSES = 12;
let own: Role;
let casts: number[];

async function enter(at: readonly [number, number], sketch?: Sketch): Promise<void> {
  own = await enterWorld(at, sketch);
  // The listener looks up casts at each skill, so a test may put in an empty array and count from
  // there.
  own.on("useSkill", null, (target: number) => casts.push(target));
}

const target = (): number | undefined => own.getComponent(CombatComponent)?.target?.id;
/**
 * The text is cut at the first colon, which leaves the bare name of the action, such as
 * DeathAction.
 */
const doing = (): string | undefined => own.getComponent(HumanBrainComponent)?.getStateStr().split(":")[0];

beforeEach(() => {
  casts = [];
});
afterEach(() => {
  // The world is left while the spies still stand; only afterwards do the models and facts get
  // their own functions back.
  leaveWorld();
  vi.restoreAllMocks();
});

it("finds the nearest monster, walks round the wall to it and casts", async () => {
  await enter([10, 10], { walls: [[15, 0, 2, 20]] });
  const skills: unknown[] = [];
  own.on("useSkill", null, (_: number, skill: number) => skills.push(skill));
  // The farther monster is added first, 25 columns away against 12, so the order of adding can't
  // explain the choice of 8.
  addMonster(7, [35, 10]);
  addMonster(8, [22, 10]);
  passUntil(() => casts.length > 1);
  expect([casts, skills]).toEqual([
    [8, 8],
    [1010, 9001],
  ]);
  // Monster 8 stands at column 22, so a column above 16 shows that the role is on its side of the
  // wall.
  expect(cellOf(own)[0]).toBeGreaterThan(16);
});

it("lies still while dead or held, leaves the lead to the player's finger, and goes on afterwards", async () => {
  await enter([10, 10]);
  addMonster(8, [14, 10]);
  const castsIn = (ms: number): number => {
    casts = [];
    timer.advance(ms);
    return casts.length;
  };
  expect(castsIn(1900)).toBe(4);
  own.property.set("died", true);
  own.property.set("status", DEAD);
  expect([castsIn(1900), doing()]).toEqual([0, "DeathAction"]);
  own.property.set("died", false);
  own.property.set("status", IDLE);
  expect(castsIn(1900)).toBeGreaterThan(1);
  own.property.set("actorState", CONTROLLED);
  expect([castsIn(1900), doing()]).toEqual([0, "AbnormalAction"]);
  own.property.set("actorState", 0);
  expect(castsIn(1900)).toBeGreaterThan(1);
  vi.spyOn(Joystick.instance, "isMoving").mockReturnValue(true);
  const mover = own.getComponent(LocomotorComponent);
  mover?.moveByJoystick(1, 0);
  // The monster is still near, yet nothing is cast; the walk begun by the joystick goes on and
  // carries the role past column 17.
  expect([castsIn(1000), cellOf(own)[0] > 17]).toEqual([0, true]);
  vi.spyOn(Joystick.instance, "isMoving").mockReturnValue(false);
  mover?.stop();
  expect(castsIn(1900)).toBeGreaterThan(1);
});

it("listens while the player is told a story, and hunts afterwards", async () => {
  await enter([10, 10]);
  addMonster(8, [14, 10]);
  storyFacts.hearsStory = true;
  // A role that is free to fight casts several times in 3000 ms, so an empty list can't come from
  // too short a wait.
  timer.advance(3000);
  expect(casts).toEqual([]);
  storyFacts.hearsStory = false;
  passUntil(() => casts.length > 0);
});

it("lies still when it comes into the scene dead", async () => {
  await enter([10, 10]);
  // The role from enterWorld came in alive. It is replaced by a fresh one that has died and status
  // set before enterRole, so its components meet a dead role from the start.
  GameCenter.instance.leaveRole(OWN_ID);
  const role = GameCenter.instance.createRole(OWN_ID, 4);
  role.property.set("pos", { x: 10, y: 10 });
  role.property.set("died", true);
  role.property.set("status", DEAD);
  enterRole(OWN_ID);
  // Ten columns away, the monster gives a living role a reason to walk, so staying at the start
  // means something.
  addMonster(8, [20, 10]);
  timer.advance(1000);
  expect(cellOf(role)).toEqual([10, 10]);
});

it("goes after what the player has chosen", async () => {
  await enter([10, 10], {
    spawns: [[3, 40, 40]],
    tables: {
      npc: [{ id: 50, distance: 300 }],
      monster_res: [{ id: 3, reach: 120 }],
    },
  });
  // Area 3 is the spawn at 40,40 in the sketch, which is where the role has to turn up later.
  vi.spyOn(snakeFacts, "huntingArea").mockReturnValue(3);
  addMonster(8, [14, 10]);
  addPlayer(20, [12, 12]);
  addPlayer(21, [50, 10]);
  const npc = addNpc(30, [10, 30], 50);
  const triggered = vi.fn();
  npc.on("trigger", null, triggered);
  const player = PlayerModel.instance;
  player.pkMode = 1;
  const choose = (kind: number, id: number): void => {
    player.selectTarget(kind, id);
    casts = [];
  };

  // The kinds are 1 for monsters, 2 for players and 3 for NPCs; the id -1 leaves open which one.
  choose(2, -1);
  passUntil(() => casts.length > 0);
  choose(2, 21);
  passUntil(() => casts.includes(21));
  choose(3, 50);
  passUntil(() => triggered.mock.calls.length > 0);
  // The table allows 300, but reachOf caps it: min(300, 100) = 100. So the role must come past row
  // 25 before it triggers the NPC at row 30.
  expect(cellOf(own)[1]).toBeGreaterThan(25);
  // Nothing follows, so the role hunts again after a moment.
  expect(casts).toEqual([]);
  passUntil(() => casts.includes(8));
  expect(triggered).toHaveBeenCalledOnce();
  // No monster of that kind is in sight: the role goes to where they live.
  choose(1, 3);
  passUntil(() => `${cellOf(own)}` === "40,40");
  // Monster 9 is nearer but not of kind 3, so a cast at 10 alone shows that the kind is heeded.
  addMonster(9, [43, 43]);
  addMonster(10, [52, 52], { occ: 3 });
  passUntil(() => casts.length > 0);
  expect(casts).toEqual([10]);
});

it("hunts again when something has kept it from an NPC", async () => {
  await enter([10, 10], { tables: { npc: [{ id: 50, distance: 300 }] } });
  addMonster(8, [14, 10]);
  addNpc(30, [10, 40], 50);
  PlayerModel.instance.selectTarget(3, 50);
  timer.advance(300);
  own.property.set("actorState", CONTROLLED);
  // The hold of 1000 ms outlasts the 500 ms after which an interrupted NPC is given up, so the
  // choice is gone before the role is free.
  timer.advance(1000);
  own.property.set("actorState", 0);
  // Emptied only now, so that a cast from before the interruption can't satisfy the wait.
  casts = [];
  passUntil(() => casts.includes(8));
});

it("sets out for an NPC that is chosen while it gives up another one that isn't there", async () => {
  await enter([10, 10], { tables: { npc: [{ id: 50, distance: 300 }] } });
  const triggered = vi.fn();
  addNpc(30, [10, 20], 50).on("trigger", null, triggered);
  // Both fall into one frame.
  timer.after(520, own, () => PlayerModel.instance.selectTarget(3, 50));
  // Nobody here has the occ 51, so the action refuses to start and a giving-up for 51 is due 500
  // ms later. It must not undo the choice of 50 made at about the same moment.
  PlayerModel.instance.selectTarget(3, 51);
  passUntil(() => triggered.mock.calls.length > 0);
});

it("fights the living boss first and strikes back at players in between", async () => {
  await enter([5, 5], { scene: { type: BOSSES } });
  let alive = 2;
  // The default is read at each call: without an id the mock names the living boss, with one it
  // confirms that id or gives -1. Setting alive to -1 later therefore leaves no boss.
  vi.spyOn(dungeonFacts, "getLiveBoss").mockImplementation((id = alive) => (id === alive ? id : -1));
  vi.spyOn(dungeonFacts, "getBossCell").mockReturnValue([50, 50]);
  vi.spyOn(bossDungeonFacts, "autoAtk").mockReturnValue(1);
  addMonster(8, [9, 5]);
  const boss = addMonster(9, [50, 50], { occ: 2, bossType: 1 });
  const attacker = addPlayer(20, [48, 44]);
  passUntil(() => casts.length > 0);
  // Monster 8 is only four columns from the start, so a first cast at 9 shows that the boss goes
  // before what is near.
  expect([casts, bossDungeonFacts.selectLastBoss]).toEqual([[9], 2]);
  own.publish("hurt", 20, 0, 5, 0);
  passUntil(() => casts.at(-1) === 20);
  attacker.publish("death", 1, OWN_ID, 0);
  attacker.property.set("visible", false);
  passUntil(() => casts.at(-1) === 9);
  alive = -1;
  boss.publish("death", 1, OWN_ID, 0);
  boss.property.set("visible", false);
  passUntil(() => casts.at(-1) === 8);
});

it("answers a cry for help: it walks to the place and fights whom it finds there", async () => {
  await enter([10, 10]);
  const player = PlayerModel.instance;
  player.pkMode = 1;
  player.selectAssist(20, { x: 40, y: 10 });
  passUntil(() => cellOf(own)[0] > 25);
  // The player is added only after the role has passed column 25, so until then the place alone
  // can have led it.
  addPlayer(20, [45, 10]);
  passUntil(() => casts.length > 0);
  // Once the fight has begun, the call for help is used up: its id is 0 again and the selection is
  // of players.
  expect([casts, player.selectTargetType, player.assistTargetId]).toEqual([[20], 2, 0]);
});

it("tells when the player switches it off and on", async () => {
  const told: boolean[] = [];
  const hear = (): unknown => told.push(RoleComponent.canExeAI);
  GlobalData.dispatcher.on("HUMAN_BRAIN_AI_ENABLE", null, hear);
  await enter([10, 10]);
  addMonster(8, [14, 10]);
  timer.advance(100);
  RoleComponent.canExeAI = false;
  timer.advance(3000);
  RoleComponent.canExeAI = true;
  timer.advance(100);
  // An active role would have cast many more times in the 3000 ms between; the total of two shows
  // that it paused while switched off.
  expect([told, casts.length]).toEqual([[true, false, true], 2]);
  // The dispatcher doesn't belong to this test's world, so the listener is taken off by hand.
  GlobalData.dispatcher.off("HUMAN_BRAIN_AI_ENABLE", null, hear);
});

it("strikes back at who hurt it last, and lets the dead lie", async () => {
  await enter([10, 10]);
  // Kind 0 is neither monsters, players nor NPCs, so the cast has to come from lastEnemy and not
  // from a selection.
  PlayerModel.instance.selectTarget(0, -1);
  const attacker = addPlayer(20, [14, 14]);
  own.property.set("lastEnemy", 20);
  passUntil(() => casts.length > 0);
  expect(target()).toBe(20);
  attacker.property.set("died", true);
  attacker.publish("death", 1, OWN_ID, 0);
  timer.advance(700);
  // Casts up to this point don't count; from here on the dead attacker must draw none.
  casts = [];
  timer.advance(3000);
  expect([casts, target()]).toEqual([[], undefined]);
});

it("walks to the next floor and asks for it once a second at most", async () => {
  await enter([10, 10], { scene: { nextFloor: [[20, 20]] } });
  const asks: (readonly number[])[] = [];
  vi.spyOn(dungeonFacts, "readyMoveToNextFloor").mockReturnValue(true);
  vi.spyOn(dungeonFacts, "reqEnterNextLevel").mockImplementation(() => void asks.push(cellOf(own)));
  passUntil(() => asks.length > 0);
  expect(asks).toEqual([[20, 20]]);
  timer.advance(2900);
  // One request comes on arrival and two more at intervals of at least 1000 ms; 2900 ms is too
  // short for a third repeat.
  expect(asks).toHaveLength(3);
});

it("points to where the task wants the player, and reports it while he stands there", async () => {
  await enter([10, 10]);
  const [tasks, arrow] = [TaskModel.instance, GuideArrowCtrl.instance];
  const finishTask = vi.spyOn(tasks, "finishTask").mockReturnValue();
  vi.spyOn(tasks, "moveToCoor", "get").mockReturnValue(true);
  vi.spyOn(tasks, "checkClientTask").mockReturnValue([true, 0, [0, 12, 10, 100], 0]);
  const [enterArrow, over] = [vi.spyOn(arrow, "Enter").mockReturnValue(), vi.spyOn(arrow, "Over").mockReturnValue()];
  timer.advance(3500);
  // The role stands two columns from the target, within the radius of 100. It reports at once,
  // then three more times in 3500 ms, as more than 1000 ms must lie between reports.
  expect(finishTask.mock.calls).toEqual([[3], [3], [3], [3]]);
  expect(enterArrow).toHaveBeenCalledExactlyOnceWith({ x: 400, y: 252 });
  leaveWorld();
  timer.advance(3000);
  // Leaving has to stop the timer as well as the arrow: 3000 ms more would otherwise bring further
  // reports.
  expect([finishTask.mock.calls.length, over.mock.calls.length]).toEqual([4, 1]);
});

it("shows the guide's boss to a player who steers, and leaves the role to him", async () => {
  await enter([20, 20]);
  GameCenter.instance.hideUnitOccIds([110001]);
  // The joystick counts as moving before the boss is added, so the role has no moment of its own
  // to start towards it.
  vi.spyOn(Joystick.instance, "isMoving").mockReturnValue(true);
  timer.advance(100);
  const boss = addMonster(9, [20, 12], { occ: 110001 });
  timer.advance(2000);
  expect([boss.property.get("visible"), boss.property.get("status"), cellOf(own)]).toEqual([true, 4096, [20, 20]]);
});

it("lets the guide's boss make an entrance: it pushes the role away, which then walks back to fight", async () => {
  await enter([20, 20]);
  GameCenter.instance.hideUnitOccIds([110001]);
  addMonster(9, [20, 12], { occ: 110001, direction: 90 });
  timer.advance(200);
  let farthest = 0;
  // The condition also does the measuring: the role is back before it casts, so the farthest row
  // has to be noted on the way.
  passUntil(() => {
    farthest = Math.max(farthest, cellOf(own)[1]);
    return casts.length > 0;
  });
  expect([casts, farthest > 30]).toEqual([[9], true]);
  // From row 20 it was pushed beyond row 30; a row below 22 at the first cast proves the way back
  // towards the boss at row 12.
  expect(cellOf(own)[1]).toBeLessThan(22);
});
