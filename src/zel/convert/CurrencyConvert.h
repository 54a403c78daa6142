#pragma once
#include <cstdint>
#include <string>
#include <string_view>

namespace zel::convert {

// Amounts of coins and of money as a player reads them.
class CurrencyConvert {
public:
    // 123456 as 1,234.56, or as 123,456 when the amount is not in cents.
    static std::string centsToDollar(double amount, bool inCents = true, std::string_view comma = ",",
                                     std::string_view decimalChar = ".");
    // The separator and the last two digits: .05
    static std::string appendCents(std::int64_t cents, std::string_view decimalChar = ".");

    // $1,234.50; a whole value without its decimals if told so.
    static std::string formatCurrency(double usd, bool includeDecimalsIfZero = true);
    static std::string format(double usd, bool includeDecimalsIfZero = false);

    // 1234567 as 1234.5 with a precision of 1.
    static double dollarsToThousands(double amount, unsigned precision);

    // "USD" as "$"; empty for an unknown code.
    static std::string codeToSymbol(std::string_view code);
};

}  // namespace zel::convert
