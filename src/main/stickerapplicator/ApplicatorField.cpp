#include "main/stickerapplicator/ApplicatorField.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/ui/panels/tip/touchtip/TouchTipManagerPanel.h"

namespace client::stickerapplicator {

namespace {

constexpr double GAP = 9.5;

}  // namespace

void ApplicatorField::setUp() {
    constexpr double TEXT_GAP = -3;
    setFixedSize(SIZE, SIZE);
    _rows->setGap(GAP);
    _shopText->setGap(TEXT_GAP);
    with(_shopText, {_theme.text(_textureGroup, Core::localString->load("Prizes marked with"),
                                 TextStyleIDs::ApplicatorField_SHOP_TEXT),
                     _theme.picture("stickerapplicator.cartIcon"),
                     _theme.text(_textureGroup, Core::localString->load("are available in the shop."),
                                 TextStyleIDs::ApplicatorField_SHOP_TEXT)});
    with(sharedFrom(this), {_theme.picture("stickerapplicator.bgFieldQuests"), _rows,
                            _theme.styled(_shopText, UIObjectIDs::APPLICATOR_FIELD_SHOP_TEXT_HBOX)});
}

void ApplicatorField::updateQuest(const QuestVO& card, const SlotHints& hints) {
    _rows->removeChildren();
    _slots.clear();
    for (int row = 0; row < WIDTH; ++row) {
        const auto line = create<UIHBox>();
        line->setGap(GAP);
        for (int column = 0; column < WIDTH; ++column) line->addChild(createSlot(row * WIDTH + column, card, hints));
        _rows->addChild(line);
    }
    _shopText->setVisible(std::ranges::any_of(_slots, [](const auto& slot) { return slot->isForSale(); }));
}

std::shared_ptr<UIObject> ApplicatorField::createSlot(int slot, const QuestVO& card, const SlotHints& hints) {
    if (slot >= std::ssize(card.stickersRequired)) return _theme.picture("stickerapplicator.empty");
    const auto view = create<FieldSticker>(slot, card, hints, _textureGroup, _theme);
    view->touchedSignal.add(this, [this, slot = view.get()](TouchableSticker&, TouchableSticker::Finger& finger) {
        touchedH(*slot, finger);
    });
    view->shopCartTouchedSignal.add(this, [this] { shopCartTouchedSignal.dispatch(); });
    _slots.push_back(view);
    return view;
}

void ApplicatorField::touchedH(FieldSticker& slot, TouchableSticker::Finger& finger) {
    constexpr double TIP_SECONDS = 2;
    if (_isFrozen || slot.isEmpty()) return;
    if (!slot.stickerVO().isAchievement()) return stickerTouchedSignal.dispatch(slot, slot.slotId(), finger);
    Gui::touchTip->openTip(Core::localString->load("Applied Action Prizes cannot be removed"), TIP_SECONDS);
}

const FieldSticker* ApplicatorField::slotAt(Point place) const {
    constexpr double REACH = BaseSticker::SIZE / 2 + 5;
    for (const auto& slot : _slots) {
        const Point away = slot->getGlobalBounds().middle() - place;
        if (std::abs(away.x) < REACH && std::abs(away.y) < REACH) return slot.get();
    }
    return nullptr;
}

const FieldSticker* ApplicatorField::slotOf(std::string_view stickerId) const {
    const auto found = std::ranges::find(_slots, stickerId, [](const auto& slot) { return slot->stickerVO().id; });
    return found == _slots.end() ? nullptr : found->get();
}

void ApplicatorField::playDropFX(int slot) {
    const auto place = static_cast<std::size_t>(slot);
    if (place < _slots.size()) _slots[place]->dropFX();
}

void ApplicatorField::playDropFX() {
    for (const auto& slot : _slots) slot->dropFX();
}

void ApplicatorField::tick(double dt) {
    for (const auto& slot : _slots) slot->tick(dt);
}

}  // namespace client::stickerapplicator
