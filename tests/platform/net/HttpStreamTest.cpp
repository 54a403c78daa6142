/*
 * Runs transfers against small servers on the loopback and checks what a stream tells and in what
 * order: status, progress, then completion or failure. A Load starts its transfer when it is made
 * and gathers what the handlers say, but they are called only while the test runs the loop, as
 * ends() does. The servers answer on threads of their own, so a test that merely sleeps lets bytes
 * arrive without hearing of them.
 */
#include "platform/net/HttpStream.h"

#include <gtest/gtest.h>
#include <openssl/ssl.h>

#include "base/Error.h"
#include "platform/files/Files.h"
#include "platform/net/TestServer.h"

namespace {

using nettest::Asked;
using nettest::HttpServer;
using nettest::Reply;
using nettest::runUntil;
using platform::net::Failure;
using platform::net::HttpCall;
using platform::net::HttpStatus;
using platform::net::HttpStream;

// One transfer, and all that it told.
struct Load {
    explicit Load(HttpCall call)
        : stream(std::move(call),
                 {.status = [this](const HttpStatus& s) { status = s; },
                  .progress = [this](std::int64_t now, std::int64_t all) { loaded = now, total = all; },
                  .completed = [this] { body += stream.read(), completed = true; },
                  .failed = [this](const Failure& f) { failure = f; }}) {}

    // Runs the loop until the transfer has completed or failed. Tests assert it before they look
    // at the status or the failure, which may be unset otherwise.
    bool ends() {
        return runUntil([this] { return completed || failure; });
    }

    std::optional<HttpStatus> status;
    std::int64_t loaded = 0;
    std::int64_t total = -1;
    std::string body;
    bool completed = false;
    std::optional<Failure> failure;
    // Last, because its handlers write to the fields above: those exist before it starts and
    // outlast it.
    HttpStream stream;
};

TEST(HttpStream, GetsWithHeadersAndFollowsRedirections) {
    HttpServer server([&](const Asked& asked) {
        if (asked.path() == "/old%20name") return Reply{302, "Location: /new\r\nX-Kind: first\r\n", "moved"};
        return Reply{200, "Accept-Ranges: bytes\r\n", "content for " + asked.header("range")};
    });
    Load load({server.url("/old name"), {{"range", "bytes=5-\r\nX-Slipped: in"}}});
    ASSERT_TRUE(load.ends());
    // The line end inside the value was taken out, so the rest stays part of that value instead of
    // becoming a header of its own. The header was also sent again to the new address.
    EXPECT_EQ(load.body, "content for bytes=5-X-Slipped: in");
    ASSERT_TRUE(load.status);
    EXPECT_EQ(load.status->code, 200);
    EXPECT_EQ(load.status->url, server.url("/new"));
    EXPECT_EQ(load.status->header("accept-ranges"), "bytes");
    // Only the last answer counts: neither the headers nor the body of the redirection show up,
    // and the lengths below are those of the final body.
    EXPECT_EQ(load.status->header("x-kind"), "");
    EXPECT_EQ(load.loaded, static_cast<std::int64_t>(load.body.size()));
    EXPECT_EQ(load.total, load.loaded);
}

TEST(HttpStream, PostsFormsAndBytes) {
    HttpServer server([](const Asked&) { return Reply{404, "", ""}; });
    Load form({server.url(), {}, "a=1&b=2"});
    ASSERT_TRUE(form.ends());
    EXPECT_TRUE(form.completed) << "a status is no failure";
    EXPECT_EQ(form.status->code, 404);
    // Two million zero bytes show that a body goes by its length and not up to its first zero.
    const std::string bytes(2'000'000, '\0');
    Load raw({server.url(), {{"Content-Type", "binary/octet-stream"}}, bytes});
    ASSERT_TRUE(raw.ends());
    const auto asked = server.asked();
    EXPECT_EQ(asked[0].line, "POST / HTTP/1.1");
    // The type of a form is filled in when the call names none; the second call keeps its own.
    EXPECT_EQ(asked[0].header("Content-Type"), "application/x-www-form-urlencoded");
    EXPECT_EQ(asked[0].body, "a=1&b=2");
    EXPECT_EQ(asked[1].header("Content-Type"), "binary/octet-stream");
    // Compared outside the macro, so that a failure doesn't print millions of bytes.
    EXPECT_TRUE(asked[1].body == bytes);
}

TEST(HttpStream, ReachesThisComputerWithoutAProxy) {
    HttpServer server([](const Asked&) { return Reply{200, "", "at home"}; });
    // A proxy at which nothing is expected to answer: the content can come only if the stream
    // passes it by.
    setenv("http_proxy", "http://127.0.0.1:9", 1);
    Load load({server.url()});
    // Not asserted, since an assertion that fails would leave the test here and the variable set
    // for those after it.
    load.ends();
    unsetenv("http_proxy");
    EXPECT_EQ(load.body, "at home");
}

TEST(HttpStream, HoldsLittleOfAStreamThatIsReadSlowly) {
    const std::string content(20'000'000, 'x');
    HttpServer server([&](const Asked&) { return Reply{200, "", content}; });
    Load load({server.url()});
    ASSERT_TRUE(runUntil([&] { return load.stream.available() >= HttpStream::MAX_WAITING; }));
    nettest::runFor(50ms);
    // Nothing was read, so the stream must stop taking from the connection: after a further 50 ms
    // less than a tenth of the 20,000,000 bytes may have been loaded.
    EXPECT_LT(load.loaded, 2'000'000);
    EXPECT_FALSE(load.completed);
    EXPECT_TRUE(runUntil([&] {
        // Each read makes room for more to come; the handler of completion appends what is left.
        load.body += load.stream.read(204'800);
        return load.completed;
    }));
    EXPECT_TRUE(load.body == content);
}

TEST(HttpStream, GivesNothingToReadBeforeItsStatusWasTold) {
    HttpServer server([](const Asked&) { return Reply{206, "", "the rest"}; });
    Load load({server.url()});
    std::this_thread::sleep_for(std::chrono::milliseconds(100));  // it arrives, while the game does something else
    // The sleep ran no loop, so the status is still untold. Bytes given out now would reach a
    // caller who can't know yet that 206 makes them only a part.
    EXPECT_EQ(load.stream.available(), 0u);
    EXPECT_EQ(load.stream.read(), "");
    ASSERT_TRUE(load.ends());
    EXPECT_EQ(load.status->code, 206);
    EXPECT_EQ(load.body, "the rest");
}

TEST(HttpStream, TellsHowATransferFailed) {
    // The server announces all 14 bytes but hangs up after 6, which must not pass for a complete
    // body.
    HttpServer server([](const Asked&) { return Reply{200, "", "a long content", 6}; });
    Load cut({server.url()});
    ASSERT_TRUE(cut.ends());
    ASSERT_TRUE(cut.failure);
    EXPECT_EQ(cut.failure->id, base::Error::STREAM);
    EXPECT_EQ(cut.stream.read(), "a long") << "what has come may still be read, and the rest asked for later";

    // Cut within the status line, before the empty line that ends the headers, and within a
    // header.
    for (const char* head : {"HTTP/1.1 20", "HTTP/1.1 200 OK\r\n", "HTTP/1.1 200 OK\r\nETag: 1\r\nContent-Le"}) {
        const nettest::TestServer breaking([head](nettest::Client& client) {
            // The request is taken in first: closing a connection with unread bytes resets it,
            // which would be another failure than an early end.
            client.readTo("\r\n\r\n");
            client.send(head);
        });
        Load headless({breaking.url()});
        ASSERT_TRUE(headless.ends());
        EXPECT_TRUE(headless.failure && !headless.status) << "no empty answer: " << head;
    }

    // The scheme alone is refused, so no server has to listen there.
    Load forbidden({"ftp://127.0.0.1/"});
    ASSERT_TRUE(forbidden.ends());
    EXPECT_EQ(forbidden.failure->id, base::Error::SECURITY);
}

TEST(HttpStream, RefusesAServerThatCannotProveWhoItIs) {
    const std::unique_ptr<EVP_PKEY, decltype(&EVP_PKEY_free)> key(EVP_EC_gen("P-256"), EVP_PKEY_free);
    const std::unique_ptr<X509, decltype(&X509_free)> certificate(X509_new(), X509_free);
    X509_gmtime_adj(X509_getm_notBefore(certificate.get()), 0);
    // Valid from now for an hour, so its dates are not what is wrong with it; it is signed with
    // its own key, and no known authority vouches for it.
    X509_gmtime_adj(X509_getm_notAfter(certificate.get()), 3600);
    X509_set_pubkey(certificate.get(), key.get());
    X509_sign(certificate.get(), key.get(), EVP_sha256());
    const std::unique_ptr<SSL_CTX, decltype(&SSL_CTX_free)> context(SSL_CTX_new(TLS_server_method()), SSL_CTX_free);
    SSL_CTX_use_certificate(context.get(), certificate.get());
    SSL_CTX_use_PrivateKey(context.get(), key.get());

    nettest::TestServer server([&](nettest::Client& client) {
        // The session doesn't own the connection, which the client closes after the handler
        // returns. The context is declared before the server, whose destructor waits for its
        // threads, so it outlives the sessions.
        const std::unique_ptr<SSL, decltype(&SSL_free)> session(SSL_new(context.get()), SSL_free);
        SSL_set_fd(session.get(), client.file());
        // The result is ignored, as the handshake is expected to break off when the other side
        // refuses the certificate.
        SSL_accept(session.get());
    });
    Load load({"https://127.0.0.1:" + std::to_string(server.port()) + "/"});
    ASSERT_TRUE(load.ends());
    ASSERT_TRUE(load.failure);
    EXPECT_TRUE(load.failure->certificate) << load.failure->text;
    EXPECT_EQ(load.failure->id, base::Error::SECURITY);
}

TEST(HttpStream, ReadsLocalFilesAndEndsInItsOwnHandler) {
    const auto file = platform::files::temporary("txt");
    platform::files::write(file, "local content");
    std::unique_ptr<HttpStream> stream;
    std::string read;
    // A local file has no status to tell, and after the stream has been destroyed within its
    // progress handler, completion must not be told either.
    stream = std::make_unique<HttpStream>(HttpCall{"file://" + file.string()},
                                          HttpStream::Handlers{.status = [](const HttpStatus&) { FAIL(); },
                                                               .progress =
                                                                   [&](std::int64_t, std::int64_t) {
                                                                       read = stream->read();
                                                                       stream.reset();
                                                                   },
                                                               .completed = [] { FAIL(); }});
    EXPECT_TRUE(runUntil([&] { return !stream; }));
    EXPECT_EQ(read, "local content");
    platform::files::remove(file);
}

}  // namespace
