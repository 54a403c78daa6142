/*
 * Builds a layer that fills its parent and holds the themed hostess picture, with a shadow and a
 * shade over it, cut off by a scissor rectangle.
 */
#include "main/ui/dialogs/HostessLayer.h"

#include "main/Core.h"
#include "main/textures/DrawnAsset.h"
#include "main/theming/IThemeHelper.h"
#include "main/ui/AssetGenerator.h"
#include "main/ui/Palette.h"

namespace client::ui::dialogs {

std::shared_ptr<UIBox> createHostessLayer(TextureGroup& textureGroup, Point inner) {
    constexpr double REACH = 120;
    const auto& theme = Core::injector->getInstance<IThemeHelper>();
    const auto hostess =
        Core::zinniaGenerator->getAsset("HostGraphicPresentingA", textureGroup,
                                        {.filters = {platform::drawing::DropShadowFilter{
                                             .color = Palette::INK, .alpha = 0.7, .blurX = 24, .blurY = 24}},
                                         .overlay = create<textures::DrawnAsset>("HostShadeA"),
                                         .mask = nullptr});
    const auto layer = create<UIBox>();
    layer->setFillMode();
    layer->addChild(theme.styled(hostess, UIObjectIDs::NEW_MACHINE_HOST));
    const double edge = theme.getDialogBorderEdgeSize();
    // The reach is taken from the start and added to the size, so the right and lower edges stay
    // put: an edge of 10 and a room of 600 x 400 give a start of -110, a size of 720 x 520, and an
    // end at 610 and 410.
    layer->getContainer()->setScissorRectangle(Rectangle{edge - REACH, edge - REACH, inner.x + REACH, inner.y + REACH});
    return layer;
}

}  // namespace client::ui::dialogs
