#include <gtest/gtest.h>
#include <zlib.h>

#include "tests/server/Client.h"

namespace {

using base::Value;

class PagesTest : public testing::Test {
protected:
    PagesTest() {
        folder.write("secret.txt", "not for you");
        folder.write("content/machines/x.res", "0123456789");
        folder.write("content/gui/a b+c.ztex", "atlas");
        server.start();
        client.emplace(server);
    }

    Folder folder;
    server::GameServer server{{.content = folder.path / "content"}};
    std::optional<Client> client;
};

TEST_F(PagesTest, TheConfigurationLeadsToTheGameAndItsContent) {
    server.configure("sendlog", "\"1\"");
    const Value configuration = client->startUp();
    EXPECT_EQ(configuration["gb_port"].whole(), server.port());
    EXPECT_EQ(configuration["cdnAssetPath"].text(), server.contentPath());
    EXPECT_EQ(configuration["allowHttp"].whole(), 1);
    EXPECT_EQ(configuration["sendlog"].text(), "1");
    EXPECT_EQ(configuration["boot_checksums"].size(), 2u);
    const std::string checksum = configuration["boot_checksums"]["machines/x.res"].text();
    EXPECT_EQ(checksum, "781e5e245d69b566979b86e28d23f2c7");

    folder.write("content/machines/x.res", "0123456789 and more");
    EXPECT_NE(client->startUp()["boot_checksums"]["machines/x.res"].text(), checksum);

    const std::string texts = "/slots/remote/trans.mob.xml?lang=fr_FR";
    EXPECT_EQ(client->get(texts).body, "<list></list>");
    folder.write("content/locale/fr_FR/basic.xlf", "<list>newer</list>");
    EXPECT_EQ(client->get(texts).body, "<list>newer</list>");
}

TEST_F(PagesTest, TellsThePresentValuesToWhoIsLoggedIn) {
    const Value account = client->startUp();
    const auto ask = [&](const Value& signature) {
        return client
            ->get("/slots/remote/latestBootvars.php?vars%5B%5D=requests&fid=1&fb_sig_user=" + account["uid"].text() +
                  "&ssig=" + signature.text())
            .json();
    };
    EXPECT_TRUE(ask(account["ssig"])["requests"].isList());
    EXPECT_EQ(ask(account["ssig"]).size(), 1u);
    EXPECT_EQ(ask("guessed")["err"].text(), "MSG_UNRECOGNISED_USER");
    client->startUp(account);
    EXPECT_EQ(ask(account["ssig"])["err"].text(), "MSG_OLD_SESSION");
}

TEST_F(PagesTest, ServesFilesAndTheirRests) {
    const std::string tag = "\"781e5e245d69b566979b86e28d23f2c7\"";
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
        {"/content/3.8.5/../secret.txt", "", "404", ""},
        {"/content/3.8.5/%2e%2e/secret.txt", "", "404", ""},
        {"/content/3.8.5//etc/passwd", "", "404", ""},
        {"/content/3.8.5/machines", "", "404", ""},
        {"/slots/remote/none.php", "", "404", ""},
    };
    for (const auto& asked : cases) {
        SCOPED_TRACE(asked.path + (" " + asked.headers));
        const Client::Page page = client->get(asked.path, asked.headers);
        EXPECT_EQ(page.head.substr(9, 3), asked.status);
        EXPECT_EQ(page.body, asked.body);
    }
    EXPECT_NE(client->get(cases[0].path).head.find("\r\nAccept-Ranges: bytes\r\n"), std::string::npos);
}

TEST_F(PagesTest, ASocialLoginTakesThePlayedAccountAlong) {
    server.addMessage("earn", [](server::Player& player, const Value&) {
        player.coins = 77;
        return Value::object();
    });
    const Value local = client->startUp();
    client->ask(Client::login(local));
    client->ask(Value::object({{"m", "earn"}, {"req", 1}, {"fid", local["fid"]}}));

    const auto social = [&](const std::string& more) {
        return client
            ->http("POST", "/slots/remote/bootvars.php?fb_sig_network=net&fb_sig_user=1234&installId=i1" + more)
            .json();
    };
    EXPECT_EQ(social("")["err"].text(), "MSG_UNRECOGNISED_USER");
    const Value account =
        social("&access_token=t&action=snmerge&snuid=" + local["uid"].text() + "&snssig=" + local["ssig"].text());
    EXPECT_EQ(account["uid"].text(), "1234");
    client->connect();
    EXPECT_EQ(client->ask(Client::login(account))["status"].text(), "ok");
    server.addMessage("more", [](server::Player& player, const Value&) {
        player.coins += 1;
        return Value::object();
    });
    const Value reply = client->ask(Value::object({{"m", "more"}, {"req", 1}, {"fid", account["fid"]}}));
    EXPECT_EQ(reply["udata"]["cr"].whole(), 78);

    EXPECT_EQ(social("&access_token=other")["err"].text(), "MSG_UNRECOGNISED_USER");
    EXPECT_EQ(social("&ssig=" + account["ssig"].text())["uid"].text(), "1234");
    EXPECT_TRUE(client
                    ->http("POST",
                           "/slots/remote/bootvars.php?fb_sig_network=fallback_sn&fb_sig_user=-1&ac_check=true"
                           "&installId=i1")
                    .json()
                    .has("response_type"));
}

TEST_F(PagesTest, TakesReportsInPartsAndNothingDamaged) {
    const std::string page = "/slots/remote/reportProblem.php";
    const Value report = client->http("POST", page, "type=MSG_MOBILE_REPORT&dbg=it+broke&part=1").json();
    const std::string more = page + "?part=2&compressed=1&dbg_id=" + report["dbg_id"].toText();

    const std::string log(300000, 'x');
    uLongf size = compressBound(log.size());
    std::string packed(size, '\0');
    compress(reinterpret_cast<Bytef*>(packed.data()), &size, reinterpret_cast<const Bytef*>(log.data()), log.size());
    packed.resize(size);
    EXPECT_FALSE(client->http("POST", more, packed).json().has("err"));
    EXPECT_EQ(client->http("POST", more, packed.substr(0, 40)).json()["err"].text(), "MSG_BAD_REPORT");
    EXPECT_EQ(client->http("POST", page + "?part=2&dbg_id=999", log).json()["err"].text(), "MSG_BAD_REPORT");
    EXPECT_TRUE(client->http("POST", "/slots/remote/stat.php", "fid=1").json().isObject());
}

}  // namespace
