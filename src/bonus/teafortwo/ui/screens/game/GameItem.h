#pragma once
#include "bonus/pick/PickItem.h"

namespace bonus::teafortwo::ui::screens::game {

// A dish under its cover. Its 0, 0 is the middle of the plate. An entry's id is the number of picks that the dish adds.
class GameItem : public pick::PickItem {
public:
    enum class Kind { SILVER, CHINA };

    GameItem(const BaseScreen& screen, Kind kind) : PickItem(screen), _kind(kind) {}

    Signal<int> signalAddPick;  // they have arrived at the counter

    void runClickResult(const Entry& entry) override;
    void revealResult(const Entry& entry) override;
    void tick(double dt) override;
    void addPickImmediate() { _delivery.finish(); }  // those still on their way

protected:
    void setUp() override;

private:
    void liftCover();
    void serveCoins(std::int64_t coins);
    void servePicks(int picks);
    static std::string wordsFor(std::int64_t picks);

    const Kind _kind;
    std::shared_ptr<Quad2d> _cover;
    std::shared_ptr<AtlasAnimation2d> _sparkles;
    Timeline _delivery;
};

}  // namespace bonus::teafortwo::ui::screens::game
