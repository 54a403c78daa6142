#pragma once
#include "machine/Forward.h"

namespace machine::component::freespins {

// What a machine's configuration says of one of its three free-spin dialogs.
struct FreeSpinDialogSettings {
    static FreeSpinDialogSettings fromXml(const XmlSection& element);

    bool exists = false;
    bool playSchoolBell = false;
    bool tapAnywhereToProceed = false;
    bool lockToMachineByBG = false;  // scaled with the machine, and over its reels
    double showTime = 1;             // seconds; -1 or less: until it is closed
    std::string bitmapFont;          // of the machine's textures
};

}  // namespace machine::component::freespins
