#include "debug/gallery/DialogGallery.h"
#include "main/Dialog.h"

namespace debug::gallery {

GalleryRows settingsRows() {
    return {
        {"SettingsDialog", [] { Dialog::openSettingsDialog(false); }},
    };
}

}  // namespace debug::gallery
