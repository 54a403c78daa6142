/*
 * Checks that commands mapped to native key events answer keys sent by the window's stage and
 * ignore the same kind of event on the context's bus. A config class maps the command, and the
 * command writes down the key together with the width of the stage it was given.
 */
#include "zel/rigwork/extensions/nativecommandmap/NativeEventCommandMap.h"

#include <gtest/gtest.h>

#include "zel/rigwork/extensions/nativecommandmap/KeyboardEvent.h"
#include "zel/rigwork/extensions/nativecommandmap/NativeEventCommandMapExtension.h"
#include "zel/rigwork/extensions/stage/StageMappingExtension.h"

namespace {

using platform::window::NativeStage;
using zel::rigwork::extensions::nativecommandmap::INativeEventCommandMap;
using zel::rigwork::extensions::nativecommandmap::KeyboardEvent;
using zel::rigwork::extensions::nativecommandmap::NativeEventCommandMapExtension;
using zel::rigwork::extensions::stage::StageMappingExtension;

std::vector<std::string> told;

struct KeyDownCommand : rigwork::Command {
    KeyDownCommand(const KeyboardEvent& event, NativeStage& stage) : _event(event), _stage(stage) {}
    void execute() override { told.push_back(_event.key.key + " at width " + std::to_string(_stage.width())); }
    const KeyboardEvent& _event;
    NativeStage& _stage;
};

// Created by the context, which passes in the command map that the extension provides.
struct KeyConfig : rigwork::IConfig {
    explicit KeyConfig(INativeEventCommandMap& commands) : _commands(commands) {}
    void configure() override { _commands.map<KeyDownCommand>(KeyboardEvent::KEY_DOWN); }
    INativeEventCommandMap& _commands;
};

struct Document : rigwork::IContextView {
    NativeStage& stage() override { return *native; }
    std::shared_ptr<NativeStage> native = base::create<NativeStage>(NativeStage::Options{.width = 320, .height = 180});
};

TEST(NativeEventCommandMap, CommandsAnswerTheDevicesKeysAndNotTheBus) {
    // Declared before the context, so the stage outlives everything that holds a reference to it.
    Document document;
    rigwork::Context context;
    context.install<NativeEventCommandMapExtension>().install<StageMappingExtension>().configure<KeyConfig>();
    context.configure(document);
    document.native->sendKey({"Back", true, false, false});
    document.native->sendKey({"Back", false, false, false});
    context.injector().getInstance<rigwork::EventDispatcher>().dispatchEvent(
        KeyboardEvent({"Menu", true, false, false}));
    // One entry out of three events: the release of the key is no key down, and the Menu event
    // went over the bus. The width of 320 shows that the command got this document's stage.
    EXPECT_EQ(told, std::vector<std::string>{"Back at width 320"});
}

}  // namespace
