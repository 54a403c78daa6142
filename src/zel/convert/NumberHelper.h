#pragma once
#include <cstddef>
#include <string>

#include "base/Number.h"

namespace zel::convert {

// Numbers of a fixed length, such as those of counters.
class NumberHelper {
public:
    // The number with as many zeros before it as make `length` characters.
    static std::string padToLength(double x, std::size_t length) {
        const std::string text = base::number::toText(x);
        return text.size() < length ? std::string(length - text.size(), '0') + text : text;
    }
};

}  // namespace zel::convert
