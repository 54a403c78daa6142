#pragma once
#include "machine/IMachineComponent.h"

namespace machine::component::templatevariable {

// The free named values of a machine's configuration, by which it moves or rewords what the code has fixed.
class TemplateVariableComponent : public IMachineComponent {
public:
    explicit TemplateVariableComponent(const XmlMachineSettings& xml);

    // Without a key, the default is the key.
    std::string getString(const std::string& defaultString, const std::string& key = {},
                          const std::string& classContext = {}) const;
    double getNumber(double defaultNumber, const std::string& key, const std::string& classContext = {}) const;

private:
    struct Variable {
        std::string id;
        std::string context;
        std::string text;
    };

    const Variable* find(const std::string& id, const std::string& classContext) const;

    std::vector<Variable> _variables;
};

}  // namespace machine::component::templatevariable
