/*
 * Gives the pictures of a login page their painters: two buttons with words and three function
 * icons, all drawn by shared helpers.
 */
import { type Drawings, functionOf, worded } from "../ui/drawing";
import { dusk } from "../ui/palette";

export default {
  "login/btn_xfy_dlyx": (pen, w, h) => worded(pen, w, h, "进入游戏"),
  "login/logout": (pen, w, h) => worded(pen, w, h, "注销", dusk),
  "login/icon_dl_gonggao": functionOf("horn"),
  "login/icon_dl_kefu": functionOf("chat"),
  "login/icon_dl_qingchuhuancun": functionOf("gear"),
} satisfies Drawings;
