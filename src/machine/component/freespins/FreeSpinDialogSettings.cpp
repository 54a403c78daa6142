/*
 * Reads one free-spin dialog's settings from its configuration element, with a fallback for what
 * is left out.
 */
#include "machine/component/freespins/FreeSpinDialogSettings.h"

#include "machine/settings/XmlSection.h"

namespace machine::component::freespins {

FreeSpinDialogSettings FreeSpinDialogSettings::fromXml(const XmlSection& element) {
    const double showTime = element["ShowTime"].number(1);
    // NaN becomes 1 second, as it would fail every later comparison, such as showTime > 0.
    return {
        .exists = element.exists(),
        .playSchoolBell = element["PlaySchoolBell"].flag(),
        .tapAnywhereToProceed = element["TapAnywhereToProceed"].flag(),
        .lockToMachineByBG = element["lockToMachineByBG"].flag(),
        .showTime = std::isnan(showTime) ? 1 : showTime,
        .bitmapFont = element["bitmapFont"].text(),
    };
}

}  // namespace machine::component::freespins
