/*
 * Carries a newly chosen sort order to its listeners, as the enum value in sortType and as its
 * name in fields().
 */
#pragma once
#include "main/stickers/models/StickersModel.h"

namespace client::stickers::events {

// The player wants his stickers in another order.
class StickerApplicatorEvent : public Event {
public:
    static constexpr EventType<StickerApplicatorEvent> SORT_TYPE_UPDATED{"StickerApplicatorEvent_SORT_TYPE_UPDATED"};

    explicit StickerApplicatorEvent(models::StickersModel::SortType type) : Event(SORT_TYPE_UPDATED), sortType(type) {}

    Value fields() const override {
        // The enum value serves as an index, so SORT_TYPES needs an entry for each sort type, in
        // the same order.
        return Value::object({{"sortType", std::string(models::StickersModel::SORT_TYPES[sortType])}});
    }

    const models::StickersModel::SortType sortType;
};

}  // namespace client::stickers::events
