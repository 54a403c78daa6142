/*
 * Builds the gallery rows for the staff's own tools, such as the samplers for fonts and text
 * styles and the display inspector. Simple dialogs open straight from a lambda, while the style
 * sampler and the inspector have helpers that work out their arguments when the row runs.
 */
#include "debug/gallery/DialogGallery.h"
#include "main/Core.h"
#include "main/ui/FontCore.h"
#include "main/ui/dialogs/debug/CharacterTestDialog.h"
#include "main/ui/dialogs/debug/StaffDialogs.h"
#include "main/ui/dialogs/debug/TextStyleTestTitleDialog.h"
#include "main/ui/dialogs/displaytracking/DisplayTrackingDialog.h"

namespace debug::gallery {

namespace {

namespace samples = client::ui::dialogs::debug;

void openStyleSamplers() {
    // Four dialogs, the first with no size named. The empty view is written with its type because
    // a braced list needs one type throughout.
    for (const std::string_view size :
         {std::string_view(), StyleContextTypes::UI_LARGE, StyleContextTypes::UI_MEDIUM, StyleContextTypes::UI_SMALL}) {
        Dialog::open<samples::TextStyleTestTitleDialog>(Dialog::Turn::LAST, std::string(size));
    }
}

void inspectMiddle() {
    // Dividing by 2.0 keeps the half of an odd size: 1125 pixels give 562.5. The size is read anew
    // at each run.
    Dialog::open<client::ui::dialogs::displaytracking::DisplayTrackingDialog>(
        Dialog::Turn::LAST, Point{Core::screenPixelWidth / 2.0, Core::screenPixelHeight / 2.0});
}

}  // namespace

GalleryRows staffRows() {
    return {
        {"CharacterTestDialog",
         [] { Dialog::open<samples::CharacterTestDialog>(Dialog::Turn::LAST, FontCore::mainAppFont); }},
        {"DebugInfoDialog", [] { Dialog::openDebugInfo(); }},
        {"DisplayTrackingDialog", inspectMiddle},
        {"NumericStepperDialog", [] { Dialog::openNumericStepper("Test Message", 34); }},
        {"SEODialog", [] { Dialog::openTextStyleTestDialog(); }},
        {"TextStyleTestTitleDialog", openStyleSamplers},
    };
}

}  // namespace debug::gallery
