#pragma once
#include "Vocabulary.h"
#include "main/ui/dialogs/PopupDialog.h"
#include "main/ui/dialogs/levelup/ILevelUpDialog.h"

namespace client::ui::dialogs::levelup {

// What both level-up dialogs do. They book the rewards that the server has already paid: keys and gems as they open,
// the coins as they close, whichever way. A star with the level drops in over a burst.
class AbstractLevelUpDialog : public PopupDialog, public ILevelUpDialog {
public:
    const LevelData& levelUpData() const override { return _levelUpData; }

    void initialise() final;

protected:
    struct Motion {
        double burstSpeed;    // degrees a second
        double starDropTime;  // seconds
    };

    AbstractLevelUpDialog(const LevelData& levelUpData, Motion motion);

    virtual std::shared_ptr<UIObject> createContent() = 0;  // and names the three parts that move

    std::shared_ptr<UIObject> createBurst();
    std::shared_ptr<UIObject> label(const std::string& text, std::string_view styleId) const;
    std::shared_ptr<IButton> collectButton(std::string_view id);
    std::string keysText() const;

    void tick(double dt) override;
    void endClose() override;

    const LevelData _levelUpData;
    std::shared_ptr<UIObject> _star;
    std::shared_ptr<UIObject> _levelText;

private:
    void showTime();

    const Motion _motion;
    std::shared_ptr<UIObject> _burst;
    double _time = 0;
};

}  // namespace client::ui::dialogs::levelup
