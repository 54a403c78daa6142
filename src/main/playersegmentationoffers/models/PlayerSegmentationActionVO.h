#pragma once
#include "Vocabulary.h"

namespace client::playersegmentationoffers::models {

// What an offer does when a button is touched, when it opens and when it runs out.
struct PlayerSegmentationActionVO {
    static constexpr std::string_view TYPE_BUY = "buy";
    static constexpr std::string_view TYPE_CLOSE = "close";
    static constexpr std::string_view TYPE_CLEAR = "clear";
    static constexpr std::string_view TYPE_HIDE = "hide";
    static constexpr std::string_view TYPE_PLAYSOUND = "playSound";
    static constexpr std::string_view OPEN_DIALOG = "openDialog";

    explicit PlayerSegmentationActionVO(const Value& record)
        : type(record["type"].text()),
          sku(record["sku"].text()),
          path(record["path"].text()),
          notifyBackend(record["notifyBackend"].number() == 1),
          dialogToOpen(record["dialogToOpen"].text()),
          dialogOpenSource(record["dialogOpenSource"].text()) {}

    std::string type;
    std::string sku;   // to buy
    std::string path;  // of a sound in the offer's pack
    bool notifyBackend;
    std::string dialogToOpen;
    std::string dialogOpenSource;
};

}  // namespace client::playersegmentationoffers::models
