#pragma once
#include "Vocabulary.h"
#include "main/Locator.h"

namespace debug::gallery {

// One way to see a dialog without playing until it comes: the real dialog, with made-up data.
struct GalleryRow {
    enum Place { ANYWHERE, IN_MACHINE };

    const char* name;
    void (*open)();  // one dialog, or several that follow each other
    Place place = ANYWHERE;
};
using GalleryRows = std::vector<GalleryRow>;

// Every dialog of the game, for the staff's menu and for the test that looks at them all.
class DialogGallery : client::Locator {
public:
    using Steps = std::vector<std::function<void()>>;

    static const GalleryRows& rows();
    static bool open(std::string_view name);  // false: no row has this name

    // For the rows of a theme: whether its machine is open. If not, a dialog asks for it.
    static bool requireMachine(std::string_view idName, const std::string& displayName);

    // For a row whose dialogs each need loading: its last step runs at once, and one more at each "Next" of the menu.
    static void runInTurn(Steps steps);
    static bool runNext();  // false: none was left

private:
    static inline auto& _steps = field<Steps>();
};

}  // namespace debug::gallery
