// A light without end in the middle of something; its action has the animation's name.
import { Armature } from '#core/movie/Armature';
import type { Component, Loader } from '#kit/index';

export const lightUp = (place: Component | Loader, name: string, speed = 1): Armature =>
  Armature.create(place.displayObject, name, name, place.width / 2, place.height / 2, 0, speed);
