/*
 * Shows what the device layer reports and offers buttons for permissions, copying, the store page
 * and sharing. Device details are read while rendering, whereas the installation id arrives later
 * through a promise and is kept in state, where both the text and the Copy button take it from. As
 * an observer the component can redraw when an observable it reads changes, so connectivity.online
 * is read in place; a copy in state would go stale.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { connectivity, deviceInfo, installationId, type Permission } from '#/device';
import { share } from '#/features/share';
import { Button, checkOpenAppNotificationAlert, clipboardCopy, openAppStore, permitted, toast } from '#/kit';
import { Entry } from './Entry';
import { sampleScene } from './samples';

/**
 * The annotation checks these strings against Permission. The same string then serves as key, as
 * button text and as the argument of permitted, so the order here is the order of the buttons.
 */
const permissions: Permission[] = ['microphone', 'camera', 'photos'];

/** What the phone offers. */
export const Phone = observer(() => {
  // Empty until the id has been fetched; the paragraph is then blank.
  const [id, setId] = useState('');
  // The empty dependency list asks once for each mounting, not after every render.
  useEffect(() => {
    // An effect must not return a promise, so the result goes to the setter and `void` drops the
    // rest.
    void installationId().then(setId);
  }, []);
  // These parts may be empty. filter(Boolean) drops such parts before joining, so 'A', '' and '9'
  // give "A, 9" with no stray comma.
  const { model, sysName, sysVersion } = deviceInfo();
  return (
    <>
      <Entry name="deviceInfo, connectivity" className="flex flex-col gap-4 text-14">
        <p>{[model, sysName, sysVersion].filter(Boolean).join(', ')}</p>
        <p className="selectable text-12 text-ink-soft">{id}</p>
        <p className={connectivity.online ? 'text-ink-soft' : 'text-badge'}>
          {connectivity.online ? 'The service answers' : 'The service is out of reach'}
        </p>
      </Entry>
      <Entry name="permitted, checkOpenAppNotificationAlert" note="Asks, and tells why it matters when refused">
        {permissions.map(permission => (
          <Button
            key={permission}
            size="small"
            kind="quiet"
            onClick={async () => toast(`${permission}: ${(await permitted(permission)) ? 'allowed' : 'refused'}`)}
          >
            {permission}
          </Button>
        ))}
        <Button size="small" kind="quiet" onClick={() => checkOpenAppNotificationAlert({ isWeb: true })}>
          notifications
        </Button>
      </Entry>
      <Entry name="clipboardCopy, openAppStore">
        <Button size="small" kind="quiet" onClick={() => clipboardCopy(id)}>
          Copy
        </Button>
        <Button size="small" kind="quiet" onClick={openAppStore}>
          Store page
        </Button>
      </Entry>
      <Entry name="share" note="By the phone's own sheet, where it has one">
        <Button size="small" kind="quiet" onClick={() => share({ text: 'Look who I met', link: location.origin })}>
          A link
        </Button>
        <Button size="small" kind="quiet" onClick={() => share({ title: 'A landscape', picture: sampleScene(1) })}>
          A picture
        </Button>
      </Entry>
    </>
  );
});
