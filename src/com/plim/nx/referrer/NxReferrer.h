#pragma once
#include <memory>
#include <string>

namespace platform::device {
class Extension;
}

namespace com::plim::nx::referrer {

// Asks the store where the player came from when he installed the game.
class NxReferrer {
public:
    NxReferrer();

    std::string getReferrer() const;  // empty if nobody knows

private:
    std::shared_ptr<platform::device::Extension> _context;
};

}  // namespace com::plim::nx::referrer
