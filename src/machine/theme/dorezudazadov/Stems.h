#pragma once
#include "machine/Forward.h"
#include "platform/Loop.h"

namespace machine::theme::dorezudazadov {

// Three layers of one piece of music, which play in changing combinations: a stage lasts as long as they do.
class Stems {
public:
    static constexpr auto SOUND_CORRECTION = 50ms;  // skipped at the start of each

    // A stage has a sign for each stem: '+' starts it, '-' stops it, '.' leaves it alone.
    Stems(Milliseconds length, std::vector<std::string_view> stages)
        : _period(length - SOUND_CORRECTION), _stages(std::move(stages)) {}

    void load(MachineResources& resources, const std::string& stem);  // STEM1 to STEM3; one that is missing is silent

    bool hasBegun() const { return _next >= 0; }
    void playNextStage();
    void skipStage() { _next = (_next + 1) % static_cast<int>(_stages.size()); }
    void restart();  // skips a stage, and goes on from stage to stage
    void stopTimer() { _timer.stop(); }
    void silence();
    void stop();  // both

    bool isPlaying() const;
    double getVolume() const { return _sounds.front()->getVolume(); }
    void setVolume(double volume);

private:
    const Milliseconds _period;
    const std::vector<std::string_view> _stages;
    std::vector<std::shared_ptr<SoundItem>> _sounds;
    int _next = -1;
    platform::Timer _timer;
};

}  // namespace machine::theme::dorezudazadov
