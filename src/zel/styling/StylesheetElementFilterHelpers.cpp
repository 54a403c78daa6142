#include "zel/styling/StylesheetElementFilterHelpers.h"

#include "base/Error.h"
#include "base/Number.h"

namespace zel::styling {

namespace {

using platform::drawing::DropShadowFilter;
using platform::drawing::GlowFilter;

constexpr GlowFilter GLOW{.color = 0xFFFFFF, .strength = 6};
constexpr DropShadowFilter DROP_SHADOW{};

// The last filter of that kind, or the default.
template <class F>
F startFrom(const platform::drawing::FilterList& existing, F filter) {
    for (const platform::drawing::Filter& held : existing) {
        if (const F* same = std::get_if<F>(&held)) filter = *same;
    }
    return filter;
}

struct Parameters {
    const base::Value& given;

    void read(const char* name, double& field) const {
        if (given.has(name)) field = given[name].toNumber();
    }
    void read(const char* name, bool& field) const {
        if (given.has(name)) field = given[name].toBool();
    }
    void read(const char* name, int& field) const {
        if (given.has(name)) field = base::number::toInt32(given[name].toNumber());
    }
    void read(const char* name, std::uint32_t& field) const {
        if (given.has(name)) field = base::number::toUint32(given[name].toNumber());
    }
    // What both kinds have.
    template <class F>
    F readCommon(F filter) const {
        read("color", filter.color);
        read("alpha", filter.alpha);
        read("blurX", filter.blurX);
        read("blurY", filter.blurY);
        read("strength", filter.strength);
        read("quality", filter.quality);
        read("inner", filter.inner);
        read("knockout", filter.knockout);
        return filter;
    }
};

}  // namespace

platform::drawing::Filter StylesheetElementFilterHelpers::getBitmapFilter(
    const StyleSheetElementFilter& filter, const platform::drawing::FilterList& existing) {
    const Parameters parameters{filter.properties};
    if (filter.type == "glow") return parameters.readCommon(startFrom(existing, GLOW));
    if (filter.type != "dropShadow") throw base::Error("Unknown filter type: " + filter.type);
    DropShadowFilter shadow = parameters.readCommon(startFrom(existing, DROP_SHADOW));
    parameters.read("distance", shadow.distance);
    parameters.read("angle", shadow.angle);
    parameters.read("hideObject", shadow.hideObject);
    return shadow;
}

}  // namespace zel::styling
