import { language } from "../../base/config/rows";
import { DataCfg } from "./DataCfg";

type Param = string | number;

/** Puts parameters in the places of a text: "#0#" is the first one's. */
export const fillText = (text: string, params: readonly Param[]): string =>
  text.replace(/#(\d+)#/g, (_, place: string) => `${params[Number(place)] ?? ""}`);

/** The game's text table. Its lookup is handed around as a plain function. */
export const TextManager = {
  getString: (code: number): string => (code ? (DataCfg.getCfgById("language", code)?.text ?? "") : ""),

  getFormatString: (code: number, ...params: readonly Param[]): string => fillText(TextManager.getString(code), params),
};

language.textOf = TextManager.getString;
