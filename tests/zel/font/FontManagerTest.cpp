/*
 * Loads faces from a local HTTP server and checks which requests complete, which faces get
 * registered in Fonts and how often the server is asked. ask() starts a request and notes its
 * first name in completed when it ends. Downloads need runUntil; device fonts and faces already
 * loaded complete within ask() itself.
 */
#include "zel/font/FontManager.h"

#include <gtest/gtest.h>

#include <atomic>

#include "platform/drawing/Faces.h"
#include "platform/files/Files.h"
#include "platform/net/TestServer.h"
#include "zel/font/FontItem.h"
#include "zel/font/FontRequest.h"

namespace {

using platform::drawing::Fonts;
using zel::font::FontItem;
using zel::font::FontManager;
using zel::font::FontRequest;

class FontManagerTest : public testing::Test {
protected:
    std::shared_ptr<FontRequest> ask(const std::vector<std::string>& names, bool areDeviceFonts = false) {
        auto request = base::create<FontRequest>(server.url("/"));
        for (const std::string& name : names) request->addFont(FontItem(name, false, areDeviceFonts));
        request->signalComplete.add(request.get(), [this, names] { completed.push_back(names.front()); });
        manager.executeRequest(request);
        return request;
    }

    std::string face = platform::files::read(platform::drawing::FACES + "opentype/lobster/lobster.otf").value();
    // Declared before the server, like face, because the server's handler reads both and must not
    // outlive them.
    std::atomic<bool> isMended = false;
    nettest::HttpServer server{[this](const nettest::Asked& asked) {
        if (asked.path() == "/Broken.vcp" && !isMended) return nettest::Reply{200, "", face.substr(0, 5000)};
        // The body is a good face, so it is the status alone that makes this one fail.
        if (asked.path() == "/Missing.vcp") return nettest::Reply{404, "", face};
        return nettest::Reply{200, "", face};
    }};
    FontManager manager;
    std::vector<std::string> completed;
};

TEST_F(FontManagerTest, LoadsEachFaceOnceForAllWhoAsk) {
    const auto first = ask({"Movie1", "Movie2"});
    const auto second = ask({"Movie2"});
    const auto device = ask({"_sans"}, true);
    EXPECT_TRUE(device->isComplete());
    EXPECT_FALSE(first->isComplete() || second->isComplete());
    ASSERT_TRUE(nettest::runUntil([&] { return first->isComplete() && second->isComplete(); }));
    EXPECT_TRUE(Fonts::has("Movie1") && Fonts::has("Movie2"));

    EXPECT_TRUE(ask({"Movie1", "Movie1"})->isComplete());
    // Four requests, each told once, but two downloads: "Movie2" is shared by the first two
    // requests, and "_sans" takes none.
    EXPECT_EQ(completed.size(), 4u);
    EXPECT_EQ(server.asked().size(), 2u);
}

TEST_F(FontManagerTest, NobodyWaitsForFacesThatFailAndTheNextTriesAgain) {
    // The request completes although neither face could be loaded; completion doesn't promise that
    // Fonts has them.
    const auto request = ask({"Broken", "Missing"});
    ASSERT_TRUE(nettest::runUntil([&] { return request->isComplete(); }));
    EXPECT_FALSE(Fonts::has("Broken") || Fonts::has("Missing"));
    isMended = true;
    // The failure isn't remembered: the same name is fetched again and now gets the whole face.
    const auto again = ask({"Broken"});
    ASSERT_TRUE(nettest::runUntil([&] { return again->isComplete(); }));
    EXPECT_TRUE(Fonts::has("Broken"));
}

}  // namespace
