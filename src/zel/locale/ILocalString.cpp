/*
 * Keeps one current text in _baseStr: a load puts a text there, the replacements then fill its
 * tokens in place, and each step answers a copy of the result. The load functions with a value
 * chain both steps, and a further load discards what was built so far. The plain load() here finds
 * nothing and leaves _baseStr alone; the others rely on an override that sets _baseStr and answers
 * the id itself where it has no text. That answer is how the variants with an extension notice a
 * missing text and fall back to the plain id.
 */
#include "zel/locale/ILocalString.h"

#include <algorithm>

#include "Log.h"
#include "base/Number.h"
#include "base/Text.h"
#include "zel/convert/CurrencyConvert.h"
#include "zel/convert/NumberConvert.h"
#include "zel/convert/TimeHelper.h"

namespace zel::locale {

using convert::CurrencyConvert;
using convert::NumberConvert;
using convert::TimeHelper;

namespace {

constexpr std::string_view ZERO_IS_SINGULAR = "IDS_MISC_ZERO_IS_SINGULAR";  // stands among such a language's texts

std::string extended(std::string_view id, std::string_view extension) {
    return std::string(id) + "." + std::string(extension);
}

// A text that is in the plural for any number may have another for what its language says in the singular, under its id
// and ".one": English says "1 coin", French also "0 pièce".
void loadCounted(ILocalString& local, std::string_view id, double num) {
    // Exactly 1 is singular in every language. Other numbers below 2, such as 0, 1.5 or -3, are so
    // only where the language has a text under ZERO_IS_SINGULAR, which shows in an answer that
    // differs from the id. This probe overwrites the current text, so it has to come before the
    // text itself is loaded.
    const bool isSingular = num == 1 || (num < 2 && local.load(ZERO_IS_SINGULAR) != ZERO_IS_SINGULAR);
    if (isSingular) {
        local.loadExt(id, "one");
    } else {
        local.load(id);
    }
}

}  // namespace

ILocalString& ILocalString::setBase(std::string_view base) {
    _baseStr = base;
    return *this;
}

std::string ILocalString::load(std::string_view) {
    return {};
}

std::string ILocalString::loadExt(std::string_view id, std::string_view idExtension) {
    const std::string composed = extended(id, idExtension);
    // An answer equal to the composed id means that there is no such text, so the plain id is
    // loaded over it. Either way the last load has left the right text in _baseStr.
    if (load(composed) == composed) load(id);
    return _baseStr;
}

std::string ILocalString::loadString(std::string_view id, std::string_view str, std::string_view token) {
    load(id);
    return replaceString(str, token);
}

std::string ILocalString::loadNumber(std::string_view id, double num, bool insertCommas, std::string_view token) {
    loadCounted(*this, id, num);
    return replaceNumber(num, insertCommas, token);
}

std::string ILocalString::loadCurrency(std::string_view id, double num, bool inCents, bool insertCommas,
                                       std::string_view token) {
    // The singular or plural is chosen by `num` as it is passed in, not by the amount as it is
    // finally written.
    loadCounted(*this, id, num);
    return replaceCurrency(num, inCents, insertCommas, token);
}

std::string ILocalString::loadTime(std::string_view id, std::int64_t time, bool useChar, unsigned format,
                                   std::string_view token) {
    load(id);
    return replaceTime(time, useChar, format, token);
}

std::string ILocalString::loadHyperlink(std::string_view id, std::string_view str, std::string_view color,
                                        bool underline, std::string_view token) {
    load(id);
    return replaceHyperlinkString(str, color, underline, token);
}

std::string ILocalString::loadPlural(std::string_view id, double num, bool insertCommas, std::string_view token) {
    // Two choices follow each other: getPluralId() picks "id" or "id.s", then loadNumber() may
    // prefer the ".one" of that. By default 1 tries "id.one" and then "id", while 5 loads "id.s",
    // from which nothing falls back to the plain id.
    return loadNumber(getPluralId(id, num), num, insertCommas, token);
}

std::string ILocalString::loadOrdinal(std::string_view id, double num, bool insertCommas, std::string_view token) {
    // The ending goes on first, so for 1 the text "id.1st.one" is tried before "id.1st".
    return loadNumber(getOrdinalId(id, num), num, insertCommas, token);
}

std::string ILocalString::loadGender(std::string_view id, unsigned gender, std::string_view str,
                                     std::string_view token) {
    const std::string gendered = getGenderId(id, gender);
    // Without a known gender both ids are the same, and a second load of it changes nothing.
    if (load(gendered) == gendered) load(id);
    return replaceString(str, token);
}

std::string ILocalString::replaceString(std::string_view str, std::string_view token) {
    // The result replaces the current text, so replacements add up along a chain. Neither argument
    // may be a view into _baseStr, which is moved from here.
    _baseStr = base::text::replaceAll(std::move(_baseStr), token, str);
    return _baseStr;
}

std::string ILocalString::replaceStrings(const std::vector<std::string>& valueList,
                                         const std::vector<std::string>& tokenList) {
    // Values and tokens pair up by index and the surplus of the longer list is ignored: three
    // values with two tokens make two replacements. A later pair also searches what the earlier
    // ones have put in.
    const std::size_t count = std::min(valueList.size(), tokenList.size());
    for (std::size_t i = 0; i < count; ++i) replaceString(valueList[i], tokenList[i]);
    return _baseStr;
}

std::string ILocalString::replaceNumber(double num, bool insertCommas, std::string_view token) {
    return replaceString(insertCommas ? NumberConvert::thousandSeperator(num, getComma()) : base::number::toText(num),
                         token);
}

std::string ILocalString::replaceCurrency(double num, bool inCents, bool insertCommas, std::string_view token) {
    return replaceString(calculateCurrency(num, inCents, insertCommas), token);
}

std::string ILocalString::replaceTime(std::int64_t time, bool useChar, unsigned format, std::string_view token) {
    return replaceString(calculateTime(time, useChar, format), token);
}

std::string ILocalString::replaceHyperlinkString(std::string_view str, std::string_view color, bool underline,
                                                 std::string_view token) {
    std::string span = "<font color='" + std::string(color) + "'>" + std::string(str) + "</font>";
    if (underline) span = "<u>" + span + "</u>";
    return replaceString(span, token);
}

std::string ILocalString::calculateCurrency(double num, bool inCents, bool insertCommas) const {
    return CurrencyConvert::centsToDollar(num, inCents, insertCommas ? getComma() : "", getDecimal());
}

std::string ILocalString::calculateTime(std::int64_t time, bool useChar, unsigned format) const {
    const auto part = [](std::int64_t value, bool fillZero) {
        return TimeHelper::padNumber(static_cast<double>(value), fillZero ? 2 : 1);
    };
    // A time below zero counts as zero, so a countdown that has run past its end shows 00:00:00.
    time = std::max<std::int64_t>(time, 0);
    const bool hasSeconds = format & SECONDS;
    std::string text;
    if (format & HOURS) {
        // Hours are not wrapped into days: 90000 seconds give 25. The masked flag, 8 or 0, becomes
        // the bool that chooses between two digits and one.
        text += part(time / TimeHelper::SEC_HOUR, format & FILL_ZERO_HOURS) + (useChar ? _hoursChar + " " : ":");
    }
    // Minutes have two digits whatever the format, and whole hours are taken off even when HOURS
    // is not set: 3725 seconds are 62 minutes, written as 02.
    text += part(time / TimeHelper::SEC_MINUTE % 60, true);
    if (useChar) text += _minutesChar;
    if (hasSeconds) {
        text += (useChar ? " " : ":") + part(time % 60, format & FILL_ZERO);
        if (useChar) text += _secondsChar;
    }
    return text;
}

std::vector<std::string> ILocalString::splitMessage(std::string_view token, std::string_view key) {
    // This replaces the current text. Only the first occurrence of the token splits it, and later
    // ones stay in the last piece. "Tap {x} now" gives "Tap ", "{x}" and " now"; a token at either
    // end gives an empty piece there, so the answer has three pieces or none.
    load(key);
    const std::size_t at = _baseStr.find(token);
    if (at == std::string::npos) {
        Log::debug(this, std::string(key) + " :: " + std::string(token) + " token not specified!!");
        return {};
    }
    return {_baseStr.substr(0, at), std::string(token), _baseStr.substr(at + token.size())};
}

std::string ILocalString::makeList(std::vector<std::string>& itemList) {
    if (itemList.empty()) return {};
    if (itemList.size() == 1) return itemList.front();
    // The last item has to leave the list before the others are joined. The early returns above
    // touch neither the list nor the current text.
    const std::string last = std::move(itemList.back());
    itemList.pop_back();
    load("IDS_MISC_LIST_AND");
    replaceString(last, "{item3}");
    // The whole of "{item1, item2}" is a single token, whatever the number of items: for a, b and
    // c it becomes "a, b", after "{item3}" has become "c".
    return replaceString(base::text::join(itemList, ", "), "{item1, item2}");
}

std::string ILocalString::getPluralId(std::string_view id, double num) const {
    // Zero, negative numbers and fractions up to 1 keep the plain id; 1.5 already takes "id.s".
    return num <= 1 ? std::string(id) : extended(id, "s");
}

std::string ILocalString::getOrdinalId(std::string_view id, double num) const {
    constexpr const char* ENDINGS[] = {"1st", "2nd", "3rd", "4th", "5th"};
    for (int i = 0; i < 5; ++i) {
        // Only the exact numbers 1 to 5 have an ending of their own; 0, 2.5 and 21 all get "nth".
        if (num == i + 1) return extended(id, ENDINGS[i]);
    }
    return extended(id, "nth");
}

std::string ILocalString::getGenderId(std::string_view id, unsigned gender) const {
    if (gender == MALE) return extended(id, "male");
    if (gender == FEMALE) return extended(id, "female");
    return std::string(id);
}

}  // namespace zel::locale
