#include "debug/gallery/DialogGallery.h"

#include "machine/MachineBase.h"
#include "main/Dialog.h"

namespace debug::gallery {

// Each feature has its rows in a file of the function's name.
GalleryRows systemRows();
GalleryRows settingsRows();
GalleryRows betRows();
GalleryRows featureRows();

namespace {

constexpr GalleryRows (*FEATURES[])() = {
    systemRows,
    settingsRows,
    betRows,
    featureRows,
};

}  // namespace

const GalleryRows& DialogGallery::rows() {
    static const GalleryRows all = [] {
        GalleryRows joined;
        for (const auto feature : FEATURES) std::ranges::copy(feature(), std::back_inserter(joined));
        return joined;
    }();
    return all;
}

bool DialogGallery::open(std::string_view name) {
    const auto row = std::ranges::find(rows(), name, &GalleryRow::name);
    if (row == rows().end()) return false;
    if (row->place == GalleryRow::IN_MACHINE && !MachineBase::open()) {
        Dialog::openAlert("Please open a machine to display this dialog.", "Ok", true);
    } else {
        row->open();
    }
    return true;
}

}  // namespace debug::gallery
