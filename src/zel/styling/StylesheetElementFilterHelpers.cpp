/*
 * Builds a text effect in layers: the default of its kind, replaced whole by an existing effect of
 * that kind, then overwritten field by field with what the sheet gives. One list of parameter
 * names serves both the reading of a sheet and the listing of defaults, so the two can't drift
 * apart.
 */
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

// Calls `call` with the name and the field of each parameter.
template <class F, class Call>
void eachParameter(F& filter, Call call) {
    // A filter type without a distance skips these three at compile time.
    if constexpr (requires { filter.distance; }) {
        call("distance", filter.distance);
        call("angle", filter.angle);
        call("hideObject", filter.hideObject);
    }
    call("color", filter.color);
    call("alpha", filter.alpha);
    call("blurX", filter.blurX);
    call("blurY", filter.blurY);
    call("strength", filter.strength);
    call("quality", filter.quality);
    call("inner", filter.inner);
    call("knockout", filter.knockout);
}

// The type of the field, not that of the value, picks the overload.
void read(const base::Value& value, double& field) {
    field = value.toNumber();
}
void read(const base::Value& value, bool& field) {
    field = value.toBool();
}
void read(const base::Value& value, int& field) {
    field = base::number::toInt32(value.toNumber());
}
void read(const base::Value& value, std::uint32_t& field) {
    field = base::number::toUint32(value.toNumber());
}

// Works on a copy, and a name that isn't given leaves its field alone. A sheet that sets only
// blurX to 2 on a new glow keeps the strength of 6; over an existing glow of strength 3 it keeps
// 3.
template <class F>
F readOver(F filter, const base::Value& given) {
    eachParameter(filter, [&](const char* name, auto& field) {
        if (given.has(name)) read(given[name], field);
    });
    return filter;
}

base::Error unknownType(const std::string& type) {
    return base::Error("Unknown filter type: " + type);
}

}  // namespace

platform::drawing::Filter StylesheetElementFilterHelpers::getBitmapFilter(
    const StyleSheetElementFilter& filter, const platform::drawing::FilterList& existing) {
    if (filter.type == "glow") return readOver(startFrom(existing, GLOW), filter.properties);
    if (filter.type == "dropShadow") return readOver(startFrom(existing, DROP_SHADOW), filter.properties);
    throw unknownType(filter.type);
}

base::Value StylesheetElementFilterHelpers::getDefaultsAsObject(const std::string& type) {
    base::Value defaults = base::Value::object();
    // The defaults are constants, so the fields arrive here as const and are only copied out.
    const auto note = [&](const char* name, const auto& field) { defaults.set(name, field); };
    if (type == "glow") {
        eachParameter(GLOW, note);
    } else if (type == "dropShadow") {
        eachParameter(DROP_SHADOW, note);
    } else {
        throw unknownType(type);
    }
    return defaults;
}

}  // namespace zel::styling
