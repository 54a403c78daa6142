#pragma once
#include "bonus/pick/PickItem.h"

namespace bonus::floral::ui::screens::game {

// One pot: it is planted, rid of a pest, and grows into its flower or withers.
class GameItem : public pick::PickItem {
public:
    GameItem(const BaseScreen& screen, int flowerId) : PickItem(screen), _flowerId(flowerId) {}

    void runClickResult(const Entry& entry) override;
    void revealResult(const Entry& entry) override;
    void tick(double dt) override;

protected:
    void setUp() override;

private:
    struct Cue {
        int frame;
        const char* sound;
    };

    void playActivity(const char* frames, std::initializer_list<Cue> cues, void (GameItem::*done)());
    void plantedH();
    void grow();
    void showResultH();

    const int _flowerId;
    std::int64_t _value = 0;
    std::shared_ptr<AtlasMovie2d> _activityMovie;
};

}  // namespace bonus::floral::ui::screens::game
