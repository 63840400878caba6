/*
 * Makes a sample of each popup name that the sandbox's home page sends: a button mounts the popup,
 * and its handlers unmount it again. The data passes through the homeAlertPopup reader first.
 */
import { useState } from 'react';

import { Button } from '@/components/base/button';
import type { Samples } from '@/components/samples';
import { fromSandbox, sandboxHosts } from '@/components/sandbox-samples';
import { homeAlertPopup, type HomeAlertPopup } from '@/core/home/alert-types';

import { alertPopups } from '../../../sandbox/worlds/home/popups';

import { popups } from './popups';

/**
 * Gives every popup a component of its own, so opening one sample leaves the others closed.
 */
const opening = (data: HomeAlertPopup) =>
  function Opening() {
    const [isOpen, setOpen] = useState(false);
    const Popup = popups[data.popup_name];
    const close = () => setOpen(false);
    return (
      <>
        <Button title="Open" onPress={() => setOpen(true)} look="default" />
        {isOpen && (
          <Popup
            data={data}
            isVisible
            isBusy={false}
            handleActionClick={close}
            handleCloseClick={close}
            handleAckAndCloseClick={close}
          />
        )}
      </>
    );
  };

/**
 * Keyed by popup name: of two popups with the same name the later one stays.
 */
export const alertPopupSamples: Samples = Object.fromEntries(
  alertPopups(sandboxHosts['every popup of the home page'])
    .map((popup) => fromSandbox(homeAlertPopup, popup))
    .map((popup) => [popup.popup_name, opening(popup)]),
);
