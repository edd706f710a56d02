/*
 * Tests how the match panel walks the player's role to a stronghold and starts taking it. The
 * channel is mocked: subscriptions are caught so a test can play the server's answers, and sent
 * messages are just counted. Time moves only when a test advances it.
 */
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { addNpc, enterWorld, leaveWorld, passUntil } from "../../../test/world";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import type { Role } from "../../game/entity/Role";
import { NpcCtrl } from "../../game/npc/NpcCtrl";
import { DEAD } from "../../game/roles/status";
import { gather, gathering } from "../../game/scene/messages";
import { Channel } from "../../net/Channel";
import { JiazuGameAtkView } from "./JiazuGameAtkView";
import { JiazuGameCtrl } from "./JiazuGameCtrl";
import { LEAGUE_MAP, LEAGUE_SCENE, STRONGHOLD } from "./params";

const [BASE, BASE_ROLE, AREA] = [800, 901, 3];
let own: Role;
let view: JiazuGameAtkView;
let answer: (isGathering: boolean) => void;
/**
 * How many requests to gather have been sent so far.
 */
let asked: () => number;

beforeEach(async () => {
  const handlers = new Map<unknown, (body: unknown) => void>();
  // Keeps each handler by message id, so this must stand before the two setup calls whose
  // subscriptions it has to catch.
  vi.spyOn(Channel.instance, "subscribe").mockImplementation((id, caller, handler) => {
    handlers.set(id, (body) => handler.call(caller, body as never));
    return Channel.instance;
  });
  const sent = vi.spyOn(Channel.instance, "publish").mockReturnValue();
  asked = () => sent.mock.calls.filter(([id]) => id === gather).length;
  // Plays the server's word on the stronghold's role: state 1 with 5000 ms, or 0 with no time
  // left.
  answer = (isGathering) => handlers.get(gathering)?.([BASE_ROLE, isGathering ? 1 : 0, isGathering ? 5000 : 0]);
  // The role starts 30 to the left of the stronghold at [40, 20], so it has to walk first.
  own = await enterWorld([10, 20], {
    mapId: LEAGUE_MAP,
    scene: { type: LEAGUE_SCENE },
    tables: {
      npc: [{ id: BASE, model: 1, funcId: STRONGHOLD, distance: 150, gatherMs: 5000 }],
      scene_family_battle: [{ mapId: LEAGUE_MAP, level: 1, areaId: AREA, npcBase: BASE, npcBasePos: [40, 20] }],
    },
  });
  addNpc(BASE_ROLE, [40, 20], BASE);
  NpcCtrl.instance.setup();
  JiazuGameCtrl.instance.setup();
  view = JiazuGameAtkView.create();
  Stage.instance.addChild(view);
  view.onOpened();
});
afterEach(() => {
  view.destroy();
  NpcCtrl.instance.leaveScene();
  leaveWorld();
  vi.restoreAllMocks();
});

it("a patrol stands still while it takes a stronghold, and begins again whenever it was kept from it", () => {
  view.commandBtn.event("click");
  passUntil(() => asked() > 0);
  answer(true);
  timer.advance(100);
  const { x } = own.property.get("transform") ?? {};
  timer.advance(2000);
  // Two more seconds bring neither a step nor a second request, though the patrol has ticked about
  // four times.
  expect([own.property.get("transform")?.x, asked()]).toEqual([x, 1]);
  // Somebody else was faster, or the role was pushed away.
  answer(false);
  // No second tap on the patrol button: the next tick has to notice that the role is idle.
  passUntil(() => asked() > 1);
  // It falls, and rises again.
  own.property.set("died", true);
  own.property.set("status", DEAD);
  timer.advance(3000);
  // Counted after the fall, so that just a request made after rising ends the wait.
  const before = asked();
  own.property.set("died", false);
  passUntil(() => asked() > before);
});

it("who taps the button before he stands close begins there, and no longer walks on", () => {
  // Four away from the stronghold: near enough for the button to appear, before any walk has
  // ended.
  own.publish("setCoordinate", 36, 20);
  passUntil(() => view.gatherBtn.visible);
  view.gatherBtn.event("click");
  timer.advance(50);
  answer(true);
  timer.advance(50);
  const { x } = own.property.get("transform") ?? {};
  timer.advance(2000);
  // One request in all: the tap's own, with none added by an arrival.
  expect([own.property.get("transform")?.x, asked()]).toEqual([x, 1]);
});
