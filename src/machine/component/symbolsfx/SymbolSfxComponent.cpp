/*
 * Keeps a table from symbol id to sounds, filled from the configuration and read by each request
 * to play. The configuration names symbols by an XML id, while requests use the symbol's own id,
 * so loading translates one into the other and has to come first; until then every request is
 * silent.
 */
#include "machine/component/symbolsfx/SymbolSfxComponent.h"

#include "machine/MachineResources.h"
#include "machine/MachineSymbolList.h"
#include "machine/settings/MachineSettings.h"
#include "machine/settings/XmlMachineSettings.h"
#include "main/Core.h"
#include "main/managers/sound/SFXEngine.h"

namespace machine::component::symbolsfx {

void SymbolSfxComponent::loadSymbolSfx(MachineResources& resources, const MachineSymbolList& symbols) {
    std::map<std::string, std::shared_ptr<SoundItem>> byFile{{"", nullptr}};
    const auto load = [&](const XmlSection& file) {
        // Symbols that name the same file share one sound item, so a volume or pan set for one
        // holds for the other.
        const auto [entry, isNew] = byFile.try_emplace(file.text());
        if (isNew) entry->second = resources.loadSound(*Core::sfxEngine, "machine/" + entry->first);
        return entry->second;
    };

    for (const XmlSection& xml : _xml.symbolSfx()["Symbols"].children("Symbol")) {
        const MachineSymbol* symbol = symbols.getMachineSymbolByXmlId(xml["Id"].text());
        if (!symbol) {
            Log::warn(this, "Sounds are configured for a symbol that the machine lacks", "id", xml["Id"].text());
            continue;
        }
        SymbolSfxData voice{load(xml["WinSfx"]), {}, xml["PlaySndInBg"].flag()};
        for (const XmlSection& reel : xml["AnticipationReelSfxs"].children("sfxReel")) {
            voice.anticipation.push_back(load(reel));
        }
        _voices[symbol->getId()] = std::move(voice);
    }
}

SoundItem* SymbolSfxComponent::getWinSfx(int symbolId, bool inBackground) const {
    const auto voice = _voices.find(symbolId);
    if (voice == _voices.end() || (inBackground && !voice->second.playsInBackground)) return nullptr;
    SoundItem* const sound = voice->second.win.get();
    if (sound) sound->setVolume(1);  // a line may have lowered it
    return sound;
}

void SymbolSfxComponent::playWinLineSfx(int symbolId, bool inBackground) {
    if (SoundItem* sound = getWinSfx(symbolId, inBackground)) sound->play();
}

void SymbolSfxComponent::playAnticipationSfx(int symbolId, int reelId) {
    const auto voice = _voices.find(symbolId);
    // Without a reel, the default of -1 plays nothing, and neither does a reel beyond the
    // configured list.
    if (voice == _voices.end() || reelId < 0 || reelId >= std::ssize(voice->second.anticipation)) return;
    const std::shared_ptr<SoundItem>& sound = voice->second.anticipation[reelId];
    if (!sound) return;
    // The pan rises with the reel: of five reels, reel 0 gets -0.5 and reel 4 gets 0.3. The cast
    // keeps the division from truncating to 0.
    sound->setPan(static_cast<double>(reelId) / _settings.reelCount - 0.5);
    sound->play();
}

}  // namespace machine::component::symbolsfx
