/*
 * Declares the level-up dialog with gems: createContent() puts the parts together, and tick()
 * animates those that are kept here.
 */
#pragma once
#include "Vocabulary.h"
#include "main/ui/dialogs/levelup/AbstractLevelUpDialog.h"
#include "main/ui/dialogs/levelup/components/MovingLight.h"

namespace client::ui::dialogs::levelup {

// A level that brings gems, in a frame around which lights run.
class LevelUpWithGemsDialog : public AbstractLevelUpDialog {
public:
    explicit LevelUpWithGemsDialog(const LevelData& levelUpData) : AbstractLevelUpDialog(levelUpData, {210, 0.5}) {}

private:
    std::shared_ptr<UIObject> createContent() override;
    std::shared_ptr<UIObject> createStar();
    std::shared_ptr<UIObject> createGems() const;
    std::shared_ptr<UIObject> createCoinsAndKeys() const;

    void tick(double dt) override;

    // Filled by createContent() and shared with the content; tick() advances them from here.
    std::vector<std::shared_ptr<components::MovingLight>> _bulbs;
    std::shared_ptr<UIObject> _title;
    // The scale of the title: from 2 to 1 in 0.5 seconds.
    GameTween _titleTween = GameTween::fromTo(2, 1, 0.5, TweenFcn::outBounce);
};

}  // namespace client::ui::dialogs::levelup
