/*
 * Checks the story from three sides: the panel's writing and tapping, the opening's handling of
 * the joystick, and the prologue's choice of a first game. Time is moved by hand through the
 * shared timer, so no test waits for real. The singletons live on between the tests; each sets the
 * state that it relies on.
 */
import { afterEach, expect, it, vi } from "vitest";
import "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { Stage } from "../../engine/stage/Stage";
import { timer } from "../../engine/time/Timer";
import { Prologue } from "../../game/scene/Prologue";
import { WindowManager } from "../core/WindowManager";
import { CreateRoleModel } from "../createRole/CreateRoleModel";
import { Joystick } from "../joystick/Joystick";
import { miniGameFacts } from "../miniGame/facts";
import { PlayerModel } from "../player/PlayerModel";
import { BezierFlyHelp } from "./BezierFlyHelp";
import { storyFacts } from "./facts";
import { StoryOpening } from "./StoryOpening";
import { StoryPanel } from "./StoryPanel";

afterEach(() => vi.restoreAllMocks());

/**
 * Returns the live array, so events sent after the call show up in it too.
 */
const ended = (): unknown[] => {
  const ids: unknown[] = [];
  GlobalData.dispatcher.on("dialoge_complete", ids, (id: unknown) => ids.push(id));
  return ids;
};

it("writes line by line: a tap shows the rest of a line, the next one the next line, and the last one ends it", async () => {
  await useTables({
    dialogue: [
      {
        id: 5,
        lines: [
          [0, "第一句话"],
          [1, "第二句话"],
        ],
      },
    ],
  });
  const panel = StoryPanel.create();
  const ids = ended();
  const tap = (): string => {
    panel.event("click");
    return panel.wordsTxt.text;
  };
  panel.setOpenParamInterface(5);
  Stage.instance.addChild(panel);
  panel.onOpened();
  // Two ticks of 35 ms fit into 80, hence two letters.
  timer.advance(80);
  expect(panel.wordsTxt.text).toBe("第一");
  // The taps in turn fill the first line, start the second with no text yet, and fill that one.
  // Nothing has ended so far.
  expect([tap(), tap(), tap(), ids]).toEqual(["第一句话", "", "第二句话", []]);
  // Just over the six seconds that a full line stays. After them the panel looks for a third line,
  // finds none and closes.
  for (let ms = 0; ms < 6100; ms += 50) timer.advance(50);
  expect([panel.displayedInStage, ids]).toEqual([false, [5]]);
});

it("lets a new player steer when he has heard his story", () => {
  const stick = Joystick.instance;
  const guide = vi.spyOn(stick, "showGuide").mockReturnValue();
  // With the flight replaced no window opens, so the test sends the dialogue's end itself.
  const flies = vi.spyOn(BezierFlyHelp.prototype, "playGameStartFly").mockReturnValue();
  storyFacts.hearsStory = true;
  new StoryOpening().begin();
  expect(flies).toHaveBeenCalledOnce();
  // A dialogue that isn't part of the opening must change nothing.
  GlobalData.dispatcher.event("dialoge_complete", 7);
  expect([stick.forbid, storyFacts.hearsStory, guide.mock.calls]).toEqual([true, true, []]);
  GlobalData.dispatcher.event("dialoge_complete", 100360);
  // Only the call that shows the guide is expected: the one that hides it is eight seconds off,
  // and the timer isn't moved here.
  expect([stick.forbid, storyFacts.hearsStory, guide.mock.calls]).toEqual([false, false, [[true]]]);
});

it("gives the stick back when the player leaves a map of stories", async () => {
  // The table names map 1001 alone, so leaving 1002 must keep the stick locked.
  await useTables({ blend: [{ id: 340001, numbers: [1001] }] });
  const stick = Joystick.instance;
  stick.setup();
  stick.forbid = true;
  GlobalData.dispatcher.event("SCENE_LEAVE", 1002);
  expect(stick.forbid).toBe(true);
  GlobalData.dispatcher.event("SCENE_LEAVE", 1001);
  expect(stick.forbid).toBe(false);
});

const GATE_LEVEL = [3101, [1, true]];

// Each row gives a title, whether the role is new, the kind of game, and only those results that
// differ from nothing happening.
it.each([
  ["the bronze gate for new players", true, 1, { opened: [GATE_LEVEL] }],
  ["the bronze gate's reward for others", false, 1, { passed: [[3, 1]] }],
  ["zombies before the first map", true, 2, { game: [4, 1] }],
  ["their reward for others", false, 2, { passed: [[4, 1]] }],
  ["any other game as passed", true, 7, { passed: [[7, 1]] }],
  ["nothing else for others", false, 7, {}],
])("begins with %s", (_, isNew, kind, expected) => {
  const opened = vi.spyOn(WindowManager.instance, "open").mockReturnValue(undefined as never);
  vi.spyOn(PlayerModel.instance, "gameType", "get").mockReturnValue(kind);
  const passed: unknown[] = [];
  vi.spyOn(miniGameFacts, "hasReward").mockReturnValue(true);
  vi.spyOn(miniGameFacts, "gamePassLevelReq").mockImplementation((...level) => void passed.push(level));
  CreateRoleModel.instance.isCreateRole = isNew;
  const prologue = new Prologue();
  prologue.choose();
  const calls = opened.mock.calls;
  // The row's results are laid over empty defaults, so each case also proves what was not done: a
  // game reported as passed must open no window and start no game.
  expect({ opened: calls, passed, game: prologue.game }).toEqual({ opened: [], passed: [], game: null, ...expected });
});
