/*
 * Declares a pick game played on a set of dishes: it reads its own script from the result and has
 * its own steps for opening, revealing and ending. Winning hangs on one flag, _hasLeftCoins, which
 * the screen keeps beside the picks that are left.
 */
#pragma once
#include "bonus/pick/PickGameScreen.h"
#include "main/ui/dialogs/spinwin/StarBurstManager.h"

namespace bonus::teafortwo::ui::screens::game {

// The laid table. The server says how many dishes are lifted; the counter only shows it.
class GameScreen : public pick::PickGameScreen {
public:
    GameScreen();

    void loadResources(BonusResources& resources) override;
    void setResultObject(const Value& resultObject) override;
    void init() override;
    void tick(double dt) override;
    // True from the start, as the flag begins as false, so the answer means little before the
    // result has been played.
    bool didWin() const override { return !_hasLeftCoins; }

protected:
    pick::PickScript::Entries readScript(const Value& resultObject) const override;
    std::string getTotalWinText() const override;
    std::string getLifeText() const override;
    void openItem(std::size_t item, const Entry& entry) override;
    void endingStarted() override;
    void revealItem(std::size_t item, const Entry& entry) override;

private:
    void addDish(std::size_t place);
    void showStartDialog();
    void addPicks(int picks);

    std::shared_ptr<pick::Figure> _hostess;
    std::optional<StarBurstManager> _stars;
    int _picksLeft = 3;
    bool _hasLeftCoins = false;
};

}  // namespace bonus::teafortwo::ui::screens::game
