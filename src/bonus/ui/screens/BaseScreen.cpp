/*
 * Gives the bonus screens their shared clockwork, their styling and their helpers for pictures and
 * text. setUI() keeps the built tree and styles it at once, so parts added later miss the sheet.
 * tick() drives the timeline and the timeouts, and leave() stops both.
 */
#include "bonus/ui/screens/BaseScreen.h"

#include "base/ClassName.h"
#include "machine/MachineBase.h"
#include "machine/MachineTextureGroup.h"
#include "main/Core.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/ui/UIHelper.h"
#include "zel/styling/StylingHelpers.h"
#include "zel/styling/TextureGroupStylingInfoProvider.h"

namespace bonus::ui::screens {

void BaseScreen::tick(double dt) {
    _timeline.tick(dt);
    _tickTimeout.tick(dt);
}

void BaseScreen::leave() {
    // Timeouts and timeline steps are dropped before destroy(), so that none of them calls into a
    // screen that was left.
    _tickTimeout.clearTimeOuts();
    _timeline.clear();
    _sounds.stopLoops();
    destroy();
}

void BaseScreen::setUI(std::shared_ptr<UIObject> ui) {
    _ui = std::move(ui);
    styleLike(base::className(*this), *_ui);
}

void BaseScreen::styleLike(const std::string& className, UIObject& ui) const {
    const auto machine = MachineBase::open();
    // Without an open machine there is no atlas to search, and the parts keep the look they were
    // built with.
    if (!machine) return;
    std::string styleName = className;
    // Only the first :: is replaced, so a::B becomes a-B. The name must contain one, because
    // replace() throws when find() gives npos.
    styleName.replace(styleName.find("::"), 2, "-");
    const std::string idName = machine->getPlayableThemeData().getIdName();
    Log::debug(this, "STYLING searching " + idName + " machine texturegroup for style file assets/machineGUI/" +
                         idName + "/styles/" + styleName + ".xml");
    const auto provider = std::make_shared<zel::styling::TextureGroupStylingInfoProvider>(
        sharedFrom(&machine->getMachineTextureGroup()), styleName);
    if (!provider->getInitialStyles().value_or("").empty()) Core::styling->styleWithInfoProvider(ui, provider, true);
}

std::shared_ptr<UIQuad> BaseScreen::picture(const std::string& id) const {
    return create<UIQuad>(_resources->createQuad(id), id);
}

std::shared_ptr<UIText> BaseScreen::text(const std::string& label, const TextStyle& style, double fitWidth,
                                         std::string id) const {
    const auto text = create<UIText>(_textureGroup, false, std::move(id));
    if (fitWidth > 0) text->setFitMode(UIText::SCALE_FIT, fitWidth);
    client::ui::UIHelper::setup(style, label, text.get());
    return text;
}

}  // namespace bonus::ui::screens
