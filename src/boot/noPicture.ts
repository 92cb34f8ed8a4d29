// A browser that can't draw the game: its player reads what is wrong and what helps.

const TEXTS = {
  cn: '此浏览器无法显示游戏。请在浏览器设置中开启硬件加速（WebGL）、更新浏览器，或换用其他浏览器。',
  tw: '此瀏覽器無法顯示遊戲。請在瀏覽器設定中開啟硬體加速（WebGL）、更新瀏覽器，或改用其他瀏覽器。',
  en: 'This browser can’t draw the game. Switch on hardware acceleration (WebGL) in its settings, update it, or use another browser.',
  jp: 'このブラウザーではゲームを表示できません。設定でハードウェアアクセラレーション（WebGL）をオンにするか、ブラウザーを更新するか、別のブラウザーをお使いください。',
  ar: 'لا يستطيع هذا المتصفح عرض اللعبة. فعِّل تسريع الأجهزة (WebGL) في إعداداته، أو حدِّثه، أو استخدم متصفحًا آخر.',
};
/** The page has chosen it already. */
declare const language: keyof typeof TEXTS;

export const canDraw = (): boolean => document.createElement('canvas').getContext('webgl2') !== null;

export function tellNoPicture(): void {
  const text = document.getElementById('gameText');
  if (!text) return;
  text.textContent = TEXTS[language];
  text.classList.add('trouble');
  document.getElementById('barBg')?.remove();
}
