#pragma once
#include <string_view>
#include <vector>

#include "zel/expression/ExpToken.h"

namespace zel::expression {

// Cuts an expression into tokens and puts them into the order in which ExpRunner evaluates them: operands first, then
// their operator. Keeps nothing between two expressions.
class ExpProcessor {
public:
    // Fails with an ExpError.
    std::vector<ExpToken> process(std::string_view expression) const;

private:
    static std::vector<ExpToken> applyShuntingYard(std::vector<ExpToken> tokens);
};

}  // namespace zel::expression
