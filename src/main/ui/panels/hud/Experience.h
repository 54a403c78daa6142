#pragma once
#include "Vocabulary.h"

namespace client::ui::panels::hud {

// The player's experience as the bars see it. His level rises with a spin's reply; his experience goes on counting from
// the start of the old level until a bar has rolled over and written the rest back. Its maximum tells which level that
// is.
struct Experience {
    static int level();
    static double span(int level);  // above 0
    // Whether a bar may roll over from it. A bet can pass levels that only the reply to its spin describes.
    static bool canPass(int level);
    static void writeBack(double xp, double span);
    static void catchUp();  // takes out the levels that were reached while no bar was there to roll over

    // Fills {xp}, {level}, {coins} and {vip} of a text.
    static std::string describeNextLevel(std::string_view textId, int level, double xp);
};

}  // namespace client::ui::panels::hud
