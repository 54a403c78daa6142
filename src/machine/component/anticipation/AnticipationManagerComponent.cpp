/*
 * Builds the anticipation controllers from the configuration and acts as the single point through
 * which the machine reaches them. The Groups section is read once, in createSubComponents, and
 * each matching group yields a controller of its own. Their signals are merged into the manager's,
 * so a listener needs to connect only once, while calls in the other direction fan out through
 * tellAll. Destruction sets a flag that stops this fan-out for good.
 */
#include "machine/component/anticipation/AnticipationManagerComponent.h"

#include "machine/MachineInjector.h"
#include "machine/component/anticipation/XmlAnticipationSettings.h"
#include "machine/component/anticipation/basicreplace/AnticipationBasicReplaceComponent.h"
#include "machine/component/anticipation/inlinegeneral/AnticipationInlineGeneralComponent.h"
#include "machine/component/anticipation/legacyfreebonus/AnticipationLegacyFreeBonusComponent.h"
#include "machine/component/anticipation/specialfeature/AnticipationSpecialFeatComponent.h"
#include "machine/component/anticipation/standardgeneral/AnticipationStandardGeneralComponent.h"
#include "machine/component/anticipation/standardstack/AnticipationStdStackComponent.h"
#include "machine/component/reels/ReelsComponent.h"
#include "machine/settings/XmlMachineSettings.h"

namespace machine::component::anticipation {

namespace {

// Gives the differing controller types one function signature, so that a plain table can hold
// their makers.
template <class T>
std::shared_ptr<IAnticipationComponent> makeController(Injector& injector) {
    return injector.instantiateUnmapped<T>();
}

struct ControllerKind {
    const char* element;
    std::shared_ptr<IAnticipationComponent> (*make)(Injector&);
};

// In the order in which they are made, whatever that of the document: the last one decides on the stop sound.
constexpr ControllerKind CONTROLLER_KINDS[] = {
    {"AnticipationStandardGeneralComponent", makeController<standardgeneral::AnticipationStandardGeneralComponent>},
    {"AnticipationInlineGeneralComponent", makeController<inlinegeneral::AnticipationInlineGeneralComponent>},
    {"AnticipationLegacyFreeBonusComponent", makeController<legacyfreebonus::AnticipationLegacyFreeBonusComponent>},
    {"AnticipationStdStackComponent", makeController<standardstack::AnticipationStdStackComponent>},
    {"AnticipationBasicReplaceComponent", makeController<basicreplace::AnticipationBasicReplaceComponent>},
    {"AnticipationSpecialFeatComponent", makeController<specialfeature::AnticipationSpecialFeatComponent>},
};

}  // namespace

AnticipationManagerComponent::AnticipationManagerComponent(const XmlMachineSettings& xml, ReelsComponent& reels,
                                                           MachineInjector& machineInjector)
    : _xml(xml), _reels(reels), _injector(*machineInjector.injector()) {}

// Goes by kind first and by document order only within a kind: two AnticipationStdStackComponent
// groups give two controllers, both made before any AnticipationBasicReplaceComponent, even if
// that one is written first.
void AnticipationManagerComponent::createSubComponents() {
    for (const auto& [element, make] : CONTROLLER_KINDS) {
        for (const XmlSection& group : _xml.anticipationManager()["Groups"].children(element)) {
            // Has to precede the make call, since the injector supplies the constructor with what
            // is mapped at that moment.
            _injector.mapValue(std::make_shared<XmlAnticipationSettings>(group));
            addAnticipation(make(_injector));
        }
    }
}

// The controller is passed along with its signal, so a listener can still tell the sources apart.
// What a controller dispatches while it creates its sub-components is not forwarded, as the
// connection is made afterwards.
void AnticipationManagerComponent::addAnticipation(std::shared_ptr<IAnticipationComponent> anticipation) {
    anticipation->createSubComponents();
    anticipation->signalAntcipationReelComplete.add(
        this, [this](int reelId, int symbolId, bool killed, IAnticipationComponent* controller) {
            signalAntcipationReelComplete.dispatch(reelId, symbolId, killed, controller);
        });
    // A pass of tellAll that is under way reaches this one too, because it goes by index and reads
    // the size anew.
    _anticipationsList.push_back(std::move(anticipation));
}

// The reels come last: as they plan their stops anew, no controller may slow them down any more.
void AnticipationManagerComponent::quickStop() {
    tellAll(&IAnticipationComponent::quickStop);
    if (!_anticipationsList.empty()) _reels.quickStop();
}

void AnticipationManagerComponent::destroy() {
    // Set before the loop: if a controller's own callback leads here, the tellAll pass around it
    // ends instead of going on to the next. The list is kept, so that the running controller is
    // not freed beneath itself.
    _isDestroyed = true;
    for (const auto& anticipation : _anticipationsList) {
        anticipation->destroy();
        anticipation->endConnections();
    }
}

}  // namespace machine::component::anticipation
