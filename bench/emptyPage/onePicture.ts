// The least that a page can do with the drawing library: what the game's start is measured against.
import { Application, Assets, Sprite } from 'pixi.js';

const app = new Application();
await app.init({ resizeTo: window, preference: 'webgl' });
document.body.append(app.canvas);
app.stage.addChild(new Sprite(await Assets.load('/resource/image/loginBg_big.webp')));
app.render();
performance.mark('shown');
