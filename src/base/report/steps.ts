interface Step {
  readonly text: string;
  /** Part of the launch funnel. */
  readonly isKey: boolean;
}

const key = (text: string): Step => ({ text, isKey: true });
const other = (text: string): Step => ({ text, isKey: false });

/** How far a launch has come, by the number of the step. Steps without a row are reported too. */
export const steps: Readonly<Record<number, Step>> = {
  10010: key("SDK初始化成功"),
  10020: key("拉起SDK登录"),
  10030: key("sdk登录成功"),
  10040: other("sdk登录失败"),
  10050: key("服务器数据返回"),
  10060: other("服务器返回错误"),
  10070: key("开始加载游戏包"),
  10080: key("游戏包加载成功"),
  10090: other("游戏包加载失败"),
  10100: key("游戏启动"),
  10110: key("游戏init调用完毕"),
  10120: key("开始加载配置文件"),
  10130: key("开始连接服务器"),
  10140: key("连接服务器成功"),
  10150: other("连接服务器失败"),
  10160: other("连接服务器断开"),
  10170: other("连接服务器重连"),
  10180: key("结束加载"),
  10190: key("开始登录"),
  10200: key("创角跳转"),
  10210: key("开始创角"),
  10220: key("创角成功"),
  10230: other("登录失败"),
  10240: key("登录成功"),
  10250: key("开始进入场景（首次进入记录）"),
  10260: key("开始加载通用资源"),
  10270: key("通用资源加载完成"),
  10280: key("进入场景（首次进入记录）"),
  20010: key("开始小游戏"),
  20020: key("通过小游戏"),
  30010: other("更新成功"),
  30020: other("更新失败"),
};
