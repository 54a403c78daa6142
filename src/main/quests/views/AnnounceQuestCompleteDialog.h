#pragma once
#include "main/chests/vos/RewardLootVO.h"
#include "main/ui/dialogs/PopupDialog.h"

namespace client::quests::views {

// A full card, and what it pays. It closes by itself.
class AnnounceQuestCompleteDialog : public PopupDialog {
public:
    explicit AnnounceQuestCompleteDialog(RewardLootVO loot) : _loot(std::move(loot)) { _pausesMachine = true; }

    const RewardLootVO& lootVO() const { return _loot; }
    void initialise() override;

protected:
    void tick(double dt) override;

private:
    // One of its parts drops in, from twice its size.
    struct Part {
        std::shared_ptr<UIObject> ui;
        GameTween drop;
        bool fadesIn = true;
    };

    void add(std::shared_ptr<UIObject> ui, double y, double delay, double duration, bool fadesIn = true);

    const RewardLootVO _loot;
    std::shared_ptr<UIBox> _stage;
    std::vector<Part> _parts;
    std::shared_ptr<UIObject> _glow;
    double _time = 0;
};

}  // namespace client::quests::views
