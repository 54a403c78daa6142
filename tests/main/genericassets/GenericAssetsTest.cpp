/*
 * Loads packs of assets by events and checks what the bus answers, which files lie in the cache
 * and what dialogs and sounds make of a pack. The fixture runs the whole program and turns the
 * answers into words, and after() dispatches one event and returns the words that followed it.
 * Most tests therefore read as a sequence of requests and expected words, in which the order
 * counts. A dialog can be made only while its pack is there, so those tests begin with
 * launchWithGift(). The last two tests use the loaders for archives directly, without those
 * events.
 */
#include <gmock/gmock.h>

#include "main/app/RtAppMain.h"
#include "main/app/settings/AppSettings.h"
#include "main/common/bootvars/BootvarsEvent.h"
#include "main/genericassets/events/GenericAssetsEvent.h"
#include "main/genericassets/events/GenericAssetsSoundItemEvent.h"
#include "main/genericassets/models/GenericAssetsModel.h"
#include "main/genericassets/views/GenericDialog.h"
#include "main/loading/res/IResLoaderFactory.h"
#include "main/loading/ztex/IZTexLoaderFactory.h"
#include "main/managers/files/IFileManager.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "support/Program.h"

namespace {

using namespace client::genericassets;
using testing::ElementsAre;
using testing::IsEmpty;
using views::GenericDialog;
using Assets = events::GenericAssetsEvent;
using Sounds = events::GenericAssetsSoundItemEvent;
namespace files = platform::files;

const std::string GIFT = "queensGift";

struct GenericAssetsTest : testing::Test {
    // Listens before loading has finished, so a test may still step in during the start. launch()
    // is the same with the loading waited for.
    void start(const support::Shape& shape = support::TELEVISION) {
        program.start(shape);
        listen(Assets::ASSETS_LOADED, "loaded");
        listen(Assets::ASSETS_UNLOADED, "unloaded");
        listen(Assets::ASSETS_LOAD_FAILED, "failed");
        listen(Sounds::COMPLETE, "complete");
        listen(Sounds::UNFOUND, "unfound");
    }
    void launch(const support::Shape& shape = support::TELEVISION) {
        start(shape);
        program.waitUntilLoaded();
    }
    // The listeners belong to program.main, and they go on hearing after a restart of the game, on
    // which the restart test relies.
    void listen(auto type, const char* word) {
        Core::eventBus->add(type, program.main.get(), [this, word] { heard.emplace_back(word); });
    }
    // What the bus tells in the seconds after an event.
    std::vector<std::string> after(const Event& event, double seconds = 4) {
        // Words from earlier steps are dropped, so the result belongs to this event alone. With 0
        // seconds it holds what is told at once, and work that takes time is still under way on
        // return.
        heard.clear();
        Core::eventBus->dispatchEvent(event);
        program.run(seconds);
        return heard;
    }
    static auto pack(const std::string& id = GIFT) {
        return Core::injector->getInstance<models::GenericAssetsModel>().getGenericAssetVOByAssetID(id);
    }
    // Without an extension this is the folder of the unpacked files, with ".res" the archive
    // beside it. The suffix belongs to the density the tests usually run at; at 300 dpi the pack
    // has another one.
    static files::Path cached(const std::string& extension = {}) {
        return Core::fileManager->getBaseLocation() / (GIFT + "_hdpi_large_etc" + extension);
    }
    // The pack must be there, since pack() is dereferenced without a check. launchWithGift() sees
    // to that.
    static std::shared_ptr<GenericDialog> makeDialog() {
        auto& factory = Core::injector->getInstance<views::GenericLayoutProviderFactory>();
        return create<GenericDialog>(factory.produceViewModel(nullptr, *pack()), factory);
    }
    void launchWithGift(const support::Shape& shape = support::TELEVISION) {
        launch(shape);
        after(Assets(Assets::LOAD_ASSETS, GIFT));
        // Throws instead of using ASSERT_TRUE, which would merely return from this helper and let
        // the test go on without a pack.
        if (!pack() || !pack()->isLoaded()) throw std::runtime_error("the pack has not loaded");
    }

    support::Program program;
    std::vector<std::string> heard;
};

TEST_F(GenericAssetsTest, APackIsLoadedOnceAndTakesItsFilesWithIt) {
    launch();
    // The load is begun but not finished, so nothing is told yet. The unloading asked for next is
    // ignored, and the second request joins the load in progress: one "loaded" answers both. A
    // request for a pack that is already loaded gets no answer.
    EXPECT_THAT(after(Assets(Assets::LOAD_ASSETS, GIFT), 0), IsEmpty());
    EXPECT_THAT(after(Assets(Assets::UNLOAD_ASSETS, GIFT), 0), IsEmpty()) << "not while it loads";
    EXPECT_THAT(after(Assets(Assets::LOAD_ASSETS, GIFT)), ElementsAre("loaded"));
    EXPECT_THAT(after(Assets(Assets::LOAD_ASSETS, GIFT)), IsEmpty());
    ASSERT_TRUE(files::exists(cached(".res")));

    // Holding the group here keeps the object itself alive, so it can still be asked whether it
    // was destroyed after the pack has let it go.
    const auto textures = pack()->textureGroup();
    // Listeners hear of the unloading while the textures still exist, which gives them the chance
    // to drop what draws with them. Only afterwards is the group destroyed.
    Core::eventBus->add(Assets::ASSETS_UNLOADED, program.main.get(), [&] { EXPECT_FALSE(textures->isDestroyed()); });
    EXPECT_THAT(after(Assets(Assets::UNLOAD_ASSETS, GIFT)), ElementsAre("unloaded"));
    EXPECT_TRUE(textures->isDestroyed());
    EXPECT_FALSE(pack() || files::exists(cached()) || files::exists(cached(".res")));
}

TEST_F(GenericAssetsTest, WhatAnEarlierRunLeftIsDeletedButNothingBesideIt) {
    launch();
    // The path that the id "../precious" would lead to if it were simply appended to the base
    // folder. The file must outlive both kinds of unloading.
    const files::Path beside = Core::fileManager->getBaseLocation() / "../precious_hdpi_large_etc.res";
    for (const auto type : {Assets::UNLOAD_ASSETS, Assets::UNLOAD_LINGERING_ASSETS}) {
        for (const auto& file : {cached("/atlas.tex"), cached(".res"), beside}) ASSERT_TRUE(files::write(file, "old"));
        // No pack is loaded in this run, so the files go without an "unloaded" being told.
        EXPECT_THAT(after(Assets(type, GIFT), 0), IsEmpty());
        after(Assets(type, "../precious"), 0);
        EXPECT_FALSE(files::exists(cached()) || files::exists(cached(".res")));
        EXPECT_TRUE(files::exists(beside));
    }
}

TEST_F(GenericAssetsTest, APackThatCannotBeHadFailsAtOnceAndMayBeAskedForAgain) {
    launch();
    program.expectError("ERROR_LOAD_ERROR");
    // The id "unknown" is asked for twice because a failure must not leave the pack marked as
    // loading, which would swallow the second request. An id that points out of the folder gets
    // the same two answers in the same order.
    for (const char* id : {"unknown", "unknown", "../gui", ""}) {
        EXPECT_THAT(after(Assets(Assets::LOAD_ASSETS, id), 1), ElementsAre("unloaded", "failed")) << id;
    }
    program.expectError("Required generic startup assets could not be loaded");
    program.allowError("");  // the game gives up
    // The third argument makes the pack one that the start depends on, so here the failure ends
    // the game instead of just being told.
    after(Assets(Assets::LOAD_ASSETS, "unknown", true));
}

TEST_F(GenericAssetsTest, TheGameWaitsForAPackOfTheStart) {
    start();
    Core::eventBus->add(client::common::bootvars::BootvarsEvent::POST_BOOTVARS_INIT, program.main.get(),
                        [] { Core::eventBus->dispatchEvent(Assets(Assets::LOAD_ASSETS, GIFT, true)); });
    program.allowError("url load error");
    // Two transfers of the archive break off after 50,000 bytes. The start has to try again and
    // must not count as loaded until the pack is there.
    program.server.faults().add({.kind = server::Fault::Kind::CUT, .name = ".res", .count = 2, .bytes = 50'000});
    program.waitUntilLoaded();
    ASSERT_TRUE(pack());
    EXPECT_TRUE(pack()->isLoaded());
}

TEST_F(GenericAssetsTest, ARestartDropsWhatIsLoadingAndKeepsWhatIsLoaded) {
    launch();
    // With 0 seconds the load is still running when the restart comes. The restart must forget it,
    // or the next request would take it for one in progress and wait in vain.
    after(Assets(Assets::LOAD_ASSETS, GIFT), 0);
    Core::app->restart();
    EXPECT_FALSE(pack());
    program.waitUntilLoaded();
    EXPECT_THAT(after(Assets(Assets::LOAD_ASSETS, GIFT)), ElementsAre("loaded"));
    Core::app->restart();
    program.waitUntilLoaded();
    // No load was asked for after the second restart. makeDialog() would have nothing to
    // dereference if the loaded pack had not been kept.
    program.show(makeDialog());
    program.look();
}

TEST_F(GenericAssetsTest, SoundsPlayByNameAndMusicLoopsUntilThePackGoes) {
    launchWithGift();
    const auto play = [&](const char* name, double seconds) {
        return after(Sounds(Sounds::PLAY, GIFT, name), seconds);
    };
    // The effect ends by itself within 8 seconds. With the engine's name in front it is the same
    // sound, still playing after 0.1 seconds, so stopping it by its short name brings the
    // "complete".
    EXPECT_THAT(play("reveal.somesfx", 8), ElementsAre("complete"));
    EXPECT_THAT(play("sfxEngine/reveal.somesfx", 0.1), IsEmpty());
    EXPECT_THAT(after(Sounds(Sounds::STOP, GIFT, "reveal.somesfx"), 0), ElementsAre("complete"));
    // A name is looked up in the engine it gives, so an effect is unfound among the music. A
    // request for another pack is not answered at all, not even with "unfound".
    EXPECT_THAT(play("musicEngine/reveal.somesfx", 0), ElementsAre("unfound"));
    EXPECT_THAT(after(Sounds(Sounds::PLAY, "other", "reveal.somesfx"), 0), IsEmpty());
    // Music never tells "complete" by itself, as it loops. It comes when the pack is unloaded,
    // after the "unloaded".
    EXPECT_THAT(play("lull.somesfx", 25), IsEmpty());
    EXPECT_THAT(after(Assets(Assets::UNLOAD_ASSETS, GIFT), 0), ElementsAre("unloaded", "complete"));
}

TEST_F(GenericAssetsTest, TheDialogShowsEveryKindOfElementOnEveryScreen) {
    support::ContactSheet sheet("pack-shapes", 2);
    for (const auto& shape : {support::TABLET, support::LONG_PHONE}) {
        launchWithGift(shape);
        program.show(makeDialog());
        sheet.add(program.look(), shape.name);
    }
    // Set before the launch, because the density decides which textures are loaded: the group's id
    // now says xhdpi instead of hdpi.
    program.dpi = 300;
    launchWithGift();
    EXPECT_EQ(pack()->textureGroup()->getId(), GIFT + "_xhdpi_large_etc");
    program.show(makeDialog());
    for (const char* id : {"STATIC_PANEL", "ANIM_WRAP_0", "PARTICLE_TREASURE", "+200%", "3,000,000", "OK", "$4.99"}) {
        EXPECT_TRUE(program.shows(id)) << id;
    }
    program.strip("pack-motion", 2);
    program.shoot("pack-dialog");
}

TEST_F(GenericAssetsTest, TheDialogTellsOfClicksAndLeavesTheRestToItsOpener) {
    launchWithGift();
    const auto dialog = program.show(makeDialog());
    std::vector<std::string> clicks;
    dialog->signalButtonClicked.add(dialog.get(), [&](const std::string& id) { clicks.push_back(id); });
    // Both texts are told to become "7", but only the coins do. TEXT_BONUS keeps its "+200%", as
    // the checks below show.
    for (const char* id : {"TEXT_COINS", "TEXT_BONUS"}) dialog->replaceText(id, "7");
    dialog->replaceButtonText("BUTTON_BUY", "$1.99");
    dialog->replaceButtonText("BUTTON_LATER", "No");
    EXPECT_EQ(program.textOf("TEXT_COINS"), "7");
    EXPECT_EQ(program.textOf("TEXT_BONUS"), "+200%");
    // Each tap is just reported by id, even the one on CLOSE. The dialog stays open until its
    // opener or the back key closes it.
    for (const char* button : {"$1.99", "No", "CLOSE"}) program.tap(button);
    EXPECT_THAT(clicks, ElementsAre("BUTTON_BUY", "BUTTON_LATER", "CLOSE"));

    // Clearing takes away the elements of the layout but leaves the close button, so the player is
    // not shut in.
    dialog->clear();
    EXPECT_FALSE(program.shows("STATIC_PANEL"));
    EXPECT_TRUE(program.canTap("CLOSE"));
    program.back();
    EXPECT_TRUE(dialog->isClosed());
}

TEST_F(GenericAssetsTest, DialogsGoWithTheirPack) {
    launchWithGift();
    const auto open = program.show(makeDialog());
    // One dialog is open and the other still waits its turn in the engine. Both draw on the pack's
    // textures, so both must go with it.
    const auto waiting = makeDialog();
    Core::dialogEngine->addDialog(waiting, false, true);
    program.run(0.1);
    // As an offer's opener does.
    open->signalPostClose.add(open.get(), [] { Core::eventBus->dispatchEvent(Assets(Assets::UNLOAD_ASSETS, GIFT)); });
    // Closing the open dialog asks for the same unloading again, in the midst of the first. It
    // must still be told just once.
    EXPECT_THAT(after(Assets(Assets::UNLOAD_ASSETS, GIFT)), ElementsAre("unloaded"));
    EXPECT_TRUE(open->isDestroyed());
    EXPECT_TRUE(waiting->isDestroyed());
}

TEST_F(GenericAssetsTest, APackLoaderPutsUpWithAsManyBadRepliesAsItIsAllowed) {
    launch();
    program.expectError("ERROR_LOAD_ERROR");
    const auto loader = Core::injector->getInstance<client::loading::res::IResLoaderFactory>().produce();
    std::string error;
    // The 1 allows for one bad reply, so the error comes with the second. Between them lies a
    // pause: after 9.5 seconds nothing has been reported, a second later the error has.
    loader->load(Core::settings->getTextureAssetPath() + "unknown.res", "unknown", 1)
        .otherwise(loader.get(), [&](const Value& reason) { error = reason.text(); });
    program.run(9.5);
    EXPECT_EQ(error, "");
    program.run(1);
    EXPECT_EQ(error, "ERROR_LOAD_ERROR");
}

TEST_F(GenericAssetsTest, ATextureArchiveIsLoadedIntoTheGroupOfItsName) {
    launch();
    const auto load = [&](const std::string& path) {
        const auto loader = Core::injector->getInstance<client::loading::ztex::IZTexLoaderFactory>().produce();
        // Three states are kept apart: empty while no answer has come, a null pointer after a
        // failure, and a group after success. Waiting for has_value() therefore ends in both
        // outcomes.
        std::optional<std::shared_ptr<TextureGroup>> answer;
        loader->load(Core::settings->getTextureAssetPath() + path)
            .then(loader.get(), [&](const std::shared_ptr<TextureGroup>& group) { answer = group; })
            .otherwise(loader.get(), [&] { answer = nullptr; });
        program.waitUntil([&] { return answer.has_value(); }, path);
        return *answer;
    };
    const auto group = load("fixtures/every_record.ztex");
    ASSERT_TRUE(group);
    EXPECT_EQ(group->getId(), "every_record");
    EXPECT_TRUE(group->getTextureId("red", false));
    // A second load hands out the group that already bears the name and does not make another.
    EXPECT_EQ(load("fixtures/every_record.ztex"), group);
    program.expectError("ERROR_LOAD_ERROR");
    EXPECT_FALSE(load("fixtures/unknown.ztex"));
}

}  // namespace
