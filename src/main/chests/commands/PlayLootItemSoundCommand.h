/*
 * Picks the voice-over for a revealed item and sends it out as an event, after hushing a tutorial
 * line that may still be speaking.
 */
#pragma once
#include "main/chests/events/ChestLootItemEvent.h"
#include "main/cheststutorial/enums/ChestTutorialSoundEnum.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"
#include "main/voiceover/GlobalVoiceOverModel.h"
#include "main/voiceover/GlobalVoiceOverSoundEvent.h"
#include "main/voiceover/VoiceOver.h"

namespace client::chests::commands {

// Calls what was revealed by its name.
class PlayLootItemSoundCommand : public Command {
public:
    // The item is bound through the event's pointer and not copied, so the command has to run
    // while that item is alive.
    PlayLootItemSoundCommand(const events::ChestLootItemEvent& event, const ChestTutorialModel& tutorial,
                             const voiceover::GlobalVoiceOverModel& words, voiceover::VoiceOver& voice,
                             EventDispatcher& eventBus)
        : _item(*event.lootItemVO), _tutorial(tutorial), _words(words), _voice(voice), _eventBus(eventBus) {}

    void execute() override {
        const auto* const lesson = _tutorial.currentChestTutorialSoundEnum;
        if (_tutorial.stagesActive() && lesson) _voice.hush(_tutorial.assetSourceID, lesson->fileName);
        _eventBus.dispatchEvent(GlobalVoiceOverSoundEvent(word()));
    }

private:
    // A sticker is called by its id alone. Money tries a recording of the exact amount first and
    // falls back to a general word: 500 coins ask for 500_coins.somesfx, then Coins.somesfx; 20
    // gems ask for 20_chips.somesfx, then Gems.somesfx.
    std::string word() const {
        if (_item.type == ChestLootItemVO::Type::STICKER) return _item.id + ".somesfx";
        const bool isCoins = _item.type == ChestLootItemVO::Type::COINS;
        const std::string amount =
            std::to_string(_item.amountAwarded) + (isCoins ? "_coins.somesfx" : "_chips.somesfx");
        if (_voice.has(_words.assetSourceID, amount)) return amount;
        return isCoins ? "Coins.somesfx" : "Gems.somesfx";
    }

    const ChestLootItemVO& _item;
    const ChestTutorialModel& _tutorial;
    const voiceover::GlobalVoiceOverModel& _words;
    voiceover::VoiceOver& _voice;
    EventDispatcher& _eventBus;
};

}  // namespace client::chests::commands
