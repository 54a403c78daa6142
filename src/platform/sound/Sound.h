#pragma once
#include <string>

#include "platform/sound/Mixer.h"

namespace platform::net {
class HttpStream;
}

namespace platform::sound {

class SoundBytes;

// Something to play: an OGG, MP3, WAV or FLAC file in memory. What is loaded by its URL may be played at once, and is
// heard as soon as enough of it has come.
class Sound : public base::Object {
public:
    Sound();
    ~Sound() override;

    base::Signal<> signalComplete;
    base::Signal<const std::string&> signalError;  // with the reason

    // `buffer`: how much sound must have arrived before it is heard.
    void load(const std::string& url, Milliseconds buffer = 1s);
    // Complete with this call; false, and there is nothing to play, if the file is damaged.
    bool loadBytes(std::string file);
    // Another sound of the same file.
    std::shared_ptr<Sound> copy() const;

    bool isLoaded() const;
    Milliseconds length() const;                     // 0 until it is loaded
    const std::string& url() const { return _url; }  // empty if it was not loaded by one

    // Plays 1 + `repeats` passes, each from `start` to the end. Below 0 it repeats for ever, and comes back to the
    // beginning. None if there is nothing to play, or no voice is free.
    std::shared_ptr<Channel> play(Milliseconds start = 0ms, int repeats = 0, const Transform& transform = {});

private:
    struct File;

    void abandon();
    void arrive();
    void finish();
    void fail(const std::string& reason);

    std::shared_ptr<File> _file;
    std::unique_ptr<net::HttpStream> _loader;
    int _status = 0;
    std::string _url;
};

}  // namespace platform::sound
