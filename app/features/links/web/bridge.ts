// What a web page of ours may ask of the app. It gets its answer through a port:
// `parent.postMessage(['toCharacterChatPage', { roleId: '1003' }], '*', [port])`
import { permissionStatus } from '#/device';
import { checkOpenAppNotificationAlert } from '#/kit';
import { openLink } from '../openLink';

export async function answer([command, parameter]: unknown[]): Promise<string> {
  const { roleId = '', isActivity, authorId = '', authorName } = Object(parameter);
  switch (command) {
    case 'appGetNotificationPermissionStatus':
      return (await permissionStatus('notifications')) === 'granted' ? '1' : '0';
    case 'appRequestPushNotificationPermission':
      void checkOpenAppNotificationAlert({ isWeb: true });
      break;
    case 'appCloseWebview':
      // First through the pages that were opened inside it.
      history.back();
      break;
    case 'appOpenWebview':
      void openLink('innerUrl', String(parameter));
      break;
    case 'toCharacterChatPage':
      void openLink(isActivity ? 'eventChat' : 'character', String(roleId));
      break;
    case 'toCreatorPage':
      if (authorName) void openLink('creator', { id: String(authorId), name: String(authorName) });
      break;
    case 'toCreateCharacter':
      void openLink('createCharacter');
      break;
    case 'toCreateStory':
      void openLink('createStory');
  }
  return '';
}
