#pragma once
#include "Vocabulary.h"

namespace client::ui::dialogs::spinwin::anounce {

// The filters that make letters of a size look cast in gold, and the rims around them.
struct GoldLettering {
    using Filters = platform::drawing::FilterList;

    struct Rim {
        std::uint32_t light;
        std::uint32_t deep;
    };

    static constexpr std::uint32_t COLOR = 0xFFD24A;

    static Filters face(double size);
    static Filters outline(double size);
    static Filters outlined(double size);         // both
    static Filters rimmed(double size, Rim rim);  // a face in an enamel body
};

}  // namespace client::ui::dialogs::spinwin::anounce
