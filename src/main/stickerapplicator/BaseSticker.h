#pragma once
#include "main/stickers/vos/StickerVO.h"
#include "main/theming/IThemeHelper.h"
#include "zel/gpustage/touch/TouchData.h"

namespace client::ui::scrollbar {
class ScrollPane;
}

namespace client::stickerapplicator {

// A sticker as it looks everywhere: the backing of its type, and what it shows.
class BaseSticker : public UIBox {
public:
    static constexpr double SIZE = 67;

    BaseSticker(Sticker sticker, std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme,
                bool small = false)
        : _sticker(std::move(sticker)), _textureGroup(std::move(textureGroup)), _theme(theme), _small(small) {}

    const StickerVO& stickerVO() const { return *_sticker; }

protected:
    void setUp() override;

    const Sticker _sticker;
    const std::shared_ptr<TextureGroup> _textureGroup;
    const IThemeHelper& _theme;
    const bool _small;

private:
    std::shared_ptr<UIObject> createMissingBacking() const;
    std::shared_ptr<UIObject> createIcon() const;
    std::string iconId() const;
};

// One that a finger can pick up.
class TouchableSticker : public BaseSticker {
public:
    using Finger = zel::gpustage::touch::TouchData;

    // In a list that scrolls with the same finger: `window`, which outlives it.
    TouchableSticker(Sticker sticker, std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme,
                     const ui::scrollbar::ScrollPane* window = nullptr)
        : BaseSticker(std::move(sticker), std::move(textureGroup), theme), _window(window) {}

    Signal<TouchableSticker&, Finger&> touchedSignal;

protected:
    void setUp() override;

private:
    void touchH(const SwipeEvent& event);

    const ui::scrollbar::ScrollPane* const _window;
    bool _isPressed = false;
};

// One of the player's own, with their number.
class ListSticker : public TouchableSticker {
public:
    using TouchableSticker::TouchableSticker;

protected:
    void setUp() override;
};

}  // namespace client::stickerapplicator

using client::stickerapplicator::BaseSticker;
