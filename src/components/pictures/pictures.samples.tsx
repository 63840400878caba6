/*
 * Shows sets of pictures as galleries of labelled tiles. One function turns a record of components
 * into a gallery, so the named sets and the raw pictures share the same layout.
 */
import type { ComponentType } from 'react';
import { Text, View } from 'react-native';

import { pictures } from '@/assets/pictures';
import type { PictureName } from '@/assets/velmora-pictures';
import type { Samples } from '@/components/samples';
import { palette } from '@/theme/palettes';
import { typography } from '@/theme/typography';

import { DrawerIcons } from './drawer-icons';
import { LoginImages } from './login-images';
import { picture, type PictureProps } from './picture';
import { TenantAssets } from './tenant-assets';

/**
 * Gives back a component, not elements. The 64-point style reaches only pictures made without a
 * size: `picture` drops the style of the others, so a 24-point drawer icon stays 24 here. A name
 * with "white", "old" or "refer" in it, such as ReferEarnIcon, gets another background.
 */
const all = (set: Record<string, ComponentType<PictureProps>>) =>
  function Pictures() {
    return (
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
        {Object.entries(set).map(([name, Member]) => (
          <View key={name} style={{ width: 104, gap: 4 }}>
            <View
              style={{
                height: 80,
                alignItems: 'center',
                justifyContent: 'center',
                borderRadius: 4,
                backgroundColor: palette[/white|old|refer/i.test(name) ? 'base06' : 'base01'],
              }}
            >
              <Member style={{ width: 64, height: 64 }} resizeMode="contain" />
            </View>
            <Text style={typography.captionSecondary}>{name}</Text>
          </View>
        ))}
      </View>
    );
  };

/**
 * Built outside any render: a component made anew in each render would be remounted each time.
 */
const everyPicture = Object.keys(pictures).map((name) => [name, picture(name as PictureName)]);

export const pictureSamples: Samples = {
  TenantAssets: all(TenantAssets),
  DrawerIcons: all(DrawerIcons),
  LoginImages: all(LoginImages),
  'pictures, each as picture(name)': all(Object.fromEntries(everyPicture)),
};
