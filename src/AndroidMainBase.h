#pragma once
#include "RtMainBase.h"
#include "Vocabulary.h"
#include "platform/Loop.h"

// The build for phones and tablets; a desktop's window is one of these.
class AndroidMainBase : public RtMainBase {
public:
    using RtMainBase::RtMainBase;

protected:
    void setUp() override;
    void configureApp() override;
    void setupScreen() override;
    void activateH() override;

private:
    platform::Timer _immersiveTimer;
};
