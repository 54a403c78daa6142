#pragma once
#include "main/stickerapplicator/FieldSticker.h"
#include "main/ui/scrollbar/ScrollPane.h"

namespace client::stickerapplicator {

// A card and the player's stickers beside it. He drags them onto the card's slots, or off them again.
class StickerApplicator : public UIBox {
public:
    static constexpr double HEIGHT = 250;

    StickerApplicator(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme, double width);

    Signal<int> stickerApplySignal;   // the slot
    Signal<int> stickerRemoveSignal;  // from this slot: all of them
    Signal<> shopCartTouchedSignal;

    void updateQuest(const QuestVO& card, Stickers inventory);  // as the list is to show them
    void disableStickersDraggingOffCard() { _isFrozen = true; }
    void thaw() { _isFrozen = false; }
    void playDropFX(int slot);
    void playDropFX();  // on all
    void tick(double dt);

protected:
    void setUp() override;

private:
    static constexpr double GAP = 9.5;
    static constexpr double PITCH = BaseSticker::SIZE + GAP;
    static constexpr int ON_LIST = -1;

    // The copy that follows the finger, and then flies to where it belongs.
    struct Carried {
        std::shared_ptr<UIBox> view;
        std::weak_ptr<UIObject> origin;
        Sticker sticker;
        int slot = ON_LIST;  // that it came from
        Point home;          // on the screen, as the next
        Point place;
        std::optional<GameTween> flight;
        Point target;
    };
    class DragHelper;

    void updateField(const QuestVO& card);
    void updateList(const QuestVO& card, const Stickers& inventory);
    void touchedH(TouchableSticker& sticker, int slot, Point finger);
    void dragH(ui::scrollbar::SimpleDrager::Action action, Point point);
    void moveCarried(Point by);
    void droppedH();
    const FieldSticker* slotUnder(Point place) const;
    void flyTo(Point target);
    void tickFlight(double dt);
    static Point middleOf(const UIObject& object);

    const std::shared_ptr<TextureGroup> _textureGroup;
    const IThemeHelper& _theme;
    const int _columns;
    const std::shared_ptr<UIVBox> _field = create<UIVBox>();
    const std::shared_ptr<UIVBox> _list = create<UIVBox>();
    const std::shared_ptr<UIVBox> _emptyTexts = create<UIVBox>();
    const std::shared_ptr<ui::scrollbar::ScrollPane> _window;
    const std::shared_ptr<UIBox> _layer = create<UIBox>();  // above all: for what is carried
    std::vector<std::shared_ptr<FieldSticker>> _slots;
    std::shared_ptr<DragHelper> _drager;
    std::optional<Carried> _carried;
    bool _isFrozen = false;
};

}  // namespace client::stickerapplicator
