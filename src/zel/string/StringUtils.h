#pragma once
#include <string>
#include <string_view>

#include "base/Value.h"

namespace zel::string {

// Texts that a player or a server has written.
class StringUtils {
public:
    static bool IsNullOrEmpty(const base::Value& s) { return s.isMissing() || s == ""; }

    // Every word with a capital first and small letters behind it.
    static std::string capitalise(std::string_view sentence);
};

}  // namespace zel::string
