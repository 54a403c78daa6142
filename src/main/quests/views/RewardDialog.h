#pragma once
#include "main/quests/events/RewardEvent.h"
#include "main/quests/views/QuestRewardItem.h"
#include "main/ui/components/ChestLootItem.h"
#include "main/ui/components/CoverPicture.h"
#include "main/ui/dialogs/PopupDialog.h"

namespace client::quests::views {

// Reveals a reward piece by piece, by itself or as fast as the player taps, and lines up what he has got. Only OK ends
// it.
class RewardDialog : public PopupDialog {
public:
    RewardDialog(LootItems items, std::string titleTexture, events::RewardEvent::Type rewardCollectedEventType);

    Signal<const LootItem&> itemCollectedSignal;  // may come twice for one

    void initialise() override;
    const LootItems& items() const { return _items; }
    events::RewardEvent::Type rewardCollectedEventType() const { return _rewardCollectedEventType; }

private:
    void unfold(double way);
    void unfoldedH();
    void showPlaces();
    void showNextItem();
    void countedH(const LootItem& item);
    void touchH(const SwipeEvent& event);
    void showOkButton();
    QuestRewardItem::Pose cellOf(std::size_t index) const;

    void processBounds() override;
    void tick(double dt) override;
    void destroy() override;

    const LootItems _items;
    const std::string _titleTexture;
    const events::RewardEvent::Type _rewardCollectedEventType;

    std::size_t _shown = 0;  // items so far
    bool _isOver = false;
    std::shared_ptr<ui::components::CoverPicture> _background;
    std::shared_ptr<UIBox> _content;
    std::shared_ptr<UIBox> _board;
    std::shared_ptr<ChestLootItem> _lootItem;  // the one on show; none before the board stands
    std::vector<std::shared_ptr<QuestRewardItem>> _collected;
    std::shared_ptr<SoundItem> _music;
    Timeline _unfolding;
    Timeline _next;
    double _unfolded = 0;
};

}  // namespace client::quests::views
