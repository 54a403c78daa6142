/*
 * Declares a picking screen on top of PickGameScreen: the overrides hook into its loading,
 * ticking, script reading and item opening, while the private methods look after the skeletons,
 * the crossbow and the ammo.
 */
#pragma once
#include "bonus/pick/PickGameScreen.h"

namespace bonus::vodivivavoziz::ui::screens::game {

class GameItem;

// The graveyard, where skeletons come up and hide again, and the crossbow in front of it.
class GameScreen : public pick::PickGameScreen {
public:
    GameScreen();

    void loadResources(BonusResources& resources) override;
    void init() override;
    void start() override;
    void tick(double dt) override;

    static void spreadPrizes(pick::PickScript::Entries& entries);

protected:
    pick::PickScript::Entries readScript(const Value& resultObject) const override;
    std::string getTotalWinText() const override;
    void openItem(std::size_t item, const Entry& entry) override;
    void endingStarted() override;
    void allRevealed() override;

private:
    void addSkeleton(std::size_t place);
    void addCover(const char* picture, Point at = {}, double scale = 1);
    void showOrHideSkeletons();
    void fireCrossbow(std::size_t place);
    void reloadCrossbow();
    // `done` takes a member without arguments, so reloadCrossbow() and loadedH() fit it, while
    // fireCrossbow(), which needs a place, does not.
    void showCrossbow(const char* frames, double fps, void (GameScreen::*done)());
    void loadedH();
    void refreshAmmo();

    std::vector<std::shared_ptr<GameItem>> _skeletons;
    // Both layers exist from construction and their pointers can't be replaced, unlike
    // _crossbowMovie, which can be set anew.
    const std::shared_ptr<Container2d> _overlays = create<Container2d>();
    const std::shared_ptr<Container2d> _crossbow = create<Container2d>();
    std::shared_ptr<AtlasMovie2d> _crossbowMovie;
    std::vector<std::shared_ptr<Quad2d>> _ammo;
};

}  // namespace bonus::vodivivavoziz::ui::screens::game
