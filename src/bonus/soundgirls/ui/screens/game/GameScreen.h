#pragma once
#include "bonus/pick/PickGameScreen.h"

namespace bonus::soundgirls::ui::screens::game {

// The shelves in front of the DJ's booth. All layers of her music run side by side, and one of them is heard.
class GameScreen : public pick::PickGameScreen {
public:
    GameScreen();

    void loadResources(BonusResources& resources) override;
    void init() override;
    void start() override;

protected:
    pick::PickScript::Entries readScript(const Value& resultObject) const override;
    std::string getTotalWinText() const override;
    void openItem(std::size_t item, const Entry& entry) override;
    void itemShown(const Entry& entry) override;
    void showLives() override;

private:
    void setCurrentLoop(std::optional<int> audible);

    std::vector<std::shared_ptr<Quad2d>> _strikes;
    int _loop = 0;
    int _cheers = 0;
};

}  // namespace bonus::soundgirls::ui::screens::game
