#pragma once
#include "main/stickerapplicator/ApplicatorField.h"
#include "main/stickerapplicator/HandAnim.h"
#include "main/stickerapplicator/StickerScrollList.h"

namespace client::stickerapplicator {

// A card and the player's stickers beside it. He drags them onto the card's slots, or off them again.
class StickerApplicator : public UIBox {
public:
    static constexpr double HEIGHT = ApplicatorField::SIZE;

    StickerApplicator(std::shared_ptr<TextureGroup> textureGroup, const IThemeHelper& theme, double width);

    Signal<int> stickerApplySignal;   // the slot
    Signal<int> stickerRemoveSignal;  // from this slot: all of them

    ApplicatorField& field() const { return *_field; }
    void updateQuest(const QuestVO& card, const Stickers& inventory, const SlotHints& hints);
    void showHand();  // how it is done, until he does it
    void tick(double dt);

protected:
    void setUp() override;

private:
    using Finger = TouchableSticker::Finger;
    static constexpr int ON_LIST = -1;

    // The copy that follows the finger, and then flies to where it belongs.
    struct Carried {
        std::shared_ptr<UIBox> view;
        std::weak_ptr<UIObject> origin;
        std::weak_ptr<Finger> finger;
        Sticker sticker;
        int slot = ON_LIST;  // that it came from
        Point home;          // on the screen, as the next
        Point place;
        GameTween size;
        std::optional<GameTween> flight;
        Point target;
    };

    void pickUp(TouchableSticker& sticker, int slot, Finger& finger);
    std::shared_ptr<UIBox> createCopy(const Sticker& sticker);
    void follow(Point finger);
    void placeCarried(Point place);
    Point onLayer(Point place) const;
    void letGo();
    void droppedH();
    bool putOnCard();
    void giveBack();
    void flyTo(Point target);
    void tickFlight(double dt);

    const std::shared_ptr<TextureGroup> _textureGroup;
    const IThemeHelper& _theme;
    const std::shared_ptr<ApplicatorField> _field;
    const std::shared_ptr<StickerScrollList> _list;
    const std::shared_ptr<UIBox> _layer = create<UIBox>();  // above all: for what is carried
    int _cardId = -1;
    std::optional<Carried> _carried;
    std::shared_ptr<HandAnim> _hand;
};

}  // namespace client::stickerapplicator
