/*
 * Sends typed requests through the cache engine and checks what each makes of its file once that
 * is on disk: XML, a translation, a picture, a movie or plain bytes. Content comes from the
 * fixture's test server, or in the last test from a real game server with faults set. Files that
 * can't be read must be removed, so that a later request downloads them again. The recorder stands
 * in for the game and lists what it was told to remove, forget or show.
 */
#include "base/Error.h"
#include "base/Gate.h"
#include "platform/drawing/Picture.h"
#include "server/GameServer.h"
#include "zel/Host.h"
#include "zel/cache/CacheTest.h"
#include "zel/cache/request/BinaryCacheRequest.h"
#include "zel/cache/request/BitmapCacheRequest.h"
#include "zel/cache/request/TranslationCacheRequest.h"
#include "zel/cache/request/VcpCacheRequest.h"
#include "zel/cache/request/VcpCacheRequestItem.h"

namespace {

using nettest::Asked;
using nettest::Reply;
using zel::cache::request::BinaryCacheRequest;
using zel::cache::request::BitmapCacheRequest;
using zel::cache::request::TranslationCacheRequest;
using zel::cache::request::VcpCacheRequest;
using zel::cache::request::XMLCacheRequest;
namespace files = platform::files;

// What the game is asked to do about files that are no good.
struct Recorder : zel::IFileManager, zel::IFailureDialogs {
    Recorder() {
        // Host takes one pointer for each interface, so the cast says which of the two bases is
        // being registered.
        zel::Host::fill(static_cast<zel::IFileManager*>(this));
        zel::Host::fill(static_cast<zel::IFailureDialogs*>(this));
    }
    ~Recorder() override {
        // Takes the pointers back, since Host outlives the recorder of a single test.
        zel::Host::fill(static_cast<zel::IFileManager*>(nullptr));
        zel::Host::fill(static_cast<zel::IFailureDialogs*>(nullptr));
    }
    void removeFile(const files::Path& file) override {
        // Only the file name is noted, as the folder is a temporary one that differs from run to
        // run. The file is really removed, which the translation test relies on.
        told.push_back("remove " + file.filename().string());
        files::remove(file);
    }
    void clearCookie(std::string_view url) override { told.push_back("forget " + std::string(url)); }
    void showRestart(const Message& message) override { told.push_back(message.text); }
    std::vector<std::string> told;
};

struct CacheRequestTest : cachetest::CacheTest {
    void serve(const std::string& content) {
        // The content is copied into the handler, because the server calls it long after serve()
        // has returned.
        answer = [content](const Asked&) { return Reply{200, "", content}; };
    }
    Recorder game;
};

TEST_F(CacheRequestTest, XmlIsReadBeforeCompletionIsTold) {
    serve("<machine name='é'/>");
    const auto good = request<XMLCacheRequest>(server.url("/good.xml"));
    // The check sits inside the completion handler: the document must already be parsed when
    // completion is told, not some time after.
    good->signalLoadComplete.add(good.get(), [&] { EXPECT_STREQ(good->getXml().attribute("name").value(), "é"); });
    engine->execute(good);
    ASSERT_TRUE(runUntil([&] { return good->isComplete(); }));
}

TEST_F(CacheRequestTest, ABadFileFailsThoseWhoWaitForItAndIsFetchedAnewForTheNext) {
    int failures = 0;
    // With no caller left to catch it, the parse error of a download ends up in this handler, once
    // for each waiting request.
    base::Gate::setErrorHandler([&](const std::exception_ptr&) { ++failures; });
    serve("<machine");
    const auto first = request<XMLCacheRequest>(server.url("/bad.xml"));
    const auto second = request<XMLCacheRequest>(server.url("/bad.xml"));
    engine->execute(first);
    engine->execute(second);
    ASSERT_TRUE(runUntil([&] { return failures == 2; }));
    EXPECT_FALSE(first->isComplete() || second->isComplete());

    // The same URL now gives good content. The request can only complete if neither the bad file
    // nor the failed transfer is still in use.
    serve("<machine/>");
    const auto next = request<XMLCacheRequest>(server.url("/bad.xml"));
    engine->execute(next);
    EXPECT_TRUE(runUntil([&] { return next->isComplete(); }));
    EXPECT_EQ(failures, 2);
    // The handler refers to a local counter, so it must be gone before the test returns.
    base::Gate::setErrorHandler(nullptr);
}

TEST_F(CacheRequestTest, ABadTranslationGoesSoThatTheNextStartFetchesItAnew) {
    const files::Path file = folder / "trans.xml";
    const struct {
        const char* content;
        int error;
    } cases[] = {{"<lists/>", base::Error::INVALID_TRANSLATION}, {"<list", base::Error::MALFORMED_XML}, {"<list/>", 0}};
    for (const auto& c : cases) {
        // The file is in the cache before the request is made, so it is read within execute() and
        // the error is thrown to the caller instead of reaching the Gate handler.
        files::write(file, c.content);
        game.told.clear();
        const auto translation = request<TranslationCacheRequest>(server.url("/trans.xml"));
        int thrown = 0;
        try {
            engine->execute(translation);
        } catch (const base::Error& error) {
            thrown = error.id();
        }
        EXPECT_EQ(thrown, c.error) << c.content;
        EXPECT_EQ(translation->isComplete(), c.error == 0) << c.content;
        EXPECT_EQ(files::exists(file), c.error == 0) << c.content;
        // A bad file leads to two notes, a good one to none.
        EXPECT_EQ(game.told.size(), c.error == 0 ? 0u : 2u) << c.content;
    }

    // With the file gone the request must download, and the server answers 500 throughout. That
    // ends in the restart message and not in an exception.
    files::remove(file);
    answer = [](const Asked&) { return Reply{500}; };
    engine->execute(request<TranslationCacheRequest>(server.url("/trans.xml")));
    EXPECT_TRUE(runUntil([&] { return !game.told.empty(); }));
    EXPECT_EQ(game.told, std::vector<std::string>{"Download error please restart"});
}

TEST_F(CacheRequestTest, PicturesAreDecodedAfterTheirFileIsThere) {
    platform::drawing::Bitmap drawn(3, 2);
    drawn.fillRect({0, 0, 3, 2}, 0xFF112233);
    const files::Path png = files::temporary("png");
    drawn.writePng(png.string());
    // Reads the picture into the handler itself, so the server doesn't need the temporary file
    // again.
    answer = [content = *files::read(png)](const Asked& asked) {
        return Reply{200, "", asked.path() == "/good.png" ? content : "no picture"};
    };
    std::vector<std::string> told;
    for (const char* path : {"/good.png", "/bad.png"}) {
        // Nobody holds it but the work on it.
        auto picture = request<BitmapCacheRequest>(server.url(path));
        picture->signalLoadComplete.add(picture.get(), [&] { told.push_back("file"); });
        // The handler gets the request as its argument. Capturing the shared pointer instead would
        // make the request hold itself and never be freed.
        picture->signalBitmapComplete.add(picture.get(), [&](BitmapCacheRequest& done) {
            told.push_back("picture " + std::to_string(done.getBitmap()->width()));
        });
        picture->signalBitmapError.add(picture.get(), [&] { told.push_back("none"); });
        // Gives away the last reference of the test, so the request lives only as long as
        // something in the engine or the decoding holds it.
        engine->execute(std::exchange(picture, nullptr));
    }
    // Two notes for each path: "file" for both, then "picture 3" for the good one and "none" for
    // the bad one. The two may overlap, so the notes are counted and not compared in order.
    EXPECT_TRUE(runUntil([&] { return told.size() == 4; }));
    EXPECT_EQ(std::count(told.begin(), told.end(), "picture 3"), 1);
    EXPECT_EQ(std::count(told.begin(), told.end(), "none"), 1);
    EXPECT_EQ(game.told, std::vector<std::string>{"remove bad.png"});
    files::remove(png);
}

TEST_F(CacheRequestTest, AMovieHandsOutPicturesOfItsNamedDrawings) {
    serve(R"(<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 30"><g id="box"><rect x="10" y="5" width="20"
        height="10" fill="#ff0000"/></g><g id="other"><rect width="4" height="4"/></g></svg>)");
    const auto movie = request<VcpCacheRequest>(server.url("/hostess.vcp"));
    engine->execute(movie);
    ASSERT_TRUE(runUntil([&] { return movie->isLoaded(); }));
    EXPECT_FALSE(movie->geVcpCacheRequestItem("none"));
    // The bounds are empty until an item of that drawing has been made; the same question further
    // down gets the real place.
    EXPECT_TRUE(movie->getStageObjectBounds("box").isEmpty());

    const auto first = movie->geVcpCacheRequestItem("box");
    const auto second = movie->geVcpCacheRequestItem("box");
    // The items share one drawing, so destroying the first must leave the second with its sprite.
    first->addCopyBitmapReference(movie->geVcpCacheRequestItem("box"));
    first->destroy();
    ASSERT_TRUE(second->sprite());
    const base::geom::Rectangle place{10, 5, 20, 10};
    EXPECT_EQ(movie->getStageObjectBounds("box"), place);
    const auto picture = std::dynamic_pointer_cast<platform::drawing::Picture>(second->sprite()->childAt(0));
    EXPECT_EQ((base::geom::Rectangle{picture->x, picture->y, picture->bounds().width, picture->bounds().height}),
              place);
    // Row 9 and column 19 are the last of a picture of 20 by 10, so the red must fill it up to its
    // corner.
    EXPECT_EQ(picture->bitmap()->row(9)[19], 0xFFFF0000);

    serve("no movie");
    engine->execute(request<VcpCacheRequest>(server.url("/bad.vcp")));
    EXPECT_TRUE(runUntil([&] { return !game.told.empty(); }));
    EXPECT_EQ(game.told, std::vector<std::string>{"remove bad.vcp"});
}

TEST_F(CacheRequestTest, DownloadsFromTheContentServerThroughItsFaults) {
    const files::Path built = files::temporary();
    std::string content;
    // Running numbers make the content differ from place to place, so a piece joined at the wrong
    // offset shows.
    for (int i = 0; content.size() < 600'000; ++i) content += std::to_string(i) + ",";
    files::write(built / "machines" / "m.bin", content);
    server::GameServer real({.content = built.string()});
    real.start();
    // One fault cuts the file after 300'000 of its more than 600'000 bytes, the other resets the
    // connection. The download has to get over both.
    real.faults().add({.kind = server::Fault::Kind::CUT, .name = "m.bin", .bytes = 300'000});
    real.faults().add({.kind = server::Fault::Kind::RESET, .name = "m.bin"});
    const auto binary = request<BinaryCacheRequest>(real.contentPath() + "1.0/machines/m.bin");
    engine->execute(binary);
    ASSERT_TRUE(runUntil([&] { return binary->isComplete(); }));
    // EXPECT_TRUE keeps a failure from printing both long strings.
    EXPECT_TRUE(files::read(binary->getFile()) == content);
    files::remove(built);
}

}  // namespace
