/*
 * Takes a flat snapshot of the stage's tree and answers questions about it: which things bear a
 * name or text, what can be read, and what keeps a touch from a thing. The constructor walks the
 * tree with add(), which stores a node before those below it, so a thing and its descendants form
 * one unbroken run in _things, and holds() only compares positions. find() and texts() search this
 * list, while obstacle() also asks the live stage through receivers(). The snapshot doesn't follow
 * later changes, so take a new one when the stage may have moved on.
 */
#include "debug/Sight.h"

#include <fnmatch.h>

#include "base/ClassName.h"
#include "main/Core.h"
#include "platform/drawing/TextField.h"
#include "zel/gpustage/GpuStage.h"
#include "zel/gpustage/s2d/BinaryBitmapText2d.h"
#include "zel/gpustage/s2d/BitmapText2d.h"
#include "zel/gpustage/s2d/Native2d.h"

namespace debug {

namespace {

using platform::drawing::TextField;
using zel::gpustage::CoreDisplay;
using zel::gpustage::s2d::BinaryBitmapText2d;
using zel::gpustage::s2d::Native2d;

constexpr double FAINTEST_ALPHA = 0.02;

template <class T>
T* as(const std::shared_ptr<CoreDisplay>& node) {
    return dynamic_cast<T*>(node.get());
}

// The text field behind a node, whether a Text2d has it or a Native2d shows it; null for other
// nodes.
const TextField* fieldOf(const std::shared_ptr<CoreDisplay>& node) {
    if (const auto* text = as<Text2d>(node)) return &text->getTextField();
    const auto* native = as<Native2d>(node);
    return native ? dynamic_cast<const TextField*>(&native->getObject()) : nullptr;
}

std::string onOneLine(std::string_view text) {
    std::u32string line;
    // Relies on trim() to remove leading blanks, because line.back() below needs a line that isn't
    // empty. A run of blanks within the text becomes one space.
    for (const char32_t character : base::text::decode(base::text::trim(text))) {
        if (!base::text::isBlank(character)) {
            line += character;
        } else if (line.back() != ' ') {
            line += ' ';
        }
    }
    return base::text::encode(line);
}

std::string textIn(const std::shared_ptr<CoreDisplay>& node) {
    if (const TextField* field = fieldOf(node)) return onOneLine(field->text());
    if (const auto* text = as<BitmapText2d>(node)) return onOneLine(text->getText());
    if (const auto* text = as<BinaryBitmapText2d>(node)) return onOneLine(text->getText());
    return {};
}

std::vector<std::string> idsOf(const CoreDisplay& node) {
    std::vector<std::string> ids;
    // The node refers weakly to its button and layout object, and the casts aren't checked:
    // whoever sets these fields has to store a BaseButton and a UIObject. One that is gone is
    // skipped.
    if (const auto button = std::static_pointer_cast<BaseButton>(node.button.lock())) ids.push_back(button->styleID);
    if (const auto object = std::static_pointer_cast<UIObject>(node.layoutObject.lock())) {
        ids.insert(ids.end(), {object->id, object->getTag()});
    }
    ids.push_back(node.getId());
    // With the empty ones removed, an empty list means that the thing has no id at all, which
    // Guide and Thing::name() build on.
    std::erase(ids, "");
    return ids;
}

// Without what lies below it.
Rectangle ownArea(const std::shared_ptr<CoreDisplay>& node) {
    if (const auto* quad = as<Quad2d>(node)) return {0, 0, quad->getWidth(), quad->getHeight()};
    if (const auto* native = as<Native2d>(node)) {
        // A native object that belongs to the layout counts with the size it has there, any other
        // with its own bounds.
        const auto object = std::static_pointer_cast<UIObject>(node->layoutObject.lock());
        return object ? Rectangle{0, 0, object->getWidth(), object->getHeight()} : native->getObject().bounds();
    }
    const auto* container = as<Container2d>(node);
    return container ? container->getTouchBounds().value_or(Rectangle{}) : Rectangle{};
}

Rectangle transformed(const Rectangle& area, const base::geom::Matrix4& t) {
    // Takes the flat part of the 4x4 matrix: the two axes from m[0], m[1], m[4] and m[5], the
    // shift from m[12] and m[13].
    return base::geom::Matrix{t.m[0], t.m[1], t.m[4], t.m[5], t.m[12], t.m[13]}.transformBounds(area);
}

// For fnmatch(), with "*" as the only sign that is special.
std::string patternOf(std::string text) {
    // The backslash has to come first: a?b becomes a\?b, and a later pass for backslashes would
    // double the one just added.
    for (const std::string special : {"\\", "?", "["}) text = base::text::replaceAll(text, special, "\\" + special);
    return text;
}

bool matches(const std::string& pattern, const std::string& text) {
    // An empty text is refused beforehand, since the pattern * would match it.
    return !text.empty() && fnmatch(pattern.c_str(), text.c_str(), 0) == 0;
}

}  // namespace

Query Query::in(std::string id) const {
    Query narrowed = *this;
    narrowed.container = std::move(id);
    return narrowed;
}

// Gives, for example, "Play" number 1 in "shop"; the number is the index itself, which counts from
// 0.
std::string Query::toString() const {
    return '"' + name + '"' + (index ? " number " + std::to_string(*index) : "") +
           (container.empty() ? "" : " in \"" + container + '"');
}

const TextField* Thing::field() const {
    return fieldOf(node);
}

std::string Thing::name() const {
    return !text.empty() ? '"' + text + '"' : !ids.empty() ? ids.front() : "a " + base::shortClassName(typeid(*node));
}

Sight::Sight() : _screen{0, 0, Core::screenWidth, Core::screenHeight} {
    if (!Core::mainBase || !Core::gpuStage) return;
    for (const auto& node : Core::gpuStage->getRootContainer().getChildren()) add(node, {.clip = _screen});
}

// Answers what the node adds to the bounds of its container.
Rectangle Sight::add(const std::shared_ptr<CoreDisplay>& node, Surroundings around) {
    // Leaves out a hidden node with all that lies below it. A nearly transparent one goes too,
    // unless it can take touches, since it then still matters to a click.
    if (!node->getVisible() || (node->getColor() && node->getColor()->a < FAINTEST_ALPHA && !node->canTouch())) {
        return {};
    }
    // `around` is a copy, so what is changed here reaches the nodes below but not the siblings.
    around.transform.prepend(node->getTransform());
    // Nodes below a button carry it as theirs, unless a nearer one replaces it.
    if (const auto button = node->button.lock()) around.button = std::static_pointer_cast<BaseButton>(button);
    // Kept as an index, because adding the children can move the elements of _things and would
    // leave a reference dangling.
    const std::size_t index = _things.size();
    _things.push_back(
        {.node = node, .ids = idsOf(*node), .text = textIn(node), .button = around.button, .scrolls = around.scrolls});

    Rectangle bounds = transformed(ownArea(node), around.transform);
    if (const auto* container = as<Container2d>(node)) {
        const auto& scissor = container->getScissorRectangle();
        // Nested scissors narrow each other, as each is intersected with the clip that came from
        // above.
        if (scissor) around.clip = around.clip.intersection(transformed(*scissor, around.transform));
        // A container that takes touches but lets them through is counted among those that scroll.
        const bool takesSwipes = container->canTouch() && !container->canBlockTouch();
        around.scrolls = around.scrolls || scissor || container->hasMask() || takesSwipes;
        for (const auto& child : container->getChildren()) bounds = bounds.united(add(child, around));
        // Content beyond the scissor must not widen the containers further up.
        if (scissor) bounds = bounds.intersection(transformed(*scissor, around.transform));
    }
    Thing& thing = _things[index];
    thing.end = _things.size();
    thing.bounds = bounds;
    // `bounds` may reach beyond the visible part, `seen` may not: with a clip from 0 to 100, a
    // node from 80 to 120 is seen from 80 to 100.
    thing.seen = bounds.intersection(around.clip);
    return bounds;
}

std::vector<const Thing*> Sight::find(const Query& query) const {
    const auto plain = [](const std::string& text) { return base::text::toLower(onOneLine(text)); };
    // Ids are compared as written, texts in lower case and on one line, against both the name
    // itself and its translation.
    const std::string id = patternOf(query.name);
    const std::string english = patternOf(plain(query.name));
    // An empty snapshot may mean that the game isn't up yet, so the translations are left alone
    // then.
    const std::string translated = _things.empty() ? english : patternOf(plain(Core::localString->load(query.name)));
    // A container is found by the same rules as the thing, so it may be given by an id or a text.
    // If several match, lying in one of them is enough.
    const auto containers = query.container.empty() ? std::vector<const Thing*>() : find(query.container);

    std::vector<const Thing*> found;
    for (const Thing& thing : _things) {
        if (thing.seen.isEmpty()) continue;
        const std::string text = base::text::toLower(thing.text);
        const bool isNamed = matches(english, text) || matches(translated, text) ||
                             std::ranges::any_of(thing.ids, [&](const auto& own) { return matches(id, own); });
        if (!isNamed) continue;
        const auto holdsIt = [&](const Thing* outer) { return holds(*outer, thing); };
        // A button and its label may both match. They share the button, so after the first the
        // others that follow directly are passed over, and the button counts once.
        const bool isCounted = thing.button && !found.empty() && found.back()->button == thing.button;
        if (!isCounted && (query.container.empty() || std::ranges::any_of(containers, holdsIt))) {
            found.push_back(&thing);
        }
    }
    // Without a number the last in the tree comes first, the one that obstacle() takes to lie
    // above the earlier ones. With a number the count follows the tree from 0, and one past the
    // end finds nothing.
    if (!query.index) return {found.rbegin(), found.rend()};
    const auto index = static_cast<std::size_t>(*query.index);
    return index < found.size() ? std::vector{found[index]} : std::vector<const Thing*>();
}

std::vector<std::string> Sight::texts(const Thing* within) const {
    std::vector<std::string> all;
    for (const Thing& thing : _things) {
        if (!thing.text.empty() && !thing.seen.isEmpty() && (!within || holds(*within, thing))) {
            all.push_back(thing.text);
        }
    }
    return all;
}

const Thing* Sight::thingOf(const CoreDisplay* node) const {
    const auto at = std::ranges::find(_things, node, [](const Thing& thing) { return thing.node.get(); });
    return at == _things.end() ? nullptr : &*at;
}

bool Sight::holds(const Thing& outer, const Thing& inner) const {
    // With `outer` at position 4 and an `end` of 9 it holds 4 to 8, itself included. Addresses are
    // compared, so both have to be elements of _things, not copies.
    return &outer <= &inner && &inner < _things.data() + outer.end;
}

// The nodes that the stage would tell of a touch; the last may be one that blocks it.
std::vector<const CoreDisplay*> Sight::receivers(Point place) const {
    zel::gpustage::HitTestProcess process(place.x * Core::dpiScale, place.y * Core::dpiScale);
    Core::gpuStage->getRootContainer().hitTest(process, false);
    std::vector<const CoreDisplay*> told;
    for (const auto& hit : process.getHitDataList()) {
        if (!hit.display->canTouch()) continue;
        told.push_back(hit.display.get());
        if (hit.display->canBlockTouch()) break;
    }
    return told;
}

// Empty if a touch on the middle of the thing arrives, otherwise the reason in words. The
// receivers are gone through in the order in which the stage tells them, and the first that covers
// or is disabled decides.
std::string Sight::obstacle(const Thing& thing) const {
    const auto isNative = [&](const Thing& part) { return holds(thing, part) && as<Native2d>(part.node); };
    if (!thing.button && std::ranges::any_of(_things, isNative)) return {};  // it lies above the whole tree
    if (thing.button && !thing.button->isActive()) return "it is disabled";

    const auto told = receivers(thing.middle());
    // Once the button's own hit display is told, it doesn't matter who else is.
    if (thing.button && std::ranges::count(told, thing.button->getHitDisplay().get()) > 0) return {};
    // Turns true when a relative hears the touch, or something beneath that is seen narrower than
    // nine tenths of the screen: on a width of 1000, 800 counts and 950 doesn't.
    bool isHeard = false;
    for (const CoreDisplay* node : told) {
        const Thing* other = thingOf(node);
        if (!other) continue;
        const bool isKin = holds(*other, thing) || holds(thing, *other);
        // The tree's order stands for depth: an earlier thing that isn't a relative lies beneath.
        const bool isBeneath = !isKin && other < &thing;
        // A blocking relative covers only a button, whose hit display wasn't reached; for a plain
        // thing it is a part or a container that hears the touch.
        if (node->canBlockTouch() && !isBeneath && (thing.button || !isKin)) return "it is covered by " + other->name();
        if (other->button && !other->button->isActive()) return "it is disabled";
        // A label may lie on its button without being a part of it. The shade of a dialog is no button.
        isHeard = isHeard || isKin || (isBeneath && other->seen.width < _screen.width * 0.9);
    }
    // A button gets here only if its hit display wasn't told, so what others heard doesn't help
    // it.
    return isHeard && !thing.button ? "" : "it takes no touches";
}

}  // namespace debug
