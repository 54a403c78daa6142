#include "bonus/pick/CardEndScreen.h"

#include "main/Core.h"

namespace bonus::pick {

void CardEndScreen::loadResources(BonusResources& resources) {
    BaseEndScreen::loadResources(resources);
    _sounds.load(resources, {_won, _lost});
}

void CardEndScreen::init() {
    std::vector<Card::Piece> pieces = describe();
    if (canShare()) addSharing(pieces);
    _card.emplace(*this, pieces);
    if (const auto button = _card->createButton(SHARE_ID)) setShareButton(button);
    if (const auto button = _card->createButton(SKIP_ID)) setSkipButton(button);
    if (const auto button = _card->createButton(CLOSE_ID)) setCloseButton(button);
    setUI(_card->getUI());
}

void CardEndScreen::addSharing(std::vector<Card::Piece>& pieces) const {
    constexpr double BETWEEN_BUTTONS = 56;
    constexpr double LINE_BELOW = 40;
    constexpr double LINE_WIDTH = 420;
    constexpr double LINE_SIZE = 0.6;  // of the buttons' letters
    const auto skip = std::ranges::find(pieces, SKIP_ID, &Card::Piece::id);
    if (skip == pieces.end()) return;

    const double aside = (skip->width + BETWEEN_BUTTONS) / 2;
    Card::Piece share = *skip;
    share.id = SHARE_ID;
    share.text = getShareButtonText();
    share.at.x -= aside;
    const TextStyle& letters = *skip->style;
    const TextStyle line(letters.getFont(), LINE_SIZE * letters.getFormat().size.value_or(30),
                         letters.getFormat().color.value_or(0), letters.getFilters());
    const Point below{skip->at.x, skip->at.y + LINE_BELOW};
    skip->at.x += aside;
    pieces.push_back(std::move(share));
    pieces.push_back({.text = getShareLabelText(), .style = line, .at = below, .width = LINE_WIDTH});
}

void CardEndScreen::tick(double dt) {
    _card->tick(dt);
    BaseEndScreen::tick(dt);
}

}  // namespace bonus::pick
