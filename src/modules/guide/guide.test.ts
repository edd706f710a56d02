/*
 * Plays the tutorial through its controller, model and overlay, with a GameLine speaking for the
 * server and a timer moved by hand. The tables hold two steps that form a ring, and the shared
 * model is brought back to a known start before each test. A test then changes the level, the
 * registered buttons or the completed ids, lets settle run, and asks whether the overlay points
 * and what was requested.
 */
import "../../../test/views";
import { beforeAll, beforeEach, expect, it, vi } from "vitest";
import { GameLine } from "../../../test/GameLine";
import { tap } from "../../../test/views";
import { useTables } from "../../../tools/tables/useTables";
import { GlobalData } from "../../base/GlobalData";
import { layout } from "../../engine/layout/layout";
import { loader } from "../../engine/loader/LoaderManager";
import { timer } from "../../engine/time/Timer";
import { Image } from "../../engine/ui/Image";
import { BaseDialog } from "../core/BaseDialog";
import { ItemRender } from "../core/ItemRender";
import { PANEL, WindowConfig } from "../core/WindowConfig";
import { WindowManager } from "../core/WindowManager";
import { LayerManager } from "../layer/LayerManager";
import { PlayerModel } from "../player/PlayerModel";
import { GuideCtrl } from "./GuideCtrl";
import { GuideModel } from "./GuideModel";
import { GuidePanel } from "./GuidePanel";
import { completedGuides, finishGuides } from "./messages";

/**
 * Trigger and completion kinds are numbered apart, which is why AT_LEVEL and TAPPED are both 1.
 */
const [AT_LEVEL, TARGET_THERE, TAPPED, COUNTED_DOWN, REACHED] = [1, 5, 1, 2, 3];
/**
 * Target ids: numbers in the table, but texts where buttons are registered.
 */
const [BAG, SMELT] = [71, 72];
/**
 * With its index the row's button is known as "73_2", "73_5" and so on.
 */
class Row extends layout(ItemRender<string>, { width: 100, height: 50 }, [
  { type: "Image", var: "button", guideCompId: 73 },
]) {}
const layers = LayerManager.instance;
let level = 1;
let line: GameLine;
let buttons: Readonly<Record<"bag" | "smelt" | "other", Image>>;
let taps: string[];

beforeAll(async () => {
  // Loading reports back at once, so windows open without any picture files.
  vi.spyOn(loader, "load").mockImplementation(((_urls: unknown, done?: () => void) => done?.()) as never);
  // The getter reads the variable anew each time, so a test changes the level by assigning to it.
  vi.spyOn(PlayerModel.instance, "level", "get").mockImplementation(() => level);
  layers.init();
  WindowConfig.register([[248, PANEL, async () => ({ GuidePanel }), null, 0, 0]]);
  // Step 1 needs level 2 and its button; step 2 needs only its button. Only step 2 has saves, so
  // finishing step 1 alone must send nothing.
  await useTables({
    guide: [
      {
        id: 1,
        triggers: [
          [AT_LEVEL, 2],
          [TARGET_THERE, 0],
        ],
        completions: [[TAPPED, BAG]],
        target: BAG,
        locks: 1,
        next: 2,
      },
      // The last step leads back to the first.
      {
        id: 2,
        triggers: [[TARGET_THERE, 0]],
        completions: [[TAPPED, SMELT]],
        target: SMELT,
        saves: [1, 2],
        next: 1,
      },
    ],
  });
});

beforeEach(() => {
  GuideCtrl.instance.dispose();
  layers.uiLayer.removeChildren();
  taps = [];
  const button = (name: string, x: number): Image => {
    const image = new Image();
    image.pos(x, 600).size(100, 100);
    image.on("click", null, () => taps.push(name));
    layers.addToUILayer(image);
    return image;
  };
  // Each button is 100 wide and they start 200 apart, so a tap in the middle of one can't hit
  // another.
  buttons = { bag: button("bag", 0), smelt: button("smelt", 200), other: button("other", 400) };
  // The model outlives a test, so targets registered by the one before must go.
  for (const id of [BAG, SMELT]) GuideModel.instance.removeUINew(`${id}`);
  line = new GameLine();
  line.logIn();
  GuideCtrl.instance.setup();
  // Level 1 is below what step 1 asks for, so nothing starts until a test calls reach(2).
  level = 1;
  line.say(completedGuides, [[]]);
});

const show = (id: number, button: Image): void => GuideModel.instance.registeUINew(`${id}`, button);

async function reach(newLevel: number): Promise<void> {
  // The level must change before the event, because the trigger reads it while the event is
  // handled.
  level = newLevel;
  GlobalData.dispatcher.event("PLAYER_UPDATE_LEVEL");
  await settle();
}

/** The overlay's code has come and it stands at its target. */
async function settle(): Promise<void> {
  // A real timeout lets waiting promises, such as the import of the panel, finish first. The 400
  // ms of game time then exceed the panel's layout interval of 300 ms, so it places itself at
  // least once.
  await new Promise((later) => setTimeout(later));
  timer.advance(400);
}

/**
 * An open panel may hide itself while its target is covered or away, so being on the stage isn't
 * enough.
 */
const isPointing = (): boolean => {
  const panel = WindowManager.instance.getPanelById(248);
  return !!panel?.displayedInStage && panel.visible;
};

it("lets only the target of a locking step be tapped, leads on, and saves the group at its end", async () => {
  show(BAG, buttons.bag);
  await settle();
  expect(isPointing()).toBe(false);
  await reach(2);
  // The first tap on "other" is swallowed by the lock, the one on "bag" ends step 1, and the
  // second on "other" arrives because step 2 doesn't lock. That leaves bag and other in taps.
  for (const button of [buttons.other, buttons.bag, buttons.other]) tap(button);
  expect([taps, GuideModel.instance.isGuideComplete(1), line.askedFor(finishGuides)]).toEqual([
    ["bag", "other"],
    true,
    [],
  ]);
  show(SMELT, buttons.smelt);
  await settle();
  expect(isPointing()).toBe(true);
  tap(buttons.smelt);
  await settle();
  // One request carries both ids, as listed in the saves of step 2.
  expect([isPointing(), line.askedFor(finishGuides)]).toEqual([false, [[[1, 2]]]]);
});

it("waits for a target that has gone, and keeps no dialog from the player meanwhile", async () => {
  // Each entry pairs whether the overlay points with whether the dialogue layer is shown.
  const seen = (): boolean[] => [isPointing(), layers.dialogueLayer.visible];
  await reach(2);
  const steps = [seen()];
  for (const step of [() => show(BAG, buttons.bag), () => GuideModel.instance.removeUINew(`${BAG}`)]) {
    step();
    await settle();
    steps.push(seen());
  }
  // A target inside the dialogue layer is the exception: the layer must stay visible while the
  // overlay points.
  layers.dialogueLayer.addChild(buttons.bag);
  show(BAG, buttons.bag);
  await settle();
  steps.push(seen());
  expect(steps).toEqual([
    [false, true],
    [true, false],
    [false, true],
    [true, true],
  ]);
});

// Two buttons share one id. The first registered is used until it is removed, then the second, and
// after that none is left.
it("goes on to what else stands for its target", async () => {
  await reach(2);
  for (const button of [buttons.bag, buttons.other]) show(BAG, button);
  const pointedAt = (): unknown => GuideModel.instance.getUIByid(`${BAG}`);
  const seen = [pointedAt()];
  for (const button of [buttons.bag, buttons.other]) {
    GuideModel.instance.removeUINew(`${BAG}`, button);
    await settle();
    seen.push(pointedAt() ?? null, isPointing());
  }
  expect(seen).toEqual([buttons.bag, buttons.other, true, null, false]);
});

it("knows a row by the place where it stands now", () => {
  const row = layers.uiLayer.addChild(Row.create());
  const places: (number | undefined)[] = [];
  for (const index of [2, 5]) {
    row.index = index;
    row.data = "mail";
    // Both ids are asked for each time: if "73_2" still led to the row after its move to 5, the
    // result would be 2, 2, 5.
    places.push(...[2, 5].filter((place) => GuideModel.instance.getUIByid(`73_${place}`) === row.button));
  }
  expect(places).toEqual([2, 5]);
});

it("points past no dialog", async () => {
  // With step 1 completed only step 2 is left, which asks for no level.
  line.say(completedGuides, [[1]]);
  show(SMELT, buttons.smelt);
  await settle();
  const seen = [isPointing()];
  const dialog = BaseDialog.create();
  layers.dialogManager.open(dialog);
  await settle();
  seen.push(isPointing());
  dialog.close();
  await settle();
  expect([...seen, isPointing()]).toEqual([true, false, true]);
});

it("points at nothing that takes no taps: another view covers it, or it is disabled", async () => {
  line.say(completedGuides, [[1]]);
  show(SMELT, buttons.smelt);
  await settle();
  const story = new Image();
  // The picture fills the 720 by 1280 screen, and its empty listener makes it a view that takes
  // taps.
  story.size(720, 1280).on("click", null, () => {});
  layers.addToUpUILayer(story);
  const seen = [isPointing()];
  for (const cover of [true, false]) {
    story.visible = cover;
    await settle();
    seen.push(isPointing());
  }
  story.destroy();
  buttons.smelt.disabled = true;
  await settle();
  expect([...seen, isPointing()]).toEqual([true, false, true, false]);
});

it("starts a completed step again when a task asks for it, with all that follow", async () => {
  line.say(completedGuides, [[1, 2]]);
  show(BAG, buttons.bag);
  // Both steps are completed, so forcing step 1 must bring back step 2 as well.
  GuideCtrl.instance.forceTriggerrGuide(1);
  await settle();
  expect([isPointing(), GuideModel.instance.restGuides.map(({ id }) => id)]).toEqual([true, [1, 2]]);
});

it("ends a step by itself after its time, which begins anew when its target has been away", async () => {
  const step = { triggers: [[TARGET_THERE, 0]], completions: [[COUNTED_DOWN, 5000]], target: BAG } as const;
  await useTables({ guide: [{ ...step, id: 1, saves: [1] }] });
  line.say(completedGuides, [[]]);
  const isDoneAfter = async (ms: number): Promise<boolean> => {
    await settle();
    timer.advance(ms);
    return GuideModel.instance.isGuideComplete(1);
  };
  show(BAG, buttons.bag);
  const seen = [await isDoneAfter(4000)];
  GuideModel.instance.removeUINew(`${BAG}`);
  seen.push(await isDoneAfter(9000));
  show(BAG, buttons.bag);
  // Settling adds 400 ms to each wait. After the return 4400 ms are still short of 5000, and the
  // next 1400 ms pass it; had the earlier 4400 ms counted, the third answer would already be true.
  seen.push(await isDoneAfter(4000), await isDoneAfter(1000));
  expect([seen, line.askedFor(finishGuides)]).toEqual([[false, false, false, true], [[[1]]]]);
});

// At level 1 both steps hold at once and point at each other, so following next without a stop
// would never end. Each step has its own saves and therefore its own request.
it("ends with a chain of steps that are all done and lead back to the first", async () => {
  const done = { triggers: [[AT_LEVEL, 1]], completions: [[REACHED, 1]], target: BAG } as const;
  await useTables({
    guide: [
      { ...done, id: 1, saves: [1], next: 2 },
      { ...done, id: 2, saves: [2], next: 1 },
    ],
  });
  line.say(completedGuides, [[]]);
  expect([GuideModel.instance.curGuide, line.askedFor(finishGuides)]).toEqual([null, [[[1]], [[2]]]]);
});
