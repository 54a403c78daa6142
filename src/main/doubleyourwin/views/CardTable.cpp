/*
 * Builds the pile and the row of past cards, and moves both through one timeline that tick()
 * drives. A card takes two steps: turn() hangs its face on the flipping container and rotates it,
 * then file() resets the pile and sends the same card to the row. The turn must be over before
 * file(), or its tween would go on rotating the pile. _history mirrors the row with the newest in
 * front.
 */
#include "main/doubleyourwin/views/CardTable.h"

#include "main/Gui.h"
#include "main/doubleyourwin/models/DoubleYourWinModel.h"
#include "zel/gpustage/gpu/Perspective3d.h"

namespace client::doubleyourwin::views {

using models::Card;
using models::CardTypes;

namespace {

constexpr std::size_t HISTORY_PLACES = models::DoubleYourWinModel::MAX_CARD_HISTORY;
constexpr double CARD_HISTORY_SPACING = 35;
constexpr double HISTORY_X = 150;  // from the pile
constexpr double SMALL_SCALE = 0.35;
constexpr double TRAVEL_TIME = 0.5;  // seconds
constexpr double SHIFT_TIME = 0.25;

std::shared_ptr<Quad2d> cardPicture(const std::string& name, const std::string& size) {
    return GpuHelper::quad2dFromTexture(
        Gui::guiTextureGroup->getTextureId("doubleyourwin." + size + "cards." + name + "card" + size));
}

}  // namespace

CardTable::CardTable(const std::vector<Card>& previousCards) {
    const auto perspective = create<zel::gpustage::gpu::Perspective3d>();
    // The face starts half a turn away, so at the flip's end of -180 degrees it is back at 0 and
    // reads the right way round.
    _faceSide->turn(180);
    _flip->addChild(cardPicture("back", "large"));
    _flip->addChild(_faceSide);
    perspective->addChild(_flip);
    // A second back lies still under the one that flips, so the pile doesn't vanish during the
    // turn.
    mainCard->getContainer()->addChild(cardPicture("back", "large"));
    mainCard->getContainer()->addChild(perspective);

    for (const Card card : previousCards) {
        if (_history.size() == HISTORY_PLACES) break;
        const auto small = cardPicture(CardTypes::nameOf(card), "small");
        small->setX(CARD_HISTORY_SPACING * static_cast<double>(_history.size()));
        historyBox->getContainer()->addChild(small, 0);
        _history.push_back(small);
    }
}

void CardTable::turn(Card card) {
    _faceSide->addChild(cardPicture(CardTypes::nameOf(card), "large"));
    _motions.add(GameTween::fromTo(0, -180, TURN_TIME), [this](double degrees) { _flip->turn(degrees); });
}

void CardTable::file(Card card) {
    _faceSide->removeChildren();
    _flip->turn(0);
    // Comes before the new card is inserted, or that card would be shifted along with the old
    // ones.
    shiftHistory();

    // It is the history's own card from the start, under a large face that fades on the way.
    const auto small = cardPicture(CardTypes::nameOf(card), "small");
    const auto face = cardPicture(CardTypes::nameOf(card), "large");
    Container2d& history = *historyBox->getContainer();
    history.addChild(small);
    history.addChild(face);
    _history.insert(_history.begin(), small);
    // The small card starts at 1 / 0.35, about 2.86 times its size, and 150 to the left, which
    // matches the large face at scale 1. Both shrink together, until the small one stands at x 0
    // in its own size.
    _motions.add(GameTween::fromTo(1, 0, TRAVEL_TIME, TweenFcn::outQuad), [small, face, &history](double left) {
        const double scale = SMALL_SCALE + (1 - SMALL_SCALE) * left;
        small->setScale(scale / SMALL_SCALE, scale / SMALL_SCALE);
        small->setX(-HISTORY_X * left);
        face->setScale(scale, scale);
        face->setX(small->x());
        face->setAlpha(left);
        if (left == 0) history.removeChild(*face);
    });
}

// The oldest fades away beyond the last place.
void CardTable::shiftHistory() {
    for (const auto& card : _history) {
        // Moves by 35 from where the card stands now, so an earlier shift must have ended or the
        // gaps come out uneven.
        _motions.add({card->x(), CARD_HISTORY_SPACING, SHIFT_TIME, TweenFcn::outQuad},
                     [card](double x) { card->setX(x); });
    }
    // With all six places taken, the last card slides from 175 to 210 while it fades. The tween
    // holds its own pointer, so the card outlives its removal from _history.
    if (_history.size() < HISTORY_PLACES) return;
    _motions.add(GameTween::fromTo(1, 0, SHIFT_TIME), [this, oldest = _history.back()](double alpha) {
        oldest->setAlpha(alpha);
        if (alpha == 0) historyBox->getContainer()->removeChild(*oldest);
    });
    _history.pop_back();
}

}  // namespace client::doubleyourwin::views
