/*
 * Holds named registers and runs console lines against them. runCommand() splits a line into
 * tokens, lets the expression runner execute them and logs the result as text; the runner comes
 * back here for registers. The instance made last is the one that instance() returns.
 */
#include "zel/debug/Debugger.h"

#include "base/Json.h"
#include "zel/expression/ExpError.h"

namespace zel::debug {

namespace {

std::string resultText(const base::Value& result) {
    // An inspectable object is listed as JSON of its members; plain lists and maps are written as
    // JSON, other values as text.
    if (const auto object = result.program<base::Inspectable>()) {
        base::Value members = base::Value::object();
        for (const std::string& name : object->memberNames()) members.set(name, object->member(name));
        return base::json::write(members);
    }
    return result.isList() || result.isObject() ? base::json::write(result) : result.toText();
}

}  // namespace

Debugger* Debugger::_instance = nullptr;

Debugger::Debugger() {
    _instance = this;
}

Debugger::~Debugger() {
    // A newer instance may have taken the place; it must stay registered when an older one ends.
    if (_instance == this) _instance = nullptr;
}

Debugger& Debugger::instance() {
    if (!_instance) throw base::Error("There is no Debugger yet");
    return *_instance;
}

void Debugger::setRegister(std::string_view tag, const base::Value& value) {
    auto found = _registerLookup.find(tag);
    // Elements of a std::map stay where they are when others are added, so pointers from
    // getRegister() remain valid.
    if (found == _registerLookup.end()) found = _registerLookup.try_emplace(std::string(tag), value).first;
    found->second.set(value);
}

DebugRegister* Debugger::getRegister(std::string_view tag, bool existing) {
    const auto found = _registerLookup.find(tag);
    if (found != _registerLookup.end()) return &found->second;
    return existing ? nullptr : &_registerLookup.try_emplace(std::string(tag), nullptr).first->second;
}

void Debugger::addCommand(std::string_view name, base::Value::Function fcn) {
    _expressionRunner.registerFunction(name, std::move(fcn));
}

void Debugger::addCommand(std::string_view name, const base::Object& owner, base::Value::Function fcn) {
    // The weak pointer doesn't keep the owner alive between calls; the lock holds it for the
    // length of one. An owner that no shared_ptr holds can't be locked, and its command does
    // nothing.
    addCommand(name, [owner = owner.weak_from_this(), fcn = std::move(fcn)](std::span<const base::Value> arguments) {
        const auto held = owner.lock();
        return held ? fcn(arguments) : base::Value();
    });
}

void Debugger::runCommand(std::string_view commandString) {
    logCommand(commandString);
    base::Value result;
    try {
        const auto tokens = _expressionProcesser.process(commandString);
        // A line without tokens is echoed to the log, but gives no result line.
        if (tokens.empty()) return;
        result = _expressionRunner.execute(tokens);
    } catch (const expression::ExpError& error) {
        logCommand(" > Parsing Error: " + std::string(error.what()));
        return;
    }
    logCommand(" > " + resultText(result));
}

}  // namespace zel::debug
