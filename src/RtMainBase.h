#pragma once
#include "MainBase.h"
#include "Vocabulary.h"
#include "main/app/OrientationWatch.h"

// What depends on the runtime: the staff's configuration file, the language, the install id, and the way into the
// background and back.
class RtMainBase : public MainBase {
public:
    using MainBase::MainBase;

    void checkRotationH() override { _orientationWatch.check(); }

protected:
    void init() override;
    void configureApp() override;
    virtual void activateH();
    virtual void deactivateH();

private:
    void initConfigFile();
    void initLanguageCode();
    void describeDevice();
    void initInstallId();
    void sleep();
    void wake();

    client::app::OrientationWatch _orientationWatch{*_stage};
    std::shared_ptr<void> _rotationFrames;  // also while the game stands still
};
