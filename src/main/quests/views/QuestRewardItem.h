/*
 * Draws one reward item as a card, an icon and a plate with its amount, and moves it from one pose
 * to another. The parts are made in the constructor and joined in setUp(), which leaves the item
 * hidden. fly() shows it and queues the tween; after that tick() must be called with the frame
 * time, or the item does not move.
 */
#pragma once
#include "main/chests/vos/ChestLootItemVO.h"
#include "main/theming/IThemeHelper.h"
#include "zel/anim/Timeline.h"

namespace client::quests::views {

// A piece of a reward that has been seen: small, with its amount. It flies from where it was shown to its place.
class QuestRewardItem : public UIBox {
public:
    struct Pose {
        Point place;
        double scale;
    };

    QuestRewardItem(const ChestLootItemVO& item, const std::shared_ptr<TextureGroup>& textureGroup,
                    const IThemeHelper& theme)
        : _card(theme.picture(item.bkgTextureName)),
          _icon(theme.picture(item.iconTextureName, item.iconStyle)),
          _plate(IThemeHelper::nineSlice("dialogs.chestOpen.lootAmountMeterBackground", 10)),
          _amount(theme.text(textureGroup, "+" + base::number::toText(item.amountAwarded),
                             TextStyleIDs::QUEST_REWARD_ITEM_AMOUNT_TEXT)) {}

    // Place and scale follow the same way from 0 to 1: from scale 1.8 to 0.9, half way gives 1.35.
    // The poses are captured by value, because the tween outlives this call.
    void fly(const Pose& from, const Pose& to) {
        constexpr double SECONDS = 0.25;
        setVisible(true);
        _flight.add(GameTween::fromTo(0, 1, SECONDS), [this, from, to](double way) {
            const double scale = from.scale + (to.scale - from.scale) * way;
            setScale(scale, scale);
            setOffset(from.place.x + (to.place.x - from.place.x) * way,
                      from.place.y + (to.place.y - from.place.y) * way);
        });
    }
    void tick(double dt) { _flight.tick(dt); }

protected:
    void setUp() override {
        constexpr double FOOT = 30;  // of the card
        constexpr double PLATE_WIDTH = 62;
        constexpr double PLATE_HEIGHT = 22;
        setFixedSize(0, 0);
        setVisible(false);
        const auto amount = create<UIBox>();
        amount->setFixedSize(PLATE_WIDTH, PLATE_HEIGHT);
        amount->setOffset(0, FOOT);
        // Joined here and not in the constructor, since sharedFrom(this) needs an owner that
        // exists already.
        with(sharedFrom(this), {_card, _icon, with(amount, {_plate, _amount})});
    }

private:
    const std::shared_ptr<UIQuad> _card;
    const std::shared_ptr<UIQuad> _icon;
    const std::shared_ptr<UIObject> _plate;
    const IThemeHelper::Text _amount;
    Timeline _flight;
};

}  // namespace client::quests::views
