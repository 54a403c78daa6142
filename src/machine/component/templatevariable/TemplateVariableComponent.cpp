/*
 * Reads the variables once, at construction, into a flat list and answers lookups by searching it
 * in order. The caller's default comes back when no variable has the id, so a machine that
 * configures nothing keeps the fixed values.
 */
#include "machine/component/templatevariable/TemplateVariableComponent.h"

#include "machine/settings/XmlMachineSettings.h"

namespace machine::component::templatevariable {

TemplateVariableComponent::TemplateVariableComponent(const XmlMachineSettings& xml) {
    for (const XmlSection& variable : xml.templateVariables().children("variable")) {
        _variables.push_back({variable.attribute("id").text(), variable.attribute("context").text(), variable.text()});
    }
}

std::string TemplateVariableComponent::getString(const std::string& defaultString, const std::string& key,
                                                 const std::string& classContext) const {
    const Variable* variable = find(key.empty() ? defaultString : key, classContext);
    return variable ? variable->text : defaultString;
}

double TemplateVariableComponent::getNumber(double defaultNumber, const std::string& key,
                                            const std::string& classContext) const {
    const Variable* variable = find(key, classContext);
    // The default covers only a missing variable; one that is present is converted, whatever its
    // text.
    return variable ? base::number::fromText(variable->text) : defaultNumber;
}

// The first of that context, else the last of any.
const TemplateVariableComponent::Variable* TemplateVariableComponent::find(const std::string& id,
                                                                           const std::string& classContext) const {
    const Variable* fallback = nullptr;
    for (const Variable& variable : _variables) {
        if (variable.id != id) continue;
        // If an id is set for contexts A and B in that order, asking for A gives the first, and
        // asking for C or for no context gives B's.
        if (!classContext.empty() && variable.context == classContext) return &variable;
        fallback = &variable;
    }
    return fallback;
}

}  // namespace machine::component::templatevariable
