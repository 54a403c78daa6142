/*
 * Writes a JSON list of what is in sight to the file, anew every 300 ms. Each round takes a fresh
 * Sight, so nothing is carried over from the one before.
 */
#include "debug/Guide.h"

#include "base/Json.h"
#include "debug/Sight.h"
#include "main/Core.h"
#include "platform/window/NativeStage.h"

namespace debug {

namespace {

constexpr auto INTERVAL = 300ms;

}  // namespace

Guide::Guide(platform::files::Path file) : _file(std::move(file)) {
    _timer.every(INTERVAL, [this] { write(); });
}

void Guide::write() const {
    const Sight sight;
    Value things = Value::list();
    for (const Thing& thing : sight.things()) {
        // Leaves out what can't be seen, and what has neither an id nor a text to be known by.
        if (thing.seen.isEmpty() || (thing.ids.empty() && thing.text.empty())) continue;
        Value names = Value::list();
        for (const std::string& id : thing.ids) names.push(id);
        // Sight measures in units of the layout, so at a scale of 2 the point (100, 50) goes to
        // toWindow() as (200, 100).
        const Point place = Core::stage->toWindow(thing.middle() * Core::dpiScale);
        things.push(Value::object({{"names", names},
                                   {"text", base::text::join(sight.texts(&thing), " ")},
                                   {"x", std::round(place.x)},
                                   {"y", std::round(place.y)},
                                   {"clickable", sight.obstacle(thing).empty()}}));
    }
    platform::files::write(_file, base::json::write(things));
}

}  // namespace debug
