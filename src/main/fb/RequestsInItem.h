#pragma once
#include "Vocabulary.h"
#include "main/fb/RequestType.h"

namespace client::fb {

// What a friend has sent, and waits for an answer.
struct RequestsInItem {
    const std::string id;
    const std::string senderUid;
    const std::string type;     // one of RequestType
    const std::string subType;  // of prizes their codes, separated by commas
    const std::int64_t value;   // in coins

    // The prizes that it names: a machine and one of its symbols each.
    static std::vector<int> prizeCodes(std::string_view subType);
    static int codeOf(int machine, int symbol) { return machine * 1000 + symbol; }
    static int machineOf(int prizeCode) { return prizeCode / 1000; }
    static int symbolOf(int prizeCode) { return prizeCode % 1000; }
};

using Requests = std::vector<std::shared_ptr<const RequestsInItem>>;

}  // namespace client::fb

using client::fb::RequestsInItem;
