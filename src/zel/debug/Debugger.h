#pragma once
#include <functional>
#include <map>
#include <string>
#include <string_view>

#include "zel/debug/DebugExpRunner.h"
#include "zel/debug/DebugRegister.h"
#include "zel/expression/ExpProcessor.h"

namespace zel::debug {

// The one debug hub: registers, through which any code publishes values and reads switches, and a console of commands.
//
//     _speed = Debugger::instance().getRegister("main_speed");  // once
//     ... _speed->get().number(1) ...                           // in every frame
//
// The application makes one at its start; registers and commands last as long as it does.
class Debugger : public base::Object {
public:
    Debugger();
    ~Debugger() override;

    // The one made last. It is an error to ask before there is any.
    static Debugger& instance();

    void setRegister(std::string_view tag, const base::Value& value = nullptr);

    // Made on first use, holding null; with `existing` a missing one is a null pointer instead.
    DebugRegister* getRegister(std::string_view tag, bool existing = false);

    // Replaces an earlier command of that name.
    void addCommand(std::string_view name, base::Value::Function fcn);
    // A command that does nothing any longer once `owner` has ended.
    void addCommand(std::string_view name, const base::Object& owner, base::Value::Function fcn);

    // Runs one line, such as "main_speed=1/20" or "restart()"; its outcome reaches only the log.
    void runCommand(std::string_view commandString);

protected:
    virtual void logCommand(std::string_view) {}

private:
    static Debugger* _instance;

    std::map<std::string, DebugRegister, std::less<>> _registerLookup;
    expression::ExpProcessor _expressionProcesser;
    DebugExpRunner _expressionRunner{*this};
};

}  // namespace zel::debug
