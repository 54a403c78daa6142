/*
 * Declares the component that owns the touch container over the reels and gives it out through
 * getDisplay(), which is never null but has no area inside until initialise() has run.
 */
#pragma once
#include "machine/IMachineComponent.h"
#include "main/cheststutorial/models/ChestTutorialModel.h"

namespace machine::component::reelsInputCatcher {

// An unseen area over the reels, at which the screen listens for taps and swipes.
class ReelsInputCatcherComponent : public IMachineComponent {
public:
    ReelsInputCatcherComponent(DisplayComponent& display, MachineTextureGroup& textureGroup,
                               const MachineSettings& settings, const XmlMachineSettings& xml,
                               const ChestTutorialModel& tutorial, EventDispatcher& eventBus)
        : _display(display),
          _textureGroup(textureGroup),
          _settings(settings),
          _xml(xml),
          _tutorial(tutorial),
          _eventBus(eventBus) {}

    void initialise() override;
    const std::shared_ptr<Container2d>& getDisplay() const { return _container; }

private:
    double readHeight() const;
    void followTutorial();

    // These are held by reference, so they must outlive the component; the tutorial model is read
    // again in event callbacks, long after initialise() has returned.
    DisplayComponent& _display;
    MachineTextureGroup& _textureGroup;
    const MachineSettings& _settings;
    const XmlMachineSettings& _xml;
    const ChestTutorialModel& _tutorial;
    EventDispatcher& _eventBus;
    const std::shared_ptr<Container2d> _container = create<Container2d>();
};

}  // namespace machine::component::reelsInputCatcher
