// A step that a player is led through by the tutorial.
import type { Row } from '#core/tables/Tables';
import type { GuideActType, GuideModel, GuideType } from '#types/guide';

export interface GuideStep extends Row<'Guide'> {
  GuideType: GuideType;
  Type: GuideActType;
  Model: GuideModel;
}
