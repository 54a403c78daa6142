/*
 * Builds the page that presents the VIP programme, from top to bottom: two benefit cards side by
 * side, a line of text, the two ways to earn points, and a button to the status page. All of it is
 * made once in the constructor, and no player's data goes into it.
 */
#include "main/vip/VIPOverview.h"

#include "main/Core.h"
#include "main/benefit/BenefitDialogEvent.h"
#include "main/benefit/BenefitPages.h"
#include "main/vip/VIPBenefitCard.h"

namespace client::vip {

using benefit::BenefitDialogEvent;

// The texture group has been moved into the member, so the body must use _textureGroup and not the
// emptied parameter.
VIPOverview::VIPOverview(const IThemeHelper& theme, std::shared_ptr<TextureGroup> textureGroup, double width)
    : _theme(theme), _textureGroup(std::move(textureGroup)) {
    constexpr double GAP = 7;
    const auto card = [&](const VIPBenefitCard::Benefit& benefit) {
        // Two cards and the gap fill the width: 407 gives (407 - 7) / 2 = 200 for each.
        return create<VIPBenefitCard>(_theme, _textureGroup, benefit, (width - GAP) / 2);
    };
    const auto cards = create<UIHBox>();
    cards->setGap(GAP);
    setGap(GAP);
    addChild(with(cards, {card(VIPBenefitCard::MORE_COINS), card(VIPBenefitCard::BIGGER_DAILY_BONUS)}));
    addChild(text("Earn VIP points to increase your status by", "VIPOverview_earn"));
    addChild(createWays());
    addChild(createStatusButton());
}

std::shared_ptr<UIObject> VIPOverview::text(const char* id, std::string_view style) const {
    return _theme.text(_textureGroup, Core::localString->load(id), style);
}

std::shared_ptr<UIObject> VIPOverview::createWays() const {
    constexpr double GAP = 12;
    const auto way = [this](const char* picture, const char* name) {
        return with(create<UIVBox>(), {_theme.picture(picture), text(name, "VIPOverview_way")});
    };
    const auto ways = create<UIHBox>();
    ways->setGap(GAP);
    return with(ways, {way("benefits.tabpagevip.Purchase", "Purchase Coins"), text("and", "VIPOverview_earn"),
                       way("benefits.tabpagevip.LevelUp", "Level Up")});
}

std::shared_ptr<UIObject> VIPOverview::createStatusButton() {
    const auto button = _theme.button(_textureGroup, Core::localString->load("View VIP Status"),
                                      {.mode = DefaultButtonModes::EARN, .id = UIObjectIDs::VIP_OVERVIEW_VIEW_BUTTON});
    // The page is opened by an event on the global bus, so the handler captures nothing of this
    // overview.
    button->signalClicked.add(this, [] {
        Core::eventBus->dispatchEvent(
            BenefitDialogEvent(BenefitDialogEvent::OPEN, std::string(BenefitPages::VIP_STATUS)));
    });
    return button->getUI();
}

}  // namespace client::vip
