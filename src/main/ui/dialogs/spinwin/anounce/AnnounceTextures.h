#pragma once
#include "Vocabulary.h"
#include "main/ui/dialogs/spinwin/anounce/numbercountup/INumberCountup.h"

namespace client::ui::dialogs::spinwin::anounce {

// What an announcement must draw before it can show. Those of one class may share it, and find it as the last has
// left it.
struct AnnounceTextures {
    // Fills Gui::cacheLookup for the announcements that must open without a stutter, one of them a call; false once all
    // are there. A restart empties it.
    static bool prerenderNext();

    std::shared_ptr<Text2d> title;
    std::shared_ptr<numbercountup::INumberCountup> number;
};

}  // namespace client::ui::dialogs::spinwin::anounce
