/*
 * Plays DungeonCtrl's ways between maps against a small scene table and a test line in place of
 * the server. Each case sets the current map, asks for another, and compares the goTo messages
 * sent with the dialogs opened. The controller is a single shared object, so the setup before each
 * case must empty what the last one left.
 */
import "../../../test/views";
import { beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { useTables } from "../../../tools/tables/useTables";
import { goTo } from "../../game/scene/messages";
import { SceneModel } from "../../game/scene/SceneModel";
import * as bag from "../bag/BagUtil";
import type { AlertParam } from "../common/alerts";
import { WindowManager } from "../core/WindowManager";
import { MissionModel } from "../mission/MissionModel";
import { DungeonCtrl } from "./DungeonCtrl";
import { entryRefused } from "./messages";

const [FIELD, GATE, COPY, SAME_KIND, OTHER, NINE, PATHS] = [1001, 1002, 2071, 2072, 2081, 2501, 6001];
const dialog = vi.spyOn(WindowManager.instance, "openDialog");
const mustSmelt = vi.spyOn(bag, "checkNeedSmeltTip");
let line: GameLine;
const ctrl = DungeonCtrl.instance;

// The scene type decides whether a move gives something up, so the table must be there first. The
// dialog is replaced by a stub that keeps its arguments, and setup sets the stored target back to
// null.
beforeEach(async () => {
  const types = [
    [FIELD, 0],
    [GATE, 1],
    [COPY, 7],
    [SAME_KIND, 7],
    [OTHER, 8],
    [NINE, 56],
    [PATHS, 67],
  ] as const;
  await useTables({ scene: types.map(([id, type]) => ({ id, type, name: `${id}` })) });
  dialog.mockReset().mockImplementation(() => {});
  mustSmelt.mockReset().mockReturnValue(false);
  line = new GameLine();
  line.logIn();
  ctrl.setup();
});

const isIn = (mapId: number): void => SceneModel.instance.setEnterSceneInfo([mapId, 0, 0, 1, 0, 0]);
const asked = () => line.askedFor(goTo);
const question = () => dialog.mock.lastCall?.[1] as AlertParam | undefined;
/**
 * Runs the first callback handed to the alert, as a click on yes would. The dialog stays recorded,
 * so a case can confirm twice.
 */
const confirm = (): void => question()?.[2][0]?.();

it("asks before one copy is given up for another kind, leaves it, and enters the other one from the field", () => {
  isIn(COPY);
  MissionModel.instance.auto = true;
  // Not awaited: the method runs through at once unless it has to wait for a team to be left.
  void ctrl.reqEnterScene(OTHER, 3, [5], false, [7, 8]);
  expect([asked(), question()?.[1]]).toEqual([
    [],
    ` 是否放弃挑战，<br/>前往<span style="color:#ade555">${OTHER}</span>？`,
  ]);
  expect(ctrl.checkGotoTargetCopy()).toBe(false);
  confirm();
  expect([asked(), MissionModel.instance.auto, ctrl.checkGotoTargetCopy()]).toEqual([
    [[0, 1, [5], [7, 8]]],
    false,
    true,
  ]);
  isIn(FIELD);
  expect([ctrl.passesThrough(FIELD), ctrl.passesThrough(FIELD)]).toEqual([true, false]);
  // Level 3 and the params survive the detour, but the cell [7, 8] went out with the request to
  // leave, so the second one carries [0, 0].
  expect([asked().at(-1), ctrl.checkGotoTargetCopy()]).toEqual([[OTHER, 3, [5], [0, 0]], false]);
});

it.each([
  ["from the field", FIELD, COPY, false],
  ["to the next floor", COPY, SAME_KIND, false],
  ["from the last gate of nine", NINE, COPY, false],
  ["from a copy to another kind", COPY, OTHER, true],
])("gives something up %s: %s to %s, %s", (_, from, to, asksFirst) => {
  isIn(from);
  void ctrl.reqEnterScene(to);
  expect([asked().length, dialog.mock.calls.length]).toEqual(asksFirst ? [0, 1] : [1, 0]);
});

it("leaves a gate first, though the field around it stays", () => {
  isIn(FIELD);
  // The field's own type gives nothing up; being in a mission alone makes the controller ask for
  // map 0 first.
  SceneModel.instance.isInMission = true;
  void ctrl.reqEnterScene(COPY, 1, [], true, [0, 0], false);
  expect([asked(), dialog.mock.calls]).toEqual([[[0, 1, [], [0, 0]]], []]);
});

it("goes straight from the six paths to another map, and nowhere with a full bag", () => {
  isIn(PATHS);
  void ctrl.reqEnterScene(COPY);
  mustSmelt.mockReturnValue(true);
  // The bag is checked on confirming, not on asking. The same question therefore fails with a full
  // bag and succeeds afterwards, without a target being stored.
  confirm();
  expect(asked()).toEqual([]);
  mustSmelt.mockReturnValue(false);
  confirm();
  expect([asked(), ctrl.checkGotoTargetCopy()]).toEqual([[[COPY, 1, [], [0, 0]]], false]);
  mustSmelt.mockReturnValue(true);
  // Map 0 skips the bag check, so a full bag doesn't hold the player in a copy.
  void ctrl.reqEnterScene();
  expect(asked().at(-1)).toEqual([0, 1, [], [0, 0]]);
});

it("forgets where the player wanted to go when the server refuses", () => {
  isIn(COPY);
  void ctrl.reqEnterScene(OTHER, 1, [], true, [0, 0], false);
  line.say(entryRefused, [11041]);
  expect(ctrl.checkGotoTargetCopy()).toBe(false);
});
