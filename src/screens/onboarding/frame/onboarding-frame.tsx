/*
 * Wraps the visitors' pages and owns the one sheet in which they choose a language or a city.
 * Pages below reach it through the context, which gives them the city's name and a way to open the
 * sheet. A pick is reported, closes the sheet and then goes to the store, from where the new value
 * comes back to the pages.
 */
import { createContext, type ReactNode, useContext, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { ActionModal } from '@/components/action-modal/action-modal';
import { chooseLocale } from '@/core/locale/locale-actions';
import { useAppDispatch } from '@/core/store/hooks';

import { CityPicker } from './city-picker';
import { LanguagePicker } from './language-picker';
import { useFrameEvents } from './use-frame-events';
import { useVisitorCity } from './use-visitor-city';

export type Choice = 'language' | 'city';

interface Frame {
  cityName: string;
  /** Lets the visitor choose. What is to follow the choice of a city follows every later one, too. */
  choose: (what: Choice, afterCity?: () => void) => void;
}

/**
 * Outside the frame the name is empty and choosing does nothing.
 */
const FrameContext = createContext<Frame>({ cityName: '', choose: () => {} });

export const useOnboardingFrame = () => useContext(FrameContext);

/** Around the pages for visitors: knows their city, and lets them choose it and their language. */
export function OnboardingFrame({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();
  const { height } = useWindowDimensions();
  const { cityName, pickCity } = useVisitorCity();
  const [sheet, setSheet] = useState({ choice: 'language' as Choice, isOpen: false });
  // A ref, because it must outlast the render that set it and nothing drawn depends on it.
  const afterCity = useRef(() => {});
  const events = useFrameEvents();

  // The choice is kept, so the sheet doesn't swap its title and list while it closes.
  const close = () => setSheet({ ...sheet, isOpen: false });
  const choose: Frame['choose'] = (choice, next) => {
    // Opening the sheet without a follow-up, as the header does, leaves an earlier one in place.
    if (next) afterCity.current = next;
    setSheet({ choice, isOpen: true });
  };

  return (
    <FrameContext value={{ cityName, choose }}>
      {children}
      <ActionModal
        isModalVisible={sheet.isOpen}
        closeModal={() => {
          close();
          events.closed(sheet.choice);
        }}
        title={sheet.choice === 'city' ? 'Choose City' : 'Choose Language'}
        popup_height={height * 0.7}
        scrolls={false}
      >
        {sheet.choice === 'city' ? (
          <CityPicker
            cityName={cityName}
            onPick={(city, country) => {
              events.cityPicked(city);
              // Calls close itself and not the sheet's closeModal, so that a pick isn't also
              // reported as a press of the close button.
              close();
              afterCity.current();
              pickCity(city, country);
            }}
          />
        ) : (
          <LanguagePicker
            onPick={(locale) => {
              events.languagePicked(locale);
              close();
              void dispatch(chooseLocale(locale));
            }}
          />
        )}
      </ActionModal>
    </FrameContext>
  );
}
