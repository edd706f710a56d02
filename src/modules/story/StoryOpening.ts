/*
 * Runs the opening for a new player: the letter flies in, the story window opens with its
 * dialogue, and the end of that dialogue frees the joystick. The parts are joined by the event
 * that a dialogue sends when it closes, so the listener is set before the flight starts.
 */
import { GlobalData } from "../../base/GlobalData";
import { timer } from "../../engine/time/Timer";
import { WindowManager } from "../core/WindowManager";
import { Joystick } from "../joystick/Joystick";
import { MainCtrl } from "../main/MainCtrl";
import { BezierFlyHelp } from "./BezierFlyHelp";
import { storyFacts } from "./facts";

const FIRST_WORDS = 100000;
const LETTER = 100360;
const STORY_WINDOW = 415;
const BECKONS_MS = 8000;

/** The story that a new player hears first, and then how to walk. */
export class StoryOpening {
  begin(): void {
    this.setEvetDialogueClose(true);
    this.fly();
    Joystick.instance.forbid = true;
  }

  private setEvetDialogueClose(on: boolean): void {
    if (on) GlobalData.dispatcher.on("dialoge_complete", this, this.onDialogueComplete);
    else GlobalData.dispatcher.off("dialoge_complete", this, this.onDialogueComplete);
  }

  private onDialogueComplete(dialogueId: number): void {
    if (dialogueId === FIRST_WORDS) this.fly();
    // Other dialogues send the same event and must not free the stick.
    if (dialogueId !== FIRST_WORDS && dialogueId !== LETTER) return;
    MainCtrl.instance.isTaskHideMainUI = true;
    if (dialogueId === FIRST_WORDS) return;
    // The letter's end is handled once; from here on later dialogues no longer reach this object.
    this.setEvetDialogueClose(false);
    storyFacts.hearsStory = false;
    const stick = Joystick.instance;
    stick.forbid = false;
    stick.showGuide(true);
    // The guide is shown at once and taken away after eight seconds.
    timer.after(BECKONS_MS, stick, stick.showGuide, [false]);
  }

  private fly(): void {
    new BezierFlyHelp().playGameStartFly(() => WindowManager.instance.open(STORY_WINDOW, LETTER));
  }
}
