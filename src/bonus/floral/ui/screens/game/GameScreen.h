#pragma once
#include "bonus/floral/ui/screens/game/GameItem.h"
#include "bonus/pick/PickGameScreen.h"

namespace bonus::floral::ui::screens::game {

// The glasshouse with its nine pots.
class GameScreen : public pick::PickGameScreen {
public:
    GameScreen();

    void loadResources(BonusResources& resources) override;
    void init() override;
    void start() override;
    void tick(double dt) override;

protected:
    void openItem(std::size_t item, const Entry& entry) override;
    void itemShown(const Entry& entry) override;
    void endingStarted() override;
    void revealItem(std::size_t item, const Entry& entry) override { _itemList[item]->revealResult(entry.value); }
    void destroy() override { _sounds["GameLoop"].stop(); }

private:
    void addPots();
    void addTexts();
    std::string getLifeText() const;
    std::string getTotalWinText() const;
    void showGameOver();

    const std::shared_ptr<UIBox> _box = create<UIBox>();
    std::vector<std::shared_ptr<GameItem>> _itemList;
    std::shared_ptr<UIText> _livesText;
    std::shared_ptr<UIText> _totalWinText;
    std::shared_ptr<pick::FloatingText> _gameOverText;
};

}  // namespace bonus::floral::ui::screens::game
