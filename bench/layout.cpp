#include <benchmark/benchmark.h>

#include "zel/gpustage/s2d/Quad2d.h"
#include "zel/layout/UIHBox.h"
#include "zel/layout/UIQuad.h"
#include "zel/layout/UIVBox.h"

namespace {

using base::create;
using zel::layout::UIHBox;
using zel::layout::UIQuad;
using zel::layout::UIVBox;
using zel::layout::core::UIBox;

// Panels that fill the screen, with rows of quads in a column: some 500 objects, as a full screen has.
struct Page {
    Page() {
        root->setFixedSize(800, 450);
        for (int i = 0; i < 4; ++i) {
            const auto panel = create<UIBox>();
            panel->setFillMode(true, true);
            const auto column = create<UIVBox>();
            for (int j = 0; j < 12; ++j) {
                const auto row = create<UIHBox>();
                for (int k = 0; k < 9; ++k)
                    row->addChild(icon = create<UIQuad>(create<zel::gpustage::s2d::Quad2d>(8, 8)));
                column->addChild(row);
            }
            panel->addChild(column);
            root->addChild(panel);
        }
    }
    const std::shared_ptr<UIBox> root = create<UIBox>();
    std::shared_ptr<UIQuad> icon;
};

void buildScreen(benchmark::State& state) {
    for (auto _ : state) Page();
}
BENCHMARK(buildScreen);

// One deep change, laid out to the top and back.
void changeOneObject(benchmark::State& state) {
    const Page page;
    double width = 8;
    for (auto _ : state) page.icon->setFixedWidth(width = 24 - width);
}
BENCHMARK(changeOneObject);

void resizeScreen(benchmark::State& state) {
    const Page page;
    double width = 800;
    for (auto _ : state) page.root->setFixedSize(width = 1600 - width, 450);
}
BENCHMARK(resizeScreen);

}  // namespace
