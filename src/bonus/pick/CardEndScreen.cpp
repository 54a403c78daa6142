/*
 * Turns the described pieces into an end card with its buttons and plays it. The list is completed
 * first, with the coin shower, the backdrop and either the share button or a new word on the skip
 * button, because the card is built from it once. Only then are the buttons looked up by id. init
 * must run before tick, which uses the card unasked.
 */
#include "bonus/pick/CardEndScreen.h"

#include "main/Core.h"
#include "main/ui/dialogs/invite/InviteDialogs.h"

namespace bonus::pick {

void CardEndScreen::loadResources(BonusResources& resources) {
    BaseEndScreen::loadResources(resources);
    _sounds.load(resources, {_won, _lost});
}

void CardEndScreen::init() {
    std::vector<Card::Piece> pieces = describe();
    if (showersCoins()) {
        // Needs at least one piece. It must precede the backdrop's insertion below, after which
        // index 1 would no longer follow the card's own picture.
        pieces.insert(pieces.begin() + 1, {.id = "CoinShower", .animation = "CoinShower", .loops = false});
    }
    const std::vector<Card::Piece> behind = describeBehind();
    pieces.insert(pieces.begin(), behind.begin(), behind.end());
    if (Dialog::canShare()) {
        addSharing(pieces);
    } else if (const auto skip = std::ranges::find(pieces, SKIP_ID, &Card::Piece::id); skip != pieces.end()) {
        skip->text = Core::localString->load("OK");  // nothing is left to skip
    }
    _card.emplace(*this, pieces);
    // A card may lack any of these ids; createButton then gives null and that button is not set.
    if (const auto button = _card->createButton(SHARE_ID)) setShareButton(button);
    if (const auto button = _card->createButton(SKIP_ID)) setSkipButton(button);
    if (const auto button = _card->createButton(CLOSE_ID)) setCloseButton(button);
    setUI(_card->getUI());
}

void CardEndScreen::addSharing(std::vector<Card::Piece>& pieces) const {
    constexpr double SHADOW = 6;  // around a button's picture
    constexpr double RISE = 12;
    constexpr double LINE_BELOW = 0.56;  // of a button's height
    constexpr double LINE_WIDTH = 360;   // at least
    constexpr double LINE_SIZE = 0.56;   // of the buttons' letters
    constexpr double LEGIBLE = 16;
    const auto skip = std::ranges::find(pieces, SKIP_ID, &Card::Piece::id);
    if (skip == pieces.end()) return;

    const auto button = resources().createQuad(skip->picture);
    // Half the distance between the two buttons: a picture 156 wide gives 75, so from 80 they move
    // to 5 and 155.
    const double aside = (button->getWidth() - SHADOW) / 2;
    const bool isUpper = skip->text == base::text::toUpper(skip->text);
    skip->at.y -= RISE;
    Card::Piece share = *skip;
    share.id = SHARE_ID;
    share.picture = "ShareButton";
    share.text = isUpper ? base::text::toUpper(getShareButtonText()) : getShareButtonText();
    share.at.x -= aside;
    const TextStyle& letters = *skip->style;
    // Letters of size 30 give a line of 16.8; those of 20 would give 11.2 and are held at 16.
    const TextStyle line(letters.getFont(), std::max(LINE_SIZE * letters.getFormat().size.value_or(30), LEGIBLE),
                         letters.getFormat().color.value_or(0), letters.getFilters());
    // Taken before the skip button moves aside, so that the line is centred under the pair.
    const Point below{skip->at.x, skip->at.y + LINE_BELOW * button->getHeight()};
    skip->at.x += aside;
    // Adding to the list may invalidate skip and letters, so neither may be used from here on.
    pieces.push_back(std::move(share));
    pieces.push_back(
        {.text = getShareLabelText(), .style = line, .at = below, .width = std::max(LINE_WIDTH, 4 * aside)});
}

void CardEndScreen::tick(double dt) {
    _card->tick(dt);
    BaseEndScreen::tick(dt);
}

}  // namespace bonus::pick
