#pragma once
#include "Vocabulary.h"

namespace client::offers {

// A video that was watched, and what the server is to pay for it.
struct AdvertisingSDKPayoutTxn {
    // What has failed is tried again at the next start.
    enum State { PENDING, SENDING, RECORDED, FAILED_IN_SESSION };

    static AdvertisingSDKPayoutTxn fromData(const Value& data) {
        return {.id = data["id"].text(),
                .type = data["type"].text(),
                .time = Milliseconds(data["time"].number()),
                .appVersion = data["appVersion"].text(),
                .state = data["recorded"].flag() ? RECORDED : PENDING,
                .isFromCookie = true};
    }
    Value getSaveData() const {
        return Value::object({{"id", id},
                              {"type", type},
                              {"recorded", state == RECORDED},
                              {"time", time.count()},
                              {"appVersion", appVersion}});
    }

    std::string id;
    std::string type;         // "coins", or what else it was watched for
    Milliseconds time = 0ms;  // on the server's clock
    std::string appVersion;
    State state = PENDING;
    bool isFromCookie = false;  // from an earlier start
};

}  // namespace client::offers
