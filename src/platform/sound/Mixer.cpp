/*
 * Mixes the playing voices into stereo, pulled by SDL's audio thread or, without a device, by a
 * timer on the game's thread. play() puts a voice into two lists: `runs`, which poll() watches to
 * tell of its end, and `arriving`, from which mix() moves it to `voices` under the lock. Only one
 * side mixes at a time: poll() pulls by the clock only while `device` is 0, and closeDevice() ends
 * SDL's thread before it clears that.
 */
#include "platform/sound/Mixer.h"

#include <SDL.h>

#include <algorithm>
#include <array>
#include <cmath>
#include <mutex>
#include <vector>

#include "base/Gate.h"
#include "platform/Loop.h"
#include "platform/sound/Monitor.h"
#include "platform/sound/Voice.h"

namespace platform::sound {

namespace {

constexpr auto POLL = 10ms;
constexpr std::size_t PORTION = 512;  // samples: volumes glide over 6 ms
constexpr int DEVICE_BUFFER = 1024;   // frames: 23 ms
constexpr auto SEARCH = 3s;           // between looks for a device that has gone

struct Run {
    std::shared_ptr<Voice> voice;
    // Weak, so that a run keeps no channel alive; if the game has let go of it, nobody is told of
    // the end.
    std::weak_ptr<Channel> channel;
};

struct State {
    // The game's thread.
    std::vector<Run> runs;
    Timer timer;
    SDL_AudioDeviceID device = 0;
    bool hadDevice = false;
    Timer search;
    // The time up to which the clock has mixed; it counts only while there is no device.
    Milliseconds pulledUntil = 0ms;

    // Guards `arriving` alone and is held just to add or move pointers, so that neither thread
    // waits while voices are mixed.
    std::mutex lock;
    std::vector<std::shared_ptr<Voice>> arriving;

    // Whoever mixes.
    std::vector<std::shared_ptr<Voice>> voices;
};

State& state() {
    static State& made = *new State;  // never ended: the device's thread may outlive the end of main()
    return made;
}

// Loud moments with many voices are rounded off instead of cut.
float soften(float sample) {
    // Up to 0.8 a sample passes unchanged; above, it nears 1 ever more slowly: 1.0 becomes 0.9,
    // and 2.0 about 0.97.
    constexpr float KNEE = 0.8f;
    const float above = std::abs(sample) - KNEE;
    if (!(above > 0)) return sample;
    return std::copysign(KNEE + (1 - KNEE) * above / (above + 1 - KNEE), sample);
}

void pullByClock() {
    constexpr auto LONGEST = 60s;  // the computer may have slept for hours
    constexpr auto FRAME = Milliseconds(1s) / Mixer::RATE;
    std::array<float, 2 * PORTION> unheard;
    state().pulledUntil = std::max(state().pulledUntil, Clock::now() - LONGEST);
    auto left = static_cast<std::int64_t>((Clock::now() - state().pulledUntil) / FRAME);
    // Moves on by whole frames only, so that no time is lost to rounding: after 11 ms 485.1 frames
    // are due, 485 are mixed, and the tenth stays due for the next poll.
    state().pulledUntil += static_cast<double>(left) * FRAME;
    while (left > 0) {
        // The array holds 512 stereo frames, so 1000 due frames are mixed as 512 and 488.
        const auto frames = std::min<std::int64_t>(left, PORTION);
        const auto mixed = std::span(unheard).first(static_cast<std::size_t>(2 * frames));
        Mixer::mix(mixed);
        if (monitor) monitor(mixed);
        left -= frames;
    }
}

// openDevice() calls this again before each new try, so the search goes on every 3 s until a
// device opens or closeDevice() stops it.
void searchDevice() {
    state().search.once(SEARCH, [] { Mixer::openDevice(); });
}

void poll() {
    auto& runs = state().runs;
    if (state().device && SDL_GetAudioDeviceStatus(state().device) == SDL_AUDIO_STOPPED) {
        // Closing stops the search, so the new search must start after it.
        Mixer::closeDevice();
        searchDevice();  // the sound server has ended, and may come back
    }
    if (!state().device) pullByClock();
    std::vector<std::weak_ptr<Channel>> ended;
    std::erase_if(runs, [&](const Run& run) {
        // Asked before hasEnded(), so that a stopped sound goes without a signal.
        if (run.voice->isStopped()) return true;
        if (run.voice->hasEnded()) ended.push_back(run.channel);
        return run.voice->hasEnded();
    });
    // Comes before the signals: a listener may play the next sound, which starts the timer again,
    // and a later stop would leave that one unwatched.
    if (runs.empty()) state().timer.stop();
    for (const auto& channel : ended) {
        base::Gate::enter([&] {
            if (const auto held = channel.lock()) held->signalComplete.dispatch();
        });
    }
}

void ignoreError(const char* /*file*/, int /*line*/, const char* /*function*/, int /*code*/, const char* /*format*/,
                 ...) {}

// Without a sound card ALSA fills the terminal with what it misses.
void silenceAlsa() {
    // Null where there is no ALSA. The library stays loaded, as the handler set in it must last.
    void* const alsa = SDL_LoadObject("libasound.so.2");
    if (!alsa) return;
    const auto handle =
        reinterpret_cast<int (*)(decltype(&ignoreError))>(SDL_LoadFunction(alsa, "snd_lib_error_set_handler"));
    if (handle) handle(ignoreError);
}

}  // namespace

bool Mixer::openDevice() {
    if (state().device) return true;
    if (state().hadDevice) searchDevice();  // unless it is there now
    silenceAlsa();
    if (SDL_InitSubSystem(SDL_INIT_AUDIO) != 0) return false;
    SDL_AudioSpec wanted{};
    wanted.freq = RATE;
    wanted.format = AUDIO_F32SYS;
    wanted.channels = 2;
    wanted.samples = DEVICE_BUFFER;
    wanted.callback = [](void*, Uint8* out, int bytes) {
        mix({reinterpret_cast<float*>(out), static_cast<std::size_t>(bytes) / sizeof(float)});
    };
    // The 0 for allowed changes makes SDL convert to whatever the device needs, so the callback
    // gets float stereo at RATE. The device starts paused, and mix() is not called from it until
    // the unpausing below.
    state().device = SDL_OpenAudioDevice(nullptr, 0, &wanted, nullptr, 0);
    if (!state().device) {
        SDL_QuitSubSystem(SDL_INIT_AUDIO);
        return false;
    }
    SDL_PauseAudioDevice(state().device, 0);
    state().search.stop();
    state().hadDevice = true;
    return true;
}

void Mixer::closeDevice() {
    state().search.stop();
    if (!state().device) return;
    SDL_CloseAudioDevice(state().device);
    SDL_QuitSubSystem(SDL_INIT_AUDIO);
    state().device = 0;
    state().pulledUntil = Clock::now();
    // The clock may find nothing to mix, and nobody would hear their last fade in time.
    std::erase_if(state().voices, [](const auto& voice) { return voice->isStopped(); });
}

std::shared_ptr<Channel> Mixer::play(std::shared_ptr<Samples> samples, Milliseconds start, int repeats,
                                     const Transform& transform) {
    auto& runs = state().runs;
    // Runs that are over but not yet cleared by poll() take up no voice.
    const auto sounding = std::count_if(
        runs.begin(), runs.end(), [](const Run& run) { return !run.voice->isStopped() && !run.voice->hasEnded(); });
    if (static_cast<std::size_t>(sounding) >= VOICES) return {};

    const auto voice = std::make_shared<Voice>(std::move(samples), start, repeats);
    // The channel sets the voice's gains, so it is made before the mixing thread can see the
    // voice.
    const auto channel = base::create<Channel>(voice, transform);
    runs.push_back({voice, channel});
    {
        const std::lock_guard guard(state().lock);
        state().arriving.push_back(voice);
    }
    if (sounding == 0) {
        // Otherwise the clock would count the silence before this sound as time still to be mixed,
        // and the sound would rush ahead.
        state().pulledUntil = Clock::now();
        state().timer.every(POLL, poll);
    }
    return channel;
}

void Mixer::mix(std::span<float> out) {
    auto& voices = state().voices;
    {
        const std::lock_guard guard(state().lock);
        voices.insert(voices.end(), state().arriving.begin(), state().arriving.end());
        state().arriving.clear();
    }
    // Neither SDL's buffer nor the clock's array comes cleared.
    std::fill(out.begin(), out.end(), 0.f);
    for (auto left = out; !left.empty();) {
        const auto portion = left.first(std::min(left.size(), PORTION));
        std::erase_if(voices, [&](const auto& voice) { return !voice->mix(portion); });
        left = left.subspan(portion.size());
    }
    std::transform(out.begin(), out.end(), out.begin(), soften);
}

}  // namespace platform::sound
