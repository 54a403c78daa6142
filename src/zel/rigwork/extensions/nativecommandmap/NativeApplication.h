#pragma once
#include "platform/window/NativeStage.h"
#include "rigwork/Context.h"
#include "rigwork/EventDispatcher.h"

namespace zel::rigwork::extensions::nativecommandmap {

// The application as the device sees it: the source of the events that do not travel on the event bus.
class NativeApplication : public ::rigwork::EventDispatcher {
public:
    explicit NativeApplication(::rigwork::IContextView& view) : _stage(view.stage()) {}

protected:
    void setUp() override { _stage.signalKey.add(this, &NativeApplication::keyH); }

private:
    void keyH(const platform::window::KeyEvent& key);

    platform::window::NativeStage& _stage;
};

}  // namespace zel::rigwork::extensions::nativecommandmap
