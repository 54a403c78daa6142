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
    void endingStarted() override;
    std::string getLifeText() const override;
    void showTotal() override;
    void showLives() override;

private:
    // A layout object, so that the screen's style sheet reaches it.
    std::shared_ptr<UIText> addText(const std::string& words, Point at, double width, const char* id = "");
    void showZeus(const char* animation, const char* end = nullptr);  // and then he rests again

    const std::shared_ptr<Container2d> _zeusLayer = create<Container2d>();
    std::shared_ptr<AtlasAnimation2d> _zeus;
    std::shared_ptr<UIText> _heading;
    std::shared_ptr<UIText> _total;
    std::shared_ptr<UIText> _strikes;
};

}  // namespace bonus::olympus::ui::screens::game
