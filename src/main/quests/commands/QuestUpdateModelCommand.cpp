/*
 * Turns the server's quest data into the model's list of cards and tells the listeners that it is
 * up to date. Each record passes a check of its type, then the parsing of its stickers, then the
 * checks of its dates and its machine; one that fails is left out. The server's sort order, if
 * there is one, is applied last and also decides which cards stay.
 */
#include "main/quests/commands/QuestUpdateModelCommand.h"

#include "main/data/Record.h"
#include "main/quests/enums/QuestTypesEnum.h"

namespace client::quests::commands {

using data::toInt;

namespace {

constexpr std::int64_t NO_LIMIT = -1;

// A slot is written as an object of one member: the sticker's id, and a count.
std::pair<std::string, int> readSlot(const Value& slot) {
    // An empty slot gives a count of 0, so in "sa" it reads as nothing applied.
    if (slot.members().empty()) return {};
    const auto& [id, count] = slot.members().front();
    return {id, toInt(count)};
}

// One that the reply holds may be missing among `quests`: it is not open, or can't be shown.
Quests inOrder(const Quests& quests, const Value& reply) {
    Quests sorted;
    // Only ids in the sort order get through: with cards 5, 7 and 9 and the order 9, 4, 5 the
    // result is 9, 5. Card 7 is dropped, and 4 is logged if "aq" lacks it as well.
    for (const Value& id : reply["sortOrder"].items()) {
        const auto found = std::ranges::find(quests, toInt(id), [](const Quest& quest) { return quest->id; });
        if (found != quests.end()) {
            sorted.push_back(*found);
        } else if (!reply["aq"].has(id.toText())) {
            Log::debug(typeid(QuestUpdateModelCommand), "quest id ", id, " not found.");
        }
    }
    return sorted;
}

}  // namespace

void QuestUpdateModelCommand::execute() {
    const Value& reply = _event.activeQuestRequestObjects;
    if (!reply.isMissing()) {
        _model.lastCardReplacementDate = reply["lcrd"].whole();
        if (reply["tonqbt"].isList()) {
            _model.expireTimes.clear();
            for (const Value& time : reply["tonqbt"].items()) _model.expireTimes.push_back(time.whole(NO_LIMIT));
        }
        const Quests quests = parse(reply["aq"]);
        _model.quests = reply["sortOrder"].isList() ? inOrder(quests, reply) : quests;
    }
    // Sent even if the reply held no cards, so those who wait for an answer hear of it;
    // QuestTrackExpiryCommand then may ask again at once.
    _eventBus.dispatchEvent(events::QuestEvent(events::QuestEvent::IS_UPDATED));
}

Quests QuestUpdateModelCommand::parse(const Value& cards) const {
    Quests quests;
    for (const auto& [id, record] : cards.members()) {
        if (!enums::QuestTypesEnum::isValid(toInt(record["t"]))) continue;
        const Quest quest = parse(base::number::toInt32(id), record);
        if (!quest || !isOpen(*quest)) continue;
        // The lesson leads to the player's first card, whatever has become of its machine.
        const bool isFirst = quest->type == enums::QuestTypesEnum::TUTORIAL.type;
        if (isFirst || !_model.disabledQuestMachineIds.contains(quest->machineId)) quests.push_back(quest);
    }
    return quests;
}

Quest QuestUpdateModelCommand::parse(int id, const Value& record) const {
    const auto quest = std::make_shared<QuestVO>();
    quest->id = id;
    quest->type = toInt(record["t"]);
    quest->name = record["name"].text();
    quest->description = record["desc"].text();
    quest->coinValue = record["cr"].whole();
    quest->gemValue = toInt(record["gems"]);
    quest->stickerValue = toInt(record["st"]);
    quest->startTime = record["aTime"].whole();
    quest->endTime = record["dTime"].whole();
    quest->machineId = toInt(record["sm"]);
    quest->isNew = record["n"].flag();
    quest->stage = record["stage"].text();
    // Both lists grow by one entry per slot, so the same index means the same slot in each. A
    // single unknown sticker discards the whole card, as a gap would shift the slots after it.
    for (std::size_t slot = 0; slot < record["sr"].size(); ++slot) {
        const auto [stickerId, count] = readSlot(record["sr"][slot]);
        const StickerLibraryItemVO* const entry = _model.getLibraryStickerById(stickerId);
        if (!entry) {
            Log::debug(this, "missing sticker ", stickerId,
                       " on initData, if you are an admin, please clean your profile.");
            return nullptr;
        }
        // Each list gets its own copy of the library's entry, so the counts written here change
        // neither the library nor each other.
        const auto required = std::make_shared<StickerVO>(*entry);
        required->requiredNum = count;
        quest->stickersRequired.push_back(required);
        const auto applied = std::make_shared<StickerVO>(*entry);
        applied->num = readSlot(record["sa"][slot]).second;
        quest->stickersApplied.push_back(applied);
    }
    return quest;
}

bool QuestUpdateModelCommand::isOpen(const QuestVO& quest) const {
    const std::int64_t now = _time.serverTimeSec();
    // Both ends count as open: a card with the end time 1000 is still open at 1000 and closed at
    // 1001. QuestTrackExpiryCommand draws the same line when it picks expired cards.
    return (quest.startTime == NO_LIMIT || quest.startTime <= now) &&
           (quest.endTime == NO_LIMIT || quest.endTime >= now);
}

}  // namespace client::quests::commands
