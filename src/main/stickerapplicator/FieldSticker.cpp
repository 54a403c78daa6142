/*
 * Builds one slot of a card and plays the effects for a sticker that lands on it. The counts are
 * copied at construction and are const, so a changed card needs new slots. setUp gives a full slot
 * a check mark and any other a pale cover, and an empty one also gets a tip and perhaps a cart.
 * dropFX only starts the delay and the effects; tick has to be called to move and end them.
 */
#include "main/stickerapplicator/FieldSticker.h"

#include <numbers>

#include "base/Random.h"
#include "main/Core.h"
#include "main/Gui.h"
#include "main/quests/enums/QuestTypesEnum.h"
#include "main/ui/panels/tip/mousetip/MouseTipManagerPanel.h"

namespace client::stickerapplicator {

using stickers::vos::StickerTypes;

// The slot has to be a valid index in both stickersRequired and stickersApplied. _isForSale is set
// last because isEmpty() reads _applied. The shop is asked only about an empty slot that is no
// achievement, so a partly filled slot never has a cart.
FieldSticker::FieldSticker(int slot, const QuestVO& card, const SlotHints& hints,
                           std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme)
    : TouchableSticker(card.stickersRequired[std::size_t(slot)], std::move(textureGroup), theme),
      _slot(slot),
      _applied(card.stickersApplied[std::size_t(slot)]->num),
      _fitsAnyGame(card.type == quests::enums::QuestTypesEnum::ANY_GAME.type),
      _machineName(hints.machineName),
      _isForSale(isEmpty() && !_sticker->isAchievement() && hints.isForSale(*_sticker)) {}

void FieldSticker::setUp() {
    TouchableSticker::setUp();
    id = "Slot_" + std::to_string(_slot);
    if (checked()) {
        _checkMark = _theme.picture("stickers.AchievementTick", UIObjectIDs::FIELD_STICKER_CHECK_MARK_UIQUAD);
        addChild(_checkMark);
    } else {
        addCover();
    }
    if (isEmpty()) addTip();
    if (isForSale()) addShopCart();
}

void FieldSticker::addCover() {
    constexpr double PALE = 0.4;
    constexpr double FIGURES = 0.68;
    const auto cover =
        _theme.picture(_sticker->isAchievement() ? "stickers.whiteOverlayAction" : "stickers.whiteOverlay");
    cover->alpha(PALE);
    addChild(cover);
    // A slot for a single sticker shows no count; with 2 of 3 applied the text is "2 /3".
    if (_sticker->requiredNum < 2) return;
    const std::string count = std::to_string(_applied) + " /" + std::to_string(_sticker->requiredNum);
    const auto figures =
        with(create<UIBox>(), {_theme.text(_textureGroup, count, TextStyleIDs::FieldSticker_COUNTER_TEXT)});
    figures->setFixedSize(0, 0);
    figures->setScale(FIGURES, FIGURES);
    addChild(_theme.styled(with(create<UIBox>(), {_theme.picture("stickerapplicator.fieldStickerCounterBg"), figures}),
                           UIObjectIDs::FIELD_STICKER_COUNTER_UIBOX));
}

void FieldSticker::addShopCart() {
    _cart = create<ShopCartIcon>(_theme);
    _cart->attachLeft();
    _cart->attachTop();
    _cart->signalClicked.add(this, [this] { shopCartTouchedSignal.dispatch(); });
    addChild(_cart);
}

// A tap tells what is missing, and how an achievement is earned.
void FieldSticker::addTip() {
    using ui::panels::tip::mousetip::MouseTipItem;
    constexpr double WIDTH = 170;
    getDisplay()->signalTouch.add(this, [this](const SwipeEvent& event) {
        if (event.getType() == SwipeEvent::CLICK) _signalTip.dispatch();
    });
    Gui::mouseTip->addMouseTip(
        create<MouseTipItem>(tip(), sharedFrom(this),
                             MouseTipItem::Options{.blockTouch = false,
                                                   .activateSignal = &_signalTip,
                                                   .deactivateSignal = &shopCartTouchedSignal,
                                                   .textWidth = _sticker->infoMessage.empty() ? 0 : WIDTH,
                                                   .autoDeactivate = true}));
}

// Falls back to the name and rarity where the chosen message is empty; a type that is neither EPIC
// nor RARE counts as common. Otherwise {machine name} is replaced by _machineName, or by the
// localised "this" if that is empty.
std::string FieldSticker::tip() const {
    const std::string& message = _fitsAnyGame ? _sticker->infoMessageAGC : _sticker->infoMessage;
    if (message.empty()) {
        const char* const rarity = _sticker->type == StickerTypes::EPIC   ? "Epic"
                                   : _sticker->type == StickerTypes::RARE ? "Rare"
                                                                          : "Common";
        return _sticker->name + " (" + Core::localString->load(rarity) + ")";
    }
    return base::text::replaceAll(message, "{machine name}",
                                  _machineName.empty() ? Core::localString->load("this") : _machineName);
}

// Needs setUp to have run, since _checkMark is made there, and only for a full slot. The mark
// stays hidden for 0.3 seconds until tick shows it again.
void FieldSticker::dropFX() {
    constexpr double CHECK_DELAY = 0.3;
    constexpr double AREA = 55;
    constexpr int RAYS = 4;
    constexpr double RAY_SPEED = 18;
    if (!checked()) return;
    _checkMark->setVisible(false);
    _checkDelay.emplace(CHECK_DELAY);
    // A second call during the effects takes the old ones out first, or they would stay in the
    // container with nothing left to tick or remove them.
    for (const auto& effect : {std::shared_ptr<Display2d>(_sunburst), std::shared_ptr<Display2d>(_sparkles)}) {
        if (effect) getContainer()->removeChild(*effect);
    }
    TextureGroup& gui = IThemeHelper::globalGuiTextureGroup();
    _sunburst = create<SunburstEffect>(gui.getTextureId("particles.BurstRay"), RAYS, RAY_SPEED);
    _sunburst->setAngle(2 * std::numbers::pi * base::random());
    _sunburstWidth = GameTween(1.5, -1.5, 3, TweenFcn::outQuad);
    _sparkles = create<HighlightEffect>(
        gui.getTextureId("particles.SparkleColor"),
        HighlightEffect::Options{
            .width = AREA, .height = AREA, .limit = 100, .rate = 6000, .speed = 1, .bursts = true});
    _sunburst->setPosition(getWidth() / 2, getHeight() / 2);
    _sparkles->setPosition(getWidth() / 2, getHeight() / 2);
    getContainer()->addChild(_sunburst, 0);
    getContainer()->addChild(_sparkles);
}

void FieldSticker::tick(double dt) {
    if (_cart) _cart->tick(dt);
    if (_checkDelay) {
        _checkDelay->tick(dt);
        if (_checkDelay->isComplete()) {
            _checkDelay.reset();
            _checkMark->setVisible(true);
        }
    }
    if (_sunburst) tickEffects(dt);
}

void FieldSticker::tickEffects(double dt) {
    _sunburst->tick(dt);
    _sunburstWidth->tick(dt);
    // SunburstEffect::tick sets both scales, so the tween's width has to be written after it. The
    // next tick of the effect starts from this width, and so the height follows it.
    _sunburst->setScaleX(_sunburstWidth->getValue());
    _sparkles->tick(dt);
    if (!_sunburstWidth->isComplete()) return;
    // Clearing the fields also stops tick from coming here again.
    getContainer()->removeChild(*std::exchange(_sunburst, nullptr));
    getContainer()->removeChild(*std::exchange(_sparkles, nullptr));
}

}  // namespace client::stickerapplicator
