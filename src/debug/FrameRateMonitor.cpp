/*
 * Counts frames and, once at least a second has passed, shows the rate together with the memory in
 * use and begins a new count. Until the first count is complete a dash stands for the rate.
 */
#include "debug/FrameRateMonitor.h"

#include "platform/Clock.h"
#include "platform/Device.h"
#include "platform/Loop.h"
#include "platform/drawing/Shape.h"
#include "zel/debug/view/Look.h"

namespace debug {

namespace look = zel::debug::view::look;

namespace {

constexpr Rectangle PLATE{2, 0, 76, 18};
constexpr auto PERIOD = 1s;
constexpr std::uint64_t MEGABYTE = 1 << 20;

}  // namespace

void FrameRateMonitor::setUp() {
    const auto plate = create<platform::drawing::Shape>();
    look::drawBox(*plate, PLATE, look::VELVET, 0.85);
    addChild(plate);
    addChild(_text = look::makeText(look::GREEN));
    show("-");
    _since = platform::Clock::now();
    _counting = platform::Loop::onFrame([this] { frameH(); });
}

void FrameRateMonitor::frameH() {
    ++_frames;
    const Milliseconds passed = platform::Clock::now() - _since;
    if (passed < PERIOD) return;
    // The count is scaled by the time that really passed, not by PERIOD, as a frame seldom ends
    // exactly on the second. exchange() resets it in the same step.
    show(base::number::toFixed(std::exchange(_frames, 0) * (1s / passed), 1));
    // _since becomes the time read above, so no time is lost between two counts.
    _since += passed;
}

void FrameRateMonitor::show(const std::string& frameRate) {
    // The point is the middle of the plate: x is 2 + 76 / 2 = 40, y is 18 / 2 = 9.
    look::setText(*_text, frameRate + " fps  " + std::to_string(platform::Device::memoryInUse() / MEGABYTE) + " MB",
                  {PLATE.x + PLATE.width / 2, PLATE.height / 2}, PLATE.width);
}

}  // namespace debug
