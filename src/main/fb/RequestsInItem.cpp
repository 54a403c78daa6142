/*
 * Turns a subtype into prize codes in their written order, skipping empty parts: "12003,,7001"
 * gives 12003 and 7001.
 */
#include "main/fb/RequestsInItem.h"

namespace client::fb {

std::vector<int> RequestsInItem::prizeCodes(std::string_view subType) {
    std::vector<int> codes;
    for (const std::string& code : base::text::split(std::string(subType), ",")) {
        if (!code.empty()) codes.push_back(base::number::toInt32(std::string_view(code)));
    }
    return codes;
}

}  // namespace client::fb
