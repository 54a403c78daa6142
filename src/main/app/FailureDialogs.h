#pragma once
#include "Vocabulary.h"
#include "zel/Host.h"

namespace client::app {

// How the game answers failures that the framework can't mend: with a restart, once the player has been told.
class FailureDialogs : public zel::IFailureDialogs {
public:
    FailureDialogs() { zel::Host::fill(this); }
    ~FailureDialogs() override { zel::Host::fill(static_cast<IFailureDialogs*>(nullptr)); }

    void showRestart(const Message& message) override;
    void fileMissing() override;
};

}  // namespace client::app
