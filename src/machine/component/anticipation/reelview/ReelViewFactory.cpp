/*
 * Gathers the machine's parts into one context and builds the reel view that a configured type
 * name asks for, handing that context to each view it makes.
 */
#include "machine/component/anticipation/reelview/ReelViewFactory.h"

#include "machine/MachineInjector.h"
#include "machine/MachineSymbolList.h"
#include "machine/MachineTextureGroup.h"
#include "machine/component/anticipation/reelview/basictracer/AnticipationReelBasicView.h"
#include "machine/component/anticipation/reelview/bullettracer/AnticipationReelBulletView.h"
#include "machine/component/anticipation/reelview/diamondtracer/AnticipationReelDiamondView.h"
#include "machine/component/anticipation/reelview/firetracer/AnticipationReelFireView.h"
#include "machine/component/anticipation/reelview/startracer/AnticipationReelStarView.h"
#include "machine/component/display/DisplayComponent.h"
#include "machine/component/spinresult/SpinResultComponent.h"
#include "machine/settings/MachineSettings.h"

namespace machine::component::anticipation::reelview {

// The results of find() are dereferenced unchecked, so all five parts must be registered before
// the factory is built. The context keeps references, so they must also outlive it. Their order
// here has to match the fields of ReelViewContext.
ReelViewFactory::ReelViewFactory(const MachineInjector& machineInjector)
    : _context{*machineInjector.find<MachineSettings>(), *machineInjector.find<SpinResultComponent>(),
               *machineInjector.find<DisplayComponent>(), *machineInjector.find<MachineSymbolList>(),
               *machineInjector.find<MachineTextureGroup>()} {}

std::shared_ptr<IAnticipationReelView> ReelViewFactory::make(std::string_view type, const XmlSection& settings) const {
    using basictracer::AnticipationReelBasicView, basictracer::AnticipationReelBasicViewSettings;
    // The XML is parsed only for this type, into a settings object of its own; the other branches
    // ignore the section.
    if (type == "BASIC") {
        return create<AnticipationReelBasicView>(_context, AnticipationReelBasicViewSettings(settings));
    }
    if (type == "BULLET") return create<bullettracer::AnticipationReelBulletView>(_context);
    if (type == "DIAMOND") return create<diamondtracer::AnticipationReelDiamondView>(_context);
    // fireFlashMode is read at this moment, so it must be set before make() and a later change
    // does not come through this call.
    if (type == "FIRE") return create<firetracer::AnticipationReelFireView>(_context, fireFlashMode);
    if (type == "STAR") return create<startracer::AnticipationReelStarView>(_context);
    // The match is exact and case-sensitive, and callers must be ready for null.
    return nullptr;
}

}  // namespace machine::component::anticipation::reelview
