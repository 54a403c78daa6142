#pragma once
#include "main/ui/buttons/IButton.h"

namespace client::theming::buttons {

// Where a product may bring buttons of its own. All make them without a style.

class IStandardButtonGenerator {
public:
    virtual ~IStandardButtonGenerator() = default;

    virtual std::shared_ptr<IButton> createButton(const std::shared_ptr<TextureGroup>& textureGroup,
                                                  const std::string& label) const = 0;
};

class IDefaultButtonGenerator {
public:
    virtual ~IDefaultButtonGenerator() = default;

    virtual std::shared_ptr<IButton> createDefaultButton(const std::shared_ptr<TextureGroup>& textureGroup,
                                                         const std::string& label, std::string_view mode) const = 0;
};

class ISpecialisedTypeButtonGenerator {
public:
    virtual ~ISpecialisedTypeButtonGenerator() = default;

    // The button of the last type that has one of its own; null if none has.
    virtual std::shared_ptr<IButton> createSpecalisedTypeButton(const std::shared_ptr<TextureGroup>& textureGroup,
                                                                const std::string& label, std::string_view mode,
                                                                const StyleIds& types) const = 0;
};

}  // namespace client::theming::buttons
