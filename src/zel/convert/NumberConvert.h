#pragma once
#include <string>
#include <string_view>

namespace zel::convert {

// Numbers as a player reads them.
class NumberConvert {
public:
    // 1234567 as 1,234,567; a number with a fraction stays as it is.
    static std::string thousandSeperator(double value, std::string_view comma = ",");

    // The same with a fixed number of decimals, of whatever number: 1,234.50.
    static std::string format(double value, std::string_view comma, int decimals);
};

}  // namespace zel::convert
