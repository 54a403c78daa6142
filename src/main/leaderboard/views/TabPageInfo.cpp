/*
 * Builds the explaining subpages when the tab comes up and destroys them when it goes. The holder
 * signals which subpage is due, and the handler notes its index and has it activated with a
 * texture group that belongs to this page alone.
 */
#include "main/leaderboard/views/TabPageInfo.h"

#include "main/Core.h"
#include "main/leaderboard/LeaderPages.h"
#include "main/leaderboard/views/InfoSubpages.h"
#include "zel/gpustage/texture/TextureManager.h"

namespace client::leaderboard::views {

TabPageInfo::TabPageInfo() : AbstractTabPageView({LeaderPages::INFO, "Info", SpecialisedButtonTypes::ICON_TEXT_INFO}) {}

void TabPageInfo::activate(const IThemeHelper& theme, const std::shared_ptr<TextureGroup>& textureGroup) {
    _subpageTextureGroup = Core::textureManager->createTextureGroup("TabPageInfoSubpage");
    _holder = create<ui::components::subpages::SubpageHolder>(
        *textureGroup, theme, UIObjectIDs::TABPAGEINFO_NAVIGATION_UIBOX, getWidth(), getHeight());
    _holder->setFixedSize(getWidth(), getHeight());
    _holder->addPage(create<InfoSubpageAboutTournament>(theme));
    _holder->addPage(create<InfoSubpageMoving>(theme));
    _holder->addPage(create<InfoSubpageTypes>(theme));
    // Connected before showPageByIndex() below, so that a signal from that very call is heard too.
    _holder->subpageActivateSignal.add(this, [this](int index) {
        _lastShown = index;
        _holder->activateSubpage(index, _subpageTextureGroup);
    });
    addChild(_holder);
    _holder->showPageByIndex(_lastShown);
}

void TabPageInfo::deactivate() {
    AbstractTabPageView::deactivate();
    // The member is emptied before destroy() runs, so a second call finds nothing to destroy. The
    // holder goes before the textures that its subpages were activated with.
    if (const auto holder = std::exchange(_holder, nullptr)) holder->destroy();
    if (const auto textures = std::exchange(_subpageTextureGroup, nullptr)) textures->destroy();
}

}  // namespace client::leaderboard::views
