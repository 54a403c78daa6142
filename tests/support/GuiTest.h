/*
 * A fixture for layout tests that run once for each Shape given as parameter. The members size the
 * screen first, then SetUp() fills its texture group from the built content and registers the
 * fonts. The helpers that make pictures, stretched boxes and texts draw on both, so they belong in
 * a test's body, after SetUp().
 */
#pragma once
#include <gtest/gtest.h>

#include "platform/drawing/Fonts.h"
#include "support/Content.h"
#include "support/Screen.h"
#include "support/Shape.h"
#include "zel/font/FontItem.h"
#include "zel/gpustage/s2d/Quad2d.h"
#include "zel/helper/GpuHelper.h"
#include "zel/layout/UIDisplayFill.h"
#include "zel/layout/UIQuad.h"
#include "zel/layout/UIText.h"
#include "zel/ui/text/TextStyle.h"

namespace support {

// Screens in the shapes of a television, a tablet and a long phone, put together from the built content.
class GuiTest : public testing::TestWithParam<Shape> {
protected:
    static constexpr double HEIGHT = 450;  // of every screen, in layout units
    static constexpr const char* LABEL = "TrebuchetMSBoldFont";
    static constexpr const char* BODY = "TrebuchetMSFont";
    static constexpr const char* TITLE = "OliJoBoldFont";

    void SetUp() override {
        // Must come first: loadGui() and the font paths start from the application folder that
        // this sets. It throws when there is no content.
        Content::install();
        Content::loadGui(*screen.group);
        const auto fonts = platform::files::Folders::application() / "fonts";
        for (const char* font : {platform::drawing::Fonts::PLAIN, LABEL, BODY, TITLE}) {
            // A font is registered under the name of its file, so text() can be given the same
            // constants.
            platform::drawing::Fonts::add(font, (fonts / (std::string(font) + ".ttf")).string());
        }
    }

    std::shared_ptr<zel::layout::UIQuad> picture(const std::string& id, double height = 0) {
        const auto texture = screen.group->getTextureId(id);
        const auto quad = base::create<zel::layout::UIQuad>(zel::helper::GpuHelper::quad2dFromTexture(texture), id);
        // One factor for both directions keeps the proportions: a picture 90 high, asked for at
        // 45, is scaled by 0.5. A height of 0 leaves it at its own size.
        const double size = height > 0 ? height / quad->getHeight() : 1;
        quad->setScale(size, size);
        return quad;
    }
    // Over its whole box; its borders keep their size.
    std::shared_ptr<zel::layout::UIDisplayFill> stretched(const std::string& id, double sliceH, double sliceV) {
        const auto texture = screen.group->getTextureId(id);
        return base::create<zel::layout::UIDisplayFill>(
            zel::helper::GpuHelper::quadSlice2dFromTexture(texture, sliceH, sliceV, sliceH, sliceV));
    }
    std::shared_ptr<zel::layout::UIDisplayFill> stretched(const std::string& id, double slice) {
        return stretched(id, slice, slice);
    }
    std::shared_ptr<zel::layout::UIText> text(const std::string& label, const char* font, double size,
                                              std::uint32_t color, std::string id = {}) {
        const zel::ui::text::TextStyle style(std::make_shared<zel::font::FontItem>(font), size, color);
        const auto made = base::create<zel::layout::UIText>(screen.group, false, std::move(id));
        made->setFormat(style.getFormat(), *style.getFont());
        made->setText(label);
        return made;
    }

    // The order of these members matters, as each is computed from those above it. A shape of 1600
    // by 900 gives scale 900 / 450 = 2 and a width of 800 layout units.
    const double scale = GetParam().height / HEIGHT;
    const double width = GetParam().width / scale;
    Screen screen{GetParam().width, GetParam().height, scale};
};

}  // namespace support
