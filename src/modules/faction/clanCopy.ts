import { DungeonCtrl } from "../dungeon/DungeonCtrl";
import { CLAN_COPY } from "./rules";

/** Where the clan fights its boss. */
export const enterClanCopy = (): void => void DungeonCtrl.instance.reqEnterScene(CLAN_COPY);
