/*
 * Holds native display objects above the GPU's picture, from back to front, gives them input and
 * paints them into textures. A pointer belongs to the object its DOWN hits until it ends, wherever
 * it moves. Keys go to the focused text field, or else to the frontmost visible layer that listens
 * for them. draw() repaints a layer when the numbers that describe its look differ from those kept
 * with its texture. With a new GPU context, dropTextures() must come before the next draw().
 */
#include "platform/window/Overlays.h"

#include <SDL2/SDL.h>

#include <algorithm>
#include <cmath>
#include <unordered_map>

#include "platform/drawing/Bitmap.h"
#include "platform/drawing/DisplayContainer.h"
#include "platform/drawing/TextEditor.h"
#include "platform/drawing/TextField.h"
#include "platform/gpu/GlContext.h"

namespace platform::window {

namespace {

using drawing::DisplayObject;
using drawing::TextEditor;
using drawing::TextField;

// Null also for a field without an editor. Whatever passes this test is a TextField, which the
// casts below rely on, and has the editor that focus() needs.
TextEditor* editorOf(const DisplayObject& object) {
    const auto* field = dynamic_cast<const TextField*>(&object);
    return field ? field->editor() : nullptr;
}

// The frontmost object below `point` that takes pointers. `point` is in the parent's coordinates.
std::shared_ptr<DisplayObject> findTaker(const std::shared_ptr<DisplayObject>& object, const base::geom::Point& point) {
    if (!object->visible) return nullptr;
    const base::geom::Point local = object->matrix().inverted().transform(point);
    if (const auto* container = dynamic_cast<const drawing::DisplayContainer*>(object.get())) {
        // Children come before the object itself and the last one first, as it lies in front. They
        // are tried even outside the container's own bounds.
        for (std::size_t i = container->numChildren(); i-- > 0;) {
            if (auto taker = findTaker(container->childAt(i), local)) return taker;
        }
    }
    const bool takes = object->signalPointer.getListenerCount() > 0 || editorOf(*object);
    return takes && object->bounds().contains(local) ? object : nullptr;
}

base::geom::Point toLocal(const DisplayObject& object, const base::geom::Point& stagePoint) {
    // From the outermost parent inwards: with a parent at x = 100 and the object at 20 in it,
    // stage x 150 becomes 50, then 30.
    const base::geom::Point above = object.parent() ? toLocal(*object.parent(), stagePoint) : stagePoint;
    return object.matrix().inverted().transform(above);
}

// Adds what an object looks like, as numbers to compare. False if that can't be told.
bool describe(const DisplayObject& object, std::vector<double>& look) {
    const drawing::ColorTransform& c = object.colorTransform;
    for (const double part : {object.x, object.y, object.scaleX, object.scaleY, object.rotation,
                              object.visible ? object.alpha : 0, c.redMultiplier, c.greenMultiplier, c.blueMultiplier,
                              c.alphaMultiplier, c.redOffset, c.greenOffset, c.blueOffset, c.alphaOffset}) {
        look.push_back(part);
    }
    // What these add shows in no number here, so such an object is painted anew in each draw()
    // that shows it.
    if (!object.filters.empty() || object.mask() || object.isMask()) return false;
    if (const auto* container = dynamic_cast<const drawing::DisplayContainer*>(&object)) {
        look.push_back(static_cast<double>(container->numChildren()));
        for (std::size_t i = 0; i < container->numChildren(); ++i) {
            if (!describe(*container->childAt(i), look)) return false;
        }
        return true;
    }
    look.push_back(static_cast<double>(object.painting()));
    // A painting of 0 stands for a look that can't be told.
    return object.painting() != 0;
}

}  // namespace

Overlays::~Overlays() = default;

void Overlays::add(Object object) {
    // An object added again moves to the front, with a new texture, and loses the focus if it had
    // it.
    remove(*object);
    _layers.push_back({std::move(object)});
}

void Overlays::remove(const DisplayObject& object) {
    std::erase_if(_layers, [&](const Layer& layer) { return layer.object.get() == &object; });
    // The object may be gone with its layer; here it serves only as an address.
    if (_focused.lock().get() == &object) focus(nullptr);
}

bool Overlays::has(const DisplayObject& object) const {
    return std::any_of(_layers.begin(), _layers.end(),
                       [&](const Layer& layer) { return layer.object.get() == &object; });
}

void Overlays::focus(std::shared_ptr<TextField> field) {
    const auto former = _focused.lock();
    // Without a change the keyboard is left alone. From one field to another it stays up, as text
    // input is stopped for null alone.
    if (former == field) return;
    _focused = field;
    if (former) former->editor()->setFocus(false);
    if (field) {
        SDL_StartTextInput();  // also brings up a phone's keyboard
        field->editor()->setFocus(true);
    } else {
        SDL_StopTextInput();
    }
}

// Around, in the order in which they have come.
void Overlays::focusNext(bool backwards) {
    // Fields inside containers are not found: only the layers themselves are looked at.
    std::vector<Object> fields;
    for (const Layer& layer : _layers) {
        if (layer.object->visible && editorOf(*layer.object)) fields.push_back(layer.object);
    }
    if (backwards) std::ranges::reverse(fields);
    const auto at = std::ranges::find(fields, _focused.lock());
    if (at == fields.end()) return;
    focus(std::static_pointer_cast<TextField>(at + 1 == fields.end() ? fields.front() : at[1]));
}

bool Overlays::pointer(const PointerEvent& event) {
    Object taker;
    if (event.kind == PointerEvent::DOWN) {
        for (auto layer = _layers.rbegin(); layer != _layers.rend() && !taker; ++layer) {
            taker = findTaker(layer->object, event.position);
        }
        // A press on anything but a field with an editor takes the focus away.
        focus(taker && editorOf(*taker) ? std::static_pointer_cast<TextField>(taker) : nullptr);
        if (taker) _taken[event.id] = taker;
    } else {
        const auto at = _taken.find(event.id);
        // Its DOWN hit nothing here, so the rest of the touch belongs to the stage too.
        if (at == _taken.end()) return false;
        taker = at->second.lock();
        if (event.kind != PointerEvent::MOVE) _taken.erase(at);
        // The object has died during the touch; the rest is swallowed, or the stage would get the
        // end of a press whose start it was not given.
        if (!taker) return true;
    }
    if (!taker) return false;
    const base::geom::Point local = toLocal(*taker, event.position);
    if (TextEditor* editor = editorOf(*taker)) {
        const bool moves = event.kind == PointerEvent::MOVE;
        if (moves || event.kind == PointerEvent::DOWN) editor->pressAt(local, moves);
    }
    taker->signalPointer.dispatch({event.kind, local, event.id, event.lateness});
    return true;
}

bool Overlays::key(const KeyEvent& event) {
    const auto field = _focused.lock();
    if (!field) {
        const auto taker = std::find_if(_layers.rbegin(), _layers.rend(), [](const Layer& layer) {
            return layer.object->visible && layer.object->signalKey.getListenerCount() > 0;
        });
        if (taker == _layers.rend()) return false;
        const Object held = taker->object;  // it may leave in its own call
        held->signalKey.dispatch(event);
        return true;
    }
    // While a field has the focus, keys count as taken even if nothing uses them, so the game does
    // not react to typing. The letters themselves arrive through text().
    TextEditor& editor = *field->editor();
    if (event.key == "Back") {
        if (event.down) focus(nullptr);
        return true;
    }
    if (!event.down) return true;
    if (event.key == "Tab") {
        focusNext(event.shift);
        return true;
    }
    using Key = TextEditor::Key;
    static const std::unordered_map<std::string, Key> KEYS = {
        {"Left", Key::LEFT},    {"Right", Key::RIGHT},         {"Up", Key::UP},
        {"Down", Key::DOWN},    {"Home", Key::HOME},           {"End", Key::END},
        {"Return", Key::ENTER}, {"Backspace", Key::BACKSPACE}, {"Delete", Key::DELETE}};
    if (const auto at = KEYS.find(event.key); at != KEYS.end()) {
        editor.press(at->second, event.shift, event.control);
    } else if (event.control && event.key == "A") {
        editor.selectAll();
    } else if (event.control && (event.key == "C" || event.key == "X")) {
        SDL_SetClipboardText(editor.selectedText().c_str());
        if (event.key == "X") editor.press(Key::DELETE);
    } else if (event.control && event.key == "V") {
        char* const pasted = SDL_GetClipboardText();
        if (pasted) editor.type(pasted);
        SDL_free(pasted);
    }
    return true;
}

bool Overlays::text(const std::string& typed) {
    const auto field = _focused.lock();
    if (field) field->editor()->type(typed);
    return field != nullptr;
}

void Overlays::draw(gpu::GlContext& context, const base::geom::Rectangle& picture, double zoom, int surfaceWidth,
                    int surfaceHeight) {
    for (Layer& layer : _layers) {
        DisplayObject& object = *layer.object;
        if (!object.visible) continue;
        base::geom::Matrix place = object.matrix();
        place.scale(zoom, zoom);
        place.translate(picture.x, picture.y);
        const base::geom::Rectangle covered = place.transformBounds(object.bounds());
        // Whole pixels with one to spare on each side for soft edges, cut to the surface: 10.4 to
        // 50.2 becomes 9 to 52, a texture 43 wide.
        const base::geom::Rectangle pixels =
            base::geom::Rectangle::between(std::floor(covered.left()) - 1, std::floor(covered.top()) - 1,
                                           std::ceil(covered.right()) + 1, std::ceil(covered.bottom()) + 1)
                .intersection({0, 0, double(surfaceWidth), double(surfaceHeight)});
        if (pixels.isEmpty()) continue;

        _look.assign({place.tx, place.ty, zoom, pixels.x, pixels.y, pixels.width, pixels.height});
        // describe() has to be first: it completes _look for the comparison, and its false forces
        // a repaint.
        if (!describe(object, _look) || !layer.texture || _look != layer.look) {
            drawing::Bitmap drawn(static_cast<int>(pixels.width), static_cast<int>(pixels.height));
            // Moves the object's corner into the bitmap: with the 9 above, 10.4 falls on 1.4.
            place.translate(-pixels.x, -pixels.y);
            drawn.draw(object, {.matrix = place});
            layer.texture = context.createTexture(drawn.width(), drawn.height(), gpu::TextureFormat::BGRA, false);
            layer.texture->upload(drawn.pixels(), 0, drawn.height());
            // Both vectors keep their memory; _look is filled afresh for the next layer.
            std::swap(layer.look, _look);
        }
        context.drawOver(*layer.texture, pixels, surfaceWidth, surfaceHeight);
    }
}

void Overlays::dropTextures() {
    // The look stays, but draw() repaints where a texture is missing.
    for (Layer& layer : _layers) layer.texture.reset();
}

}  // namespace platform::window
