/*
 * Moves stickers between the player's inventory and a slot of a card, ahead of the server.
 * execute() changes the local counts through StickerMove, sends the request and tells listeners.
 * Then either repliedH() takes the reward or has verify() compare the counts with the server's, or
 * failedH() moves the stickers back. All such commands share one counter of open requests, which
 * goes up once for each request and down once for its answer.
 */
#include "main/stickers/commands/StickersMoveCommand.h"

#include "main/data/Record.h"
#include "main/quests/enums/QuestTypesEnum.h"
#include "main/quests/events/QuestCompleteEvent.h"
#include "main/quests/events/QuestEvent.h"
#include "main/shop/events/ShopStickersDataEvent.h"
#include "main/shop/models/UserQuestDataParser.h"
#include "main/stickers/helpers/StickerMove.h"
#include "main/ui/dialogs/loading/LoadingDialog.h"

namespace client::stickers::commands {

using events::StickersEvent;
using helpers::StickerMove;
using quests::enums::QuestTypesEnum;
using quests::events::QuestCompleteEvent;
using quests::events::QuestEvent;
using shop::events::ShopStickersDataEvent;

namespace {

// Adds up entries with the same id and leaves out those with none, because a move that uses up a
// sticker keeps its entry at 0. So a local inventory of a: 0, b: 2 equals a server's list of b: 2
// alone.
std::map<std::string, int> countById(const Stickers& stickers) {
    std::map<std::string, int> counts;
    for (const Sticker& sticker : stickers) {
        if (sticker->num > 0) counts[sticker->id] += sticker->num;
    }
    return counts;
}

}  // namespace

void StickersMoveCommand::execute() {
    // This also catches a slot of -1, which became a huge number when it was cast to an unsigned
    // type.
    if (_slot >= _card->stickersApplied.size()) return;
    // Refers to the card's own sticker, so its num below is the count after the move.
    StickerVO& applied = *_card->stickersApplied[_slot];
    _count = _isRemoval ? -applied.num : StickerMove::countFor(_shop, *_card, _slot);
    // The slot is full, the player holds none, or there was nothing to take off: no request is
    // needed.
    if (_count == 0) return;
    StickerMove::run(_shop, *_card, _slot, _count);
    const Sticker held = _shop.getStickerVOById(applied.id);
    Log::debug(this, "Moved stickers", applied.id, "on the card", applied.num, "held", held ? held->num : 0, "card",
               _card->id);

    const std::string type(QuestTypesEnum::of(_card->type).name);
    if (!_isRemoval && _card->isComplete()) showWait("StickersApplyCommand").hideModal();  // for its reward
    // Counted before the request goes out, so that its answer finds it in the counter.
    ++_pending.pendingResponseCounter;
    // A removal sends how many come off, while an application sends the slot's new total. With 2
    // on the slot and 3 added, 5 is sent; taking those off makes _count -5 and sends 5 again.
    await(_isRemoval ? _requests.sendEach("removeStickersFromQuest",
                                          {{"type", type},
                                           {"questId", _card->id},
                                           {"stickersRemoved", StickerMove::describe(*_card, _slot, -_count)}})
                     : _requests.sendEach("applyStickersToQuest",
                                          {{"type", base::text::toLower(type)},
                                           {"questId", _card->id},
                                           {"stickersApplied", StickerMove::describe(*_card, _slot, applied.num)}}));
    tellChange();
}

void StickersMoveCommand::repliedH(const Value& reply) {
    --_pending.pendingResponseCounter;
    if (!reply["rewardGiven"].isMissing()) {
        // Stored before COMPLETE goes out, so that its listeners find the data in the model.
        _cards.pendingUserQuestData = reply["userQuestData"];
        _cards.pendingRewardObj = reply["rewardGiven"];
        _eventBus.dispatchEvent(QuestCompleteEvent(QuestCompleteEvent::COMPLETE));
    } else if (_pending.pendingResponseCounter <= 0 && !reply["userQuestData"].isMissing()) {
        verify(reply["userQuestData"]);
    }
}

// Takes the server's counts where they differ.
void StickersMoveCommand::verify(const Value& userQuestData) {
    const Value& record = userQuestData["aq"][std::to_string(_card->id)];
    const Quest card = _cards.getQuestByID(_card->id);
    if (record.isMissing()) {  // it has run out meanwhile
        _eventBus.dispatchEvent(QuestEvent(QuestEvent::UPDATE, std::vector{_card->id}));
        return;
    }
    // The exchange stands first so that the flag is cleared even when the card is missing as well.
    // Either way a comparison by slot is no use, and the whole data are passed on.
    if (std::exchange(_pending.missesCards, false) || !card) {
        _eventBus.dispatchEvent(QuestEvent(QuestEvent::UPDATE_MODEL, userQuestData));
        _eventBus.dispatchEvent(ShopStickersDataEvent(ShopStickersDataEvent::PARSE_NEW_DATA, userQuestData));
        return;
    }
    bool differs = false;
    for (std::size_t slot = 0; slot < card->stickersApplied.size(); ++slot) {
        StickerVO& applied = *card->stickersApplied[slot];
        // The server lists a slot as an object with the sticker's id as its key.
        const int count = data::toInt(record["sa"][slot][applied.id]);
        if (applied.num == count) continue;
        differs = true;
        Log::debug(this, "Stickers applied on the client differ from stickers applied on the server.", applied.id,
                   "local:", applied.num, "remote:", count, "Applying stickers from BE");
        applied.num = count;
    }
    const Stickers held = UserQuestDataParser::parseAvailableStickers(userQuestData, _cards.stickerLibrary);
    if (countById(held) != countById(_shop.availableStickers)) {
        differs = true;
        Log::debug(this,
                   "Sticker inventory on the client differs from sticker inventory on the server. "
                   "Applying stickers from BE");
        _eventBus.dispatchEvent(ShopStickersDataEvent(ShopStickersDataEvent::PARSE_NEW_DATA, userQuestData));
    }
    if (differs) tellChange();
}

void StickersMoveCommand::failedH(const Value&) {
    --_pending.pendingResponseCounter;
    Log::debug(this, "Stickers were not moved", _card->stickersApplied[_slot]->id, "card", _card->id, "count", _count);
    const Quest card = _cards.getQuestByID(_card->id);
    // It compares the objects, not the ids: a card that was replaced has counts of its own, from
    // which this move must not be subtracted.
    if (!card || card != _card) return;  // newer data have come since
    // The opposite count undoes the move either way: 3 put on are taken off with -3, and 5 taken
    // off, a _count of -5, go back on with 5.
    StickerMove::run(_shop, *card, _slot, -_count);
    tellChange();
}

void StickersMoveCommand::tellChange() {
    _eventBus.dispatchEvent(StickersEvent(StickersEvent::QUEST_STICKERS_UPDATED, _card->stickersApplied[_slot]->id,
                                          _card, _isRemoval ? -1 : static_cast<int>(_slot)));
}

}  // namespace client::stickers::commands
