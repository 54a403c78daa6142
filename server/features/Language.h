#pragma once
#include <cstdint>
#include <string>
#include <string_view>

#include "server/HttpRequest.h"

namespace server::features {

// The language in which a player last logged in, for the few texts that the server words itself.
struct Language {
    static constexpr std::string_view KEY = "language";

    std::string locale = "en_US";

    static Language of(const HttpRequest& request) {
        return request.variable("lang") == "fr_FR" ? Language{"fr_FR"} : Language();
    }
    bool isFrench() const { return locale == "fr_FR"; }
    std::string_view choose(std::string_view english, std::string_view french) const {
        return isFrench() ? french : english;
    }

    std::string amount(std::int64_t coins) const {
        std::string text = std::to_string(coins);
        for (std::size_t end = text.size(); end > 3;) text.insert(end -= 3, choose(",", "\u00a0"));
        return text;
    }

    std::string extra(int percent) const { return "+" + std::to_string(percent) + (isFrench() ? "\u00a0%" : "%"); }

    void fields(auto&& field) { field("locale", locale); }
};

}  // namespace server::features
