/*
 * Makes quads from the interface's global texture group, looked up by texture id: plain ones,
 * which are styled too, and nine-slice ones wrapped in a fill.
 */
#include "main/theming/IThemeHelper.h"

#include "main/Gui.h"
#include "zel/layout/UIDisplayFill.h"

namespace client::theming {

std::shared_ptr<UIQuad> IThemeHelper::picture(const std::string& textureId, std::string_view styleId) const {
    return styled(create<UIQuad>(GpuHelper::quad2dFromTexture(globalGuiTextureGroup().getTextureId(textureId))),
                  styleId);
}

std::shared_ptr<UIQuad> IThemeHelper::nineSlice(const std::string& textureId, double slice) {
    return nineSlice(textureId, slice, slice);
}

std::shared_ptr<UIQuad> IThemeHelper::nineSlice(const std::string& textureId, double sliceH, double sliceV) {
    const auto texture = globalGuiTextureGroup().getTextureId(textureId);
    // The insets go in as horizontal, vertical, horizontal, vertical, so 25 and 10 give 25, 10,
    // 25, 10.
    return create<zel::layout::UIDisplayFill>(
        GpuHelper::quadSlice2dFromTexture(texture, sliceH, sliceV, sliceH, sliceV));
}

TextureGroup& IThemeHelper::globalGuiTextureGroup() {
    // Gui has to have set its group before the first picture is made, since the pointer is
    // followed here.
    return *Gui::guiTextureGroup;
}

}  // namespace client::theming
