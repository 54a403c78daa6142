/*
 * Opens the referrer extension in the constructor and asks it anew at each getReferrer(). A
 * failure to open it is only logged, and the answer is then an empty text.
 */
#include "com/plim/nx/referrer/NxReferrer.h"

#include "Log.h"
#include "com/plim/nx/Build.h"
#include "platform/device/Extension.h"

namespace com::plim::nx::referrer {

NxReferrer::NxReferrer() {
    if (!HAS_EXTENSIONS) return;
    _context = platform::device::Extension::create("com.plim.nx.referrer.NxReferrer", "referrer");
    if (!_context) Log::debug(this, "no referrer extension");
}

std::string NxReferrer::getReferrer() const {
    return _context ? _context->call("getReferrer").text() : std::string();
}

}  // namespace com::plim::nx::referrer
