#pragma once
#include "MainBase.h"
#include "Vocabulary.h"

// What depends on the runtime: the staff's configuration file, the language, the install id, and the way into the
// background and back.
class RtMainBase : public MainBase {
public:
    using MainBase::MainBase;

protected:
    void init() override;
    void configureApp() override;
    virtual void activateH();
    virtual void deactivateH();

private:
    void initConfigFile();
    void initLanguageCode();
    void initInstallId();
    void sleep();
    void wake();
};
