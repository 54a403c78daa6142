/*
 * Lays display objects over a rendered frame and reads back one pixel to see whether they are
 * there. The fixture gets its graphics context through a signal, puts a square in a group above
 * the stage, and each call of shown() draws one frame. Other tests send keys to text fields among
 * the overlays, or take the context away and ask for a new one.
 */
#include "platform/window/Overlays.h"

#include <gtest/gtest.h>

#include "platform/Loop.h"
#include "platform/drawing/Bitmap.h"
#include "platform/drawing/DisplayContainer.h"
#include "platform/drawing/Shape.h"
#include "platform/drawing/TextField.h"
#include "platform/gpu/GpuContext.h"
#include "platform/window/NativeStage.h"

namespace platform::window {
namespace {

// Counts how often the shape is really painted, which the picture alone cannot tell.
struct CountedShape : drawing::Shape {
    void paint(_cairo* context) override {
        ++paints;
        Shape::paint(context);
    }
    int paints = 0;
};

struct OverlaysTest : testing::Test {
    OverlaysTest() {
        // Must be connected before start(): the context arrives through this signal while the loop
        // runs, and start() uses it right after.
        stage->signalContextCreated.add(stage.get(), [this](auto created) { context = std::move(created); });
        start();
        square->fill(0xFF0000);
        square->drawRect({0, 0, 10, 10});
        group->addChild(square);
        stage->overlays().add(group);
    }
    void start() {
        stage->requestContext("baseline");
        Loop::runDue();
        context->configureBackBuffer(64, 48);
    }
    // The pixel at the middle of the square's first place.
    std::uint32_t shown() {
        std::uint32_t pixel = 0;
        // Has to be asked for before present(), which ends the frame. The frame is cleared to
        // opaque black, so 0xFF000000 means that no overlay covers the pixel.
        stage->captureNext([&](const auto& picture) { pixel = picture->row(5)[5]; });
        context->clear(0, 0, 0, 1);
        context->present();
        return pixel;
    }

    std::shared_ptr<NativeStage> stage =
        base::create<NativeStage>(NativeStage::Options{.title = "test", .width = 64, .height = 48});
    std::shared_ptr<gpu::GpuContext> context;
    std::shared_ptr<drawing::DisplayContainer> group = base::create<drawing::DisplayContainer>();
    std::shared_ptr<CountedShape> square = base::create<CountedShape>();
};

TEST_F(OverlaysTest, DrawsAgainOnlyWhatLooksOtherwise) {
    EXPECT_EQ(shown(), 0xFFFF0000);
    EXPECT_EQ(shown(), 0xFFFF0000);
    EXPECT_EQ(square->paints, 1);

    // Each change builds on the one before. At x = 20 the square leaves the pixel; with the group
    // at y = 2 it still covers row 5. Without its blue part, blue turns black.
    const std::vector<std::pair<std::function<void()>, std::uint32_t>> changes = {
        {[&] {
             square->fill(0x0000FF), square->drawRect({0, 0, 10, 10});
         },
         0xFF0000FF},
        {[&] { square->x = 20; }, 0xFF000000},
        {[&] { square->x = 0, group->y = 2; }, 0xFF0000FF},
        {[&] { square->colorTransform.blueMultiplier = 0; }, 0xFF000000},
        {[&] { square->colorTransform = {}, square->visible = false; }, 0xFF000000},
        {[&] { square->visible = true; }, 0xFF0000FF},
    };
    for (std::size_t i = 0; i < changes.size(); ++i) {
        changes[i].first();
        EXPECT_EQ(shown(), changes[i].second) << i;
        // A second frame without any change must look the same, even if nothing is drawn again.
        EXPECT_EQ(shown(), changes[i].second) << i;
    }
}

TEST_F(OverlaysTest, TheTabKeyLeadsFromFieldToField) {
    std::vector<std::shared_ptr<drawing::TextField>> fields;
    for (const double x : {0, 15, 30, 45}) {
        const auto& field = fields.emplace_back(base::create<drawing::TextField>());
        field->x = x;
        field->enableInput();
        field->setWidth(10);
        field->setHeight(10);
        stage->overlays().add(field);
    }
    // Tab must pass over it: a goes to field 0, b to 2, c to 3, then with Shift d to 2 and e to 0.
    fields[1]->visible = false;
    stage->sendPointer({PointerEvent::DOWN, {5, 5}, 1});
    for (const auto& [letter, shift] : {std::pair{"a", false}, {"b", false}, {"c", true}, {"d", true}, {"e", true}}) {
        stage->sendText(letter);
        stage->sendKey({"Tab", true, false, shift});
    }
    EXPECT_EQ(fields[0]->text(), "ae");
    EXPECT_EQ(fields[1]->text(), "");
    EXPECT_EQ(fields[2]->text(), "bd");
    EXPECT_EQ(fields[3]->text(), "c");
}

TEST_F(OverlaysTest, ComesBackWithANewContext) {
    // Draws once with the old context, so that there is something to be lost with it.
    shown();
    context->dispose(false);
    start();
    EXPECT_EQ(shown(), 0xFFFF0000);
}

}  // namespace
}  // namespace platform::window
