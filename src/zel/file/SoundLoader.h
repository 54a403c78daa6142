#pragma once
#include <memory>
#include <optional>
#include <string>

#include "platform/sound/Sound.h"
#include "zel/signals/Signal.h"

namespace zel::file {

// Fills a sound from a local file or from bytes. The sound is there from the start, for whoever wants to make an item
// of it. The loader lives until it has told how that went; bytes tell it inside load().
class SoundLoader : public base::Object {
public:
    static std::shared_ptr<SoundLoader> fromUrl(std::string url);
    static std::shared_ptr<SoundLoader> fromBytes(std::string bytes);

    void setSourceUrl(std::string url) { _url = std::move(url); }
    void setSourceBytes(std::string bytes) { _bytes = std::move(bytes); }  // these count, where both are set

    void load();
    const std::shared_ptr<platform::sound::Sound>& getSound() const { return _sound; }
    bool isLoaded() const { return _sound->isLoaded(); }

    signals::Signal<SoundLoader&> signalComplete;
    signals::Signal<SoundLoader&> signalError;

protected:
    void setUp() override;

private:
    void completeH();
    void errorH(const std::string& reason);

    std::string _url;
    std::optional<std::string> _bytes;
    const std::shared_ptr<platform::sound::Sound> _sound = base::create<platform::sound::Sound>();
    std::shared_ptr<base::Object> _untilLoaded;  // itself
};

}  // namespace zel::file
