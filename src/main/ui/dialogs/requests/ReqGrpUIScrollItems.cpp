/*
 * Fills in the parts of an inbox row that differ by kind of request. A coin row shows its amount
 * and a mark that appears once the sender can't be gifted and follows that state through a signal.
 * A prize row lays out its sentence around the sender's name, which the base class makes for the
 * room that the words leave over.
 */
#include "main/ui/dialogs/requests/ReqGrpUIScrollItems.h"

#include "main/ui/Palette.h"
#include "main/ui/dialogs/requests/InboxLook.h"

namespace client::ui::dialogs::requests {

namespace {

constexpr double LABEL_SIZE = 18;

}  // namespace

std::shared_ptr<UIHBox> ReqGrpUIScrollItemCoin::createRightPart() {
    _giftedBack = theme().picture("requests.GiftedBack");
    const auto part = with(base::create<UIHBox>(),
                           {_giftedBack, createText(InboxLook::coinsIn(getRequests()), LABEL_SIZE, Palette::ACCENT),
                            theme().picture("requests.Coin")});
    sender().getPlayerData().getCanGift(RequestType::FREE_CREDITS).signalUpdated.add(this, [this] {
        showGiftedBack();
    });
    showGiftedBack();
    return part;
}

void ReqGrpUIScrollItemCoin::showGiftedBack() {
    _giftedBack->setVisible(!sender().getPlayerData().canGift(RequestType::FREE_CREDITS));
}

// The name stands out of its sentence, wherever the language has it.
std::shared_ptr<UIObject> ReqGrpUIScrollItemPrize::createLine(double room) {
    static constexpr std::string_view TOKEN = "{actor}";
    const char* const sentence =
        RequestType::isPrizeAsk(getType()) ? "{actor} needs some prizes" : "{actor} sent you some prizes";
    const auto line = base::create<UIHBox>();
    line->setGap(5);
    for (const std::string& part : Core::localString->splitMessage(TOKEN, sentence)) {
        const std::string_view words = base::text::trim(part);
        // The token itself is skipped, since the name is added below; the trimmed words rely on
        // the box's gap for their spacing.
        if (part == TOKEN || words.empty()) continue;
        line->addChild(createText(std::string(words), LABEL_SIZE, Palette::ACCENT));
    }
    // Measured after the words are in: with a room of 300 and words 180 wide, the name gets 120.
    const double nameRoom = room - line->getWidth();
    const bool comesFirst = Core::localString->load(sentence).starts_with(TOKEN);
    line->addChild(ReqGrpUIScrollItemI::createLine(nameRoom), comesFirst ? 0 : -1);
    return line;
}

}  // namespace client::ui::dialogs::requests
