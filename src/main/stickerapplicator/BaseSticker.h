#pragma once
#include "main/stickers/vos/StickerVO.h"
#include "main/theming/IThemeHelper.h"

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
    std::shared_ptr<UIObject> createIcon() const;
};

// One that a finger can pick up.
class TouchableSticker : public BaseSticker {
public:
    TouchableSticker(Sticker sticker, std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme,
                     bool isInScrollingList)
        : BaseSticker(std::move(sticker), std::move(textureGroup), theme), _isInScrollingList(isInScrollingList) {}

    Signal<TouchableSticker&, Point> touchedSignal;  // with the finger's place on the screen, in pixels

protected:
    void setUp() override;

private:
    void touchH(const SwipeEvent& event);

    const bool _isInScrollingList;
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
