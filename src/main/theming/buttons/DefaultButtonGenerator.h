#pragma once
#include "main/theming/buttons/ButtonGenerators.h"

namespace client::theming::buttons {

// The same button in every mode: modes differ by their styles alone.
class DefaultButtonGenerator : public IDefaultButtonGenerator {
public:
    explicit DefaultButtonGenerator(const IStandardButtonGenerator& standard) : _standard(standard) {}

    std::shared_ptr<IButton> createDefaultButton(const std::shared_ptr<TextureGroup>& textureGroup,
                                                 const std::string& label, std::string_view /*mode*/) const override {
        return _standard.createButton(textureGroup, label);
    }

private:
    const IStandardButtonGenerator& _standard;
};

}  // namespace client::theming::buttons
