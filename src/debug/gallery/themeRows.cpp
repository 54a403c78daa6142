#include "debug/gallery/DialogGallery.h"
#include "machine/MachineBase.h"
#include "main/Dialog.h"

namespace debug::gallery {

namespace {

// It is drawn from the atlas of one machine, so that must be open.
template <class D>
void openThemed(std::string_view idName, const std::string& displayName, auto... values) {
    if (!DialogGallery::requireMachine(idName, displayName)) return;
    Dialog::open<D>(Dialog::Turn::LAST, *MachineBase::open(), values...);
}

}  // namespace

GalleryRows themeRows() {
    return {};
}

}  // namespace debug::gallery
