#include "rigwork/Key.h"

namespace rigwork {

std::string Key::name() const {
    // "const rigwork::Key& rigwork::keyOf() [with T = shop::ShopModel]"
    constexpr std::string_view BEFORE = "T = ";
    const auto from = _signature.find(BEFORE);
    if (from == std::string_view::npos) return std::string(_signature);
    return std::string(_signature.substr(from + BEFORE.size(), _signature.size() - from - BEFORE.size() - 1));
}

std::string Key::shortName() const {
    const std::string full = name();
    const auto last = full.rfind("::");
    return last == std::string::npos ? full : full.substr(last + 2);
}

}  // namespace rigwork
