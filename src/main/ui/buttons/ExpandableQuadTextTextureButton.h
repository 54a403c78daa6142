#pragma once
#include "main/ui/buttons/ExpandableButton.h"

namespace client::ui::buttons {

// An expandable button in the pictures of a machine, a bonus game or an asset pack.
class ExpandableQuadTextTextureButton : public ExpandableButton {
public:
    struct Options {
        Texture up;
        Texture down{};      // else `up`
        Texture disabled{};  // else `up`
        double fontScale = 1;
        std::optional<FilterList> filters{};
        std::optional<TextStyle> textStyle{};
        std::optional<double> maxWidth{};  // of the label
        Slices slices{};
    };

    ExpandableQuadTextTextureButton(std::shared_ptr<TextureGroup> textureGroup, std::string label, Options options);

protected:
    void setUp() override;

private:
    const std::shared_ptr<TextureGroup> _textureGroup;
    const std::string _labelText;
    const Options _options;
};

}  // namespace client::ui::buttons
