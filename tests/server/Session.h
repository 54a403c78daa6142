#pragma once
#include <gtest/gtest.h>

#include "base/Url.h"
#include "server/Game.h"
#include "tests/server/Client.h"

// A player who is logged in at a server of his own, at noon of a fixed day and with fixed chance.
class Session : public testing::Test {
protected:
    using Value = base::Value;

    static constexpr std::int64_t NOON = 20000 * server::Clock::DAY + server::Clock::DAY / 2;

    explicit Session(server::GameServer::Options options = {}) : server(std::move(options)) {
        server.start();
        server.setTime(NOON);
        server.seed(1);
        client.emplace(server);
        restart();
    }

    // As after a kill: a new session of the same player.
    void restart() { enter(client->startUp(configuration)); }
    void enter(const Value& given) {
        configuration = given;
        client->connect();
        EXPECT_EQ(client->ask(Client::login(configuration))["status"].text(), "ok");
        _requests = 0;
    }

    Value ask(const std::string& name, std::initializer_list<std::pair<std::string_view, Value>> members = {}) {
        Value message = Value::object(members);
        message.set("m", name);
        message.set("req", ++_requests);
        message.set("fid", configuration["fid"]);
        return client->ask(message);
    }
    Value post(const std::string& page, const std::string& form, const std::string& query = {}) {
        const std::string login = "?fb_sig_user=" + configuration["uid"].text() +
                                  "&ssig=" + configuration["ssig"].text() + "&fid=" + configuration["fid"].toText();
        return client->http("POST", "/slots/" + page + login + query, form).json();
    }

    // A page of the local store, what a signed order of its brings, and both for a device that has bought nothing yet.
    Value store(const std::string& page, const std::string& form) {
        return client->http("POST", "/slots/store/" + page, form).json();
    }
    Value present(const std::string& data, const std::string& signature, const std::string& more = {}) {
        return post("callbacks/google_payments.php", "trans=[]",
                    "&paymentdata=" + base::url::encode(data) + "&psig=" + signature + more);
    }
    Value present(const Value& order) { return present(order["data"].text(), order["signature"].text()); }
    Value buy(const std::string& product) {
        const std::string device = "device" + std::to_string(++_devices);
        return present(store("buy", "attempt=1&account=" + device + "&product=" + product)["order"]);
    }

    std::int64_t coins() { return server.player().coins; }

    server::GameServer server;
    std::optional<Client> client;
    Value configuration;

private:
    int _requests = 0;
    int _devices = 0;
};
