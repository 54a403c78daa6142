#pragma once
#include <gtest/gtest.h>

#include "support/Screen.h"
#include "zel/gpustage/s2d/Quad2d.h"
#include "zel/gpustage/texture/source/ColorSource.h"

// A small screen with coloured boxes, read as letters: r, g, b, w, and "." for black.
struct Scene : testing::Test {
    using Container2d = zel::gpustage::s2d::Container2d;
    using Quad2d = zel::gpustage::s2d::Quad2d;

    std::shared_ptr<Quad2d> box(std::uint32_t color, double x, double y, double width = 20, double height = 20) {
        const auto source = std::make_shared<zel::gpustage::texture::source::ColorSource>(color);
        const auto node = base::create<Quad2d>(width, height, screen.group->createTexture(source));
        node->setPosition(x, y);
        return node;
    }

    // The middles of the 20 x 20 fields of a row.
    std::string fields(int row = 0) {
        const auto picture = screen.shoot();
        std::string seen;
        for (int x = 10; x < picture->width(); x += 20) {
            const std::uint32_t color = picture->row(20 * row + 10)[x];
            const auto letter = [&](int shift) { return ((color >> shift) & 255) > 127; };
            seen += letter(16) && letter(8) ? 'w' : letter(16) ? 'r' : letter(8) ? 'g' : letter(0) ? 'b' : '.';
        }
        return seen;
    }

    support::Screen screen{100, 60};
};
