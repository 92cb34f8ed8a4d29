// The main publisher's voice chat.
import { callShell, onShell } from '#core/channel/shell';

/** What the app tells of a call; the client shows none of it. */
const REPORTS = [
  'onJoinChannelSuccess',
  'onLeaveChannel',
  'onUserJoined',
  'onUserOffline',
  'onUserMuteAudio',
  'onNetworkQuality',
  'onAudioVolumeIndication',
  'onConnectionLost',
];

/**
 * An instance serves only to register the listeners. The calls are static, keep no state and work
 * without one.
 */
export class Native_KRVChatSdk {
  constructor() {
    // Each report gets a listener that does nothing, so that what the app sends has a receiver.
    for (const report of REPORTS) onShell(report, () => {});
  }

  static joinChannel(channelname: string, uid: number, url: string): void {
    callShell('joinChannel', { channelname, uid, url });
  }

  static leaveChannel(): void {
    callShell('leaveChannel');
  }

  static muteAllRemoteAudioStreams(muted: boolean): void {
    // The app gets switches as the texts 'true' and 'false', not as booleans. The other switches
    // below do the same.
    callShell('muteAllRemoteAudioStreams', String(muted));
  }

  static muteLocalAudioStream(muted: boolean): void {
    callShell('muteLocalAudioStream', String(muted));
  }

  static enableDeepLearningDenoise(on: boolean): void {
    callShell('enableDeepLearningDenoise', String(on));
  }

  static setEnableSpeakerphone(on: boolean): void {
    callShell('setEnableSpeakerphone', String(on));
  }

  static setClientRole(role: string): void {
    callShell('setClientRole', role);
  }

  static getToken(postData: object, url: string): void {
    // Goes as one object with two fields, so postData stays nested instead of being merged with
    // the url.
    callShell('getToken', { postData, url });
  }
}
