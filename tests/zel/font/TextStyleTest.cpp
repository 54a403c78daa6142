/*
 * Checks that a style scales its size by its font and that copies share one format and one set of
 * filters.
 */
#include "zel/ui/text/TextStyle.h"

#include <gtest/gtest.h>

#include "zel/font/BasicFontItem.h"

namespace {

using zel::font::BasicFontItem;
using zel::ui::text::TextStyle;

TEST(TextStyle, IsMadeByItsFontAndSharedByItsCopies) {
    const TextStyle style(std::make_shared<BasicFontItem>("Rustler", 1.5), 20, 0xFFCC00,
                          platform::drawing::FilterList{platform::drawing::GlowFilter{}});
    EXPECT_EQ(style.getFormat().font, "Rustler");
    // The font's factor applies: 20 * 1.5 = 30.
    EXPECT_EQ(style.getFormat().size, 30);
    EXPECT_EQ(style.getFormat().align, std::nullopt);
    EXPECT_EQ(style.getFormat().leading, std::nullopt);
    EXPECT_EQ(style.getFilters()->size(), 1u);

    const TextStyle copy = style;
    // Written through the copy and read through the original, so a change to one style reaches the
    // others copied from it.
    copy.getFormat().size = 12;
    copy.setFilters({});
    EXPECT_EQ(style.getFormat().size, 12);
    EXPECT_TRUE(style.getFilters()->empty());
}

}  // namespace
