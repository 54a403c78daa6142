#pragma once
#include "machine/Forward.h"

namespace machine::theme::dialogs {

// What a theme's dialog shows, from back to front. All is piled on the middle under its id, a picture under that of its
// texture unless it has its own; the rows of the machine's style sheet give the places, and the texts their fonts and
// colours.
struct DialogCard {
    struct Text {
        std::string id;
        std::string label;     // as it is shown
        double wrapWidth = 0;  // 0: it breaks only where the label does
    };
    struct Button {
        std::string texture;
        Text text{};                     // laid over it
        std::function<void()> clickH{};  // else it closes the dialog
    };
    struct Ids {
        std::string card = "card";
        std::string picture{};
        std::string texts{};
        std::string buttons{};
    };

    std::string picture;
    std::vector<Text> texts;
    std::vector<Button> buttons{};         // beside each other
    std::vector<std::string> ornaments{};  // further pictures, behind the texts
    Ids ids{};
};

}  // namespace machine::theme::dialogs

using machine::theme::dialogs::DialogCard;
