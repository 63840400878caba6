/*
 * Shows the home page's banners in a carousel, one slide per item. Each slide takes its renderer
 * from a table keyed by the banner's `type`, and all renderers get the same props. Pictures and
 * documents report a press back here, where it is tracked and then passed to the parent with its
 * index. Videos get the slide's `isActive` instead and deal with presses themselves, so
 * `handleItemPress` doesn't hear of them.
 */
import type { ComponentType } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';

import { CarouselWithIndicators } from '@/components/carousel/carousel-with-indicators';
import { useColumnWidth } from '@/components/screen/use-column-width';
import { track } from '@/core/analytics/analytics';
import type { HomeBanner } from '@/core/home/types';
import { Pdf } from '@/platform/pdf';
import { theme } from '@/theme/theme';
import { translate } from '@/translations/translate';

import { VideoItem } from './video-item';

interface Props {
  items: HomeBanner[];
  handleItemPress: (index: number, item: HomeBanner) => void;
  /** Of pictures and videos; without it they are 200 high. */
  aspectRatio?: number;
}

interface BannerProps {
  banner: HomeBanner;
  height: number;
  isActive: boolean;
  onPress: () => void;
}

/**
 * Documents keep this height whatever `aspectRatio` says.
 */
const PDF_HEIGHT = 200;

const ImageItem = ({ banner: { url }, height, onPress }: BannerProps) =>
  url ? (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={translate('own', 'offer')}
      activeOpacity={0.5}
      onPress={onPress}
      style={{ height }}
    >
      <Image source={{ uri: url }} style={styles.picture} resizeMode="cover" />
    </TouchableOpacity>
  ) : null;

const PdfItem = ({ banner: { url }, onPress }: BannerProps) =>
  url ? (
    <TouchableOpacity
      accessibilityRole="button"
      aria-label={translate('own', 'document')}
      onPress={onPress}
      style={{ height: PDF_HEIGHT }}
    >
      <View style={styles.pdf}>
        <Pdf url={url} label={translate('own', 'document')} />
      </View>
    </TouchableOpacity>
  ) : null;

/**
 * `satisfies` makes the compiler ask for a renderer for each type that `HomeBanner` names.
 */
const kinds = {
  image: ImageItem,
  pdf: PdfItem,
  video: ({ banner, height, isActive }) => (
    <VideoItem {...banner} isVisible={isActive} style={{ height }} />
  ),
} satisfies Record<NonNullable<HomeBanner['type']>, ComponentType<BannerProps>>;

/** Pictures, videos and documents that the server wants to be seen, one after the other. */
export function HomepageBanners({ items, handleItemPress, aspectRatio }: Props) {
  const width = useColumnWidth();
  // A column 360 wide with an `aspectRatio` of 2 gives 180. A ratio of 0 falls back to 200 too, so
  // nothing is divided by it.
  const height = aspectRatio ? width / aspectRatio : 200;

  function press(index: number) {
    const { app_page, type } = items[index];
    track('link_clicked', { activity: `banner_click_${app_page ?? ''}`, title: type });
    handleItemPress(index, items[index]);
  }
  return (
    <CarouselWithIndicators itemsLength={items.length}>
      {({ index, isActive }) => {
        // The server may send a type that the table lacks. The lookup then gives undefined and the
        // slide stays empty instead of failing.
        const Banner = kinds[items[index].type as keyof typeof kinds] as
          ComponentType<BannerProps> | undefined;
        return (
          Banner && (
            <Banner
              banner={items[index]}
              height={height}
              isActive={isActive}
              onPress={() => press(index)}
            />
          )
        );
      }}
    </CarouselWithIndicators>
  );
}

const styles = StyleSheet.create({
  picture: {
    width: '100%',
    height: '100%',
    backgroundColor: theme['color-background-section'],
  },
  pdf: { flex: 1, overflow: 'hidden', pointerEvents: 'none' },
});
