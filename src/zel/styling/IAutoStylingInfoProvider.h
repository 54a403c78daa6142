#pragma once
#include <optional>
#include <string>

namespace zel::styling {

// Where the styles of a screen come from.
class IAutoStylingInfoProvider {
public:
    virtual ~IAutoStylingInfoProvider() = default;
    virtual std::optional<std::string> getInitialStyles() const = 0;
    virtual std::optional<std::string> getStylesSourcePath() const = 0;  // on the machine of whoever edits them
};

}  // namespace zel::styling
