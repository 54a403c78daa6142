#pragma once
#include "Vocabulary.h"
#include "main/Locator.h"

namespace debug::gallery {

// One way to see a dialog without playing until it comes: the real dialog, with made-up data.
struct GalleryRow {
    static constexpr std::string_view ANYWHERE = "";
    static constexpr std::string_view ANY_MACHINE = "*";

    const char* name;
    void (*open)();                       // one dialog, or several that follow each other
    std::string_view machine = ANYWHERE;  // that must be open: any, or the one with this id name
};
using GalleryRows = std::vector<GalleryRow>;

// Every dialog of the game, for the staff's menu and for the test that looks at them all.
class DialogGallery : client::Locator {
public:
    using Steps = std::vector<std::function<void()>>;

    static const GalleryRows& rows();
    // Where the machine that it needs is not open, a dialog asks for that. False: no row has this name.
    static bool open(std::string_view name);

    // For a row whose dialogs each need loading: its last step runs at once, and one more at each "Next" of the menu.
    static void runInTurn(Steps steps);
    static bool runNext();  // false: none was left

private:
    static inline auto& _steps = field<Steps>();
};

}  // namespace debug::gallery
