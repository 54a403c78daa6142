#include "main/stickerapplicator/StickerApplicator.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/ui/panels/tip/touchtip/TouchTipManagerPanel.h"
#include "vq/sfx/Sounds.h"

namespace client::stickerapplicator {

using stickers::vos::StickerTypes;
using ui::scrollbar::ScrollPane;
using ui::scrollbar::SimpleDrager;
namespace sfx = vq::sfx;

namespace {

constexpr int FIELD_WIDTH = 3;  // slots, and as many rows
constexpr double BETWEEN = 14;  // the card and the list
constexpr double LIFT = 24;     // of what is carried, above the finger

platform::sound::SoundAsset placedSound(const StickerVO& sticker) {
    if (sticker.isAchievement()) return sfx::PlaceAchievementS;
    if (sticker.type == StickerTypes::EPIC) return sfx::PlaceEpicS;
    return sticker.type == StickerTypes::RARE ? sfx::PlaceRareS : sfx::PlaceCommonS;
}

}  // namespace

// It drags from the first, since the finger is down already.
class StickerApplicator::DragHelper : public SimpleDrager {
public:
    void follow(Container2d& area, Point finger) {
        initBounds(area, false);
        _enabled = _dragging = true;
        _previousPosition = finger;
    }
};

StickerApplicator::StickerApplicator(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme,
                                     double width)
    : _textureGroup(std::move(textureGroup)),
      _theme(theme),
      _columns(std::clamp(static_cast<int>((ScrollPane::innerWidth(width - HEIGHT - BETWEEN) + GAP) / PITCH), 2, 9)),
      _window(create<ScrollPane>(*_textureGroup, _list, width - HEIGHT - BETWEEN, HEIGHT)) {
    setFixedSize(width, HEIGHT);
}

void StickerApplicator::setUp() {
    constexpr double TEXTS_GAP = 8;
    _field->setGap(GAP);
    _list->setGap(GAP);
    _list->setAlignH(LEFT);
    _emptyTexts->setGap(TEXTS_GAP);
    for (const char* line : {"You need more prizes!", "Collect boxes with prizes every 100 spins.",
                             "You can also buy prizes and boxes from the shop."}) {
        _emptyTexts->addChild(
            _theme.text(_textureGroup, Core::localString->load(line), TextStyleIDs::StickerScrollList_EMPTY_TEXTS));
    }
    const auto board = with(create<UIBox>(), {_theme.picture("stickerapplicator.bgFieldQuests"), _field});
    const auto texts = with(create<UIBox>(), {_emptyTexts});
    texts->setFixedSize(getWidth() - HEIGHT - BETWEEN, HEIGHT);
    board->attachLeft();
    _window->attachRight();
    texts->attachRight();
    _layer->setFixedSize(0, 0);
    _layer->attachLeft();
    _layer->attachTop();
    with(sharedFrom(this), {board, texts, _window, _layer});
}

void StickerApplicator::updateQuest(const QuestVO& card, Stickers inventory) {
    updateField(card);
    updateList(card, inventory);
}

void StickerApplicator::updateField(const QuestVO& card) {
    _field->removeChildren();
    _slots.clear();
    int slot = 0;
    for (int row = 0; row < FIELD_WIDTH; ++row) {
        const auto line = create<UIHBox>();
        line->setGap(GAP);
        for (int column = 0; column < FIELD_WIDTH; ++column, ++slot) {
            if (slot >= static_cast<int>(card.stickersRequired.size())) {
                line->addChild(_theme.picture("stickerapplicator.empty"));
                continue;
            }
            const auto view = create<FieldSticker>(slot, card, _textureGroup, _theme);
            view->touchedSignal.add(
                this, [this, slot](TouchableSticker& sticker, Point finger) { touchedH(sticker, slot, finger); });
            view->shopCartTouchedSignal.add(this, [this] { shopCartTouchedSignal.dispatch(); });
            line->addChild(view);
            _slots.push_back(view);
        }
        _field->addChild(line);
    }
}

void StickerApplicator::updateList(const QuestVO& card, const Stickers& inventory) {
    constexpr double ROWS_IN_VIEW = 3;
    _list->removeChildren();
    Stickers shown;
    std::ranges::copy_if(inventory, std::back_inserter(shown), [&card](const Sticker& sticker) {
        const bool isPlaced = sticker->isAchievement() && card.getTotalStickersAppliedById(sticker->id) > 0;
        return sticker->num > 0 && !isPlaced;
    });
    const bool scrolls = static_cast<double>(shown.size()) > _columns * ROWS_IN_VIEW;
    std::shared_ptr<UIHBox> row;
    for (const Sticker& sticker : shown) {
        if (!row || row->getChildCount() == _columns) {
            row = create<UIHBox>();
            row->setGap(GAP);
            _list->addChild(row);
        }
        const auto view = create<ListSticker>(sticker, _textureGroup, _theme, scrolls);
        view->touchedSignal.add(
            this, [this](TouchableSticker& touched, Point finger) { touchedH(touched, ON_LIST, finger); });
        row->addChild(view);
    }
    _window->contentChanged();
    _emptyTexts->setVisible(shown.empty() && !card.isComplete());
}

void StickerApplicator::touchedH(TouchableSticker& sticker, int slot, Point finger) {
    constexpr double CARRIED_SCALE = 1.25;
    constexpr double DIM = 0.4;
    constexpr double TIP_SECONDS = 2;
    if (_carried) return;
    if (slot != ON_LIST) {
        const FieldSticker& origin = *_slots[static_cast<std::size_t>(slot)];
        if (_isFrozen || origin.isEmpty()) return;
        if (sticker.stickerVO().isAchievement()) {
            return Gui::touchTip->openTip({Core::screenWidth / 2, Core::screenHeight / 2},
                                          Core::localString->load("Applied Action Prizes cannot be removed"),
                                          TIP_SECONDS);
        }
    }
    Core::sfxEngine->playQuickSfx(slot == ON_LIST ? sfx::PrizePickUpS : sfx::RemovePrizeS);
    sticker.alpha(DIM);
    _window->enabled(false);

    const auto record = std::make_shared<StickerVO>(sticker.stickerVO());
    const auto shadow = _theme.picture("stickers.shadow");
    shadow->alpha(DIM);
    shadow->setOffset(-8, 12);
    const auto view =
        with(create<UIBox>(), {with(create<UIBox>(), {shadow, create<BaseSticker>(record, _textureGroup, _theme)})});
    view->setFixedSize(0, 0);
    view->setScale(CARRIED_SCALE, CARRIED_SCALE);
    _layer->addChild(view);
    _carried = Carried{.view = view,
                       .origin = weakFrom(&sticker),
                       .sticker = record,
                       .slot = slot,
                       .home = middleOf(sticker),
                       .place = finger * (1 / Core::dpiScale) + Point{0, -LIFT}};
    moveCarried({});
    _drager = create<DragHelper>();
    _drager->follow(*_layer->getContainer(), finger);
    _drager->dragSignal.add(this, &StickerApplicator::dragH);
}

void StickerApplicator::dragH(SimpleDrager::Action action, Point point) {
    if (!_carried || _carried->flight) return;
    if (action == SimpleDrager::Action::DELTA) moveCarried(point * (1 / Core::dpiScale));
    if (action == SimpleDrager::Action::UP) droppedH();
}

void StickerApplicator::moveCarried(Point by) {
    _carried->place = _carried->place + by;
    const Rectangle layer = _layer->getGlobalBounds();
    _carried->view->setOffset(_carried->place.x - layer.x, _carried->place.y - layer.y);
}

void StickerApplicator::droppedH() {
    const Hold hold(*this);
    const Sticker sticker = _carried->sticker;
    const int origin = _carried->slot;
    if (const auto from = _carried->origin.lock()) from->alpha(1);
    _drager->enabled(false);
    _window->enabled(true);

    const FieldSticker* const slot = slotUnder(_carried->place + Point{0, LIFT / 2});
    const bool fits = slot && slot->stickerVO().id == sticker->id && !_isFrozen;
    const bool isBackInPlace = slot && slot->slotId() == origin;
    if (isBackInPlace || (fits && origin == ON_LIST && !slot->checked())) {
        const int target = slot->slotId();
        Core::sfxEngine->playQuickSfx(placedSound(*sticker));
        flyTo(middleOf(*slot));
        if (isBackInPlace) return;
        stickerApplySignal.dispatch(target);
        return playDropFX(target);  // the slots are new ones by now
    }
    Core::sfxEngine->playQuickSfx(slot && !fits ? sfx::WrongPrizeS : sfx::BackToInventoryS);
    flyTo(origin == ON_LIST ? _carried->home : middleOf(*_window));
    if (origin != ON_LIST && !_isFrozen) stickerRemoveSignal.dispatch(origin);
}

const FieldSticker* StickerApplicator::slotUnder(Point place) const {
    constexpr double REACH = BaseSticker::SIZE / 2 + 5;
    for (const auto& slot : _slots) {
        const Point away = middleOf(*slot) - place;
        if (std::abs(away.x) < REACH && std::abs(away.y) < REACH) return slot.get();
    }
    return nullptr;
}

Point StickerApplicator::middleOf(const UIObject& object) {
    const Rectangle bounds = object.getGlobalBounds();
    return {bounds.x + bounds.width / 2, bounds.y + bounds.height / 2};
}

void StickerApplicator::flyTo(Point target) {
    constexpr double SECONDS = 0.2;
    _carried->target = target;
    _carried->home = _carried->place;
    _carried->flight = GameTween::fromTo(0, 1, SECONDS);
}

void StickerApplicator::playDropFX(int slot) {
    const auto place = static_cast<std::size_t>(slot);
    if (place < _slots.size()) _slots[place]->dropFX();
}

void StickerApplicator::playDropFX() {
    for (const auto& slot : _slots) slot->dropFX();
}

void StickerApplicator::tick(double dt) {
    for (const auto& slot : _slots) slot->tick(dt);
    if (_carried && _carried->flight) tickFlight(dt);
}

void StickerApplicator::tickFlight(double dt) {
    GameTween& flight = *_carried->flight;
    flight.tick(dt);
    const Point place = _carried->home + (_carried->target - _carried->home) * flight.getValue();
    moveCarried(place - _carried->place);
    if (!flight.isComplete()) return;
    _carried->view->remove();
    _carried.reset();
    _drager.reset();
}

}  // namespace client::stickerapplicator
