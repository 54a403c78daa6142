#pragma once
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
    std::string_view choose(std::string_view english, std::string_view french) const {
        return locale == "fr_FR" ? french : english;
    }

    void fields(auto&& field) { field("locale", locale); }
};

}  // namespace server::features
