import { configStore } from "../../base/config/ConfigStore";
import { accessor } from "./accessor";
import { DataCfg } from "./DataCfg";

/** What is known before any table has come. */
const BUILT_IN: Readonly<Record<number, string>> = {
  9: "你的账号已经在其他地方登录，点击确认可重新登陆",
  10: "服务器关闭",
  11: "不能广播",
  12: "未知错误",
  13: "状态错误",
  14: "账号含有非法字符",
  15: "角色名含有非法字符",
  10001: "无效参数",
  10002: "认证失败",
  10003: "角色不在线",
  10004: "找不到对应的服务器",
  10005: "无效会话",
  10006: "通知下线",
  10007: "账号已封",
  10008: "角色已封",
  10009: "IP已封",
  10010: "强制下线",
  10011: "验证超时",
  11001: "未创建角色",
  11002: "角色名已存在",
  11003: "创建角色失败",
  11004: "角色名长度限制",
  11005: "角色ID已存在",
  11006: "无效职业",
  11007: "数据库异常",
  11008: "不能重复登录",
  11009: "不能重复进入场景",
};

/** The texts of the server's result codes. */
export class ErrorCodeCfg {
  static get instance(): ErrorCodeCfg {
    return accessor(ErrorCodeCfg);
  }

  getErrorCfgById(id: number): { readonly 0: number; readonly 1: string } | null {
    if (configStore.rows("erorr_code").length > 0) return DataCfg.getCfgById("erorr_code", id);
    const text = BUILT_IN[id];
    return text === undefined ? null : [id, text];
  }
}
