// A light without end in the middle of something; its action has the animation's name.
import { Armature } from '#core/movie/Armature';
import type { Component, Loader } from '#kit/index';

export const lightUp = ({ displayObject, width, height }: Component | Loader, name: string): Armature =>
  Armature.create(displayObject, name, name, width / 2, height / 2, 0);
