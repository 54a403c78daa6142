/*
 * Evaluates postfix tokens on a stack: operands are pushed, operators and call ends replace their
 * inputs with a result. Variables and member references stay unresolved on the stack until
 * valueOf() is asked, which leaves assignments and `++` something to write to. Subclasses take
 * part through getVariable() and setVariable().
 */
#include "zel/expression/ExpRunner.h"

#include <algorithm>
#include <cmath>

#include "base/Number.h"
#include "zel/expression/ExpError.h"
#include "zel/expression/ExpReference.h"

namespace zel::expression {

using base::Value;

namespace {

using Binary = Value (*)(const Value& left, const Value& right);

// Lists and objects take part in sums and comparisons as texts.
Value plain(const Value& value) {
    const bool isPlain = value.isMissing() || value.isFlag() || value.isNumber() || value.isText();
    return isPlain ? value : Value(value.toText());
}

Value sum(const Value& left, const Value& right) {
    const Value a = plain(left);
    const Value b = plain(right);
    // One text is enough to join: "1" + 2 gives "12".
    if (a.isText() || b.isText()) return a.toText() + b.toText();
    return a.toNumber() + b.toNumber();
}

// Compares as texts only if both sides are texts, otherwise as numbers: "10" < "9" holds, "10" < 9
// does not.
template <class Compare>
Value compared(const Value& left, const Value& right) {
    const Value a = plain(left);
    const Value b = plain(right);
    if (a.isText() && b.isText()) return Compare{}(a.toText(), b.toText());
    return Compare{}(a.toNumber(), b.toNumber());
}

std::int32_t bits(const Value& value) {
    return base::number::toInt32(value.toNumber());
}

// Holds the operators that only compute; assignments are built from them in applyBinary(). Shift
// counts are cut to 0 to 31, as C++ leaves larger ones undefined, so 1 << 33 gives 2. `%` keeps
// the sign of its left side. `&&` and `||` give one of their operands, not a flag, and both have
// been evaluated by then.
const std::unordered_map<std::string_view, Binary> BINARIES = {
    {"*", [](const Value& a, const Value& b) { return Value(a.toNumber() * b.toNumber()); }},
    {"/", [](const Value& a, const Value& b) { return Value(a.toNumber() / b.toNumber()); }},
    {"%", [](const Value& a, const Value& b) { return Value(std::fmod(a.toNumber(), b.toNumber())); }},
    {"+", sum},
    {"-", [](const Value& a, const Value& b) { return Value(a.toNumber() - b.toNumber()); }},
    {"<<", [](const Value& a, const Value& b) { return Value(bits(a) << (bits(b) & 31)); }},
    {">>", [](const Value& a, const Value& b) { return Value(bits(a) >> (bits(b) & 31)); }},
    {"<", compared<std::less<>>},
    {">", compared<std::greater<>>},
    {"<=", compared<std::less_equal<>>},
    {">=", compared<std::greater_equal<>>},
    {"==", [](const Value& a, const Value& b) { return Value(a.looselyEquals(b)); }},
    {"!=", [](const Value& a, const Value& b) { return Value(!a.looselyEquals(b)); }},
    {"&", [](const Value& a, const Value& b) { return Value(bits(a) & bits(b)); }},
    {"^", [](const Value& a, const Value& b) { return Value(bits(a) ^ bits(b)); }},
    {"|", [](const Value& a, const Value& b) { return Value(bits(a) | bits(b)); }},
    {"&&", [](const Value& a, const Value& b) { return a.toBool() ? b : a; }},
    {"||", [](const Value& a, const Value& b) { return a.toBool() ? a : b; }},
};

bool isUnary(std::string_view text) {
    return text == "++" || text == "--" || text == "!" || text.starts_with('(');
}

// A result is no place to write to: setTarget() refuses tokens of this type.
ExpToken result(Value value) {
    return {std::move(value), ExpToken::VALUE};
}

}  // namespace

Value ExpRunner::execute(const std::vector<ExpToken>& tokenList) {
    Stack stack;
    for (const ExpToken& token : tokenList) {
        if (token.is(ExpToken::FUNCTION_END)) {
            callFunction(stack);
        } else if (token.is(ExpToken::OPERATOR)) {
            applyOperator(stack, token.value.toText());
        } else {
            // Start markers are pushed too, to show callFunction() where the arguments begin.
            stack.push_back(token);
        }
    }
    // An expression that is just a variable or a member is resolved only here.
    return stack.empty() ? Value() : valueOf(stack.front());
}

void ExpRunner::registerFunction(std::string_view name, Value::Function fcn) {
    _functionLookup.insert_or_assign(std::string(name), Value::function(std::move(fcn)));
}

// Functions are found here as well as the two flags, so an override must fall back on this for
// names that it does not know. An unknown name gives null, not an error.
Value ExpRunner::getVariable(std::string_view name, bool) {
    if (name == "true") return true;
    if (name == "false") return false;
    const auto found = _functionLookup.find(std::string(name));
    return found == _functionLookup.end() ? Value(nullptr) : found->second;
}

// Stores nothing by itself. The return value is not used by setTarget(), and an assignment yields
// the assigned value whatever this returns.
Value ExpRunner::setVariable(std::string_view, const Value& value) {
    return value;
}

Value ExpRunner::valueOf(const ExpToken& token) {
    if (token.is(ExpToken::VARIABLE)) return getVariable(token.value.toText(), true);
    if (token.is(ExpToken::REFERENCE)) return token.value.program<ExpReference>()->getValue();
    return token.value;
}

void ExpRunner::setTarget(const ExpToken& target, const Value& value) {
    if (target.is(ExpToken::VARIABLE)) {
        setVariable(target.value.toText(), value);
    } else if (target.is(ExpToken::REFERENCE)) {
        target.value.program<ExpReference>()->setValue(value);
    } else {
        throw ExpError(target.value.toText() + " is not a variable and cannot be set");
    }
}

void ExpRunner::callFunction(Stack& stack) {
    // The processor always puts a callee and its start before the end of its arguments.
    const auto start =
        std::find_if(stack.rbegin(), stack.rend(), [](const ExpToken& t) { return t.is(ExpToken::FUNCTION_START); });
    // The distance from the top to the marker is the number of arguments: 2 for f, start, a, b. It
    // is taken before popping, which invalidates the iterator.
    std::vector<Value> arguments(static_cast<std::size_t>(start - stack.rbegin()));
    // The last argument is on top, so the list is filled from its end.
    for (std::size_t i = arguments.size(); i-- > 0; stack.pop_back()) arguments[i] = valueOf(stack.back());
    stack.pop_back();
    const ExpToken callee = std::move(stack.back());
    stack.pop_back();

    const Value function = valueOf(callee);
    if (!function.isFunction()) {
        // A reference token holds an object, so its member name is used for the message.
        const auto reference = callee.value.program<ExpReference>();
        throw ExpError("Function " + (reference ? reference->name : callee.value.toText()) + " not found");
    }
    stack.push_back(result(function.call(arguments)));
}

void ExpRunner::applyOperator(Stack& stack, const std::string& text) {
    // An operator inside a call's parentheses never takes what stands before them.
    const auto isOperand = [](const ExpToken& token) { return !token.is(ExpToken::FUNCTION_START); };
    // The start marker of a call counts as no operand, so `f(*2)` fails instead of using f as the
    // left side.
    const bool hasRight = !stack.empty() && isOperand(stack.back());
    if (isUnary(text)) {
        if (!hasRight) throw ExpError("The operator " + text + " requires 1 input");
        // A prefix plus leaves its operand untouched, not even turned into a number.
        if (text != "(+)") stack.back() = applyUnary(stack.back(), text);
        return;
    }
    if (!hasRight || stack.size() < 2 || !isOperand(stack[stack.size() - 2])) {
        throw ExpError("The operator " + text + " requires 2 inputs");
    }
    const ExpToken right = std::move(stack.back());
    stack.pop_back();
    stack.back() = applyBinary(stack.back(), right, text);
}

ExpToken ExpRunner::applyUnary(const ExpToken& operand, const std::string& text) {
    const Value value = valueOf(operand);
    if (text == "!") return result(!value.toBool());
    if (text == "(-)") return result(-value.toNumber());
    // Only the forms of `++` and `--` are left here, so a plus sign tells them apart.
    const Value changed = value.toNumber() + (text.find('+') != std::string::npos ? 1 : -1);
    setTarget(operand, changed);
    // With a at 5, `++a` and `a++` both store 6, but the first gives 6 and the second 5.
    return result(text.starts_with('(') ? changed : value);
}

ExpToken ExpRunner::applyBinary(const ExpToken& left, const ExpToken& right, const std::string& text) {
    // Must come before the right side is resolved: in `a.b`, b is a member's name and not a
    // variable. For `a.b.c` the left side is read first and its value becomes the new parent.
    if (text == ".") {
        return {base::create<ExpReference>(valueOf(left), right.value.toText()), ExpToken::REFERENCE};
    }
    Value value = valueOf(right);
    const auto plainOperator = BINARIES.find(text);
    // Looking here first keeps `==`, `!=`, `<=` and `>=` from being taken for assignments below.
    if (plainOperator != BINARIES.end()) return result(plainOperator->second(valueOf(left), value));
    if (text != "=") {
        // Without its last character, `+=` is `+`: with a at 3, `a += 2` computes 3 + 2 and stores
        // 5.
        const std::string_view combined = std::string_view(text).substr(0, text.size() - 1);
        value = BINARIES.at(combined)(valueOf(left), value);
    }
    setTarget(left, value);
    return result(value);
}

}  // namespace zel::expression
