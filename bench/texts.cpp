// What a text costs when it changes: its layout, and its drawing plain and with an outline.
#include <benchmark/benchmark.h>

#include "platform/drawing/Bitmap.h"
#include "platform/drawing/Fonts.h"
#include "platform/drawing/TextField.h"

namespace {

using namespace platform::drawing;

// Each benchmark calls this before its timed loop, so loading the fonts and setting up the field
// are not measured.
std::shared_ptr<TextField> line() {
    Fonts::add(Fonts::PLAIN, "/usr/share/fonts/truetype/dejavu/DejaVuSans.ttf");
    Fonts::add("Quicksand", "/usr/share/fonts/truetype/quicksand/Quicksand-Bold.ttf");
    auto field = base::create<TextField>();
    field->setEmbedded(true);
    field->setAutoSize("left");
    field->setDefaultFormat({.font = "Quicksand", .size = 24, .color = 0xFFFFFF});
    field->setText("Balance: 1,234,567");
    return field;
}

void layout(benchmark::State& state) {
    const auto field = line();
    for (auto step : state) {
        field->setMarkup("You won <font color='#FFCC00'>1,234</font> coins");
        // Reading the bounds makes the new layout needed, and DoNotOptimize keeps the compiler
        // from dropping the result.
        benchmark::DoNotOptimize(field->bounds());
    }
}

void paragraph(benchmark::State& state) {
    const auto field = line();
    field->setMultiline(true);
    field->setWordWrap(true);
    // At size 24 the 89 characters below can't fit into a width of 250, so the text has to be
    // broken into several lines.
    field->setWidth(250);
    for (auto step : state) {
        field->setText("A chest of coins, gems and free spins waits for you in the salon. Come and open it today.");
        benchmark::DoNotOptimize(field->bounds());
    }
}

void draw(benchmark::State& state, const FilterList& filters) {
    const auto field = line();
    field->filters = filters;
    Bitmap page(300, 50);
    // The matrix only shifts the text by 8 both ways, which leaves room for the glow at the left
    // and top. The page is not cleared between rounds.
    for (auto step : state) page.draw(*field, {.matrix = {1, 0, 0, 1, 8, 8}});
}

BENCHMARK(layout);
BENCHMARK(paragraph);
BENCHMARK_CAPTURE(draw, plain, FilterList{});
BENCHMARK_CAPTURE(draw, outlined, FilterList{GlowFilter{.color = 0, .blurX = 4, .blurY = 4, .strength = 10}});

}  // namespace
