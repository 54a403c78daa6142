#pragma once
#include <string>

#include "rigwork/Event.h"

namespace com::plim::nx::applecloud {

// The device maker's store of texts in the cloud, which no target of this system has: it keeps nothing and never
// changes.
class NxAppleCloud {
public:
    static constexpr rigwork::EventType<rigwork::Event> UPDATED{"updated"};

    static void initialise() {}
    static void sync() {}
    static void setKey(const std::string& /*key*/, const std::string& /*value*/) {}
    static std::string getKey(const std::string& /*key*/) { return {}; }

    template <class T, class F>
    static void addEventListener(rigwork::EventType<rigwork::Event> /*type*/, T* /*owner*/, F /*listener*/) {}
};

}  // namespace com::plim::nx::applecloud
