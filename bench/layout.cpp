/*
 * Times five layout jobs: building a full screen, changing one deep object, resizing the whole,
 * and gliding two kinds of list. They share Page, a tree that keeps its root and one deep quad
 * within reach. The list benchmarks fill their list first, then hand it to glide, which hangs it
 * into a page and scrolls it.
 */
#include <benchmark/benchmark.h>

#include "zel/gpustage/s2d/Quad2d.h"
#include "zel/layout/UIHBox.h"
#include "zel/layout/UIQuad.h"
#include "zel/layout/UIVBox.h"
#include "zel/ui/control/GridScrollItem.h"
#include "zel/ui/control/ScrollItemData.h"
#include "zel/ui/control/ScrollItemView.h"
#include "zel/ui/control/TouchGridScrollControl.h"
#include "zel/ui/control/TouchScrollControl.h"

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
            panel->setFillMode();
            const auto column = create<UIVBox>();
            for (int j = 0; j < 12; ++j) {
                const auto row = create<UIHBox>();
                for (int k = 0; k < 9; ++k) {
                    // Each quad replaces the one before, so icon ends as the last one made, four
                    // levels below the root.
                    row->addChild(icon = create<UIQuad>(create<zel::gpustage::s2d::Quad2d>(8, 8)));
                }
                column->addChild(row);
            }
            panel->addChild(column);
            root->addChild(panel);
        }
    }
    const std::shared_ptr<UIBox> root = create<UIBox>();
    std::shared_ptr<UIQuad> icon;
};

// The temporary page dies with its statement, so freeing the tree is timed too.
void buildScreen(benchmark::State& state) {
    for (auto _ : state) Page();
}
BENCHMARK(buildScreen);

// One deep change, laid out to the top and back.
void changeOneObject(benchmark::State& state) {
    const Page page;
    double width = 8;
    // Swings between 16 (24 - 8) and 8 (24 - 16), so the width differs in every pass.
    for (auto _ : state) page.icon->setFixedWidth(width = 24 - width);
}
BENCHMARK(changeOneObject);

void resizeScreen(benchmark::State& state) {
    const Page page;
    double width = 800;
    for (auto _ : state) page.root->setFixedSize(width = 2000 - width, 450);
}
BENCHMARK(resizeScreen);

// Lists of 1,000 entries, of which the window shows five, glide by a fifth of a line with every frame.

constexpr int ENTRIES = 1000;

template <class List>
void glide(benchmark::State& state, List& list) {
    const Page page;
    page.root->addChild(list.getUI());
    double position = 0;
    // Climbs by 0.2 until it reaches 990, then starts again from 0, so it stays within the
    // entries.
    for (auto _ : state) list.setScroll(position = position < ENTRIES - 10 ? position + 0.2 : 0);
}

void glideList(benchmark::State& state) {
    using namespace zel::ui::control;
    const auto list = create<TouchScrollControl>();
    std::vector<std::shared_ptr<ScrollItemView>> views;
    // Six views serve all 1,000 entries: a window of five lines touches six of them when it stands
    // between two, as at position 0.2.
    for (int i = 0; i < 6; ++i) {
        const auto row = create<UIBox>();
        row->setFixedSize(300, 60);
        views.push_back(create<ScrollItemView>(row));
    }
    list->setupGrid({.width = 300, .height = 60, .viewCount = 5}, views);
    for (int i = 0; i < ENTRIES; ++i) list->addItem(std::make_shared<ScrollItemData>(), -1, false);
    glide(state, *list);
}
BENCHMARK(glideList);

void glideGrid(benchmark::State& state) {
    using namespace zel::ui::control;
    const auto list = create<TouchGridScrollControl>();
    list->setupGrid(300, 60, true, 5);
    for (int i = 0; i < ENTRIES; ++i) {
        // Here each entry brings a row of its own, so the list holds 1,000 boxes instead of six.
        const auto row = create<UIBox>();
        row->setFixedSize(300, 60);
        list->addItem(create<GridScrollItem>(row), -1, true);
    }
    glide(state, *list);
}
BENCHMARK(glideGrid);

}  // namespace
