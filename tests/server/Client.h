/*
 * Talks to a game server on this machine over plain TCP. One lasting connection carries JSON
 * messages, each closed by a zero byte, through send, receive and ask. http opens a connection of
 * its own for each request, so pages can be fetched without disturbing the lasting one. Folder
 * gives a test real files to work on.
 */
#pragma once
#include <boost/asio/ip/tcp.hpp>
#include <chrono>
#include <filesystem>
#include <fstream>
#include <optional>
#include <string>

#include "base/Json.h"
#include "base/Number.h"
#include "server/GameServer.h"

// A client reduced to its bytes, so that the tests can also send what no client would.
class Client {
public:
    static constexpr std::chrono::seconds PATIENCE{60};  // for a busy machine

    explicit Client(const server::GameServer& server) : _port(base::number::toText(std::int64_t{server.port()})) {
        connect();
    }

    void connect() {
        // Replaces the whole stream, which closes an earlier connection and drops its error state.
        _stream.emplace();
        // The limit is a point in time for the whole stream. Later sends and receiveText run under
        // it too, until the next receive sets a new one.
        _stream->expires_after(PATIENCE);
        _stream->connect("127.0.0.1", _port);
    }

    void send(const std::string& bytes) { *_stream << bytes << std::flush; }
    // Goes out as it stands, without a closing zero byte, so a test can send half a message.
    void send(const char* bytes) { send(std::string(bytes)); }
    void send(const base::Value& message) { send(base::json::write(message) + '\0'); }

    // The next message; nothing if the server has ended the connection or says nothing for `patience`.
    std::optional<base::Value> receive(std::chrono::milliseconds patience = PATIENCE) {
        _stream->expires_after(patience);
        std::string text;
        // getline also succeeds on text that was cut off before its zero byte; eof tells the two
        // apart, so half a message counts as none.
        if (!std::getline(*_stream, text, '\0') || _stream->eof()) return std::nullopt;
        return base::json::parse(text);
    }
    std::string receiveText() { return std::string(std::istreambuf_iterator<char>(*_stream), {}); }  // until the end
    // Whether the server ends the connection, in time.
    bool isEnded() { return !receive() && _stream->error() != boost::asio::error::operation_aborted; }
    // Takes the next message as the reply, whatever it is. Without one the result is an empty
    // value, so that lookups in it fail a test's checks and not the program.
    base::Value ask(const base::Value& message) {
        send(message);
        return receive().value_or(base::Value());
    }

    struct Page {
        std::string head;
        std::string body;
        base::Value json() const { return base::json::parse(body).value_or(base::Value()); }
    };
    // `headers` must end each of its lines with \r\n, because Content-Length follows directly.
    // Connection: close lets the reader below simply read until the end.
    Page http(const std::string& method, const std::string& target, const std::string& body = {},
              const std::string& headers = {}) const {
        boost::asio::ip::tcp::iostream stream;
        stream.expires_after(PATIENCE);
        stream.connect("127.0.0.1", _port);
        stream << method << ' ' << target << " HTTP/1.1\r\nHost: 127.0.0.1\r\nConnection: close\r\n"
               << headers << "Content-Length: " << body.size() << "\r\n\r\n"
               << body << std::flush;
        const std::string all(std::istreambuf_iterator<char>(stream), {});
        const std::size_t end = all.find("\r\n\r\n");
        // Without the blank line everything counts as head and the body stays empty.
        if (end == std::string::npos) return {all, {}};
        return {all.substr(0, end), all.substr(end + 4)};
    }
    Page get(const std::string& target, const std::string& headers = {}) const {
        return http("GET", target, {}, headers);
    }

    // The start-up configuration, as a player of this device's own account gets it.
    base::Value startUp(const base::Value& account = {}) const {
        // An account without a uid asks as -1.
        const std::string uid = account["uid"].text("-1");
        return http("POST",
                    "/slots/remote/bootvars.php?fb_sig_network=fallback_sn&installId=i1&fb_sig_user=" + uid +
                        "&ssig=" + account["ssig"].text(),
                    "dinfo=%7B%7D")
            .json();
    }
    // Only builds the message; the caller has to send it.
    static base::Value login(const base::Value& account) {
        return base::Value::object({{"m", "auth"},
                                    {"req", 0},
                                    {"uid", account["uid"]},
                                    {"sig", account["ssig"]},
                                    {"fid", account["fid"]},
                                    {"cst", 0}});
    }

private:
    std::string _port;
    std::optional<boost::asio::ip::tcp::iostream> _stream;
};

// A folder of its own for each test, gone at its end.
struct Folder {
    // The process id keeps test programs that run side by side apart. Two folders alive in one
    // process would share the path, and the first to go would delete the files of both.
    Folder() : path(std::filesystem::temp_directory_path() / ("velvetserver-" + std::to_string(::getpid()))) {
        std::filesystem::remove_all(path);
        std::filesystem::create_directories(path);
    }
    ~Folder() { std::filesystem::remove_all(path); }
    void write(const std::string& name, const std::string& bytes) const {
        // The name may contain folders, which are made as needed.
        std::filesystem::create_directories((path / name).parent_path());
        std::ofstream(path / name, std::ios::binary) << bytes;
    }
    const std::filesystem::path path;
};
