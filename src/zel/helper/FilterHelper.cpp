/*
 * Scales, restores and clears the filters on a tree of display objects, and writes filters out as
 * constructor calls. The tree work goes through forFiltered(), which hands over just the objects
 * that have filters. scaleFilters() saves each list before changing it, and restoreFilters() puts
 * the saved lists back. The text comes from ToCode, which picks the parameters of each kind and
 * leaves their form to the code() overloads.
 */
#include "zel/helper/FilterHelper.h"

#include "base/Error.h"
#include "base/Number.h"
#include "base/Text.h"
#include "platform/drawing/DisplayContainer.h"

namespace zel::helper {
namespace {

using namespace platform::drawing;

// Visits an object before its children, to any depth. What isn't a container gives a null pointer,
// which ends the loop before its first step.
template <class F>
void forFiltered(DisplayObject& display, const F& visit) {
    if (!display.filters.empty()) visit(display);
    const auto* container = dynamic_cast<const DisplayContainer*>(&display);
    for (std::size_t i = 0; container && i < container->numChildren(); ++i) forFiltered(*container->childAt(i), visit);
}

// A type of its own lets overload resolution write colours in hexadecimal and other numbers in
// decimal.
struct Color {
    std::uint32_t value;
};

std::string code(Color color) {
    return "0x" + base::number::toRadix(color.value, 16);
}
std::string code(bool flag) {
    return flag ? "true" : "false";
}
std::string code(int number) {
    return base::number::toText(std::int64_t(number));
}
std::string code(double number) {
    return base::number::toText(number);
}
std::string code(const std::string& text) {
    return '"' + text + '"';
}
// Stays below the overloads for plain types: inside a template, code() for a double or an int
// finds only those declared before it.
template <class T>
std::string code(const std::vector<T>& list) {
    std::vector<std::string> items;
    for (const T& item : list) items.push_back(code(item));
    return "[" + base::text::join(items, ", ") + "]";
}

// The parameters appear in the order given, so each call in ToCode must keep the order of the
// constructor it spells out.
template <class... Parameters>
std::string construct(const std::string& kind, const Parameters&... parameters) {
    return "new " + kind + "(" + base::text::join({code(parameters)...}, ", ") + ")";
}

struct ToCode {
    std::string operator()(const GlowFilter& f) const {
        return construct("GlowFilter", Color{f.color}, f.alpha, f.blurX, f.blurY, f.strength, f.quality, f.inner,
                         f.knockout);
    }
    std::string operator()(const BlurFilter& f) const { return construct("BlurFilter", f.blurX, f.blurY, f.quality); }
    std::string operator()(const DropShadowFilter& f) const {
        return construct("DropShadowFilter", f.distance, f.angle, Color{f.color}, f.alpha, f.blurX, f.blurY, f.strength,
                         f.quality, f.inner, f.knockout, f.hideObject);
    }
    std::string operator()(const BevelFilter& f) const {
        return construct("BevelFilter", f.distance, f.angle, Color{f.highlightColor}, f.highlightAlpha,
                         Color{f.shadowColor}, f.shadowAlpha, f.blurX, f.blurY, f.strength, f.quality, f.type,
                         f.knockout);
    }
    std::string operator()(const GradientBevelFilter& f) const {
        std::vector<Color> colors;
        // Wrapped one by one, so that the list comes out in hexadecimal too.
        for (const std::uint32_t color : f.colors) colors.push_back({color});
        return construct("GradientBevelFilter", f.distance, f.angle, colors, f.alphas, f.ratios, f.blurX, f.blurY,
                         f.strength, f.quality, f.type, f.knockout);
    }
    std::string operator()(const GradientGlowFilter&) const { throw base::Error("Filter not implemented"); }
    std::string operator()(const ColorMatrixFilter&) const { throw base::Error("Filter not implemented"); }
};

}  // namespace

Filter FilterHelper::createScaledFilter(Filter filter, double scale) {
    std::visit(
        [scale](auto& kind) {
            // Decided for each kind at compile time: a kind without these fields comes back
            // unchanged. At scale 0.5 a blur of 4 becomes 2 and a distance of 10 becomes 5, while
            // angle and strength stay.
            if constexpr (requires { kind.blurX; }) {
                kind.blurX *= scale;
                kind.blurY *= scale;
            }
            if constexpr (requires { kind.distance; }) kind.distance *= scale;
        },
        filter);
    return filter;
}

FilterHelper::RestoreData FilterHelper::scaleFilters(DisplayObject& display, double scale, RestoreData restoreData) {
    forFiltered(display, [&](DisplayObject& object) {
        // The copy must be taken before the loop below overwrites the filters. The record holds a
        // plain pointer, so the object has to live until restoreFilters() is done.
        restoreData.push_back({&object, object.filters});
        for (Filter& filter : object.filters) filter = createScaledFilter(std::move(filter), scale);
    });
    return restoreData;
}

void FilterHelper::restoreFilters(const RestoreData& restoreData) {
    // Objects that had no filters have no record and are left alone.
    for (const Record& record : restoreData) record.display->filters = record.filters;
}

void FilterHelper::removeFilters(DisplayObject& display) {
    forFiltered(display, [](DisplayObject& object) { object.filters.clear(); });
}

std::vector<std::string> FilterHelper::filtersToCode(const FilterList& filterList) {
    std::vector<std::string> texts;
    for (const Filter& filter : filterList) texts.push_back(std::visit(ToCode{}, filter));
    return texts;
}

}  // namespace zel::helper
