#pragma once
#include "Vocabulary.h"

namespace client::externalnews {

// The web page that the server wants shown at the start. A start that names none leaves the last one in place.
struct ExternalNewsModel {
    static constexpr std::string_view ON_LOAD_WEB_VIEW_TYPE_PRELOBBY = "prelobby";  // the start waits until it closes

    std::string externalURL;
    std::string type;  // "lobby" and all others: in the lobby, over what opens there
    bool enabled = false;

    bool holdsStart() const { return enabled && type == ON_LOAD_WEB_VIEW_TYPE_PRELOBBY; }
};

}  // namespace client::externalnews
