#pragma once
#include "bonus/ui/screens/game/BaseGameScreen.h"
#include "bonus/zazavizuriro/ui/screens/game/GameItem.h"
#include "bonus/zazavizuriro/ui/screens/game/Revolver.h"

namespace bonus::zazavizuriro::ui::screens::game {

// Cards fly over the street, and two revolvers fire in turn at those that are touched. The n-th shot pays the n-th
// prize of the script, whichever card it hits.
class GameScreen : public BaseGameScreen {
public:
    static constexpr double BACKGROUND_Y = 3.5;  // of the middle of "GameBg"

    void loadResources(BonusResources& resources) override;
    void setResultObject(const Value& resultObject) override;
    void init() override;
    void tick(double dt) override;

private:
    struct Shot {
        std::int64_t prize;
        std::int64_t multiplier;
    };

    std::shared_ptr<Label> write(const std::string& label, const TextStyle& style, Point middle, double fitWidth) const;
    void addMeter(const Rectangle& scene);
    void addTexts();
    int bulletsLeft() const { return static_cast<int>(_script.size()) - _shotsFired; }
    std::string livesText() const;

    void launchCards();
    void createItem();
    void cardClickedH(GameItem& card);
    void startFlyH(double partOfTurn);
    void swapCardsDepth(const GameItem& card);
    void endShooting();
    void showGameOver();

    std::vector<Shot> _script;
    std::int64_t _totalBet = 0;
    int _shotsFired = 0;
    std::int64_t _totalWin = 0;
    int _ticks = 0;

    const std::shared_ptr<UIBox> _box = client::ui::dialogs::anchor({});
    std::shared_ptr<Container2d> _cardsLineUpContainer;
    std::shared_ptr<Container2d> _cardsContainer;
    std::vector<std::shared_ptr<GameItem>> _itemList;  // also those that were shot
    std::vector<Revolver> _guns;
    std::shared_ptr<Label> _heading;
    std::shared_ptr<Label> _footer;
    std::shared_ptr<Label> _livesText;
    std::shared_ptr<Label> _totalWinText;
    Timeline _motions;
};

}  // namespace bonus::zazavizuriro::ui::screens::game
