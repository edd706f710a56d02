import { GlobalData } from "../../base/GlobalData";
import { MiniGameCfg } from "../../modules/config/MiniGameCfg";
import { WindowManager } from "../../modules/core/WindowManager";
import { CreateRoleModel } from "../../modules/createRole/CreateRoleModel";
import { miniGameFacts } from "../../modules/miniGame/facts";
import { storyFacts } from "../../modules/story/facts";

const BRONZE_GATE = 3;
const ZOMBIES = 4;
const BRONZE_GATE_WINDOW = 3101;
const FIRST_LEVEL = 1;

export type GameLevel = readonly [game: number, level: number];

/** How the game begins: with a story, or with a game of its own. */
export class Prologue {
  /** The game that is played before the first map. */
  game: GameLevel | null = null;

  /** Runs once in a login, as soon as the server names the first scene. */
  choose(): void {
    storyFacts.hearsStory = false;
    const kinds = MiniGameCfg.instance;
    const roles = CreateRoleModel.instance;
    if (!roles.isCreateRole) {
      const game = kinds.isGameQtm() ? BRONZE_GATE : kinds.isGameZombie() ? ZOMBIES : 0;
      if (game > 0 && miniGameFacts.hasReward(game, FIRST_LEVEL)) miniGameFacts.gamePassLevelReq(game, FIRST_LEVEL);
      return;
    }
    if (kinds.isGameQtm()) WindowManager.instance.open(BRONZE_GATE_WINDOW, [FIRST_LEVEL, true]);
    else if (kinds.isGameZombie()) this.game = [ZOMBIES, FIRST_LEVEL];
    else if (kinds.isXuzhang()) {
      storyFacts.hearsStory = true;
      GlobalData.dispatcher.once("SCENE_ENTER", null, tellStory);
    } else {
      miniGameFacts.gamePassLevelReq(kinds.getXuzhangGameType(), FIRST_LEVEL);
      return;
    }
    roles.isCreateRole = false;
  }
}

/** The player sees where he is before he hears why. */
function tellStory(): void {
  import("../../modules/story/StoryOpening")
    .then(({ StoryOpening }) => new StoryOpening().begin())
    .catch((error) => {
      console.error("the story can't be told:", error);
      storyFacts.hearsStory = false;
    });
}
