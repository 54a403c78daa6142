// What sound costs: 32 voices that glide in volume and pan. The argument says how many of them are music, which is
// decoded while it is heard. `a_second` is the mixer's work for a second of what is heard: 10 ms are 1 % of a core.
#include <benchmark/benchmark.h>

#include "platform/sound/Sound.h"
#include "support/SoundFile.h"

namespace {

using namespace platform::sound;

void mixVoices(benchmark::State& state) {
    const auto streams = static_cast<std::size_t>(state.range(0));
    const auto make = [](double milliseconds) {
        auto sound = base::create<Sound>();
        sound->loadBytes(support::tone({.format = support::OGG, .milliseconds = milliseconds, .channels = 2}));
        return sound;
    };
    const auto music = make(30'000);
    const auto effect = make(1500);
    std::vector<std::shared_ptr<Channel>> channels;
    for (std::size_t i = 0; i < Mixer::VOICES; ++i) {
        channels.push_back((i < streams ? music : effect)->play(i * 10ms, 1'000'000'000, {0.1, 0}));
    }

    std::vector<float> out(2 * Mixer::RATE / 60);  // a frame of the game
    double time = 0;
    for (auto _ : state) {
        time += 1 / 60.0;
        for (const auto& channel : channels) channel->setTransform({0.05 + 0.05 * std::sin(time), std::cos(time)});
        Mixer::mix(out);
    }
    for (const auto& channel : channels) channel->stop();
    Mixer::mix(out);
    state.counters["a_second"] = benchmark::Counter(time, benchmark::Counter::kIsRate | benchmark::Counter::kInvert);
}
BENCHMARK(mixVoices)->Arg(0)->Arg(2)->Arg(32)->Unit(benchmark::kMicrosecond);

}  // namespace
