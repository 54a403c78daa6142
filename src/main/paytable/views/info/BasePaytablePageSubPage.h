#pragma once
#include "main/theming/IThemeHelper.h"

namespace client::paytable::views::info {

// A picture in scenes of equal width, each with a caption at its foot, as large as there is room for.
class BasePaytablePageSubPage : public UIBox {
public:
    const std::string pageTitle;  // not yet translated

    void activate(const std::shared_ptr<TextureGroup>& textureGroup, const IThemeHelper& theme, double maxWidth,
                  double maxHeight);
    void deactivate() { removeChildren(); }

protected:
    BasePaytablePageSubPage(std::string title, std::string textureId, std::vector<std::string> captions)
        : pageTitle(std::move(title)), _textureId(std::move(textureId)), _captions(std::move(captions)) {}

private:
    void updateContentsScale(double maxWidth, double maxHeight);

    const std::string _textureId;
    const std::vector<std::string> _captions;
};

}  // namespace client::paytable::views::info
