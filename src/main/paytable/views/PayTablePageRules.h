#pragma once
#include "main/paytable/views/PayTablePage.h"

namespace client::paytable::views {

// The rules of the game, as a list.
class PayTablePageRules : public PayTablePage {
public:
    PayTablePageRules();  // with those that hold for most machines
    explicit PayTablePageRules(std::vector<std::string> rules) : _rules(std::move(rules)) {}

    void activate(const Group& textureGroup) override;

private:
    std::vector<std::string> _rules;  // translated
};

}  // namespace client::paytable::views
