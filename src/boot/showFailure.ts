/** Says in plain HTML what went wrong, when there is nothing yet to draw with. */
export function showFailure(error: unknown): void {
  console.error(error);
  const box = document.createElement("p");
  box.className = "failure";
  box.innerHTML = '游戏启动失败，请检查网络后<a href="">重新加载</a>';
  document.body.append(box);
}
