/*
 * Declares a box that shows the stickers of an inventory in rows inside a ScrollPane, for the card
 * passed to updateStickers. Touches on a sticker leave through stickerTouchedSignal, with the
 * sticker and the finger passed by reference.
 */
#pragma once
#include "main/quests/vos/QuestVO.h"
#include "main/stickerapplicator/BaseSticker.h"
#include "main/ui/scrollbar/ScrollPane.h"

namespace client::stickerapplicator {

// The stickers that the player can lay on a card, in rows.
class StickerScrollList : public UIBox {
public:
    StickerScrollList(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme, double width,
                      double height);

    Signal<TouchableSticker&, TouchableSticker::Finger&> stickerTouchedSignal;

    void updateStickers(const QuestVO& card, const Stickers& inventory);        // shows its top
    // The list keeps ownership, so the pointer holds only as long as _last keeps the same sticker.
    const TouchableSticker* getLastStickerItem() const { return _last.get(); }  // null if there is none
    void scrollEnabled(bool enabled) { _window->enabled(enabled); }

protected:
    void setUp() override;

private:
    void addRows(const Stickers& shown);
    void fillUp();
    void add(const std::shared_ptr<UIObject>& place);

    const std::shared_ptr<TextureGroup> _textureGroup;
    // Held by reference, so the theme must outlive the list.
    const IThemeHelper& _theme;
    const double _wellWidth;
    // Fixed at construction, as is _wellWidth.
    const int _columns;
    const std::shared_ptr<UIVBox> _rows = create<UIVBox>();
    std::shared_ptr<UIHBox> _row;  // the last
    const std::shared_ptr<ui::scrollbar::ScrollPane> _window;
    std::shared_ptr<TouchableSticker> _last;
    const std::shared_ptr<UIVBox> _emptyTexts = create<UIVBox>();
};

}  // namespace client::stickerapplicator
