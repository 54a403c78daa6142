/*
 * Runs expressions through ExpProcessor and an ExpRunner and compares the result as JSON, or the
 * error's message. Runner supplies variables and two functions, f and g, that record their calls,
 * so the tables can state values, side effects and the order of calls. A case that assigns changes
 * the runner it runs on, which decides where a table may share one.
 */
#include <gtest/gtest.h>

#include "base/Json.h"
#include "zel/expression/ExpError.h"
#include "zel/expression/ExpProcessor.h"
#include "zel/expression/ExpRunner.h"

namespace {

using base::Value;

// An object whose one member, stops, is reached by name, as in reel.stops. Other names read as
// null, and writes to them are ignored.
struct Reel : base::Object, base::Inspectable {
    std::vector<std::string> memberNames() const override { return {"stops"}; }
    Value member(std::string_view name) const override { return name == "stops" ? stops : Value(); }
    void setMember(std::string_view name, const Value& value) override {
        if (name == "stops") stops = value;
    }

    Value stops = 22;
};

// Keeps variables, and writes down how its functions are called.
struct Runner : zel::expression::ExpRunner {
    Runner() {
        for (const char* name : {"f", "g"}) {
            // name points to a string literal, so the copy in the lambda stays valid. A call is
            // noted as its name and arguments, such as f[1,"Arial",5].
            registerFunction(name, [this, name](std::span<const Value> arguments) {
                calls += name + base::json::write(Value::list(Value::List(arguments.begin(), arguments.end())));
                return name == std::string("f") ? Value(7) : Value(false);
            });
        }
        registerFunction("broken", [](auto) -> Value { throw std::runtime_error("broken"); });
        variables.set("a", 5);
        variables.set("text", "5");
        // f has to be registered by now, since the optional is read without a check.
        variables.set("o", Value::object({{"list", Value::list({10, 20})}, {"f", *function("f")}}));
        variables.set("reel", base::create<Reel>());
    }

    std::optional<Value> function(std::string_view name) { return ExpRunner::getVariable(name, true); }

    // Own variables hide the names of the base class, which is asked for the rest, functions
    // included.
    Value getVariable(std::string_view name, bool existing) override {
        return variables.has(name) ? variables[name] : ExpRunner::getVariable(name, existing);
    }
    Value setVariable(std::string_view name, const Value& value) override {
        variables.set(name, value);
        return value;
    }

    // The value as JSON, or the error's message.
    std::string run(std::string_view expression) {
        calls.clear();
        try {
            return base::json::write(execute(zel::expression::ExpProcessor().process(expression)));
        } catch (const zel::expression::ExpError& error) {
            // Other exceptions, such as the runtime_error of broken, go through to the caller.
            return error.what();
        }
    }

    Value variables = Value::object();
    std::string calls;
};

TEST(Expression, EvaluatesLikeC) {
    // The dot is the member operator, so 1.5 asks the number 1 for its member 5 and gives null; a
    // fraction is written 3/2. Spaces between words drop out, which makes 1 2 into 12. In
    // !a==false the ! binds first: !5 is false, and false==false is true. 1<<2+1 adds first, so it
    // is 1<<3 = 8.
    const std::pair<const char*, const char*> cases[] = {
        // words, numbers and literals
        {"0x1F", "31"},
        {"2e3", "2000"},
        {"3/2", "1.5"},
        {"1.5", "null"},
        {"1 2", "12"},
        {"un known", "null"},
        {"'it\\'s \"x\" \\n'", "\"it's \\\"x\\\" n\""},
        {"\"it's\"", "\"it's\""},
        {"[1, [2, 3]]", "[1,[2,3]]"},
        {"a;", "5"},
        // how tightly operators bind, and which way
        {"-2*3", "-6"},
        {"2*-3", "-6"},
        {"2+3*4-1", "13"},
        {"(2+3)*4", "20"},
        {"10-3-2", "5"},
        {"!a==false", "true"},
        {"1<<2+1", "8"},
        {"-1>>1", "-1"},
        {"6&3|8^1", "11"},
        {"7%4", "3"},
        {"-a.x==0", "false"},
        // texts, and what is loosely equal
        {"text+1", "\"51\""},
        {"text*2", "10"},
        {"text==a", "true"},
        {"'b'>'a'", "true"},
        {"'10'<9", "false"},
        {"null==0", "false"},
        {"0||'x'", "\"x\""},
        {"1&&0", "0"},
        // members
        {"o.list.1", "20"},
        {"o.list.0+1", "11"},
        {"o.none.deeper", "null"},
        {"reel.stops", "22"},
    };
    Runner runner;
    for (const auto& [expression, expected] : cases) EXPECT_EQ(runner.run(expression), expected) << expression;
}

TEST(Expression, Assigns) {
    struct Case {
        // value is what the expression itself gives, after is what the variable holds then: a++
        // gives 5 and leaves 6.
        const char *expression, *value, *variable, *after;
    };
    const Case cases[] = {
        {"speed=1/20", "0.05", "speed", "0.05"},
        {"a=-1", "-1", "a", "-1"},
        {"x=y=3", "3", "x", "3"},
        {"a=!a", "false", "a", "false"},
        {"a++", "5", "a", "6"},
        {"(a--)", "5", "a", "4"},
        {"++a", "6", "a", "6"},
        {"a++ - 2", "3", "a", "6"},
        {"a<<=2", "20", "a", "20"},
        {"a+=2*3", "11", "a", "11"},
        {"text++", "\"5\"", "text", "6"},
        {"o.list.1=o.list.0", "10", "o.list", "[10,10]"},
        {"reel.stops-=2", "20", "reel.stops", "20"},
    };
    for (const Case& test : cases) {
        // A new runner for each case, since the cases change the variables that later ones start
        // from.
        Runner runner;
        EXPECT_EQ(runner.run(test.expression), test.value) << test.expression;
        EXPECT_EQ(runner.run(test.variable), test.after) << test.expression;
    }
}

TEST(Expression, CallsFunctionsInOrder) {
    // An argument is worked out before its call, so g comes before f in f(g(1),2). The || calls
    // both sides even though f already gives 7.
    const std::tuple<const char*, const char*, const char*> cases[] = {
        {"f()", "7", "f[]"},
        {"f (1, 'Arial', a)", "7", "f[1,\"Arial\",5]"},
        {"f(g(1),2)", "7", "g[1]f[false,2]"},
        {"f()-1", "6", "f[]"},
        {"-f(1+1)*2", "-14", "f[2]"},
        {"f() || g()", "7", "f[]g[]"},
        {"o.f(1)", "7", "f[1]"},
        {"a=f(a=3)", "7", "f[3]"},
    };
    // One runner serves the whole table. The case a=f(a=3) leaves a at 7, so it must come after
    // the one that passes a as 5.
    Runner runner;
    for (const auto& [expression, value, calls] : cases) {
        EXPECT_EQ(runner.run(expression), value) << expression;
        EXPECT_EQ(runner.calls, calls) << expression;
    }
    EXPECT_THROW(runner.run("broken()"), std::runtime_error);
}

TEST(Expression, TellsWhatIsWrong) {
    // Operators inside arguments give the same messages as outside them, and a failed assignment
    // names the value, so f()++ speaks of 7.
    const std::pair<const char*, const char*> cases[] = {
        {"'open", "String literal missing closing quote"},
        {"'open\\", "String literal missing closing quote"},
        {"[1,", "Invalid JSON ending"},
        {"{\"a\":\"}\"}", "Invalid JSON"},
        {"(1", "Mismatched parentheses"},
        {"1)", "Mismatched parentheses"},
        {"a,b", "Mismatched parentheses"},
        {"*", "The operator * requires 2 inputs"},
        {"!", "The operator ! requires 1 input"},
        {"f(*)", "The operator * requires 2 inputs"},
        {"f(!)", "The operator ! requires 1 input"},
        {".f(1)", "The operator . requires 2 inputs"},
        {"nobody()", "Function nobody not found"},
        {"o.nobody()", "Function nobody not found"},
        {"5=1", "5 is not a variable and cannot be set"},
        {"f()++", "7 is not a variable and cannot be set"},
    };
    Runner runner;
    for (const auto& [expression, message] : cases) EXPECT_EQ(runner.run(expression), message) << expression;
    EXPECT_EQ(runner.run(" "), "null");
}

}  // namespace
