/*
 * Steps three sounds through a ring of stages. load() fills _sounds, then each playNextStage()
 * applies one stage's signs and moves _next on, wrapping after the last. _next begins at -1, so
 * skipStage() or restart() has to come before the first playNextStage().
 */
#include "machine/theme/dorezudazadov/Stems.h"

#include "machine/MachineResources.h"
#include "main/Core.h"
#include "main/managers/sound/MusicEngine.h"

namespace machine::theme::dorezudazadov {

void Stems::load(MachineResources& resources, const std::string& stem) {
    for (const char* number : {"1", "2", "3"}) {
        const auto sound = resources.loadSound(*Core::musicEngine, stem + number + ".somesfx");
        // A silent item fills the gap, so that each sound keeps the index of its sign.
        _sounds.push_back(sound ? sound : Core::musicEngine->createItem(nullptr));
        _sounds.back()->setStartPosition(SOUND_CORRECTION);
    }
}

void Stems::playNextStage() {
    for (std::size_t stem = 0; stem < _sounds.size(); ++stem) {
        const char sign = _stages[_next][stem];
        if (sign == '+') _sounds[stem]->play();
        if (sign == '-') _sounds[stem]->stop();
    }
    skipStage();
}

void Stems::restart() {
    // From -1 this lands on stage 0.
    skipStage();
    playNextStage();
    _timer.every(_period, [this] { playNextStage(); });
}

void Stems::silence() {
    for (const auto& sound : _sounds) sound->stop();
}

void Stems::stop() {
    stopTimer();
    silence();
}

bool Stems::isPlaying() const {
    return std::ranges::any_of(_sounds, &SoundItem::isPlaying);
}

void Stems::setVolume(double volume) {
    for (const auto& sound : _sounds) sound->setVolume(volume);
}

}  // namespace machine::theme::dorezudazadov
