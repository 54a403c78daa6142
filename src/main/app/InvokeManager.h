#pragma once
#include "Vocabulary.h"

namespace client::app {

// Answers the links and notifications with which the program is opened. A web link's variables go to the next log-in,
// for which a running game restarts. It acts only while the program is in front.
class InvokeManager : public Object {
public:
    explicit InvokeManager(platform::window::NativeStage& stage) : _stage(stage) {}

    void appActivate();
    void appDeactivate();

    Value takeBootVarExtras() { return std::exchange(_bootVarExtras, Value::object()); }

protected:
    void setUp() override;

private:
    void invokeH(const std::string& reason, const std::vector<std::string>& arguments);
    void readPayload(const Value& payload);
    void readLink(std::string_view link);
    void resume();

    platform::window::NativeStage& _stage;
    Value _bootVarExtras = Value::object();
    Value _trackingObject;
    bool _requiresRestart = false;
    bool _hasInvoked = false;
    bool _hasActivated = true;  // the program starts in front
};

}  // namespace client::app
