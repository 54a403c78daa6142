#include "debug/gallery/DialogGallery.h"
#include "main/settings/SettingsDialogs.h"

namespace debug::gallery {

GalleryRows settingsRows() {
    return {
        {"SettingsDialog", [] { Dialog::openSettingsDialog(false); }},
    };
}

}  // namespace debug::gallery
