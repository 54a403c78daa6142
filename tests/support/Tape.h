#pragma once
#include "platform/Clock.h"
#include "platform/sound/Mixer.h"
#include "platform/sound/Monitor.h"
#include "support/SoundFile.h"

namespace support {

// Records what the mixer puts out, on the game's clock. It leaves NAME.wav beside the pictures, and the marks as
// NAME.txt, which sound editors read as labels. Whoever listened before it goes on hearing.
class Tape {
public:
    explicit Tape(std::string name) : _name(std::move(name)), _listener(platform::sound::monitor) {
        platform::sound::monitor = [this](std::span<const float> samples) {
            if (_listener) _listener(samples);
            // While nothing plays, nothing is mixed.
            if (now() - lengthOf(_samples.size()) > LONGEST_LAG) _samples.resize(indexOf(now()));
            _samples.insert(_samples.end(), samples.begin(), samples.end());
        };
    }
    ~Tape() {
        platform::sound::monitor = _listener;
        if (const char* folder = std::getenv("VQ_OUT")) save(platform::files::Path(folder) / _name);
    }

    double now() const { return platform::Seconds(platform::Clock::now() - _began).count(); }  // all times are seconds
    void mark(const std::string& label, double seconds = 0) {                                  // up to now
        _marks += std::to_string(now() - seconds) + "\t" + std::to_string(now()) + "\t" + label + "\n";
    }

    // From then until now. 1 is full scale.
    float peakSince(double time) const {
        float peak = 0;
        for (std::size_t i = indexOf(time); i < _samples.size(); ++i) peak = std::max(peak, std::abs(_samples[i]));
        return peak;
    }

private:
    static constexpr int RATE = platform::sound::Mixer::RATE;
    static constexpr double LONGEST_LAG = 0.05;

    static std::size_t indexOf(double time) { return 2 * static_cast<std::size_t>(std::llround(time * RATE)); }
    static double lengthOf(std::size_t samples) { return static_cast<double>(samples) / 2 / RATE; }

    void save(const platform::files::Path& path) const {
        const SoundShape shape{.milliseconds = 1000 * lengthOf(_samples.size()), .channels = 2, .rate = RATE};
        const auto wave = [this](double time, int side) { return _samples[indexOf(time) + (side ? 1 : 0)]; };
        platform::files::write(path.string() + ".wav", soundFile(shape, wave));
        platform::files::write(path.string() + ".txt", _marks);
    }

    const std::string _name;
    const std::function<void(std::span<const float>)> _listener;
    const platform::Milliseconds _began = platform::Clock::now();
    std::vector<float> _samples;
    std::string _marks;
};

}  // namespace support
