/*
 * Declares the generator that the buttons factory asks first: the public method walks through the
 * types and leaves each single one to createOfType.
 */
#pragma once
#include "main/theming/buttons/ButtonGenerators.h"

namespace client::theming::buttons {

// Makes the buttons with icons, and has features make theirs.
class SpecialisedTypeButtonGenerator : public ISpecialisedTypeButtonGenerator {
public:
    explicit SpecialisedTypeButtonGenerator(const IDefaultButtonGenerator& defaultGenerator)
        : _defaultGenerator(defaultGenerator) {}

    std::shared_ptr<IButton> createSpecalisedTypeButton(const std::shared_ptr<TextureGroup>& textureGroup,
                                                        const std::string& label, std::string_view mode,
                                                        const StyleIds& types) const override;

private:
    // Null means that this type makes no button of its own, which lets the caller try the next
    // one.
    std::shared_ptr<IButton> createOfType(const std::shared_ptr<TextureGroup>& textureGroup, const std::string& label,
                                          std::string_view mode, std::string_view type) const;

    // Makes the button under each icon. Only referred to, so it must outlive this object.
    const IDefaultButtonGenerator& _defaultGenerator;
};

}  // namespace client::theming::buttons
