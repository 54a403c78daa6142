/*
 * Writes amounts of money as text and finds the symbol of a currency code. Grouping and fixed
 * decimals come from NumberConvert; what is added here is the split into whole units and cents,
 * the choice of decimals and the table of symbols.
 */
#include "zel/convert/CurrencyConvert.h"

#include <cmath>
#include <cstdlib>

#include "base/Number.h"
#include "zel/convert/NumberConvert.h"
#include "zel/convert/TimeHelper.h"

namespace zel::convert {

namespace {

struct Symbol {
    std::string_view text;
    std::string_view codes;  // of three letters, with a blank between them
};

// Searched from the top, so the first row with a code wins. The symbol is given out just as it
// stands, with the blank that ends "CHF ".
constexpr Symbol SYMBOLS[] = {
    {"$", "ARS AUD BSD BBD BMD BND CAD KYD CLP COP XCD SVC FJD GYD HKD LRD MXN NAD NZD SGD SBD SRD TVD USD"},
    {"£", "EGP FKP GIP GGP IMP JEP LBP SHP SYP GBP"},
    {"kr", "DKK EEK ISK NOK SEK"},
    {"₨", "MUR NPR PKR SCR LKR"},
    {"﷼", "IRR OMR QAR SAR YER"},
    {"лв", "BGN KZT KGS UZS"},
    {"¥", "CNY JPY"},
    {"₩", "KPW KRW"},
    {"ƒ", "AWG ANG"},
    {"₱", "CUP PHP"},
    {"S", "SOS ZAR"},
    {"Lek", "ALL"},
    {"؋", "AFN"},
    {"ман", "AZN"},
    {"p.", "BYR"},
    {"BZ$", "BZD"},
    {"$b", "BOB"},
    {"KM", "BAM"},
    {"P", "BWP"},
    {"R$", "BRL"},
    {"៛", "KHR"},
    {"₡", "CRC"},
    {"kn", "HRK"},
    {"Kč", "CZK"},
    {"RD$", "DOP"},
    {"€", "EUR"},
    {"¢", "GHC"},
    {"Q", "GTQ"},
    {"L", "HNL"},
    {"Ft", "HUF"},
    {"₹", "INR"},
    {"Rp", "IDR"},
    {"₪", "ILS"},
    {"J$", "JMD"},
    {"₭", "LAK"},
    {"Ls", "LVL"},
    {"Lt", "LTL"},
    {"ден", "MKD"},
    {"RM", "MYR"},
    {"₮", "MNT"},
    {"MT", "MZN"},
    {"C$", "NIO"},
    {"₦", "NGN"},
    {"B.", "PAB"},
    {"Gs", "PYG"},
    {"S.", "PEN"},
    {"zł", "PLN"},
    {"lei", "RON"},
    {"руб", "RUB"},
    {"Дин.", "RSD"},
    {"CHF ", "CHF"},
    {"NT$", "TWD"},
    {"฿", "THB"},
    {"TT$", "TTD"},
    {"₤", "TRL"},
    {"₴", "UAH"},
    {"$U", "UYU"},
    {"Bs", "VEF"},
    {"₫", "VND"},
    {"Z$", "ZWD"},
};

int decimalsOf(double usd, bool includeDecimalsIfZero) {
    // A fraction always brings two decimals: 5.5 is written as 5.50, while 5 stays 5 unless the
    // flag asks for 5.00.
    return includeDecimalsIfZero || std::trunc(usd) != usd ? 2 : 0;
}

}  // namespace

std::string CurrencyConvert::centsToDollar(double amount, bool inCents, std::string_view comma,
                                           std::string_view decimalChar) {
    if (!inCents) return NumberConvert::thousandSeperator(amount, comma);
    // The sign is written apart, because the whole part of a small amount would lose it: -5
    // becomes a minus before 0.05.
    if (amount < 0) return "-" + centsToDollar(-amount, true, comma, decimalChar);
    // 123456 is split into 1234, grouped as 1,234, and the remainder 56, written as .56.
    return NumberConvert::thousandSeperator(std::trunc(amount / 100), comma) +
           appendCents(base::number::toInt64(amount), decimalChar);
}

std::string CurrencyConvert::appendCents(std::int64_t cents, std::string_view decimalChar) {
    // In C++ the remainder takes the sign of `cents`: -105 % 100 is -5, which abs() and padding
    // turn into 05.
    return std::string(decimalChar) + TimeHelper::padNumber(static_cast<double>(std::abs(cents % 100)));
}

std::string CurrencyConvert::formatCurrency(double usd, bool includeDecimalsIfZero) {
    return "$" + format(usd, includeDecimalsIfZero);
}

std::string CurrencyConvert::format(double usd, bool includeDecimalsIfZero) {
    return NumberConvert::format(usd, ",", decimalsOf(usd, includeDecimalsIfZero));
}

double CurrencyConvert::dollarsToThousands(double amount, unsigned precision) {
    const double power = std::pow(10, precision);
    // Cuts instead of rounding, so that a positive amount is not overstated: 1234567 with a
    // precision of 1 becomes 1234.567, then 12345.67, then 12345, then 1234.5. Negative amounts go
    // down, away from zero.
    return std::floor(amount / 1000 * power) / power;
}

std::string CurrencyConvert::codeToSymbol(std::string_view code) {
    for (const Symbol& symbol : SYMBOLS) {
        // Three letters and a blank make a step of 4, so each comparison starts at a code. Only a
        // whole code of three capitals can match, not a part of one or two that run together.
        for (std::size_t at = 0; at < symbol.codes.size(); at += 4) {
            if (symbol.codes.substr(at, 3) == code) return std::string(symbol.text);
        }
    }
    return {};
}

}  // namespace zel::convert
