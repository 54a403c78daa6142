/*
 * Drives a running server over HTTP and checks its pages, from the start-up configuration and
 * content files to limits on hosts, body sizes and memory. The fixture writes its files, starts
 * the server and then connects a client. Later requests reuse what earlier answers handed out,
 * such as uid, ssig, dbg_id or the key of a form, so the order of the calls within a test matters.
 * Where a connection may be ended or needs its own headers, a test opens a further Client.
 */
#include <gtest/gtest.h>

#include <list>

#include "server/Game.h"
#include "tests/server/Client.h"

namespace {

using base::Value;

// Members are built in the order of their declaration and destroyed in reverse. The folder must
// therefore come first: the server takes its paths from it, and both client and server are gone
// before the folder is.
class PagesTest : public testing::Test {
protected:
    PagesTest() {
        // Two files hold the same text that must not come out: this one lies beside the content
        // folder, notes.txt lies inside it under server. The file cases below ask for both by
        // several spellings.
        folder.write("secret.txt", "not for you");
        // Ten different digits let a range be read off the answer: from byte 4 on, "456789" is
        // left.
        folder.write("content/machines/x.res", "0123456789");
        folder.write("content/gui/a b+c.ztex", "atlas");
        folder.write("content/people/portrait.png", "a face");
        folder.write("content/people/700000001.png", "a friend");
        folder.write("content/server/notes.txt", "not for you");
        server.start();
        client.emplace(server);
    }

    // It looks at the folder once a second only.
    void lookAgain() {
        // A fresh Content takes the place of the old one, so a test sees its changes to the files
        // at the next request instead of polling for them.
        server.with([&](server::Game& game) { game.content = server::Content(folder.path / "content"); });
    }

    Folder folder;
    server::GameServer server{{.database = folder.path / "players.db", .content = folder.path / "content"}};
    // Optional because a Client needs a server that has started, which happens only in the body of
    // the constructor.
    std::optional<Client> client;
};

// A checksum may lie beside its file as a dot file with .md5 added to the name. It counts while
// both have the same modification time; otherwise the sum is computed from the file.
TEST_F(PagesTest, ANotedChecksumHoldsWhileItBearsTheTimeOfItsFile) {
    namespace fs = std::filesystem;
    const fs::path machines = folder.path / "content/machines";
    const auto checksums = [&] { return Value(client->startUp()["boot_checksums"]); };
    folder.write("content/machines/y.res", "0123456789");
    // No real checksum looks like this, so finding it in the answer proves that it was read and
    // not computed.
    folder.write("content/machines/.y.res.md5", "noted");
    const auto built = fs::last_write_time(machines / "y.res");
    // The two files were written one after the other, so their times have to be made equal by
    // hand.
    fs::last_write_time(machines / ".y.res.md5", built);
    lookAgain();
    EXPECT_EQ(checksums()["machines/y.res"].text(), "noted");
    EXPECT_FALSE(checksums().has("machines/.y.res.md5"));

    // Now the file is a second newer than its note. The expected value is the MD5 of the ten
    // digits.
    fs::last_write_time(machines / "y.res", built + std::chrono::seconds(1));
    lookAgain();
    EXPECT_EQ(checksums()["machines/y.res"].text(), "781e5e245d69b566979b86e28d23f2c7");
}

TEST_F(PagesTest, TheConfigurationLeadsToTheGameAndItsContent) {
    // The value is given as JSON text, so the quoted 1 arrives as a string. An empty value, as for
    // ssig below, takes the key out of the configuration.
    server.configure("sendlog", "\"1\"");
    server.configure("ssig", "");
    const Value configuration = client->startUp();
    EXPECT_EQ(configuration["gb_port"].whole(), server.port());
    EXPECT_EQ(configuration["cdnAssetPath"].text(), server.contentPath());
    EXPECT_EQ(configuration["allowHttp"].whole(), 1);
    EXPECT_EQ(configuration["sendlog"].text(), "1");
    EXPECT_FALSE(configuration.has("ssig"));
    // Five files lie under content but four are listed; notes.txt in the server folder is not for
    // clients.
    EXPECT_EQ(configuration["boot_checksums"].size(), 4u);
    const std::string checksum = configuration["boot_checksums"]["machines/x.res"].text();
    EXPECT_EQ(checksum, "781e5e245d69b566979b86e28d23f2c7");

    // The loop after this asks until the new checksum shows, since the folder is looked at once a
    // second. It has no limit of its own: if the change were never noticed, the test would hang.
    folder.write("content/machines/x.res", "0123456789 and more");
    while (client->startUp()["boot_checksums"]["machines/x.res"].text() == checksum) continue;

    // Without a file for the language the answer is an empty list. Once basic.xlf exists, the very
    // next request must bring it, with no wait.
    const std::string texts = "/slots/remote/trans.mob.xml?lang=fr_FR";
    EXPECT_EQ(client->get(texts).body, "<list></list>");
    folder.write("content/locale/fr_FR/basic.xlf", "<list>newer</list>");
    EXPECT_EQ(client->get(texts).body, "<list>newer</list>");
}

TEST_F(PagesTest, TellsThePresentValuesToWhoIsLoggedIn) {
    const Value account = client->startUp();
    const auto ask = [&](const Value& signature) {
        // The escaped brackets spell vars[]=requests. One variable is asked for, so the good
        // answer has exactly one member.
        return client
            ->get("/slots/remote/latestBootvars.php?vars%5B%5D=requests&fid=1&fb_sig_user=" + account["uid"].text() +
                  "&ssig=" + signature.text())
            .json();
    };
    EXPECT_TRUE(ask(account["ssig"])["requests"].isList());
    EXPECT_EQ(ask(account["ssig"]).size(), 1u);
    EXPECT_EQ(ask("guessed")["err"].text(), "MSG_UNRECOGNISED_USER");
    // Starting again as the same player makes the earlier signature an old one. It must still be
    // told apart from a signature that was never given out, as the two errors differ.
    client->startUp(account);
    EXPECT_EQ(ask(account["ssig"])["err"].text(), "MSG_OLD_SESSION");
    EXPECT_EQ(ask("guessed")["err"].text(), "MSG_UNRECOGNISED_USER");
}

TEST_F(PagesTest, ServesFilesAndTheirRests) {
    const std::string tag = "\"781e5e245d69b566979b86e28d23f2c7\"";
    // A row gives path, extra headers, expected status and body. With ten bytes, a range from 4
    // leaves six, while one from 10 starts behind the last byte and gets 416, as does a number too
    // large for 64 bits. A malformed range, or an If-Range whose tag does not match, brings the
    // whole file with 200.
    struct {
        const char* path;
        std::string headers;
        const char* status;
        const char* body;
    } cases[] = {
        {"/content/3.8.5/machines/x.res", "", "200", "0123456789"},
        {"/content/3.8.5/machines/x.res", "range: bytes=4-\r\n", "206", "456789"},
        {"/content/3.8.5/machines/x.res", "range: bytes=4-\r\nIf-Range: " + tag + "\r\n", "206", "456789"},
        {"/content/3.8.5/machines/x.res", "range: bytes=4-\r\nIf-Range: \"old\"\r\n", "200", "0123456789"},
        {"/content/3.8.5/machines/x.res", "range: bytes=10-\r\n", "416", ""},
        {"/content/3.8.5/machines/x.res", "range: bytes=99999999999999999999-\r\n", "416", ""},
        {"/content/3.8.5/machines/x.res", "range: bytes=-x-\r\n", "200", "0123456789"},
        {"/content/3.8.5/gui/a%20b+c.ztex", "", "200", "atlas"},
        {"/content/social/1234/picture?width=40&height=40", "", "200", "a face"},
        {"/content/social/700000001/picture?width=40&height=40", "", "200", "a friend"},
        {"/content/social/placeholder.png", "", "200", "a face"},
        {"/content/3.8.5/../secret.txt", "", "404", ""},
        {"/content/3.8.5/%2e%2e/secret.txt", "", "404", ""},
        {"/content/3.8.5//etc/passwd", "", "404", ""},
        {"/content/3.8.5/machines//x.res", "", "404", ""},
        {"/content/3.8.5/machines/x.res%00", "", "404", ""},
        {"/content/3.8.5/server/notes.txt", "", "404", ""},
        {"/content/3.8.5//server/notes.txt", "", "404", ""},
        {"/content/3.8.5/%2fserver/notes.txt", "", "404", ""},
        {"/content/3.8.5/machines", "", "404", ""},
        {"/slots/remote/none.php", "", "404", ""},
    };
    for (const auto& asked : cases) {
        SCOPED_TRACE(asked.path + (" " + asked.headers));
        const Client::Page page = client->get(asked.path, asked.headers);
        // "HTTP/1.1 " is nine characters long, so the status code stands at 9 to 11.
        EXPECT_EQ(page.head.substr(9, 3), asked.status);
        EXPECT_EQ(page.body, asked.body);
    }
    EXPECT_NE(client->get(cases[0].path).head.find("\r\nAccept-Ranges: bytes\r\n"), std::string::npos);
}

// Twenty requests for a file of 20 MiB would take 400 MiB if each answer were held in memory. The
// growth allowed is 15 MiB, less than a single copy of the file.
TEST_F(PagesTest, WhoDoesNotReadHisDownloadsCostsLittle) {
    folder.write("content/big.res", std::string(20 << 20, 'x'));
    const auto memory = [] {
        std::int64_t size = 0, resident = 0;
        // On Linux the first two numbers in statm are the total and the resident size, counted in
        // pages; hence the multiplication by the page size.
        std::ifstream("/proc/self/statm") >> size >> resident;
        return resident * ::getpagesize();
    };
    const std::int64_t before = memory();
    for (int i = 0; i < 20; ++i) client->send("GET /content/1/big.res HTTP/1.1\r\n\r\n");
    for (int i = 0; i < 25; ++i) client->get("/");  // gives the server time for them
    EXPECT_LT(memory() - before, 15 << 20);
    EXPECT_EQ(client->get("/content/1/big.res").body.size(), 20u << 20);
}

TEST_F(PagesTest, WhatStandsBetweenAndAfterTheChunksOfABodyIsNotHeldWithoutEnd) {
    // The first start opens a chunk extension, the second a trailer after the last chunk. Neither
    // line is finished within the 1 MiB that follows, and the server has to end the connection
    // rather than go on collecting.
    for (const char* start : {"5;a=", "0\r\na: "}) {
        Client sender(server);
        sender.send("POST / HTTP/1.1\r\nTransfer-Encoding: chunked\r\n\r\n" + (start + std::string(1 << 20, 'a')));
        EXPECT_TRUE(sender.isEnded()) << start;
    }
}

TEST_F(PagesTest, LargeBodiesAreForReportsAndAFewAtATime) {
    const auto announce = [](Client& sender, const std::string& page, const char* length = "9000000") {
        // Only the length is announced and no body follows, so the server has to decide by the
        // header alone.
        sender.send("POST " + page + " HTTP/1.1\r\nContent-Length: " + length + "\r\n\r\n");
    };
    const std::string reports = "/slots/remote/reportProblem.php";
    for (const char* page : {"/", "/slots/remote/stat.php", "/slots/store/products"}) {
        Client sender(server);
        announce(sender, page, "66000");
        EXPECT_TRUE(sender.isEnded()) << page;
    }
    const std::string report = client->http("POST", reports, "part=1").json()["dbg_id"].toText();
    // A list leaves its elements where they are as it grows, so connections already open are not
    // moved.
    std::list<Client> silentOnes;
    for (int i = 0; i < 5; ++i) {
        EXPECT_EQ(client->http("POST", reports + "?part=2&dbg_id=" + report, std::string(2 << 20, 'x')).body, "{}");
        // Five clients announce 9000000 bytes each and then say nothing. The oldest must have been
        // dropped by the end, while real parts of 2 MiB are still accepted in between.
        announce(silentOnes.emplace_back(server), reports);
        client->get("/");  // gives the server time for it
    }
    EXPECT_TRUE(silentOnes.front().isEnded());

    // These 60002 bytes are fewer than the 66000 refused above, yet 413 is expected. In JSON a
    // control character like this one takes six characters, so the text would grow to about
    // 360000.
    const std::string swelling = "a=" + std::string(60000, '\1');
    for (const std::string& page : {reports, std::string("/slots/remote/stat.php")}) {
        EXPECT_TRUE(client->http("POST", page, swelling).head.starts_with("HTTP/1.1 413")) << page;
    }
}

TEST_F(PagesTest, AnswersToThisComputersOwnNamesOnly) {
    const auto isAnswered = [&](const std::string& host) {
        Client asking(server);
        asking.send("GET / HTTP/1.1\r\nHost: " + host + "\r\nConnection: close\r\n\r\n");
        return asking.receiveText().starts_with("HTTP/1.1 200");
    };
    for (const char* name : {"127.0.0.1", "127.0.0.1:8080", "localhost:1", "[::1]", "[::1]:80"}) {
        EXPECT_TRUE(isAnswered(name)) << name;
    }
    // The last three begin with a permitted name, so comparing just the beginning would let them
    // through.
    for (const char* name : {"a.example", "a.example:80", "localhost.a.example", "127.0.0.1.a.example", "[::1].a"}) {
        EXPECT_FALSE(isAnswered(name)) << name;
    }
}

TEST_F(PagesTest, TakesReportsInParts) {
    const std::string page = "/slots/remote/reportProblem.php";
    const Value report = client->http("POST", page, "type=MSG_MOBILE_REPORT&dbg=it+broke&part=1").json();
    // The length is given because the text holds a zero byte, at which a plain C string would end:
    // 6 + 1 + 3 = 10.
    const std::string log("packed\0log", 10);
    const std::string more = page + "?part=2&compressed=1&dbg_id=" + report["dbg_id"].toText();
    EXPECT_FALSE(client->http("POST", more, log).json().has("err"));
    // Filled with blanks beforehand, so a file that is missing or too short leaves some of them
    // and the comparison fails.
    std::string kept(log.size(), ' ');
    std::ifstream(folder.path / "players.db-logs/1-2.log.zlib").read(kept.data(), std::ssize(kept));
    EXPECT_EQ(kept, log);
    EXPECT_EQ(client->http("POST", page + "?part=2&dbg_id=1", log).json()["err"].text(), "MSG_BAD_REPORT");
    EXPECT_TRUE(client->http("POST", "/slots/remote/stat.php", "fid=1").json().isObject());
}

TEST_F(PagesTest, StrangersPushOutNoPlayersReport) {
    const Value account = client->startUp();
    const std::string page = "/slots/remote/reportProblem.php?fb_sig_user=" + account["uid"].text() + "&ssig=";
    const Value report = client->http("POST", page + account["ssig"].text(), "part=1").json();
    // First come 60 reports with a wrong signature, then 60 from newly made players with one each.
    // After both floods the first player's report must still take its second part.
    for (int i = 0; i < 60; ++i) client->http("POST", page + "guessed", "part=1");
    for (int i = 0; i < 60; ++i) {
        const Value other = client->startUp();
        client->http(
            "POST",
            "/slots/remote/reportProblem.php?fb_sig_user=" + other["uid"].text() + "&ssig=" + other["ssig"].text(),
            "part=1");
    }
    const std::string more = "/slots/remote/reportProblem.php?part=2&dbg_id=" + report["dbg_id"].toText();
    EXPECT_EQ(client->http("POST", more, "log").body, "{}");
}

TEST_F(PagesTest, ANotificationIsMarkedByAPut) {
    const std::string mark = "/slots/push/api/v1/notifications/n-7";
    EXPECT_TRUE(client->http("PUT", mark, R"({"opened":true})").json()["success"].flag());
    EXPECT_NE(client->http("POST", mark, R"({"opened":true})").head.find(" 400 "), std::string::npos);
    EXPECT_NE(client->http("PUT", "/slots/push/api/n-7", "{}").head.find(" 404 "), std::string::npos);
}

TEST_F(PagesTest, OnlyStaffChangeBalancesInTheBrowserAndOnlyByItsForm) {
    const std::string page = "/slots/x2/profile_v2.php";
    const std::string uid = client->startUp()["uid"].text();
    EXPECT_NE(client->get(page).head.find(" 403 "), std::string::npos);
    server.setStaff(true);
    const std::string form = client->get(page).body;
    const std::string mark = "name=key value=";
    // Cuts the 32 characters of the key out of the form, which must write the field exactly as in
    // mark.
    const std::string key = form.substr(form.find(mark) + mark.size(), 32);
    const auto post = [&](const std::string& by) {
        client->http("POST", page, "uid=" + uid + "&cr=77&kc=&key=" + by);
        return server.player().coins;
    };
    // The guessed key has to be tried first: after a successful change the balance would be 77
    // whatever the second answer was.
    EXPECT_NE(post("guessed"), 77);
    EXPECT_EQ(post(key), 77);
}

}  // namespace
