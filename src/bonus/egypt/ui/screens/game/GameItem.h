#pragma once
#include "bonus/pick/PickItem.h"

namespace bonus::egypt::ui::screens::game {

// One statue. Its 0, 0 is left of its neck.
class GameItem : public pick::PickItem {
public:
    using PickItem::PickItem;

    Signal<> signalSpawnCat;       // somebody wants out
    Signal<Entry> signalDispense;  // the ghost has left a jewel

    void runClickResult(const Entry& entry) override;
    void revealResult(const Entry& entry) override;
    void spawnCat(Container2d& layer);  // in the scene of the statues
    void tick(double dt) override;

protected:
    void setUp() override;

private:
    std::shared_ptr<AtlasMovie2d> playMovie(const char* frames, Container2d& layer, Point at = {});
    void playOnce(const char* frames, Container2d& layer, Point at);

    std::vector<std::shared_ptr<AtlasMovie2d>> _movies;
};

}  // namespace bonus::egypt::ui::screens::game
