#include "main/fb/RequestFbDialog.h"

namespace client::fb {

// The network names them in a list, or one by one as "to[0]", "to[1]", whose brackets may have come encoded.
Value RequestFbDialog::processResponseData(const Value& result) {
    _recipUids.clear();
    for (const Value& uid : result["recipients"].items()) _recipUids.push_back(uid.text());
    _requestId = result["request"].text(_requestId);
    for (int n = 0;; ++n) {
        const std::string number = std::to_string(n);
        std::string uid = result["to[" + number + "]"].text();
        if (uid.empty()) uid = result["to%5B" + number + "%5D"].text();
        if (uid.empty()) return result;
        _recipUids.push_back(std::move(uid));
    }
}

}  // namespace client::fb
