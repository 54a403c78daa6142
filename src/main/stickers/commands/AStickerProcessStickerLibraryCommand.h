/*
 * Rebuilds the sticker library in QuestsModel from the list of records in an event. The old
 * entries go first, so a sticker that is absent from the new list is gone afterwards, and an empty
 * list leaves an empty library. AStickerUpdateModelCommand looks its stickers up here, so this has
 * to run before it.
 */
#pragma once
#include "main/data/Record.h"
#include "main/quests/models/QuestsModel.h"
#include "main/stickers/events/AStickerEvent.h"

namespace client::stickers::commands {

// Each log-in brings the whole library anew, before anything that names a sticker.
class AStickerProcessStickerLibraryCommand : public Command {
public:
    AStickerProcessStickerLibraryCommand(const events::AStickerEvent& event, quests::models::QuestsModel& quests)
        : _event(event), _quests(quests) {}

    void execute() override {
        _quests.stickerLibrary.clear();
        for (const Value& record : _event.data.items()) {
            const std::string type = record["type"].text();
            const std::string_view rarity = vos::StickerTypes::getTypeByKey(type);
            // A type for which getTypeByKey has no name is kept under its raw key, so the entry is
            // not lost.
            _quests.stickerLibrary.push_back({.id = record["id"].text(),
                                              .name = record["name"].text(),
                                              .type = rarity.empty() ? type : std::string(rarity),
                                              .value = data::toInt(record["value"]),
                                              .infoMsg = record["infoMsg"].text(),
                                              .infoMsgAGC = record["infoMsgAGC"].text(),
                                              .symbolText = record["symbolText"].text()});
        }
    }

private:
    const events::AStickerEvent& _event;
    quests::models::QuestsModel& _quests;
};

}  // namespace client::stickers::commands
