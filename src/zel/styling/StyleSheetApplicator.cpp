/*
 * Carries the properties of a style sheet into the setters of layout objects. For each element in
 * turn, the group itself and then the tree below it are searched for the id, and each property
 * name is looked up in one table. That table may hold several rows under a name, one for each kind
 * of object, and a row that doesn't fit the object does nothing. Effects follow once the
 * properties are set, and only for UIText. Giving ids to texts is a separate walk, which must run
 * before a sheet that relies on those ids.
 */
#include "zel/styling/StyleSheetApplicator.h"

#include <unordered_map>

#include "Log.h"
#include "base/Error.h"
#include "base/Number.h"
#include "base/Text.h"
#include "zel/font/FontItem.h"
#include "zel/font/IFontItemRepository.h"
#include "zel/layout/UIBinaryBitmapText.h"
#include "zel/layout/UIBitmapText.h"
#include "zel/layout/UIHBox.h"
#include "zel/layout/UILine.h"
#include "zel/layout/UIText.h"
#include "zel/layout/UIVBox.h"
#include "zel/layout/core/UIBox.h"
#include "zel/styling/StyleSheet.h"
#include "zel/styling/StylesheetElementFilterHelpers.h"

namespace zel::styling {

namespace {

using base::Value;
using layout::UIBinaryBitmapText;
using layout::UIBitmapText;
using layout::UIHBox;
using layout::UILine;
using layout::UIText;
using layout::UIVBox;
using layout::core::UIBox;
using layout::core::UIGroup;
using layout::core::UIObject;

// How a property reaches one kind of object.
using Setter = void (*)(UIObject& object, const Value& value, const font::IFontItemRepository& fonts);

// Wraps a setter for one class in a plain function pointer, so that setters of unrelated classes
// fit in one table. SET is a template argument because a lambda that captured it could not become
// such a pointer.
template <class T, auto SET>
constexpr Setter row() {
    return [](UIObject& object, const Value& value, const font::IFontItemRepository& fonts) {
        T* const target = dynamic_cast<T*>(&object);
        // Not an error: "color" has rows for four classes, and an object goes through all of them
        // to reach the one that fits.
        if (!target) return;
        // Decided at compile time: a setter that takes three arguments, as setFont does, is also
        // given the fonts.
        if constexpr (std::is_invocable_v<decltype(SET), T&, const Value&, const font::IFontItemRepository&>) {
            SET(*target, value, fonts);
        } else {
            SET(*target, value);
        }
    };
}

// "12, 4" as two numbers; a single one stands for both.
struct Pair {
    explicit Pair(const Value& value) {
        // Goes by way of text because a single value may already have been read as a number. A
        // scale of 2 turns back into one part and gives 2 and 2. Parts after the second are
        // ignored.
        const std::vector<std::string> parts = base::text::split(value.toText(), ",");
        first = base::number::fromText(parts.front());
        second = parts.size() > 1 ? base::number::fromText(parts[1]) : first;
    }
    double first;
    double second;
};

double number(const Value& value) {
    return value.toNumber();
}
// For colours and alignments, which the setters take as whole numbers. A double holds every 32-bit
// whole number exactly, so a colour such as 0xFFF4DC loses nothing on the way.
std::uint32_t whole(const Value& value) {
    return base::number::toUint32(value.toNumber());
}

void setFont(UIText& text, const Value& value, const font::IFontItemRepository& fonts) {
    // An unknown font id leaves the text with the font it has, and the element's other properties
    // are still applied.
    if (const auto font = fonts.getFontById(value.toText())) return text.setFont(*font);
    Log::debug(typeid(StyleSheetApplicator), "Cannot apply font style, font not found: " + value.toText());
}

void setFillMode(UIBox& box, const Value& value) {
    const std::vector<std::string> parts = base::text::split(value.toText(), ",");
    // A part that is missing counts as false, so a single "true" gives true and false, where Pair
    // would use its one number twice. The trim lets "true, true" have a blank after the comma.
    const auto isTrue = [&](std::size_t part) {
        return part < parts.size() && base::text::trim(parts[part]) == "true";
    };
    box.setFillMode(isTrue(0), isTrue(1));
}

// clang-format off
const std::unordered_multimap<std::string_view, Setter> ROWS = {
    {"ignoreSize",    row<UIObject, [](auto& o, auto& v) { o.setIgnoreSize(v.toBool(), v.toBool()); }>()},
    {"attachLeft",    row<UIObject, [](auto& o, auto& v) { o.attachLeft(number(v)); }>()},
    {"attachTop",     row<UIObject, [](auto& o, auto& v) { o.attachTop(number(v)); }>()},
    {"attachRight",   row<UIObject, [](auto& o, auto& v) { o.attachRight(number(v)); }>()},
    {"attachBottom",  row<UIObject, [](auto& o, auto& v) { o.attachBottom(number(v)); }>()},
    {"attachCenterH", row<UIObject, [](auto& o, auto& v) { o.attachCenterH(number(v)); }>()},
    {"attachCenterV", row<UIObject, [](auto& o, auto& v) { o.attachCenterV(number(v)); }>()},
    {"width",         row<UIObject, [](auto& o, auto& v) { o.setFixedWidth(number(v)); }>()},
    {"height",        row<UIObject, [](auto& o, auto& v) { o.setFixedHeight(number(v)); }>()},
    {"x",             row<UIObject, [](auto& o, auto& v) { o.setX(number(v)); }>()},
    {"y",             row<UIObject, [](auto& o, auto& v) { o.setY(number(v)); }>()},
    {"scale",         row<UIObject, [](auto& o, auto& v) { const Pair p(v); o.setScale(p.first, p.second); }>()},
    {"visible",       row<UIObject, [](auto& o, auto& v) { o.setVisible(v == Value(true) || v == Value(1)); }>()},
    {"alpha",         row<UIObject, [](auto& o, auto& v) { o.alpha(number(v)); }>()},
    {"setOffset",     row<UIObject, [](auto& o, auto& v) { const Pair p(v); o.setOffset(p.first, p.second); }>()},
    {"setFixedSize",  row<UIObject, [](auto& o, auto& v) { const Pair p(v); o.setFixedSize(p.first, p.second); }>()},

    {"color",              row<UIText, [](auto& t, auto& v) { t.setColor(whole(v)); }>()},
    {"fontSize",           row<UIText, [](auto& t, auto& v) { t.setFontSize(number(v)); }>()},
    {"setTextAlignH",      row<UIText, [](auto& t, auto& v) { t.setTextAlignH(whole(v)); }>()},
    {"font",               row<UIText, setFont>()},
    {"multiline",          row<UIText, [](auto& t, auto& v) { t.setMultiline(v.toBool(), v.toBool()); }>()},
    {"fitWidth",           row<UIText, [](auto& t, auto& v) { t.updateScaleXFitWidth(number(v)); }>()},
    {"lineWidth",          row<UIText, [](auto& t, auto& v) { t.setLineWidth(number(v)); }>()},
    {"leading",            row<UIText, [](auto& t, auto& v) { t.setLeading(number(v)); }>()},
    {"fitModeScaleXWidth", row<UIText, [](auto& t, auto& v) { t.setFitMode(UIText::SCALEX_FIT, number(v)); }>()},
    {"fitModeScale",       row<UIText, [](auto& t, auto& v) { t.setFitMode(UIText::SCALE_FIT, number(v)); }>()},
    {"text",               row<UIText, [](auto& t, auto& v) { t.setText(v.toText()); }>()},

    {"color",              row<UIBinaryBitmapText, [](auto& t, auto& v) { t.setColor(whole(v)); }>()},
    {"fontSize",           row<UIBinaryBitmapText, [](auto& t, auto& v) { t.setSize(number(v)); }>()},
    {"fitModeScaleXWidth", row<UIBinaryBitmapText,
                               [](auto& t, auto& v) { t.setFitMode(UIBinaryBitmapText::SCALEX_FIT, number(v)); }>()},
    {"gap",                row<UIBinaryBitmapText,
                               [](auto& t, auto& v) { t.setGap(base::number::toInt32(v.toNumber())); }>()},
    {"setTextAlignH",      row<UIBinaryBitmapText, [](auto& t, auto& v) { t.setAlignH(whole(v)); }>()},
    {"text",               row<UIBinaryBitmapText, [](auto& t, auto& v) { t.setText(v.toText()); }>()},

    {"color",              row<UIBitmapText, [](auto& t, auto& v) { t.setColor(whole(v)); }>()},
    {"fitModeScaleXWidth", row<UIBitmapText, [](auto& t, auto& v) { t.setFitMode(UIBitmapText::SCALEX_FIT, number(v)); }>()},
    {"fitModeScale",       row<UIBitmapText, [](auto& t, auto& v) { t.setFitMode(UIBitmapText::SCALE_FIT, number(v)); }>()},
    {"setTextAlignH",      row<UIBitmapText, [](auto& t, auto& v) { t.setAlignH(whole(v)); }>()},

    {"color",     row<UILine, [](auto& l, auto& v) { l.setColor(whole(v)); }>()},
    {"length",    row<UILine, [](auto& l, auto& v) { l.setLength(number(v)); }>()},
    {"angle",     row<UILine, [](auto& l, auto& v) { l.setAngle(number(v)); }>()},
    {"thickness", row<UILine, [](auto& l, auto& v) { l.setThickness(number(v)); }>()},

    {"gap",       row<UIVBox, [](auto& b, auto& v) { b.setGap(number(v)); }>()},
    {"gap",       row<UIHBox, [](auto& b, auto& v) { b.setGap(number(v)); }>()},
    {"fillMode",  row<UIBox, setFillMode>()},
    {"padTop",    row<UIGroup, [](auto& g, auto& v) { g.setPaddingT(number(v)); }>()},
    {"padBottom", row<UIGroup, [](auto& g, auto& v) { g.setPaddingB(number(v)); }>()},
    {"padLeft",   row<UIGroup, [](auto& g, auto& v) { g.setPaddingL(number(v)); }>()},
    {"padRight",  row<UIGroup, [](auto& g, auto& v) { g.setPaddingR(number(v)); }>()},
};
// clang-format on

UIObject* findBelow(UIGroup& group, const std::string& id) {
    // All direct children are compared before any of them is entered, so a direct child wins over
    // an object of the same id inside an earlier sibling.
    for (const auto& child : group.childList()) {
        if (child->id == id) return child.get();
    }
    // From here the search goes group by group, to the bottom of one before the next is entered.
    // With the groups A and B, a match three levels down in A is found before a direct child of B.
    for (const auto& child : group.childList()) {
        auto* const inner = dynamic_cast<UIGroup*>(child.get());
        if (UIObject* found = inner ? findBelow(*inner, id) : nullptr) return found;
    }
    return nullptr;
}

// A text's words as an id: "Collect & Send {number}" is "collect--send-{number}".
std::string idOf(const std::string& text) {
    // Capitals aren't listed because each character is lowered before it is looked up, so "OK" and
    // "ok" give the same id.
    constexpr std::string_view KEPT = "abcdefghijklmnopqrstuvwxyz0123456789[]{}_.:-";
    std::string id;
    for (std::size_t at = 0; at < text.size();) {
        const char32_t point = base::text::next(text, at);
        // Anything beyond ASCII is treated as a blank and so becomes a dash, one for each
        // character and not for each byte.
        const char kept = point < 0x80 ? static_cast<char>(base::text::lower(point)) : ' ';
        if (KEPT.find(kept) != KEPT.npos) {
            id += kept;
            continue;
        }
        id += '-';
        // One blank after a replaced character is swallowed with it. In "a & b" the first blank
        // gives a dash, then "&" gives another and takes the blank behind it, which makes "a--b".
        // The look ahead uses a copy of the position, so a character that isn't blank is still
        // read by the next round.
        std::size_t after = at;
        if (after < text.size() && base::text::isBlank(base::text::next(text, after))) at = after;
    }
    return id;
}

}  // namespace

// Elements are applied in document order. Where two share an id, both reach the same object, and
// the later one overrides the properties they have in common while the others of the earlier one
// stay.
void StyleSheetApplicator::applyToUIGroup(const StyleSheet& sheet, UIGroup& group) const {
    for (const StyleSheetElement& element : sheet.elements()) {
        // The group's own id is tested first, since findBelow looks only at what is inside it.
        UIObject* const object = group.id == element.id ? &group : findBelow(group, element.id);
        if (object) applyToUIObject(element, *object);
    }
}

void StyleSheetApplicator::applyToUIObject(const StyleSheetElement& element, UIObject& object) const {
    const auto apply = [&](std::string_view name, const Value& value) {
        // A name without rows gives an empty range, so the loop doesn't run and the property is
        // dropped without a log entry.
        const auto [first, last] = ROWS.equal_range(name);
        for (auto row = first; row != last; ++row) row->second(object, value, _fonts);
    };
    // A quad that is scaled works out its size and offset anew, so the row's own come after that.
    if (element.properties.has("scale")) apply("scale", element.properties["scale"]);
    for (const auto& [name, value] : element.properties.members()) {
        // Scale has been applied above. A second time here would come after some of the other
        // properties and undo that order.
        if (name != "scale") apply(name, value);
    }
    applyFilters(element, object);
}

void StyleSheetApplicator::applyFilters(const StyleSheetElement& element, UIObject& object) const {
    auto* const text = dynamic_cast<UIText*>(&object);
    // An element without filters leaves the effects of the text as they are. Removing them takes
    // an explicit "none".
    if (!text || element.filters.empty()) return;
    // Only a "none" that comes first clears the effects.
    if (element.filters.front().type == "none") return text->setFilter({});
    platform::drawing::FilterList built;
    for (const StyleSheetElementFilter& filter : element.filters) {
        try {
            // The text's effects are replaced only after the loop, so each filter starts from
            // those the text had before this element. Two glows in one element both start from the
            // same old glow, not from each other.
            built.push_back(StylesheetElementFilterHelpers::getBitmapFilter(filter, text->getTextFilters()));
        } catch (const base::Error& error) {
            // An unknown type costs only that one filter, and the rest are still built.
            Log::debug(this, error.what());
        }
    }
    // If no filter could be built, the old effects stay. Otherwise the text is handed just the new
    // list: one that had a shadow and is given only a glow is set to that glow alone.
    if (!built.empty()) text->setFilter(built);
}

// Must run before applyToUIGroup for the made ids to be found. A second run changes nothing, as
// the texts then have ids.
void StyleSheetApplicator::autoApplyTextStyleIDsToUIGroup(UIGroup& group) const {
    for (const auto& child : group.childList()) {
        if (auto* const inner = dynamic_cast<UIGroup*>(child.get())) autoApplyTextStyleIDsToUIGroup(*inner);
        const auto* const text = dynamic_cast<const UIText*>(child.get());
        if (!text) continue;
        // An id that is already there is kept, since code or a sheet may refer to it.
        if (!child->id.empty()) {
            Log::debug(this, "STYLING using hardcoded id : " + child->id);
        } else if (text->getText().empty()) {
            Log::debug(this, "STYLING unable to apply as text object is intialised empty with no hard coded id");
        } else {
            // Nothing makes the id unique: two texts with the same words share one, and a sheet
            // then reaches only the first that findBelow meets. The id also stays as it is when
            // the words change later.
            child->id = idOf(text->getText());
            Log::debug(this, "STYLING creating auto id : " + child->id);
        }
    }
}

}  // namespace zel::styling
