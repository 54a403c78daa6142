#pragma once
#include "main/genericassets/models/GenericAssetsModel.h"

namespace client::voiceover {

// Says the lines of asset packs. Music and effects step back while one can be heard, and only then: so no line that is
// missing, stopped or switched off leaves them quiet.
class VoiceOver : public Object {
public:
    VoiceOver(genericassets::models::GenericAssetsModel& packs, VoiceOverSoundEngine& voice, SFXEngine& effects,
              MusicEngine& music, TickProvider& ticks);

    bool has(const std::string& pack, const std::string& file) const;
    void say(const std::string& pack, const std::string& file);  // nothing, if the pack has no such line
    void hush(const std::string& pack, const std::string& file);

protected:
    void setUp() override;

private:
    struct Ducked {
        SoundEngine& engine;
        bool isQuiet = false;
    };

    void duck();

    genericassets::models::GenericAssetsModel& _packs;
    VoiceOverSoundEngine& _voice;
    std::array<Ducked, 2> _others;
    TickProvider& _ticks;
};

}  // namespace client::voiceover
