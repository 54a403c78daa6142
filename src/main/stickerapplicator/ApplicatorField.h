#pragma once
#include "main/stickerapplicator/FieldSticker.h"

namespace client::stickerapplicator {

// A card as it is filled: three rows of three slots.
class ApplicatorField : public UIBox {
public:
    static constexpr double SIZE = 250;

    ApplicatorField(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme)
        : _textureGroup(std::move(textureGroup)), _theme(theme) {}

    Signal<TouchableSticker&, int, TouchableSticker::Finger&> stickerTouchedSignal;  // with its slot
    Signal<> shopCartTouchedSignal;

    void updateQuest(const QuestVO& card, const SlotHints& hints);
    void freezeStickers() { _isFrozen = true; }  // for good, whatever comes
    const FieldSticker* slotAt(Point place) const;
    const FieldSticker* slotOf(std::string_view stickerId) const;  // the first, or null
    void playDropFX(int slot);
    void playDropFX();  // on all
    void tick(double dt);

protected:
    void setUp() override;

private:
    static constexpr int WIDTH = 3;  // slots, and as many rows

    std::shared_ptr<UIObject> createSlot(int slot, const QuestVO& card, const SlotHints& hints);
    void touchedH(FieldSticker& slot, TouchableSticker::Finger& finger);

    const std::shared_ptr<TextureGroup> _textureGroup;
    const IThemeHelper& _theme;
    const std::shared_ptr<UIVBox> _rows = create<UIVBox>();
    const std::shared_ptr<UIHBox> _shopText = create<UIHBox>();
    std::vector<std::shared_ptr<FieldSticker>> _slots;
    bool _isFrozen = false;
};

}  // namespace client::stickerapplicator
