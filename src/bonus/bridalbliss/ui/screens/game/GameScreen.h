/*
 * Declares the screen that keeps the round's gifts, the sectors of both wheels and the running
 * multiplier. The gifts feed the script and are shared with the presents, while a wheel exists
 * just as long as a gift is being settled on it. Coins and multiplier are handed out separately
 * and are not multiplied here.
 */
#pragma once
#include "bonus/bridalbliss/Gift.h"
#include "bonus/bridalbliss/ui/screens/game/CakeWheel.h"
#include "bonus/pick/PickGameScreen.h"

namespace bonus::bridalbliss::ui::screens::game {

// The heap of presents. The total counts the coins alone; the factor stands beside it.
class GameScreen : public pick::PickGameScreen {
public:
    GameScreen();

    void loadResources(BonusResources& resources) override;
    void setResultObject(const Value& resultObject) override;
    void init() override;
    void tick(double dt) override;

    std::int64_t getwin() const { return getProgress(); }
    int getMultipliers() const { return _multiplier; }

protected:
    pick::PickScript::Entries readScript(const Value& resultObject) const override;
    std::string getLifeText() const override;
    void openItem(std::size_t item, const Entry& entry) override;
    void itemShown(const Entry& entry) override;

private:
    void addPresents();
    void showStartDialog();
    void showWheelH(std::size_t item, const Gift& gift);
    void cakeWinH(std::size_t item);
    void addMultiplier(int increment);

    std::shared_ptr<pick::Figure> _bride;
    const std::shared_ptr<UIBox> _heap = create<UIBox>(nullptr, "gameItemsBox");
    // Each GameItem keeps a reference to this list, so it must last as long as they do.
    std::vector<Gift> _gifts;
    std::vector<Gift> _cakeSectors;
    std::vector<Gift> _secondChanceSectors;
    int _multiplier = 1;
    // Null unless a wheel is on show, which is what tick checks.
    std::shared_ptr<CakeWheel> _wheel;
};

}  // namespace bonus::bridalbliss::ui::screens::game
