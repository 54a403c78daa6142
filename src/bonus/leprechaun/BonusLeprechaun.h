#pragma once
#include "bonus/BaseBonusGame.h"
#include "bonus/leprechaun/ui/screens/end/EndScreen.h"
#include "bonus/leprechaun/ui/screens/game/GameScreen.h"
#include "bonus/leprechaun/ui/screens/start/StartScreen.h"

namespace bonus::leprechaun {

// Three wishes: reels of prizes over the middle reels of the machine, which lies still under all screens.
class BonusLeprechaun : public BaseBonusGame {
public:
    // A switch of the staff, by which the game shows a fixed result. What is paid stays the server's.
    static constexpr const char* MAX_WIN_REGISTER = "leprachaun_fakeMaxWin";

    void setResultObject(const Value& resultObject) override;
    void tick(double dt) override;

protected:
    void setUp() override;
    void loadBaseResources(BonusResources& resources) override;
    void setupBonusBg() override;
    void gotoGameScreen() override;
    void gotoEndScreen() override;

private:
    SoundTable _sounds;
    std::shared_ptr<Quad2d> _shade;  // over the machine's reels, behind the start screen
    Timeline _timeline;
};

}  // namespace bonus::leprechaun
