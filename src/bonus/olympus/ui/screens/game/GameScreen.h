#pragma once
#include "bonus/pick/PickGameScreen.h"

namespace bonus::olympus::ui::screens::game {

// The terrace with its nine vases, and Zeus beside them.
class GameScreen : public pick::PickGameScreen {
public:
    GameScreen();

    void loadResources(BonusResources& resources) override;
    void init() override;
    void tick(double dt) override;

protected:
    void openItem(std::size_t item, const Entry& entry) override;
    std::string getLifeText() const override;

private:
    void showZeus(const char* animation, const char* end = nullptr);  // and then he rests again

    const std::shared_ptr<Container2d> _zeusLayer = create<Container2d>();
    std::shared_ptr<AtlasAnimation2d> _zeus;
};

}  // namespace bonus::olympus::ui::screens::game
