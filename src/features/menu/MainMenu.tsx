/*
 * Draws the main menu from fixed sections and from links that the server sends. Being signed in
 * decides between the account sections and a button to sign up or log in; teams, players and the
 * social icons are there in both cases. The fetch fills two lists that start out empty, so the
 * fixed sections can be drawn before an answer comes. onClose is passed down to the entries that
 * open the profile, for use where the menu lies over something else.
 */
import { compact } from 'es-toolkit';
import { observableRef } from 'mobx';
import { observer } from 'mobx-react';
import { StyleSheet, View } from 'react-native';
import { Api } from '@/api/Api';
import type { MenuLink, SocialLink } from '@/api/records/home';
import { serverIcon } from '@/constants/IconName';
import { AppConfig } from '@/core/AppConfig';
import { AuthStore } from '@/core/accounts/AuthStore';
import { FetchEnabled, type FetchHandlers } from '@/core/screens/FetchEnabled';
import { ScreenComponent } from '@/core/screens/ScreenComponent';
import { openWebAddress } from '@/core/tools/tryOpenUrl';
import { ModalStore } from '@/navigation/modals/ModalStore';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { TouchableIcon } from '@/ui/buttons/TouchableIcon';
import { Spinner } from '@/ui/feedback/Spinner';
import { ScreenScrollView } from '@/ui/lists/ScreenScrollView';
import { type ActionRow, MenuSection } from '@/ui/menus/MenuSection';
import { StyleConstants } from '@/ui/theme/StyleConstants';
import { MainMenuProfile } from './MainMenuProfile';
import { accountRows, communityRows, playerRows, teamRows } from './menuSections';

/**
 * Turns a server link into a menu row. The row's value is made from its position, link0 for the
 * first, because the server's own value holds an address instead of a plain name.
 */
const linkRow = ({ id, value, icon, ...row }: MenuLink, index: number): ActionRow => ({
  ...row,
  icon: serverIcon(icon),
  value: `link${index}`,
  // The address comes from value, or else from id when that is an object. The typeof check keeps a
  // plain id from being read as one, and as null is an object to typeof too, id?.url is still
  // needed.
  onPress: () => openWebAddress(value?.url ?? (typeof id === 'object' ? id?.url : null) ?? ''),
});

/** The app's table of contents. If the server's links do not load, it does without them. */
@FetchEnabled
@observer
export class MainMenu extends ScreenComponent<{ onClose?: () => void }> {
  /**
   * Both lists are observed by reference, so they must be replaced, not changed in place.
   */
  @observableRef accessor options: readonly MenuLink[] = [];
  @observableRef accessor socials: readonly SocialLink[] = [];

  Fetch = { Default: () => Api.Home.GetMenu() };

  HandleFetch: FetchHandlers<MainMenu> = {
    // Missing lists become empty, and compact drops empty entries, which linkRow and the icons
    // below could not take apart.
    Default: ({ options, socials }) => {
      this.options = compact(options ?? []);
      this.socials = compact(socials ?? []);
    },
  };

  override render() {
    const { onClose } = this.props;
    // Read in the observed render, so that signing in or out swaps the sections.
    const { LoggedIn } = AuthStore;
    // The account and community rows are built anew at each render because they carry badges; the
    // team and player rows are constants that look up their sport when pressed. The spinner needs
    // both an empty list and a running fetch, so it goes away when a load fails and doesn't return
    // when a filled menu is refreshed. The profile block is left out on the web.
    return (
      <ScreenScrollView contentContainerStyle={styles.menu}>
        {LoggedIn ? (
          <>
            {!AppConfig.IsWeb && <MainMenuProfile onCloseMenu={onClose} />}
            <MenuSection header="Account" rows={accountRows(onClose)} />
            <MenuSection header="Menu" rows={communityRows()} />
          </>
        ) : (
          <PrimaryButton
            text="Sign up or Log in"
            onPress={() => void ModalStore.Modals.CreateAccount()}
            style={styles.signUp}
          />
        )}
        <MenuSection header="Teams" rows={teamRows} />
        <MenuSection header="Players" rows={playerRows} />
        {LoggedIn && <MenuSection header="Learn" rows={this.options.map(linkRow)} />}
        {this.options.length === 0 && this.Fetching.Default && <Spinner useDefaultSpacing />}
        <View style={styles.socials}>
          {this.socials.map(({ id, icon, url }) => (
            <TouchableIcon
              key={id}
              name={serverIcon(icon)}
              size={24}
              aria-label={icon}
              onPress={() => openWebAddress(url)}
            />
          ))}
        </View>
      </ScreenScrollView>
    );
  }
}

/**
 * Taken out once for the two styles below that use it.
 */
const { ScreenPadding } = StyleConstants;

const styles = StyleSheet.create({
  menu: { paddingBottom: 48 },
  signUp: { margin: ScreenPadding, marginBottom: 0 },
  socials: { flexDirection: 'row', flexWrap: 'wrap', gap: 24, padding: ScreenPadding },
});
