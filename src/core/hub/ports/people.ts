// What lower layers ask of other people.
import type { MoveCityType } from '#protocol/index';

declare module '../ports' {
  interface Ports {
    MailMgr: { sendQueryMailList(): void; sendQueryQuestionInfo(): void };
    FriendsMgr: { C2SShowBaseInfo(userId: number): void };
    ChatData: { countMoveCityCostData(type: MoveCityType): number };
  }
}
