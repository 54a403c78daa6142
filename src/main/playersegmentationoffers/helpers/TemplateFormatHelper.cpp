/*
 * Turns the templates of an offer into the text that a player reads. fill() passes a text through
 * four steps: the timers, the goods, the packages left and last format(), which works out the
 * number calls in braces and drops the braces. Goods come from the price points of the store
 * model, and their prices from the item buyer. The class keeps no state between calls.
 */
#include "main/playersegmentationoffers/helpers/TemplateFormatHelper.h"

#include "main/Core.h"
#include "zel/convert/TimeConvert.h"

namespace client::playersegmentationoffers::helpers {

using base::text::replaceAll;
using zel::convert::TimeConvert;

namespace {

constexpr const char* TIMER = "{timer}";
constexpr const char* CLOCK = "{timer:formatTimeNoZeros}";
constexpr const char* PACKAGES = "{packagesLeft}";
constexpr std::string_view LETTERS = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789_";

// What a tag reads in the record of the goods.
constexpr std::pair<std::string_view, std::string_view> TAGS[] = {
    {"cr", "cr"},           {"oc", "ocr"},
    {"gems", "gems"},       {"ogems", "ogems"},
    {"bc", "bc"},           {"vipPoints", "vipPoints"},
    {"xp_mins", "xp_mins"}, {"spins_pb_coins", "spins_pb_coins"},
};

std::string withTimers(std::string text, double secondsLeft) {
    // NaN, which an offer without an end gives, compares false just as zero does, so both timer
    // tokens become empty.
    const bool runs = secondsLeft > 0;
    text = replaceAll(std::move(text), CLOCK, runs ? TimeConvert::formatTimeNoZeros(secondsLeft) : "");
    return replaceAll(std::move(text), TIMER, runs ? TimeConvert::niceFormatTimeChar(secondsLeft) : "");
}

std::string withPackages(std::string text, int left) {
    if (text.find(PACKAGES) == text.npos) return text;
    const std::string packages =
        Core::localString->loadNumber(left > 1 ? "{number} Packages Left" : "{number} Package Left", left);
    return replaceAll(std::move(text), PACKAGES, packages);
}

// "1200000|calculateCurrency(false,true)"; nothing if it is no such call.
std::optional<std::string> numberOf(const std::string& token) {
    const std::size_t bar = token.find('|');
    if (bar == token.npos) return std::nullopt;
    const double value = base::number::fromText(token.substr(0, bar));
    const std::size_t bracket = token.find('(', bar);
    if (bracket == token.npos || !std::isfinite(value)) return std::nullopt;
    const std::string function = token.substr(bar + 1, bracket - bar - 1);
    // For 150 this is 250 / 100 in whole numbers, so "2X".
    if (function == "formatMultiplied") return std::to_string(base::number::toInt64(value + 100) / 100) + "X";
    if (function != "calculateCurrency") return std::nullopt;
    std::vector<std::string> arguments =
        base::text::split(token.substr(bracket + 1, token.find(')') - bracket - 1), ",");
    // Missing arguments become empty, which counts as off, and arguments[1] is there to read.
    arguments.resize(2);
    const auto isOn = [](const std::string& argument) { return !argument.empty() && argument != "false"; };
    return Core::localString->calculateCurrency(value, isOn(arguments[0]), isOn(arguments[1]));
}

}  // namespace

std::string TemplateFormatHelper::fill(std::string text, const models::PlayerSegmentationOfferVO& offer,
                                       double secondsLeft) const {
    // format() must come last: it would strip "{timer}" to the bare word. In
    // "{coins_3:cr|calculateCurrency(false,true)}" the goods step first puts an amount before the
    // bar, which format() then writes out.
    return format(withPackages(withGoods(withTimers(std::move(text), secondsLeft)), offer.packagesLeft()));
}

// The id of a product, a colon and a tag. The longest id counts: one may be the end of another.
std::string TemplateFormatHelper::withGoods(const std::string& text) const {
    Skus goods;
    if (text.find(':') != text.npos) goods = _goods.getInAppPurchasePricePoints();
    // find_if takes the first match, so this order makes it the longest: "big_coins_3" wins over
    // "coins_3".
    std::ranges::stable_sort(goods, std::greater(), [](const Sku& each) { return each->sku.size(); });
    std::string filled;
    std::size_t done = 0;
    for (std::size_t colon = text.find(':'); colon != text.npos; colon = text.find(':', colon + 1)) {
        const std::string_view before = std::string_view(text).substr(done, colon - done);
        const auto named = std::ranges::find_if(
            goods, [before](const Sku& each) { return !each->sku.empty() && before.ends_with(each->sku); });
        // done stays where it is, so the skipped text is copied with the next match or with the
        // tail.
        if (named == goods.end()) continue;
        // LETTERS holds no colon, so the next colon lies at or after end and colon - done cannot
        // wrap below zero.
        const std::size_t end = std::min(text.find_first_not_of(LETTERS, colon + 1), text.size());
        const auto value = tagOf(**named, std::string_view(text).substr(colon + 1, end - colon - 1));
        if (!value) continue;
        // For "Get coins_3:price now", before is "Get coins_3"; without its last 7 characters it
        // leaves "Get ", then the price follows and done stands at the blank before "now".
        filled += std::string(before.substr(0, before.size() - (*named)->sku.size())) + *value;
        done = end;
    }
    return filled + text.substr(done);
}

std::optional<std::string> TemplateFormatHelper::tagOf(const StockKeepingUnit& goods, std::string_view tag) const {
    if (tag == "price") return _store.getFormattedPrice(goods);
    const auto found = std::ranges::find(TAGS, tag, &std::pair<std::string_view, std::string_view>::first);
    if (found == std::end(TAGS)) return std::nullopt;
    return std::to_string(goods.rawData[found->second].whole());
}

std::string TemplateFormatHelper::format(const std::string& text) {
    std::string formatted;
    std::size_t done = 0;
    for (std::size_t open = text.find('{'); open != text.npos; open = text.find('{', done)) {
        const std::size_t close = text.find('}', open);
        // An open brace without its partner ends the search; the tail is copied as it is and loses
        // the brace below.
        if (close == text.npos) break;
        const std::string token = text.substr(open + 1, close - open - 1);
        // A token that is no number call stays as plain text: "{Hello}" gives "Hello".
        formatted += text.substr(done, open - done) + numberOf(token).value_or(token);
        done = close + 1;
    }
    formatted += text.substr(done);
    std::erase_if(formatted, [](char c) { return c == '{' || c == '}'; });
    return formatted;
}

}  // namespace client::playersegmentationoffers::helpers
