/*
 * Supplies the single gallery row for the auto-adjust dialog, which takes no sample data and needs
 * no open machine.
 */
#include "debug/gallery/DialogGallery.h"
#include "machine/autoadjust/MachineAutoAdjustDialog.h"
#include "main/Dialog.h"

namespace debug::gallery {

GalleryRows betRows() {
    using machine::autoadjust::MachineAutoAdjustDialog;
    return {
        {"MachineAutoAdjustDialog", [] { Dialog::open<MachineAutoAdjustDialog>(Dialog::Turn::PRIORITY); }},
    };
}

}  // namespace debug::gallery
