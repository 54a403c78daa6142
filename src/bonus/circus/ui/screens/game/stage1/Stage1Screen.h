#pragma once
#include "bonus/circus/ui/screens/game/StageScreen.h"
#include "bonus/circus/ui/screens/game/stage1/Highstrike.h"
#include "bonus/circus/ui/screens/game/stage1/Strongman.h"

namespace bonus::circus::ui::screens::game::stage1 {

// Four high strikers. The player sends the strongman to one of them for each of his hits.
class Stage1Screen : public StageScreen {
public:
    static constexpr const char* HITS_ID = "HitsLeft";

    Stage1Screen(const Props& props, const CircusResult& result) : StageScreen(props, result) {}

    void tick(double dt) override;

protected:
    void init() override;

private:
    void addHitCounter();
    void strikerClickedH(std::size_t index);
    void hammerConnectH();
    void completedH();
    void awaitHit();

    std::vector<std::shared_ptr<Highstrike>> _strikers;
    std::set<std::size_t> _locked;
    const std::shared_ptr<Strongman> _strongman = create<Strongman>(_props);
    const std::shared_ptr<Container2d> _hitCounter = create<Container2d>();
    std::shared_ptr<Label> _hitsLeft;
    std::size_t _hit = 0;
    std::size_t _selected = 0;
    int _pending = 0;  // of the strongman and the striker, who end a hit in either order
};

}  // namespace bonus::circus::ui::screens::game::stage1
