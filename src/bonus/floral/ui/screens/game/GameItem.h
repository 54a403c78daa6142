#pragma once
#include "bonus/pick/FloatingText.h"
#include "bonus/ui/screens/BaseScreen.h"

namespace bonus::floral::ui::screens::game {

// One pot: it is planted, rid of a pest, and grows into its flower or withers.
class GameItem : public Object {
public:
    static constexpr const char* ID = "Pot";

    // All three outlive it.
    GameItem(const BaseScreen& screen, const BonusResources& resources, const SoundTable& sounds, int flowerId)
        : _screen(screen), _resources(resources), _sounds(sounds), _flowerId(flowerId) {}

    Signal<> signalClicked;
    Signal<> signalRevealed;

    void runClickResult(std::int64_t value);
    void revealResult(std::int64_t value);  // of a pot that was left
    void disable() { _display->setTouch(false); }
    void tick(double dt);
    const std::shared_ptr<Container2d>& getDisplay() const { return _display; }

protected:
    void setUp() override;

private:
    struct Cue {
        int frame;
        const char* sound;
    };

    void playActivity(const char* frames, std::initializer_list<Cue> cues, void (GameItem::*done)());
    void plantedH();
    void showResultH();
    void grow(double dt);

    const BaseScreen& _screen;
    const BonusResources& _resources;
    const SoundTable& _sounds;
    const int _flowerId;
    const std::shared_ptr<Container2d> _display = create<Container2d>();
    std::int64_t _value = 0;
    std::shared_ptr<AtlasMovie2d> _activityMovie;
    std::vector<std::shared_ptr<Quad2d>> _growStageList;  // while it grows
    double _growTime = 0;
    std::shared_ptr<pick::FloatingText> _amount;
};

}  // namespace bonus::floral::ui::screens::game
