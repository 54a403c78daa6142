/*
 * Lets stickers be dragged between the list and the card. A touch on either leads to pickUp, which
 * fills _carried with a copy that follows the finger; droppedH then chooses between slot and list
 * and starts a flight, and tick clears _carried when it has landed. Whether _carried has a flight
 * tells if the finger still holds it. The inventory and the card's counts aren't changed here: the
 * signals report the move, and updateQuest brings the new data.
 */
#include "main/stickerapplicator/StickerApplicator.h"

#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"
#include "vq/sfx/Sounds.h"

namespace client::stickerapplicator {

using stickers::vos::StickerTypes;
namespace sfx = vq::sfx;

namespace {

constexpr double BETWEEN = 14;  // the card and the list
constexpr double LIFT = 24;     // of what is carried, above the finger

platform::sound::SoundAsset placedSound(const StickerVO& sticker) {
    if (sticker.isAchievement()) return sfx::PlaceAchievementS;
    if (sticker.type == StickerTypes::EPIC) return sfx::PlaceEpicS;
    return sticker.type == StickerTypes::RARE ? sfx::PlaceRareS : sfx::PlaceCommonS;
}

}  // namespace

StickerApplicator::StickerApplicator(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme,
                                     double width)
    : _textureGroup(std::move(textureGroup)),
      _theme(theme),
      _field(create<ApplicatorField>(_textureGroup, theme)),
      _list(create<StickerScrollList>(_textureGroup, theme, width - HEIGHT - BETWEEN, HEIGHT)) {
    setFixedSize(width, HEIGHT);
}

void StickerApplicator::setUp() {
    _field->attachLeft();
    _list->attachRight();
    // With no size and a place at the top left, the layer gives offsets that count from the
    // applicator's corner. It is added last so that it lies above the card and the list.
    _layer->setFixedSize(0, 0);
    _layer->attachLeft();
    _layer->attachTop();
    with(sharedFrom(this), {_field, _list, _layer});
    _field->stickerTouchedSignal.add(this, &StickerApplicator::pickUp);
    _list->stickerTouchedSignal.add(
        this, [this](TouchableSticker& sticker, Finger& finger) { pickUp(sticker, ON_LIST, finger); });
}

void StickerApplicator::updateQuest(const QuestVO& card, const Stickers& inventory, const SlotHints& hints) {
    const bool isOther = std::exchange(_cardId, card.id) != card.id;
    if (isOther && _carried && !_carried->flight) {  // what he holds belongs to a card that has gone
        letGo();
        giveBack();
    }
    _field->updateQuest(card, hints);
    _list->updateStickers(card, inventory);
}

// One at a time, until it has arrived.
void StickerApplicator::pickUp(TouchableSticker& sticker, int slot, Finger& finger) {
    constexpr double DIM = 0.35;
    constexpr double CARRIED_SIZE = 1.5;
    constexpr double SECONDS = 0.1;
    if (_carried) return;
    if (const auto hand = std::exchange(_hand, nullptr)) hand->remove();
    Core::sfxEngine->playQuickSfx(slot == ON_LIST ? sfx::PrizePickUpS : sfx::RemovePrizeS);
    sticker.getDisplay()->setColor(DIM, DIM, DIM);
    _list->scrollEnabled(false);
    // The record is copied because the view it came from may be rebuilt during the drag; origin is
    // weak for the same reason.
    const auto record = std::make_shared<StickerVO>(sticker.stickerVO());
    _carried = Carried{.view = createCopy(record),
                       .origin = weakFrom(&sticker),
                       .finger = weakFrom(&finger),
                       .sticker = record,
                       .slot = slot,
                       .home = sticker.getGlobalBounds().middle(),
                       .size = GameTween::fromTo(1, CARRIED_SIZE, SECONDS)};
    _layer->addChild(_carried->view);
    follow(finger.getCurrentPosition());
    finger.signalUpdated.add(this, [this](Finger& moved) { follow(moved.getCurrentPosition()); });
    finger.signalEnded.add(this, [this](Finger&) { droppedH(); });
}

std::shared_ptr<UIBox> StickerApplicator::createCopy(const Sticker& sticker) {
    constexpr double SHADE = 0.4;
    const auto shadow = _theme.picture("stickers.shadow");
    shadow->alpha(SHADE);
    shadow->setOffset(-8, 12);
    const auto copy =
        with(create<UIBox>(), {with(create<UIBox>(), {shadow, create<BaseSticker>(sticker, _textureGroup, _theme)})});
    copy->setFixedSize(0, 0);
    return copy;
}

// The page may be shown smaller than it is laid out.
void StickerApplicator::follow(Point finger) {
    // Dividing by dpiScale and undoing the layer's transform turns the finger's position into
    // layout units, at whatever scale the page is shown. The layer's global position is added
    // because place is global; onLayer takes it off again.
    const base::geom::Matrix4 shown = _layer->getDisplay()->getGlobalTransform();
    const Point there = shown.inverted().transform(finger * (1 / Core::dpiScale));
    placeCarried(_layer->getGlobalPosition() + there + Point{0, -LIFT});
}

void StickerApplicator::placeCarried(Point place) {
    const Point there = onLayer(place);
    _carried->place = place;
    _carried->view->setOffset(there.x, there.y);
}

Point StickerApplicator::onLayer(Point place) const {
    const Rectangle layer = _layer->getGlobalBounds();
    return {place.x - layer.x, place.y - layer.y};
}

// Does nothing without a last sticker in the list, without a slot for it, or while a hand is there
// already. Both ends are worked out once, so the hand keeps its path if the layout changes.
void StickerApplicator::showHand() {
    const TouchableSticker* const sticker = _list->getLastStickerItem();
    const FieldSticker* const slot = sticker ? _field->slotOf(sticker->stickerVO().id) : nullptr;
    if (!slot || _hand) return;
    _hand = create<HandAnim>(std::make_shared<StickerVO>(sticker->stickerVO()), _textureGroup, _theme,
                             onLayer(sticker->getGlobalBounds().middle()), onLayer(slot->getGlobalBounds().middle()));
    _layer->addChild(_hand);
}

// Undoes what pickUp did to the finger, the origin and the list, but leaves _carried set: each
// caller goes on to start a flight. Finger and origin may be gone by now, hence the locks.
void StickerApplicator::letGo() {
    if (const auto finger = _carried->finger.lock()) {
        finger->signalUpdated.removeOwner(*this);
        finger->signalEnded.removeOwner(*this);
    }
    if (const auto origin = _carried->origin.lock()) origin->getDisplay()->setColor(1, 1, 1);
    _list->scrollEnabled(true);
}

void StickerApplicator::droppedH() {
    const Hold hold(*this);
    letGo();
    if (putOnCard()) return;
    const int slot = _carried->slot;
    giveBack();
    if (slot != ON_LIST) stickerRemoveSignal.dispatch(slot);
}

// A sticker of the card only comes back to where it was.
bool StickerApplicator::putOnCard() {
    const Sticker& sticker = _carried->sticker;
    // The point tested lies halfway between the finger and the lifted sticker: with the finger at
    // y 300, the sticker is at 276 and the test at 288.
    const FieldSticker* const slot = _field->slotAt(_carried->place + Point{0, LIFT / 2});
    const bool isSame = slot && slot->stickerVO().id == sticker->id;
    const bool isReturned = slot && slot->slotId() == _carried->slot;
    // A new sticker has to come from the list and match a slot that isn't full. One that returns
    // to its own slot lands there too, but sends no signal, since the card hasn't changed.
    const bool fits = isSame && _carried->slot == ON_LIST && !slot->checked();
    if (!isReturned && !fits) {
        // The wrong sound is for a slot that asks for another sticker. A miss, a full slot or a
        // different slot for the same sticker sounds like a plain return.
        Core::sfxEngine->playQuickSfx(slot && !isSame ? sfx::WrongPrizeS : sfx::BackToInventoryS);
        return false;
    }
    const int target = slot->slotId();
    Core::sfxEngine->playQuickSfx(placedSound(*sticker));
    flyTo(slot->getGlobalBounds().middle());
    if (fits) {
        stickerApplySignal.dispatch(target);
        _field->playDropFX(target);  // the slots are new ones by now
    }
    return true;
}

void StickerApplicator::giveBack() {
    flyTo(_carried->slot == ON_LIST ? _carried->home : _list->getGlobalBounds().middle());
}

void StickerApplicator::flyTo(Point target) {
    constexpr double SECONDS = 0.2;
    _carried->target = target;
    // From here on home is where the flight starts, no longer where the sticker was picked up.
    // giveBack can still pass the old home, as target is a copy of it.
    _carried->home = _carried->place;
    _carried->flight = GameTween::fromTo(0, 1, SECONDS);
    _carried->size = GameTween::fromTo(_carried->size.getValue(), 1, SECONDS);
}

void StickerApplicator::tick(double dt) {
    _field->tick(dt);
    if (_hand) _hand->tick(dt);
    if (!_carried) return;
    _carried->size.tick(dt);
    const double size = _carried->size.getValue();
    _carried->view->setScale(size, size);
    if (_carried->flight) {
        // The flight is tested first: a finger that has ended may expire while the copy flies, and
        // must not send it back a second time.
        tickFlight(dt);
    } else if (_carried->finger.expired()) {  // the stage has taken the touch away
        letGo();
        giveBack();
    }
}

void StickerApplicator::tickFlight(double dt) {
    GameTween& flight = *_carried->flight;
    flight.tick(dt);
    placeCarried(_carried->home + (_carried->target - _carried->home) * flight.getValue());
    if (!flight.isComplete()) return;
    _carried->view->remove();
    // This destroys the tween that flight refers to, so nothing may use it afterwards.
    _carried.reset();
}

}  // namespace client::stickerapplicator
