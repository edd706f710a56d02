import { PlatParams } from "../../base/platform/PlatParams";
import { alert } from "../common/alerts";
import { WXGalleryModel } from "./WXGalleryModel";

const WORDS = "微信权限未开启，请点击右上角三个点，进入设置，打开游戏圈数据权限";

/** Who hasn't allowed the host to tell is shown where he can. */
export function askForPermission(): void {
  if (WXGalleryModel.instance.isUseForbiden()) alert("温馨提示", WORDS, [() => PlatParams.openSetting()]);
}
