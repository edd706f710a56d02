/*
 * Builds the painters of a few pages, slogans and tabs from three small factories, each of which
 * fixes its choices now and gets the pen and size later. The table below then holds only data: a
 * place with its light, a text with its alphabet, or an icon name.
 */
import type { Draw, Drawings } from "../ui/drawing";
import { altar, tabIcon } from "../ui/growthLine";
import type { IconName } from "../ui/icons";
import { type Alphabet, banner } from "../ui/lettering";
import type { PlaceName } from "../ui/scenery";

/** The altar stands a little lower than on other pages: who waits there is tall. */
const ground = (place: PlaceName, light: string): Draw => (pen, w, h) => altar(pen, w, h * 1.08, place, light);
/**
 * The alphabet is required here, so each slogan has to name its own style.
 */
const call = (text: string, alphabet: Alphabet): Draw => (pen, w, h) => banner(pen, w, h, text, alphabet);
const tab = (name: IconName): Draw => (pen, w, h) => tabIcon(pen, w, h, name);

export default {
  "lilian/bg_shilian_2051": ground("nightMarket", "#ffd24a"),
  "lilian/bg_shilian_2061": ground("undergroundLake", "#7fe3ff"),
  "lilian/bg_shilian_2391": ground("emberTomb", "#ff6a48"),
  "lilian/img_lilian_guanggaoci1": call("遍地金银，手快有", "gold"),
  "lilian/img_lilian_guanggaoci2": call("八门轮转，连破不停", "azure"),
  "lilian/img_lilian_guanggaoci3": call("倒下一重，更强一重", "fire"),
  "resources/icon/tab/btn_jubao*": tab("ingots"),
  "resources/icon/tab/btn_ningyuan*": tab("spirit"),
  "resources/icon/tab/btn_xuepo*": tab("bloodstone"),
} satisfies Drawings;
