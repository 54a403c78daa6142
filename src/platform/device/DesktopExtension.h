#pragma once
#include <span>
#include <unordered_map>

#include "platform/device/Extension.h"

namespace platform::device {

// What a desktop can answer. It has no telephone, and no store that the game was installed from.
class DesktopExtension : public Extension {
public:
    static std::shared_ptr<Extension> create(std::string_view id);

    using Answer = base::Value (*)(std::span<const base::Value> arguments);
    using Answers = std::unordered_map<std::string_view, Answer>;
    explicit DesktopExtension(const Answers& answers) : _answers(answers) {}

    base::Value call(std::string_view name, std::initializer_list<base::Value> arguments) override;

private:
    const Answers& _answers;
};

}  // namespace platform::device
