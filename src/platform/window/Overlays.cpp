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

TextEditor* editorOf(const DisplayObject& object) {
    const auto* field = dynamic_cast<const TextField*>(&object);
    return field ? field->editor() : nullptr;
}

// The frontmost object below `point` that takes pointers. `point` is in the parent's coordinates.
std::shared_ptr<DisplayObject> findTaker(const std::shared_ptr<DisplayObject>& object, const base::geom::Point& point) {
    if (!object->visible) return nullptr;
    const base::geom::Point local = object->matrix().inverted().transform(point);
    if (const auto* container = dynamic_cast<const drawing::DisplayContainer*>(object.get())) {
        for (std::size_t i = container->numChildren(); i-- > 0;) {
            if (auto taker = findTaker(container->childAt(i), local)) return taker;
        }
    }
    const bool takes = object->signalPointer.getListenerCount() > 0 || editorOf(*object);
    return takes && object->bounds().contains(local) ? object : nullptr;
}

base::geom::Point toLocal(const DisplayObject& object, const base::geom::Point& stagePoint) {
    const base::geom::Point above = object.parent() ? toLocal(*object.parent(), stagePoint) : stagePoint;
    return object.matrix().inverted().transform(above);
}

}  // namespace

Overlays::~Overlays() = default;

void Overlays::add(Object object) {
    remove(*object);
    _objects.push_back(std::move(object));
}

void Overlays::remove(const DisplayObject& object) {
    std::erase_if(_objects, [&](const Object& held) { return held.get() == &object; });
    if (_focused.lock().get() == &object) focus(nullptr);
}

bool Overlays::has(const DisplayObject& object) const {
    return std::any_of(_objects.begin(), _objects.end(), [&](const Object& held) { return held.get() == &object; });
}

void Overlays::focus(std::shared_ptr<TextField> field) {
    const auto former = _focused.lock();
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

bool Overlays::pointer(const PointerEvent& event) {
    Object taker;
    if (event.kind == PointerEvent::DOWN) {
        for (auto object = _objects.rbegin(); object != _objects.rend() && !taker; ++object) {
            taker = findTaker(*object, event.position);
        }
        focus(taker && editorOf(*taker) ? std::static_pointer_cast<TextField>(taker) : nullptr);
        if (taker) _taken[event.id] = taker;
    } else {
        const auto at = _taken.find(event.id);
        if (at == _taken.end()) return false;
        taker = at->second.lock();
        if (event.kind != PointerEvent::MOVE) _taken.erase(at);
        if (!taker) return true;
    }
    if (!taker) return false;
    const base::geom::Point local = toLocal(*taker, event.position);
    if (TextEditor* editor = editorOf(*taker)) {
        const bool moves = event.kind == PointerEvent::MOVE;
        if (moves || event.kind == PointerEvent::DOWN) editor->pressAt(local, moves);
    }
    taker->signalPointer.dispatch({event.kind, local, event.id});
    return true;
}

bool Overlays::key(const KeyEvent& event) {
    const auto field = _focused.lock();
    if (!field) {
        const auto taker = std::find_if(_objects.rbegin(), _objects.rend(), [](const Object& object) {
            return object->visible && object->signalKey.getListenerCount() > 0;
        });
        if (taker == _objects.rend()) return false;
        const Object held = *taker;  // it may leave in its own call
        held->signalKey.dispatch(event);
        return true;
    }
    TextEditor& editor = *field->editor();
    if (event.key == "Back") {
        if (event.down) focus(nullptr);
        return true;
    }
    if (!event.down) return true;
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
                    int surfaceHeight) const {
    for (const Object& object : _objects) {
        if (!object->visible) continue;
        base::geom::Matrix place = object->matrix();
        place.scale(zoom, zoom);
        place.translate(picture.x, picture.y);
        const base::geom::Rectangle covered = place.transformBounds(object->bounds());
        const base::geom::Rectangle pixels =
            base::geom::Rectangle::between(std::floor(covered.left()) - 1, std::floor(covered.top()) - 1,
                                           std::ceil(covered.right()) + 1, std::ceil(covered.bottom()) + 1)
                .intersection({0, 0, double(surfaceWidth), double(surfaceHeight)});
        if (pixels.isEmpty()) continue;
        drawing::Bitmap drawn(static_cast<int>(pixels.width), static_cast<int>(pixels.height));
        place.translate(-pixels.x, -pixels.y);
        drawn.draw(*object, {.matrix = place});
        const auto texture = context.createTexture(drawn.width(), drawn.height(), gpu::TextureFormat::BGRA, false);
        texture->upload(drawn.pixels(), 0, drawn.height());
        context.drawOver(*texture, pixels, surfaceWidth, surfaceHeight);
    }
}

}  // namespace platform::window
