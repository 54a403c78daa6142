/*
 * Lays an unrendered quad, centred on the container's origin and as large as the reels or a
 * configured height, into a container that it hands to the display, then shows or hides that
 * container as the chest tutorial moves on.
 */
#include "machine/component/reelsInputCatcher/ReelsInputCatcherComponent.h"

#include "machine/MachineTextureGroup.h"
#include "machine/component/display/DisplayComponent.h"
#include "machine/settings/MachineSettings.h"
#include "machine/settings/XmlMachineSettings.h"

namespace machine::component::reelsInputCatcher {

namespace {

constexpr XMLComponentTemplate TEMPLATES[] = {
    {"Template3R1PayLine", R"(
        <ReelsInputCatcherComponent>
          <settings><reelsHeight>255</reelsHeight></settings>
        </ReelsInputCatcherComponent>)"},
};

}  // namespace

void ReelsInputCatcherComponent::initialise() {
    const double width = _settings.getReelWidth();
    const double height = readHeight();
    const auto area = GpuHelper::colorQuad(_textureGroup, 0xFFFFFF);
    area->setDimensions(width, height);
    area->setPosition(-width / 2, -height / 2);
    area->preventRender(true);
    _container->addChild(area);
    _container->setAlpha(0);
    _display.setReelsInputCatcher(_container);
    followTutorial();
}

// A negative height, including the -1 fallback, or one that is not a number gives way to the reel
// height of the machine, while 0 is accepted as it stands.
double ReelsInputCatcherComponent::readHeight() const {
    const XmlSection section = _xml.reelsInputCatcherComponent().appendedToTemplate(TEMPLATES, "settings");
    const double height = section["settings"]["reelsHeight"].number(-1);
    return height >= 0 ? height : _settings.getReelHeight();
}

// The reels take no touches while the tutorial shows a new player his first prizes.
void ReelsInputCatcherComponent::followTutorial() {
    using Step = client::cheststutorial::enums::ChestTutorialStageTypeEnum;
    using client::cheststutorial::events::ChestStagedTutorialEvent;

    // The events only report later changes, so the stage that is already current has to be checked
    // once here.
    _container->setVisible(_tutorial.currentStage() != Step::GOTPRIZES);
    _eventBus.add(ChestStagedTutorialEvent::STAGE_COMPLETED, this, [this](const ChestStagedTutorialEvent& event) {
        if (_tutorial.stagesActive()) _container->setVisible(event.stage != Step::BAKINGBOX);
    });
    // The end of the tutorial shows the area whatever stage came last, so it cannot stay hidden.
    _eventBus.add(ChestStagedTutorialEvent::TUTORIAL_COMPLETED, this, [this] {
        _container->setVisible(true);
        _container->setTouch(true, false);
    });
}

}  // namespace machine::component::reelsInputCatcher
