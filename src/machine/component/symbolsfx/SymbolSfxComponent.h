#pragma once
#include "machine/IMachineComponent.h"

namespace machine::component::symbolsfx {

// The voices of the symbols: one for a win, and one for each reel on which they may land with hope.
class SymbolSfxComponent : public IMachineComponent {
public:
    SymbolSfxComponent(const XmlMachineSettings& xml, const MachineSettings& settings)
        : _xml(xml), _settings(settings) {}

    void loadSymbolSfx(MachineResources& resources, const MachineSymbolList& symbols);

    // In the background, only symbols that are marked for it have a voice.
    SoundItem* getWinSfx(int symbolId, bool inBackground = false) const;
    void playWinLineSfx(int symbolId, bool inBackground = false);
    void playAnticipationSfx(int symbolId, int reelId = -1);

private:
    struct SymbolSfxData {
        std::shared_ptr<SoundItem> win;
        std::vector<std::shared_ptr<SoundItem>> anticipation;  // by reel; any may be missing
        bool playsInBackground = false;
    };

    const XmlMachineSettings& _xml;
    const MachineSettings& _settings;
    std::map<int, SymbolSfxData> _voices;  // by the server's id
};

}  // namespace machine::component::symbolsfx
