/*
 * Turns the text of an expression into tokens in postfix order. Tokenizer cuts the text from left
 * to right and decides from the token before whether a sign is a prefix or stands between
 * operands. The shunting yard then holds operators back until their operands are out, so `1+2*3`
 * becomes 1 2 3 * +. Calls are bracketed by a start and an end token, between which their
 * arguments stand.
 */
#include "zel/expression/ExpProcessor.h"

#include <algorithm>
#include <cmath>

#include "base/Json.h"
#include "base/Number.h"
#include "zel/expression/ExpError.h"

namespace zel::expression {

namespace {

constexpr const char* MISMATCHED = "Mismatched parentheses";
constexpr std::string_view OPERATOR_CHARACTERS = ".+-!*/%<>=&^|";
// Equal to the precedence of `.` and `()`, so that a call first releases the member access that
// yields its callee.
constexpr int CALL_PRECEDENCE = 2;

struct Operator {
    std::string_view text;
    int precedence;  // the smaller, the tighter
    // Decides between equals: `a-b-c` groups from the left, `a=b=c` from the right.
    bool isLeft = true;
};

// Prefix forms stand in parentheses.
constexpr Operator OPERATORS[] = {
    {"(", 999999},      {".", 2},          {"()", 2},         {"++", 2},         {"--", 2},          {"(++)", 3, false},
    {"(--)", 3, false}, {"!", 3, false},   {"(-)", 3, false}, {"(+)", 3, false}, {"*", 5},           {"/", 5},
    {"%", 5},           {"+", 6},          {"-", 6},          {"<<", 7},         {">>", 7},          {"<", 8},
    {">", 8},           {"<=", 8},         {">=", 8},         {"==", 9},         {"!=", 9},          {"&", 10},
    {"^", 11},          {"|", 12},         {"&&", 13},        {"||", 14},        {"=", 15, false},   {"+=", 15, false},
    {"-=", 15, false},  {"*=", 15, false}, {"/=", 15, false}, {"%=", 15, false}, {"<<=", 15, false}, {">>=", 15, false},
    {"&=", 15, false},  {"^=", 15, false}, {"|=", 15, false},
};

// Gives null for an unknown text, which endRun() uses to ask whether a prefix form exists.
const Operator* findOperator(std::string_view text) {
    const auto* found = std::ranges::find(OPERATORS, text, &Operator::text);
    return found == std::end(OPERATORS) ? nullptr : found;
}

const Operator& operatorOf(const ExpToken& token) {
    const std::string text = token.value.toText();
    const Operator* found = findOperator(text);
    if (!found) throw ExpError("Unrecognised operator: " + text);
    return *found;
}

// The type matters as well as the text: a string literal holding a parenthesis is an operand.
bool isOpening(const ExpToken& token) {
    return token.is(ExpToken::OPERATOR) && token.value == "(";
}

bool isWordCharacter(char c) {
    return (c >= 'a' && c <= 'z') || (c >= 'A' && c <= 'Z') || (c >= '0' && c <= '9') || c == '_';
}

// Reads the text once, collecting at most one word or one run of operator characters at a time.
class Tokenizer {
public:
    explicit Tokenizer(std::string_view text) : _text(text) {}

    // Good for one call, as the tokens are moved out at the end. The string and JSON readers
    // advance _at past their literal themselves; other characters are stepped over here.
    std::vector<ExpToken> read() {
        while (_at < _text.size()) {
            const char c = _text[_at];
            if (c == '\'' || c == '"') {
                readString(c);
            } else if (c == '{' || c == '[') {
                readJson();
            } else {
                if (c != ' ') readCharacter(c);
                ++_at;
            }
        }
        endPending();
        return std::move(_tokens);
    }

private:
    void readCharacter(char c) {
        if (isWordCharacter(c)) {
            // Ending the other kind first keeps the tokens in text order and means that _word and
            // _run are never both filled.
            endRun();
            _word += c;
        } else if (OPERATOR_CHARACTERS.find(c) != std::string_view::npos) {
            endWord();
            // A run grows while some operator still begins with it. In `a=-1`, `=-` begins none,
            // so `=` is added and `-` starts a new run.
            if (!isOperatorStart(_run + c)) endRun();
            _run += c;
        } else {
            // Must be asked before endPending() clears the word. A parenthesis right after a word
            // is a call; after an operator it only groups.
            const bool isCall = c == '(' && !_word.empty();
            endPending();
            if (isCall) add(ExpToken::FUNCTION_START, "()");
            if (c == '(' || c == ')') add(ExpToken::OPERATOR, std::string(1, c));
            if (c == ',') add(ExpToken::FUNCTION_SEPARATOR, ",");
        }
    }

    void readString(char quote) {
        endPending();
        std::string literal;
        for (++_at; _at < _text.size() && _text[_at] != quote; ++_at) {
            // A backslash takes the next character as it is, so an escaped quote does not end the
            // literal. If the text ends there, the loop stops with _at at the end and the error
            // below follows.
            if (_text[_at] == '\\' && ++_at == _text.size()) break;
            literal += _text[_at];
        }
        if (_at >= _text.size()) throw ExpError("String literal missing closing quote");
        ++_at;
        add(ExpToken::STRING, std::move(literal));
    }

    void readJson() {
        endPending();
        const std::size_t begin = _at;
        // Both kinds of bracket share one depth, which only finds where the literal ends; judging
        // its content is left to the parser.
        int depth = 0;
        do {
            if (_at == _text.size()) throw ExpError("Invalid JSON ending");
            const char c = _text[_at++];
            if (c == '{' || c == '[') ++depth;
            if (c == '}' || c == ']') --depth;
        } while (depth > 0);
        auto parsed = base::json::parse(_text.substr(begin, _at - begin));
        if (!parsed) throw ExpError("Invalid JSON");
        add(ExpToken::OBJECT, std::move(*parsed));
    }

    void endPending() {
        endWord();
        endRun();
    }

    void endWord() {
        if (_word.empty()) return;
        const double number = base::number::fromText(_word);
        // What does not read as a number is a name, including `true` and `false`, which ExpRunner
        // resolves.
        if (std::isnan(number)) {
            add(ExpToken::VARIABLE, _word);
        } else {
            add(ExpToken::NUMERIC, number);
        }
        _word.clear();
    }

    void endRun() {
        if (_run.empty()) return;
        const std::string prefixForm = "(" + _run + ")";
        // The prefix form is used only where an operand is due: `a*-b` gives `(-)`, `a-b` gives
        // `-`. `!` has no such form and stays as it is.
        add(ExpToken::OPERATOR, expectsOperand() && findOperator(prefixForm) ? prefixForm : _run);
        _run.clear();
    }

    bool expectsOperand() const {
        if (_tokens.empty()) return true;
        const ExpToken& last = _tokens.back();
        if (last.is(ExpToken::FUNCTION_SEPARATOR)) return true;
        // A closing parenthesis or a postfix `++` or `--` completes an operand, so a sign after it
        // joins two operands.
        return last.is(ExpToken::OPERATOR) && last.value != ")" && last.value != "++" && last.value != "--";
    }

    static bool isOperatorStart(std::string_view run) {
        return std::ranges::any_of(OPERATORS, [&](const Operator& known) { return known.text.starts_with(run); });
    }

    void add(ExpToken::Type type, base::Value value) { _tokens.push_back({std::move(value), type}); }

    std::string_view _text;
    std::size_t _at = 0;
    std::string _word;
    std::string _run;
    std::vector<ExpToken> _tokens;
};

}  // namespace

std::vector<ExpToken> ExpProcessor::process(std::string_view expression) const {
    return applyShuntingYard(Tokenizer(expression).read());
}

// Operands go straight to the output while operators wait on a stack. A call `f(a,b)` comes out as
// f, start, a, b, end.
std::vector<ExpToken> ExpProcessor::applyShuntingYard(std::vector<ExpToken> tokens) {
    std::vector<ExpToken> output;
    std::vector<ExpToken> waiting;
    const auto release = [&] {
        output.push_back(std::move(waiting.back()));
        waiting.pop_back();
    };
    const auto releaseToOpening = [&] {
        while (!waiting.empty() && !isOpening(waiting.back())) release();
        if (waiting.empty()) throw ExpError(MISMATCHED);
    };

    for (ExpToken& token : tokens) {
        if (token.is(ExpToken::FUNCTION_START)) {
            while (!waiting.empty() && operatorOf(waiting.back()).precedence <= CALL_PRECEDENCE) release();
            output.push_back(std::move(token));
            // Waits beneath the call's opening parenthesis, and so comes out only after all the
            // arguments.
            waiting.push_back({"()", ExpToken::FUNCTION_END});
        } else if (token.is(ExpToken::FUNCTION_SEPARATOR)) {
            // Finishes the argument before the comma but leaves the parenthesis waiting for the
            // next one.
            releaseToOpening();
        } else if (!token.is(ExpToken::OPERATOR)) {
            output.push_back(std::move(token));
        } else if (isOpening(token)) {
            waiting.push_back(std::move(token));
        } else if (token.value == ")") {
            releaseToOpening();
            waiting.pop_back();
        } else {
            const Operator& next = operatorOf(token);
            while (!waiting.empty()) {
                const int top = operatorOf(waiting.back()).precedence;
                // Stops at a looser operator, or at an equal one that groups from the right. The
                // huge precedence of `(` makes it stop here every time.
                if (top > next.precedence || (top == next.precedence && !next.isLeft)) break;
                release();
            }
            waiting.push_back(std::move(token));
        }
    }
    while (!waiting.empty()) {
        if (isOpening(waiting.back())) throw ExpError(MISMATCHED);
        release();
    }
    return output;
}

}  // namespace zel::expression
