/*
 * Puts the tournament's four pages into one tabbed dialog, opened at the page that the caller
 * names, and can set the player's picture on the profile tab in place of its icon. That picture is
 * made by the first updateTabICON() that finds a fitting tab, and later calls only change what it
 * shows.
 */
#include "main/leaderboard/views/LeaderDialog.h"

#include "main/Core.h"
#include "main/leaderboard/LeaderPages.h"
#include "main/leaderboard/views/TabPageInfo.h"
#include "main/leaderboard/views/TabPageLeaderboard.h"
#include "main/leaderboard/views/TabPagePerks.h"
#include "main/leaderboard/views/TabPageProfile.h"
#include "main/theming/buttons/ChromeUIColorTextButton.h"

namespace client::leaderboard::views {

namespace {

// The injector gives each page the models and services that its constructor names.
template <class... Pages>
std::vector<ui::tabs::TabbedDialog::Page> makePages() {
    // A braced list is evaluated from left to right, so the pages are made and listed in the order
    // of the template arguments.
    return {Core::injector->instantiateUnmapped<Pages>()...};
}

}  // namespace

LeaderDialog::LeaderDialog(std::string_view page)
    : TabbedDialog(makePages<TabPageProfile, TabPageLeaderboard, TabPageInfo, TabPagePerks>(), page,
                   "leaderboard.leaderboard") {
    _pausesMachine = true;
}

void LeaderDialog::updateTabICON(int avatar, const std::shared_ptr<platform::drawing::Bitmap>& photo) {
    constexpr double SIZE = 24;
    const auto* const tab = dynamic_cast<theming::buttons::ChromeUIColorTextButton*>(&tabOf(LeaderPages::PROFILE));
    // The cast gives null for a button of another kind; such a tab, or one without an icon box,
    // stays as it is.
    if (!tab || !tab->iconBox()) return;
    if (!_tabPicture) {
        _tabPicture = create<ProfilePicture>(themeHelper(), _textureGroup, SIZE);
        tab->iconUI()->setVisible(false);
        tab->iconBox()->addChild(_tabPicture);
    }
    _tabPicture->show(avatar, photo);
}

}  // namespace client::leaderboard::views
