export type Permission = 'notifications' | 'microphone' | 'camera' | 'photos';

/** `prompt`: not decided yet, the user can be asked. `denied`: only the browser's settings can change it. */
export type PermissionStatus = PermissionState;

/** What the user has decided so far. Asks nothing. */
export async function permissionStatus(permission: Permission): Promise<PermissionStatus> {
  // The browser's own picker is where the user says which photos the app may see.
  if (permission === 'photos') return 'granted';
  if (permission === 'notifications' && !('Notification' in globalThis)) return 'denied';
  try {
    return (await navigator.permissions.query({ name: permission as PermissionName })).state;
  } catch {
    return 'prompt';
  }
}

/** Asks the user where they have not decided. `prompt` then means that they put the question aside. */
export async function requestPermission(permission: Permission): Promise<PermissionStatus> {
  const status = await permissionStatus(permission);
  if (status !== 'prompt') return status;
  if (permission === 'notifications') {
    const answer = await Notification.requestPermission();
    return answer === 'default' ? 'prompt' : answer;
  }
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ [permission === 'camera' ? 'video' : 'audio']: true });
    for (const track of stream.getTracks()) track.stop();
    return 'granted';
  } catch (error) {
    // Without a microphone or camera there is nothing to allow.
    return error instanceof DOMException && error.name === 'NotAllowedError' ? permissionStatus(permission) : 'denied';
  }
}
