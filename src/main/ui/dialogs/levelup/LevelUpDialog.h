#pragma once
#include "Vocabulary.h"
#include "main/ui/dialogs/levelup/AbstractLevelUpDialog.h"
#include "platform/Loop.h"

namespace client::ui::dialogs::levelup {

// The rewards of a level side by side, in a frame whose lamps blink in turn.
class LevelUpDialog : public AbstractLevelUpDialog {
public:
    explicit LevelUpDialog(const LevelData& levelUpData) : AbstractLevelUpDialog(levelUpData, {90, 1}) {}

private:
    std::shared_ptr<UIObject> createContent() override;
    std::shared_ptr<UIObject> createLights();
    std::shared_ptr<UIObject> createRewards() const;
    std::shared_ptr<UIObject> createReward(std::shared_ptr<UIObject> icon, const char* caption,
                                           const std::string& value) const;
    std::shared_ptr<UIObject> createKeys() const;
    std::shared_ptr<UIObject> createStar();
    void blink();

    void tick(double dt) override;
    void destroy() override;

    std::array<std::vector<std::shared_ptr<UIObject>>, 2> _lights;  // the strips that are lit together
    double _blinkTime = 0;
    platform::Timer _collectTimer;
};

}  // namespace client::ui::dialogs::levelup
