/*
 * Opens the device-information extension at most once and hands the same context to NxInfoAndroid,
 * whose queries go through it. In a build without extensions nothing is opened, and
 * clearNotifications() does nothing.
 */
#include "com/plim/nx/info/NxInfo.h"

#include "base/Error.h"
#include "com/plim/nx/Build.h"
#include "com/plim/nx/info/NxInfoAndroid.h"
#include "platform/device/Extension.h"

namespace com::plim::nx::info {

void NxInfo::initialise() {
    if (!HAS_EXTENSIONS || _isInitialised) return;
    _isInitialised = true;
    _context = platform::device::Extension::create("com.plim.nx.info.NxInfo", "nxInfo");
    if (!_context) throw base::Error("nxInfo Nx: Failed to create context");
    _context->call("initialise");
    NxInfoAndroid::initialise(_context);
}

void NxInfo::clearNotifications() {
    if (_context) _context->call("clearNotifications");
}

}  // namespace com::plim::nx::info
