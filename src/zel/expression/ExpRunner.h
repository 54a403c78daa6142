#pragma once
#include <string>
#include <string_view>
#include <unordered_map>
#include <vector>

#include "zel/expression/ExpToken.h"

namespace zel::expression {

// Evaluates what ExpProcessor has put in order. Knows named functions; a subclass brings the variables.
class ExpRunner {
public:
    virtual ~ExpRunner() = default;

    // The expression's value; nothing for an empty one. Fails with an ExpError.
    base::Value execute(const std::vector<ExpToken>& tokenList);

    // Replaces an earlier function of that name.
    void registerFunction(std::string_view name, base::Value::Function fcn);

protected:
    virtual base::Value getVariable(std::string_view name, bool existing);
    virtual base::Value setVariable(std::string_view name, const base::Value& value);

private:
    using Stack = std::vector<ExpToken>;

    base::Value valueOf(const ExpToken& token);
    void setTarget(const ExpToken& target, const base::Value& value);
    void callFunction(Stack& stack);
    void applyOperator(Stack& stack, const std::string& text);
    ExpToken applyUnary(const ExpToken& operand, const std::string& text);
    ExpToken applyBinary(const ExpToken& left, const ExpToken& right, const std::string& text);

    std::unordered_map<std::string, base::Value> _functionLookup;
};

}  // namespace zel::expression
