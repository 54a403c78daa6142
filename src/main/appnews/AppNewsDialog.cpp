/*
 * Builds the news page: a story, a row of links to web pages and a row of shortcuts to other
 * dialogs. initialise() prepares the empty page and its title; resizeH() fills it, and does so
 * from scratch at each call. The rows are made before the story, because the story gets the height
 * that they leave. A row with nothing in it is null and takes no room.
 */
#include "main/appnews/AppNewsDialog.h"

#include "main/Core.h"
#include "main/benefit/BenefitDialogEvent.h"
#include "main/benefit/BenefitPages.h"
#include "main/data/PlayerData.h"
#include "main/data/UserManager.h"
#include "main/prizes/events/CollectionPrizesDialogEvent.h"
#include "main/ui/dialogs/HostessLayer.h"
#include "main/ui/scrollbar/ScrollPane.h"
#include "platform/web/Browser.h"
#include "vq/sfx/Sounds.h"

namespace client::appnews {

using benefit::BenefitDialogEvent;
using prizes::events::CollectionPrizesDialogEvent;
using ui::scrollbar::ScrollPane;

namespace {

// Taken off the screen's height before the story and the rows share the rest.
constexpr double TITLE_AND_FOOT = 110;
constexpr double GAP = 10;
constexpr double LARGE = 22;  // letters
constexpr double SMALL = 17;
constexpr double BUTTON_GAP = 40;
constexpr double HOSTESS_WIDTH = 275;  // at the left, with the coin on her hand

}  // namespace

void AppNewsDialog::initialise() {
    enableDefaultClose();
    _page->setGap(GAP);
    // Keeps her column free; resizeH() takes the same width off the story.
    _page->setPadding(HOSTESS_WIDTH, 0, 0, 0);
    initTitleDialog(_page, base::text::toUpper(_news.title), page("settings.SettingsNewsA"));
}

// The page fills the screen: there is no room for her beyond its frame.
void AppNewsDialog::resizeH() {
    constexpr double INWARDS = 34;
    constexpr int BEHIND_FRAME = 1;  // and before the velvet
    // The base class goes first, as the inner border is measured after it for the hostess layer.
    TitleDialog::resizeH();
    // Each call makes a new layer, so the last one must go or they would pile up.
    if (_hostess) _hostess->remove();
    _hostess = ui::dialogs::createHostessLayer(*_textureGroup, {getInnerBorderWidth(), getInnerBorderHeight()});
    _hostess->setOffset(INWARDS, 0);
    _chromeUI->addChild(_hostess, BEHIND_FRAME);
    _page->removeChildren();
    const auto links = createLinks();
    const auto shortcuts = createShortcuts();
    double room = Core::screenHeight - TITLE_AND_FOOT;
    for (const auto& below : {links, shortcuts}) {
        // A row costs its height and one gap: on a screen 640 high, a single row of 60 leaves the
        // story 640 - 110 - 70 = 460.
        if (below) room -= below->getHeight() + GAP;
    }
    _page->addChild(createStory(getMaxInnerConentWidth() - HOSTESS_WIDTH, room));
    if (links) _page->addChild(links);
    if (shortcuts) _page->addChild(shortcuts);
}

// The largest lettering in which it all fits; else the smaller one, to be scrolled.
std::shared_ptr<UIObject> AppNewsDialog::createStory(double width, double height) const {
    const auto heightOf = [](const UIText& text) { return text.getText2d().getTextHeight(); };
    const auto write = [&](double size, double lineWidth) { return text(_news.content, size, CREAM, lineWidth); };
    auto story = write(LARGE, width);
    // In a height of 460, a story that takes 600 in large letters and 430 in small ones is shown
    // small, without scrolling; at 500 in small ones it scrolls.
    if (heightOf(*story) > height) story = write(SMALL, width);
    if (heightOf(*story) > height) {
        // Written once more, because the pane's inner width breaks the lines anew.
        return create<ScrollPane>(*_textureGroup, write(SMALL, ScrollPane::innerWidth(width)), width, height);
    }
    const auto pane = with(create<UIBox>(), {story});
    // A short story still takes the full height, which keeps the rows below at the same place.
    pane->setFixedSize(width, height);
    return pane;
}

std::shared_ptr<UIObject> AppNewsDialog::createLinks() {
    if (_news.bigButtons.empty()) return nullptr;
    const auto links = row(BUTTON_GAP, {});
    for (const auto& [label, url] : _news.bigButtons) {
        // The address is copied into the handler, which runs after this loop has ended.
        const auto link = button(local(label), [url = url] { platform::web::Browser::openPage(url); });
        link->setClickSoundClass(vq::sfx::LobbyMenuSlideOpen);
        links->addChild(link->getUI());
    }
    return links;
}

std::shared_ptr<UIObject> AppNewsDialog::createShortcuts() {
    const auto shortcut = [this](const char* name, const char* label, auto makeEvent, const ButtonLook& look = {}) {
        // A shortcut appears only if the news names it; otherwise the result is null.
        if (std::ranges::find(_news.buttons, name) == _news.buttons.end()) return std::shared_ptr<IButton>();
        // The event is made at the press and not here, so each press dispatches a new one.
        const auto made = button(
            local(label), [makeEvent] { Core::eventBus->dispatchEvent(makeEvent()); }, look);
        made->setClickSoundClass(vq::sfx::LobbyMenuSlideOpen);
        return made;
    };
    // Two conditions: the player has legacy prizes, and the news asks for the button.
    const auto prizes = Core::userManager->currentPlayer()->hasLegacyPrizes()
                            ? shortcut("prizes", "PRIZES", [] { return CollectionPrizesDialogEvent(true); })
                            : nullptr;
    const auto vip =
        shortcut("vip", "VIP",
                 [] { return BenefitDialogEvent(BenefitDialogEvent::OPEN, std::string(BenefitPages::VIP_BENEFITS)); },
                 {.contexts = {StyleContextTypes::HUD},
                  .id = ButtonIDs::LOBBY_HUD_PANEL_BOTTOM_VIP_BTN,
                  .types = {SpecialisedButtonTypes::ICON_TEXT_VIP}});
    // One button is enough for a row. With neither, null tells resizeH() to take no height or gap
    // off the story.
    return prizes || vip ? row(BUTTON_GAP, {prizes, vip}) : nullptr;
}

}  // namespace client::appnews
