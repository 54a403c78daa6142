#pragma once
#include "Vocabulary.h"

namespace client::appnews {

// What the server has to tell about the game. A start without news leaves the last one in place.
struct AppNewsModel {
    struct BigButton {
        std::string text;
        std::string url;
    };

    std::string title;
    std::string content;               // markup, in one line
    std::vector<std::string> buttons;  // ways into the game: "prizes", "vip"
    std::vector<BigButton> bigButtons;
    bool showOnStartup = false;
    bool enabled = false;
};

}  // namespace client::appnews
