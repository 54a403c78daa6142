/*
 * Follows what a running program plays by comparing, once a frame, the sounds that are playing
 * with those of the look before. Differences become started names, which take() hands out, and
 * ended runs, which go to the onEnd callback. This state lives in a shared Heard, which the frame
 * callback holds only weakly, so that callback may outlast the Ear. The peak of the mixed samples
 * comes by a separate way, through the global sound monitor.
 */
#pragma once
#include "main/managers/sound/MusicEngine.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/voiceover/VoiceOverSoundEngine.h"
#include "platform/sound/Monitor.h"
#include "support/Program.h"

namespace support {

// Listens to a program that has been launched. Sounds go by the names of their files: "SpinLoop".
class Ear {
public:
    using Names = std::vector<std::string>;
    using EndOfSound = std::function<void(const std::string& name, double highestVolume, double seconds)>;

    explicit Ear(Program& program) {
        program.eachFrame([heard = std::weak_ptr(_heard)](double) {
            if (const auto alive = heard.lock()) alive->listen();
        });
        platform::sound::monitor = [this](std::span<const float> samples) {
            for (const float sample : samples) _peak = std::max(_peak, std::abs(sample));
        };
    }
    // The monitor captured this, so it must be gone before the Ear is.
    ~Ear() { platform::sound::monitor = nullptr; }

    void onEnd(EndOfSound tell) { _heard->onEnd = std::move(tell); }  // of each pass of a loop, too

    static std::string nameOf(const SoundItem& sound) {
        // Without a URL the name is what follows the last colon of the ID. With no colon, rfind
        // gives npos, npos + 1 wraps to 0, and the whole ID is the name.
        if (sound.getUrl().empty()) return sound.soundID.substr(sound.soundID.rfind(':') + 1);
        return platform::files::Path(sound.getUrl()).stem().string();
    }
    static std::vector<std::shared_ptr<SoundItem>> sounding() {
        auto sounds = Core::musicEngine->itemList();
        std::ranges::copy(Core::sfxEngine->itemList(), std::back_inserter(sounds));
        const auto& voice = Core::injector->getInstance<VoiceOverSoundEngine>();
        std::ranges::copy(voice.itemList(), std::back_inserter(sounds));
        std::erase_if(sounds, [](const auto& sound) { return !sound->isPlaying(); });
        return sounds;
    }
    static std::shared_ptr<SoundItem> find(const std::string& name) {  // null unless it plays
        for (const auto& sound : sounding()) {
            if (nameOf(*sound) == name) return sound;
        }
        return nullptr;
    }
    // -1 means that it does not play, which 0 could not tell from a sound that plays silently.
    static double volumeOf(const std::string& name) { return find(name) ? find(name)->getVolume() : -1; }

    // Of the sounds that have started since the last call, those whose names begin so.
    Names take(const std::string& beginning = {}) {
        // Looks once more, so that a sound begun since the last frame counts too. The list is
        // emptied before the filter: names that do not begin so are dropped, not kept for the next
        // call.
        _heard->listen();
        Names started = std::exchange(_heard->started, {});
        std::erase_if(started, [&](const std::string& name) { return !name.starts_with(beginning); });
        return started;
    }
    float takePeak() { return std::exchange(_peak, 0); }  // of the mixer's output; 1 is full scale

private:
    struct Run {
        Milliseconds position;  // in the sound
        Milliseconds began = platform::Clock::now();
        double volume = 0;
    };

    struct Heard {
        void listen() {
            std::map<std::shared_ptr<SoundItem>, Run> now;
            for (const auto& sound : sounding()) {
                Run& run = now[sound] = {sound->getPosition()};
                const auto last = runs.find(sound);
                // A position that went back means a new pass: a loop seen at 900 ms and then at 40
                // ms counts as started again. Its old run then stays in runs, and is reported as
                // ended below.
                if (last == runs.end() || last->second.position > run.position) {
                    started.push_back(nameOf(*sound));
                } else {
                    run.began = last->second.began;
                    run.volume = last->second.volume;
                    // What is left in runs after this loop has stopped or begun anew.
                    runs.erase(last);
                }
                run.volume = std::max(run.volume, sound->getVolume());
            }
            for (const auto& [sound, run] : runs) {
                if (onEnd) onEnd(nameOf(*sound), run.volume, Seconds(platform::Clock::now() - run.began).count());
            }
            // The keys own their sounds, so one that has stopped can still be named at the next
            // look.
            runs = std::move(now);
        }

        std::map<std::shared_ptr<SoundItem>, Run> runs;
        Names started;
        EndOfSound onEnd;
    };

    const std::shared_ptr<Heard> _heard = std::make_shared<Heard>();
    float _peak = 0;
};

}  // namespace support
