/*
 * Takes a loader through bytes, files and neither, and checks what its listener has heard right
 * after load() and in the end. Bytes are settled within load(), while the ending of a file arrives
 * during runUntil.
 */
#include "zel/file/SoundLoader.h"

#include <gtest/gtest.h>

#include "support/SoundFile.h"
#include "support/Waiting.h"

namespace {

namespace files = platform::files;
using zel::file::SoundLoader;

struct Listener : base::Object {
    void completeH() { told = "complete"; }
    void errorH() { told = "error"; }

    std::string told;
};

TEST(SoundLoader, TellsOfBytesAtOnceAndOfFilesLater) {
    const std::string sound = support::tone();
    const files::Path file = files::temporary();
    files::write(file, sound);
    const struct {
        const char* what;
        std::optional<std::string> bytes;
        std::string url;
        const char* atOnce;
        const char* inTheEnd;
    } cases[] = {
        {"bytes", sound, "", "complete", "complete"},
        {"damaged bytes", sound.substr(0, 20), "", "error", "error"},
        {"bytes before a file", sound, "file:///none", "complete", "complete"},
        {"file", {}, files::toUrl(file), "", "complete"},
        {"missing file", {}, "file:///none", "", "error"},
        {"nothing", {}, "", "", ""},
    };
    for (const auto& c : cases) {
        const auto listener = base::create<Listener>();
        auto loader = SoundLoader::fromUrl(c.url);
        // Bytes win over the address: "bytes before a file" completes although its file is
        // missing.
        if (c.bytes) loader->setSourceBytes(*c.bytes);
        loader->signalComplete.add(listener.get(), &Listener::completeH);
        loader->signalError.add(listener.get(), &Listener::errorH);
        // The sound is taken before loading, so the length below shows that this same object gets
        // filled.
        const auto filled = loader->getSound();
        loader->load();
        // The test lets go of the loader while a file may still be loading; the ending has to
        // reach the listener all the same.
        loader.reset();
        EXPECT_EQ(listener->told, c.atOnce) << c.what;
        EXPECT_TRUE(support::runUntil([&] { return listener->told == c.inTheEnd; })) << c.what << listener->told;
        EXPECT_EQ(filled->length().count(), listener->told == "complete" ? 100 : 0) << c.what;
    }
    files::remove(file);
}

}  // namespace
