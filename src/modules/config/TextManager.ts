import { language } from "../../base/config/rows";
import { DataCfg } from "./DataCfg";

/** The game's text table. Its lookup is handed around as a plain function. */
export const TextManager = {
  getString: (code: number): string => (code ? (DataCfg.getCfgById("language", code)?.text ?? "") : ""),
};

language.textOf = TextManager.getString;
