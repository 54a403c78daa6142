/*
 * Looks up cards and stickers in the lists of the model. The searches run through a list from the
 * front, so the first match wins if an id occurs twice, and they change nothing.
 */
#include "main/quests/models/QuestsModel.h"

#include "main/quests/enums/QuestTypesEnum.h"

namespace client::quests::models {

Quest QuestsModel::getQuestByID(int id) const {
    const int index = getQuestIndexById(id);
    // The test has to come before the cast, which would turn -1 into a huge index.
    return index < 0 ? nullptr : quests[static_cast<std::size_t>(index)];
}

int QuestsModel::getQuestIndexById(int id) const {
    // Reads the id through each pointer, so the list must hold no null cards.
    const auto found = std::ranges::find(quests, id, [](const Quest& quest) { return quest->id; });
    return found == quests.end() ? -1 : static_cast<int>(found - quests.begin());
}

Quests QuestsModel::getQuestsByType(int type) const {
    Quests found;
    // Keeps the order of the list, which decides the card that getTutorialQuest() picks.
    std::ranges::copy_if(quests, std::back_inserter(found), [type](const Quest& quest) { return quest->type == type; });
    return found;
}

Quest QuestsModel::getTutorialQuest() const {
    const Quests found = getQuestsByType(enums::QuestTypesEnum::TUTORIAL.type);
    return found.empty() ? nullptr : found.front();
}

const StickerLibraryItemVO* QuestsModel::getLibraryStickerById(std::string_view stickerId) const {
    const auto found = std::ranges::find(stickerLibrary, stickerId, &StickerLibraryItemVO::id);
    // Points into the library itself, so it must not be kept past a change of that container.
    return found == stickerLibrary.end() ? nullptr : &*found;
}

}  // namespace client::quests::models
