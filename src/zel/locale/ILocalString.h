#pragma once
#include <cstdint>
#include <string>
#include <string_view>
#include <vector>

namespace zel::locale {

// Builds the texts that a player reads: looks one up by its id and fills its tokens in,
//
//     local.loadPlural("You won {number} coins!", coins, true);
//     return local.replaceString(machineName, "{machine_name}");
//
// One builder serves the whole game and holds one current text: nothing else may use it between the first step of such
// a chain and its last. Arguments are safe, since they are computed before. Where a subclass keeps its texts is its
// own matter.
class ILocalString {
public:
    // How times are written.
    static constexpr unsigned SECONDS = 1;
    static constexpr unsigned HOURS = 2;
    static constexpr unsigned FILL_ZERO = 4;
    static constexpr unsigned FILL_ZERO_HOURS = 8;
    static constexpr unsigned DEFAULT_TIME_FORMAT = 15;

    static constexpr unsigned UNKNOWN = 0;
    static constexpr unsigned MALE = 1;
    static constexpr unsigned FEMALE = 2;

    static constexpr const char* LINK_COLOR = "#6CD8EE";

    virtual ~ILocalString() = default;

    std::string getString() const { return _baseStr; }
    ILocalString& setBase(std::string_view base);

    // Makes the text of `id` the current one, and answers it.
    virtual std::string load(std::string_view id);
    // The text of "id.idExtension" if there is one, else that of `id`.
    std::string loadExt(std::string_view id, std::string_view idExtension);

    // A load, then the replacement of one token. All answer the current text.
    std::string loadString(std::string_view id, std::string_view str = "", std::string_view token = "{string}");
    std::string loadNumber(std::string_view id, double num, bool insertCommas = false,
                           std::string_view token = "{number}");
    std::string loadCurrency(std::string_view id, double num, bool inCents = false, bool insertCommas = true,
                             std::string_view token = "{number}");
    std::string loadTime(std::string_view id, std::int64_t time, bool useChar = false,
                         unsigned format = DEFAULT_TIME_FORMAT, std::string_view token = "{time}");
    std::string loadHyperlink(std::string_view id, std::string_view str = "", std::string_view color = LINK_COLOR,
                              bool underline = false, std::string_view token = "{hyperlink_string}");
    std::string loadPlural(std::string_view id, double num, bool insertCommas = false,
                           std::string_view token = "{number}");
    std::string loadOrdinal(std::string_view id, double num, bool insertCommas = false,
                            std::string_view token = "{number}");
    std::string loadGender(std::string_view id, unsigned gender, std::string_view str = "",
                           std::string_view token = "{string}");

    // Every occurrence of the token in the current text becomes the value, which is never searched itself.
    std::string replaceString(std::string_view str, std::string_view token = "{string}");
    std::string replaceStrings(const std::vector<std::string>& valueList, const std::vector<std::string>& tokenList);
    std::string replaceNumber(double num, bool insertCommas = false, std::string_view token = "{number}");
    std::string replaceCurrency(double num, bool inCents = false, bool insertCommas = false,
                                std::string_view token = "{number}");
    std::string replaceTime(std::int64_t time, bool useChar = false, unsigned format = DEFAULT_TIME_FORMAT,
                            std::string_view token = "{time}");
    std::string replaceHyperlinkString(std::string_view str, std::string_view color = LINK_COLOR,
                                       bool underline = false, std::string_view token = "{hyperlink_string}");

    std::string calculateCurrency(double num, bool inCents = false, bool insertCommas = true) const;
    // `time` in seconds: 01:02:05, or 01h 02m 05s with `useChar`.
    std::string calculateTime(std::int64_t time, bool useChar = false, unsigned format = DEFAULT_TIME_FORMAT) const;

    // The text of `key` as what stands before the token, the token, and what stands behind it; empty without the token.
    std::vector<std::string> splitMessage(std::string_view token, std::string_view key);
    // "a, b and c". Takes the last of several items off the list.
    std::string makeList(std::vector<std::string>& itemList);

protected:
    virtual std::string getComma() const { return _comma; }
    virtual std::string getDecimal() const { return _decimal; }
    virtual std::string getPluralId(std::string_view id, double num) const;
    virtual std::string getOrdinalId(std::string_view id, double num) const;
    virtual std::string getGenderId(std::string_view id, unsigned gender = UNKNOWN) const;

    std::string _baseStr;
    std::string _comma;
    std::string _decimal;
    std::string _hoursChar;
    std::string _minutesChar;
    std::string _secondsChar;
};

}  // namespace zel::locale
