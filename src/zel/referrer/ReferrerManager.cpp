/*
 * Fetches the install referrer and turns a standard exception into an empty string.
 */
#include "zel/referrer/ReferrerManager.h"

#include <exception>

#include "com/plim/nx/referrer/NxReferrer.h"

namespace zel::referrer {

std::string ReferrerManager::getReferrer() {
    try {
        // Made at the first call; if that throws, the next call tries again.
        static const com::plim::nx::referrer::NxReferrer referrer;
        return referrer.getReferrer();
    } catch (const std::exception&) {
        return {};  // start-up goes on without it
    }
}

}  // namespace zel::referrer
