#pragma once
#include "machine/component/anticipation/reelview/GroupFlash.h"
#include "machine/component/anticipation/reelview/IAnticipationReelView.h"
#include "machine/settings/XmlSection.h"

namespace machine::component::anticipation::reelview {

// Makes reel views by the names that a configuration has for them.
class ReelViewFactory {
public:
    explicit ReelViewFactory(const MachineInjector& machineInjector);

    GroupFlash::Mode fireFlashMode = GroupFlash::Mode::ACTIVE_SYMBOLS_ON_RANDOM_PATTERN;

    // "BASIC", which alone reads settings, "BULLET", "DIAMOND", "FIRE" or "STAR"; null for any other.
    std::shared_ptr<IAnticipationReelView> make(std::string_view type, const XmlSection& settings) const;

private:
    const ReelViewContext _context;
};

}  // namespace machine::component::anticipation::reelview
