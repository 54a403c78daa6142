#include "main/stickerapplicator/BaseSticker.h"

#include <numbers>

#include "main/Core.h"
#include "main/ui/scrollbar/ScrollPane.h"
#include "zel/ui/text/TextDynamicProperties.h"

namespace client::stickerapplicator {

namespace {

struct SymbolText {
    std::string_view type;
    std::string_view style;
};
using stickers::vos::StickerTypes;
using zel::ui::text::TextDynamicProperties;
constexpr SymbolText SYMBOL_TEXTS[] = {
    {StickerTypes::ACHIEVEMENT_BET, TextStyleIDs::STICKER_SYMBOL_TEXT_ACHIEVEMENT_BET},
    {StickerTypes::ACHIEVEMENT_SPIN, TextStyleIDs::STICKER_SYMBOL_TEXT_ACHIEVEMENT_SPIN},
    {StickerTypes::ACHIEVEMENT_WIN_STREAK, TextStyleIDs::STICKER_SYMBOL_TEXT_ACHIEVEMENT_WIN_STREAK},
    {StickerTypes::ACHIEVEMENT_LOSE_STREAK, TextStyleIDs::STICKER_SYMBOL_TEXT_ACHIEVEMENT_LOSE_STREAK},
    {StickerTypes::ACHIEVEMENT_WIN_COUNT, TextStyleIDs::STICKER_SYMBOL_TEXT_ACHIEVEMENT_WIN_COUNT},
};

}  // namespace

void BaseSticker::setUp() {
    id = "Sticker_" + _sticker->id;
    const std::string backing = (_small ? "stickers.small." : "stickers.") + _sticker->type;
    if (const auto texture = IThemeHelper::globalGuiTextureGroup().getTextureId(backing, false)) {
        addChild(create<UIQuad>(GpuHelper::quad2dFromTexture(texture)));
    } else {
        Log::debug(this, "asset is missing for sticker background: ", backing);
        addChild(createMissingBacking());
    }
    if (const auto icon = createIcon()) addChild(icon);
}

// It tells which type has none.
std::shared_ptr<UIObject> BaseSticker::createMissingBacking() const {
    constexpr double SIDE = 4;
    constexpr double NAME_WIDTH = 60;
    const auto square = create<UIQuad>(GpuHelper::colorQuad(*_textureGroup, 0x00FF00));
    square->setFixedSize(SIDE, SIDE);
    const auto name = _theme.text(_textureGroup, "", {.mode = TextMode::UNDEFINED, .dynamic = true});
    name->setDynamicProperty(TextDynamicProperties::SCALE_X_TEXT_FIT, NAME_WIDTH);
    name->setText(_sticker->type);
    name->getUI()->attachBottom();
    return with(create<UIBox>(), {square, name});
}

// An achievement shows its symbol: a picture, or a number that is written on it.
std::string BaseSticker::iconId() const {
    if (!_sticker->isAchievement()) return "stickers." + _sticker->id;
    std::string symbol = _sticker->symbolText;
    std::ranges::replace_if(
        symbol, [](char each) { return each == '.' || each == ' '; }, '_');
    if (_sticker->type == StickerTypes::ACHIEVEMENT_BET) symbol += "_bet";
    return (_small ? "stickers.small.Symbol_" : "stickers.Symbol_") + symbol;
}

std::shared_ptr<UIObject> BaseSticker::createIcon() const {
    constexpr double SMALL_TEXT = 0.67;
    if (const auto texture = IThemeHelper::globalGuiTextureGroup().getTextureId(iconId(), false)) {
        return create<UIQuad>(GpuHelper::quad2dFromTexture(texture));
    }
    const auto* const look = std::ranges::find(SYMBOL_TEXTS, _sticker->type, &SymbolText::type);
    if (look == std::end(SYMBOL_TEXTS) || _sticker->symbolText.empty()) return nullptr;
    const auto number = _theme.text(_textureGroup, _sticker->symbolText, look->style);
    if (!_small) return number;
    const auto box = with(create<UIBox>(), {number});
    box->setFixedSize(0, 0);
    box->setScale(SMALL_TEXT, SMALL_TEXT);
    return box;
}

void TouchableSticker::setUp() {
    BaseSticker::setUp();
    getDisplay()->setTouch(true, false);  // the list beneath scrolls with the same finger
    getDisplay()->signalTouch.add(this, &TouchableSticker::touchH);
}

void TouchableSticker::touchH(const SwipeEvent& event) {
    constexpr double START = 5;  // layout units that are no tap
    // Of 30 degrees. A steeper way scrolls the list, as far as that goes.
    constexpr double SCROLL_SLOPE = std::numbers::inv_sqrt3;
    if (event.getType() == SwipeEvent::DOWN) _isPressed = true;
    if (event.getType() == SwipeEvent::UP) _isPressed = false;
    const bool moves = event.getType() == SwipeEvent::MOVE || event.getType() == SwipeEvent::OUT;
    if (!_isPressed || !moves) return;

    Finger& finger = event.getTouchData();
    const Point way = finger.getStartDelta() * (-1 / Core::dpiScale);
    if (std::hypot(way.x, way.y) < START) return;
    _isPressed = false;
    const bool isSteep = std::abs(way.x) < std::abs(way.y) * SCROLL_SLOPE;
    if (!_window || !isSteep || !_window->canScroll(way.y)) touchedSignal.dispatch(*this, finger);
}

void ListSticker::setUp() {
    TouchableSticker::setUp();
    if (_sticker->num < 2 || _sticker->isAchievement()) return;
    const auto badge =
        with(create<UIBox>(),
             {_theme.picture("stickerapplicator.counterBg"),
              _theme.text(_textureGroup, std::to_string(_sticker->num), TextStyleIDs::ListSticker_COUNTER_TEXT)});
    addChild(_theme.styled(badge, UIObjectIDs::LIST_STICKER_COUNTER_UIBOX));
}

}  // namespace client::stickerapplicator
