// The outline and the shadow of a line of text: what every text with a style pays when it changes.
#include <benchmark/benchmark.h>

#include "platform/drawing/Bitmap.h"
#include "platform/drawing/Filter.h"

namespace {

using namespace platform::drawing;

void apply(benchmark::State& state, const Filter& filter) {
    Bitmap line(300, 50);
    for (int x = 10; x < 290; x += 20) line.fillRect({double(x), 10, 12, 30}, 0xFFFFCC00);
    for (auto step : state) {
        Bitmap drawn = line;
        applyFilter(filter, drawn);
        benchmark::DoNotOptimize(drawn.pixels());
    }
}

BENCHMARK_CAPTURE(apply, outline, GlowFilter{.blurX = 4, .blurY = 4, .strength = 10, .quality = 2});
BENCHMARK_CAPTURE(apply, shadow, DropShadowFilter{.quality = 3});
BENCHMARK_CAPTURE(apply, blur, BlurFilter{.quality = 3});
BENCHMARK_CAPTURE(apply, bevel, BevelFilter{.quality = 3});

}  // namespace
