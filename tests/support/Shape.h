#pragma once
#include <gtest/gtest.h>

#include <string>

namespace support {

// A screen, in pixels.
struct Shape {
    const char* name;
    int width;
    int height;

    friend void PrintTo(const Shape& shape, std::ostream* out) { *out << shape.name; }
};

inline constexpr Shape TELEVISION{"16_9", 1280, 720};
inline constexpr Shape TABLET{"4_3", 960, 720};
inline constexpr Shape LONG_PHONE{"20_9", 1600, 720};

// INSTANTIATE_TEST_SUITE_P(Shapes, ShopTest, support::SHAPES, support::shapeName);
inline const auto SHAPES = testing::Values(TELEVISION, TABLET, LONG_PHONE);
inline std::string shapeName(const testing::TestParamInfo<Shape>& shape) {
    return std::string("Shape") + shape.param.name;
}

// A screen, and the language on it.
struct Edition {
    Shape shape;
    const char* language;

    friend void PrintTo(const Edition& edition, std::ostream* out) {
        *out << edition.shape.name << "_" << edition.language;
    }
};

// For what needs no look at all shapes in both languages.
inline const auto EDITIONS =
    testing::Values(Edition{TELEVISION, "en_US"}, Edition{TABLET, "fr_FR"}, Edition{LONG_PHONE, "en_US"});
inline std::string editionName(const testing::TestParamInfo<Edition>& edition) {
    return std::string("Shape") + edition.param.shape.name;
}

}  // namespace support
