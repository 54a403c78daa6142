/*
 * Reads a bundled sound once, keeps the original in a static map and hands out copies of it. After
 * a failed read the map's entry stays null, so the next call tries the file again.
 */
#include "platform/sound/SoundAsset.h"

#include <map>
#include <string>

#include "platform/files/Folders.h"
#include "platform/sound/Sound.h"

namespace platform::sound {

std::shared_ptr<Sound> SoundAsset::create() const {
    static std::map<std::string, std::shared_ptr<Sound>> read;
    auto& original = read[className];
    if (!original) {
        const std::string name = className;
        // Without a colon rfind gives npos, and npos + 1 is 0: the whole name is taken.
        const files::Path file = files::Folders::application() / "sounds" / (name.substr(name.rfind(':') + 1) + ".ogg");
        auto sound = base::create<Sound>();
        if (!sound->loadBytes(files::read(file).value_or(""))) return sound;
        original = std::move(sound);
    }
    return original->copy();
}

}  // namespace platform::sound
