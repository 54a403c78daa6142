#include "main/stickerapplicator/FieldSticker.h"

#include "main/Core.h"
#include "main/Gui.h"
#include "main/common/machines/MachinesModel.h"
#include "main/quests/enums/QuestTypesEnum.h"
#include "main/shop/models/ShopModel.h"
#include "main/ui/panels/tip/mousetip/MouseTipManagerPanel.h"

namespace client::stickerapplicator {

FieldSticker::FieldSticker(int slot, const QuestVO& card, std::shared_ptr<TextureGroup> textureGroup,
                           const IThemeHelper& theme)
    : TouchableSticker(card.stickersRequired[std::size_t(slot)], std::move(textureGroup), theme, false),
      _slot(slot),
      _applied(card.stickersApplied[std::size_t(slot)]->num),
      _fitsAnyGame(card.type == quests::enums::QuestTypesEnum::ANY_GAME.type),
      _machineId(card.machineId),
      _missing(card.getTotalStickersRequiredById(_sticker->id) - card.getTotalStickersAppliedById(_sticker->id)) {}

void FieldSticker::setUp() {
    constexpr double PALE = 0.4;
    TouchableSticker::setUp();
    id = "Slot_" + std::to_string(_slot);
    if (checked()) {
        _checkMark = _theme.picture("stickers.AchievementTick", UIObjectIDs::FIELD_STICKER_CHECK_MARK_UIQUAD);
        addChild(_checkMark);
    } else {
        const auto cover =
            _theme.picture(_sticker->isAchievement() ? "stickers.whiteOverlayAction" : "stickers.whiteOverlay");
        cover->alpha(PALE);
        addChild(cover);
        if (_sticker->requiredNum > 1) {
            const std::string count = std::to_string(_applied) + " /" + std::to_string(_sticker->requiredNum);
            const auto counter =
                with(create<UIBox>(), {_theme.picture("stickerapplicator.fieldStickerCounterBg"),
                                       _theme.text(_textureGroup, count, TextStyleIDs::FieldSticker_COUNTER_TEXT)});
            addChild(_theme.styled(counter, UIObjectIDs::FIELD_STICKER_COUNTER_UIBOX));
        }
    }
    if (isEmpty()) {
        addTip();
        addShopCart();
    }
}

void FieldSticker::addShopCart() {
    const ShopModel& shop = Core::injector->getInstance<ShopModel>();
    const PurchaseStickersVO* const offer = shop.getPurchaseStickerVoById(_sticker->id);
    const Sticker held = shop.getStickerVOById(_sticker->id);
    if (!offer || offer->isSoldOut() || (held && held->num >= _missing)) return;
    _cart = _theme.picture("stickerapplicator.cartIcon", UIObjectIDs::SHOP_CART_ICON_ICON_UIQUAD);
    const auto button = with(create<UIBox>(), {_theme.picture("stickerapplicator.shopCartFrame"), _cart});
    button->attachLeft();
    button->attachTop();
    button->getDisplay()->setTouch(true);
    button->getDisplay()->signalTouch.add(this, [this](const SwipeEvent& event) {
        if (event.getType() == SwipeEvent::CLICK) shopCartTouchedSignal.dispatch();
    });
    addChild(button);
}

// What the sticker is, and how an achievement is earned.
void FieldSticker::addTip() {
    using ui::panels::tip::mousetip::MouseTipItem;
    constexpr double WIDTH = 170;
    static constexpr std::string_view MACHINE = "{machine name}";
    std::string message = _fitsAnyGame ? _sticker->infoMessageAGC : _sticker->infoMessage;
    const auto machine = Core::injector->getInstance<MachinesModel>().getThemeDataById(_machineId);
    if (message.empty()) message = _sticker->name;
    if (const std::size_t token = message.find(MACHINE); token != std::string::npos) {
        message.replace(token, MACHINE.size(), machine ? machine->getMachineName() : Core::localString->load("this"));
    }
    Gui::mouseTip->addMouseTip(
        create<MouseTipItem>(message, sharedFrom(this),
                             MouseTipItem::Options{.blockTouch = false, .textWidth = WIDTH, .autoDeactivate = true}));
}

void FieldSticker::dropFX() {
    constexpr double CHECK_DELAY = 0.3;
    constexpr double AREA = 55;
    constexpr int RAYS = 4;
    constexpr double RAY_SPEED = 18;
    if (!checked()) return;
    _checkMark->setVisible(false);
    _checkDelay.emplace(CHECK_DELAY);
    TextureGroup& gui = IThemeHelper::globalGuiTextureGroup();
    _sunburst = create<SunburstEffect>(gui.getTextureId("particles.BurstRay"), RAYS, RAY_SPEED);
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
    constexpr double CART_SHOWN = 1;
    constexpr double CART_CYCLE = 1.5;
    if (_cart) {
        _cartTime = std::fmod(_cartTime + dt, CART_CYCLE);
        _cart->setVisible(_cartTime < CART_SHOWN);
    }
    if (_checkDelay) {
        _checkDelay->tick(dt);
        if (_checkDelay->isComplete()) {
            _checkDelay.reset();
            _checkMark->setVisible(true);
        }
    }
    if (!_sunburst) return;
    _sunburst->tick(dt);
    _sunburstWidth->tick(dt);
    _sunburst->setScaleX(_sunburstWidth->getValue());
    _sparkles->tick(dt);
    if (!_sunburstWidth->isComplete()) return;
    getContainer()->removeChild(*std::exchange(_sunburst, nullptr));
    getContainer()->removeChild(*std::exchange(_sparkles, nullptr));
}

}  // namespace client::stickerapplicator
