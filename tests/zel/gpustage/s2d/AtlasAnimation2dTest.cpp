/*
 * Plays small hand-built atlas animations and reads the result off the screen as letters. layer()
 * makes a group that shows on a run of frames, animation() joins groups into a record at 8 frames
 * a second, and play() puts a player for it on the stage. Nothing here advances by itself: tests
 * call tick() or nextFrame(). Groups are drawn in their order, later ones on top, and callbacks or
 * update handlers may jump, stop or drop the player while it steps.
 */
#include "zel/gpustage/s2d/AtlasAnimation2d.h"

#include "base/Error.h"
#include "zel/gpustage/Scene.h"
#include "zel/gpustage/texture/allocator/atlas/animation/AtlasAnimation.h"

namespace {

using namespace zel::gpustage;
using s2d::AtlasAnimation2d;
using texture::allocator::atlas::animation::AtlasAnimation;
using texture::allocator::atlas::animation::AtlasGroup;
using texture::allocator::atlas::animation::AtlasGroupFrame;

base::geom::Matrix4 at(double x, double y) {
    base::geom::Matrix4 place;
    place.prependTranslation(x, y);
    return place;
}

struct AtlasAnimation2dTest : Scene {
    std::shared_ptr<texture::CoreTexture> colored(std::uint32_t color, double width, double height) {
        return screen.group->createTexture(std::make_shared<texture::source::ColorSource>(color, 1, width, height));
    }
    // A layer that shows on the frames from `first` to `last`, at (x, y).
    static AtlasGroup layer(std::shared_ptr<texture::CoreTexture> texture, int first, int last, double x, double y) {
        AtlasGroup group;
        group.texture = std::move(texture);
        // An entry carries its own frame number, so a layer can begin late or leave gaps.
        for (int i = first; i <= last; ++i) group.frames.push_back({i, at(x, y), std::nullopt});
        return group;
    }
    static std::shared_ptr<AtlasAnimation> animation(int frames, std::vector<AtlasGroup> groups) {
        auto record = std::make_shared<AtlasAnimation>();
        record->id = "test";
        record->fps = 8;
        record->frameCount = frames;
        // Labels point to frames counted from 0, so in ten frames "end" is frame 9.
        record->labels = {{"start", 0}, {"end", frames - 1}};
        record->groups = std::move(groups);
        return record;
    }
    std::shared_ptr<AtlasAnimation2d> play(std::shared_ptr<const AtlasAnimation> record, bool loop = true) {
        auto player = base::create<AtlasAnimation2d>(std::move(record), loop);
        screen.root().addChild(player);
        return player;
    }
};

TEST_F(AtlasAnimation2dTest, MasksCoverTheGroupsThatFollowWhetherTheseShowOrNot) {
    AtlasGroup mask = layer(colored(0xFFFFFF, 20, 20), 0, 9, 0, 0);
    mask.type = AtlasGroup::TYPE_MASK;
    // The count goes by groups in the record and not by those on show. On frame 1 the hidden A
    // still uses up one of the two; otherwise the mask would reach C and clear the last two
    // fields.
    mask.maskCount = 2;
    // A is gone on frame 1; B fills three fields, C the two after them.
    const auto player = play(
        animation(2, {mask, layer(colored(0xFF0000, 40, 20), 0, 0, 0, 0), layer(colored(0x00FF00, 60, 20), 1, 1, 0, 0),
                      layer(colored(0x0000FF, 40, 20), 0, 1, 60, 0)}));
    EXPECT_EQ(fields(), "r..bb");
    player->nextFrame();
    EXPECT_EQ(fields(), "g..bb");
    player->nextFrame();
    EXPECT_EQ(fields(), "r..bb");
}

TEST_F(AtlasAnimation2dTest, AMaskThatDoesNotShowMasksNothing) {
    AtlasGroup mask = layer(colored(0xFFFFFF, 20, 20), 1, 1, 0, 0);
    mask.type = AtlasGroup::TYPE_MASK;
    mask.maskCount = 1;
    const auto player = play(animation(3, {mask, layer(colored(0xFF0000, 60, 20), 0, 2, 0, 0)}));
    std::string seen;
    // The player moves on after the screen is read, so the three readings are frames 0, 1 and 2,
    // and the mask is there for the middle one.
    for (int i = 0; i < 3; ++i, player->nextFrame()) seen += fields() + ' ';
    EXPECT_EQ(seen, "rrr.. r.... rrr.. ");
}

TEST_F(AtlasAnimation2dTest, StepsByItsClockAndStopsWhereACallbackSays) {
    const auto player = play(animation(10, {}), false);
    std::vector<int> frames;
    for (int i = 0; i < 10; ++i) {
        player->setFrameCallback(
            i, player.get(), [&](int frame) { frames.push_back(frame); }, i);
    }
    player->tick(0.125);
    EXPECT_TRUE(frames.empty());
    // Brings the total to 3.5 frame times, which gives three steps and leaves half a frame on the
    // clock. The earlier tick of exactly one frame time was not enough for a step.
    player->tick(3.5 * 0.125 - 0.125);
    EXPECT_EQ(frames, (std::vector{1, 2, 3}));
    // From here on the list gets no 9 and, after the next line, no 2, since these callbacks now
    // answer for those frames.
    player->setLabelCallback("end", player.get(), [&] { player->gotoAndPlay(player->getLabelFrameId("start")); });
    player->setFrameCallback(2, player.get(), &AtlasAnimation2d::stop);
    frames.clear();
    player->tick(100);
    EXPECT_EQ(frames, (std::vector{4, 5, 6, 7, 8}));  // the jump starts the clock anew
    // Starting over from frame 0, the player hears 1 and is stopped by the callback on 2, however
    // much time is left.
    player->tick(100);
    EXPECT_EQ(frames.back(), 1);
    frames.clear();
    player->gotoAndStop(8);
    player->play();
    player->tick(0.25);
    // Frame 8 is heard once over the jump and the tick that follows, not at both.
    EXPECT_EQ(frames, (std::vector{8}));
    EXPECT_THROW(player->setLabelCallback("nowhere", player.get(), [] {}), base::Error);
    EXPECT_THROW(player->gotoAndStop(-1), base::Error);
    // An animation without frames cannot loop, but it may exist as one that plays once.
    EXPECT_THROW(base::create<AtlasAnimation2d>(animation(0, {})), base::Error);
    EXPECT_NO_THROW(base::create<AtlasAnimation2d>(animation(0, {}), false));
}

TEST_F(AtlasAnimation2dTest, JumpsInsideCallbacksAndHandlersShowTheirFrame) {
    std::vector<AtlasGroup> groups;
    for (int i = 0; i < 5; ++i) {
        // Layer i shows on frame i alone and in field i, so the lit field names the current frame.
        groups.push_back(layer(colored(0xFF0000, 20, 20), i, i, 20 * i, 0));
        groups.back().custom_id = "field" + std::to_string(i);
    }
    auto player = play(animation(5, groups));
    // The step lands on frame 1 and the callback sends it on to 3. The screen must show 3 and
    // nothing of the frame passed through.
    player->setFrameCallback(1, player.get(), &AtlasAnimation2d::gotoAndPlay, 3);
    player->nextFrame();
    EXPECT_EQ(fields(), "...r.");
    player->setFrameCallback(4, player.get(), &AtlasAnimation2d::gotoAndStop, 2);
    player->nextFrame();
    EXPECT_EQ(fields(), "..r..");
    // A handler runs while the layers are being updated, so this jump starts another update inside
    // the one under way.
    player->registerUpdateHandler("field3", player.get(), [&](Container2d&) { player->gotoAndStop(0); });
    player->nextFrame();
    EXPECT_EQ(fields(), "r....");
    player->setFrameCallback(1, player.get(), [&] {
        // The stage has just let go of the player and this drops the test's pointer, in the middle
        // of a tick with time for more steps.
        player->removeSelf();
        player.reset();
    });
    player->play();
    player->tick(1);
    EXPECT_EQ(fields(), ".....");
}

TEST_F(AtlasAnimation2dTest, LayersKeepTheirNodesWhileTheyShow) {
    // The nested animation shows red on its frames 2 and 3 alone, which makes its own progress
    // visible.
    const auto nested = animation(4, {layer(colored(0xFF0000, 20, 20), 2, 3, 0, 0)});
    AtlasGroup inner;
    inner.type = AtlasGroup::TYPE_ANIMATION;
    inner.animation = nested;
    inner.custom_id = "inner";
    for (int i = 0; i < 2; ++i) inner.frames.push_back({i, at(20, 0), std::nullopt});
    const auto player = play(animation(2, {inner, layer(colored(0x00FF00, 20, 20), 1, 1, 60, 0)}));
    Container2d* shown = nullptr;
    int removals = 0;
    player->registerUpdateHandler("inner", player.get(), [&](Container2d& container) {
        // The first call remembers the container and watches for its removal. Later calls must
        // bring the same one, because a node made anew would start the nested animation from the
        // beginning.
        if (!shown) container.signalRemoved.add(player.get(), [&] { ++removals; });
        EXPECT_TRUE(!shown || shown == &container);
        shown = &container;
    });
    player->tick(0.13);
    EXPECT_EQ(fields(), "...g.");
    player->stop();
    player->tick(0.13);
    // The nested clock stands at 0.26, past two frame times, and so shows frame 2 while the outer
    // player keeps to frame 1.
    EXPECT_EQ(fields(), ".r.g.");  // the nested one runs on
    player->play();
    player->tick(0.13);
    // The outer player wraps round to frame 0 and loses the green layer. The nested one reaches
    // 0.39 and frame 3, so the wrap has not restarted it.
    EXPECT_EQ(fields(), ".r...");
    EXPECT_EQ(removals, 0);
}

TEST_F(AtlasAnimation2dTest, ShowsWhatStandsInForALayer) {
    AtlasGroup place = layer(nullptr, 0, 0, 40, 0);
    place.custom_id = "prize";
    const auto record = animation(1, {place});
    EXPECT_THROW(base::create<AtlasAnimation2d>(record), base::Error);  // the atlas lacks its texture
    const auto prize = base::create<Container2d>();
    prize->addChild(base::create<s2d::Quad2d>(20, 20, colored(0x0000FF, 20, 20)));
    // The substitute goes into the record before a player is made, since making one is what fails
    // for want of the texture. It shows at the layer's own place, x = 40.
    record->replaceCustIDWithContainer2d("prize", prize);
    play(record);
    EXPECT_EQ(fields(), "..b..");
}

TEST_F(AtlasAnimation2dTest, LayersKeepTheirOrderFromStepToStep) {
    const auto player = play(
        animation(4, {layer(colored(0xFF0000, 80, 20), 0, 3, 0, 0), layer(colored(0x00FF00, 60, 20), 0, 3, 0, 0),
                      layer(colored(0x0000FF, 40, 20), 0, 3, 0, 0), layer(colored(0xFFFFFF, 20, 20), 0, 3, 0, 0)}));
    // The layers get narrower towards the top, so one field of each sticks out and any change of
    // order alters the letters.
    for (int step = 0; step < 4; ++step, player->nextFrame()) EXPECT_EQ(fields(), "wbgr.") << step;
}

TEST_F(AtlasAnimation2dTest, CallbacksAndHandlersMayJumpToTheirOwnFrame) {
    AtlasGroup second = layer(colored(0xFF0000, 20, 20), 1, 1, 20, 0);
    second.custom_id = "second";
    const auto player = play(animation(3, {second}));
    // The jump leads to the very frame that triggers it, and the handler below does the same. Both
    // must come to rest on frame 1 instead of calling each other without end.
    player->setFrameCallback(1, player.get(), &AtlasAnimation2d::gotoAndStop, 1);
    player->registerUpdateHandler("second", player.get(), [&] { player->gotoAndStop(1); });
    player->tick(1);
    EXPECT_EQ(fields(), ".r...");
}

}  // namespace
