/*
 * Takes orders for the running server from a named pipe, one on each line. read() waits for a
 * line, has obey() carry it out and then waits again, so orders are obeyed one after the other.
 * They end in the shared Faults, in the Game's forced spins and chance, or in the callback that
 * starts and stops listening. The constructor makes the pipe and the destructor removes its path.
 */
#include "server/Control.h"

#include <fcntl.h>
#include <sys/stat.h>
#include <unistd.h>

#include <boost/asio/read_until.hpp>
#include <cstdio>
#include <filesystem>
#include <istream>
#include <map>
#include <stdexcept>

#include "base/Json.h"
#include "base/Number.h"
#include "base/Text.h"
#include "server/Game.h"

namespace server {

Control::Control(boost::asio::io_context& context, const std::string& path, Game& game, Faults& faults,
                 std::function<void(bool)> setListening)
    : _path(path), _game(game), _faults(faults), _setListening(std::move(setListening)), _pipe(context) {
    std::error_code ignored;
    // Only a pipe is removed. Any other file at this path stays, makes mkfifo fail and so ends in
    // the exception below.
    if (std::filesystem::is_fifo(path, ignored)) ::unlink(path.c_str());  // of a server that was killed
    // Opened for both ways, so that the pipe stays open when a writer leaves.
    const int pipe = ::mkfifo(path.c_str(), 0600) == 0 ? ::open(path.c_str(), O_RDWR | O_NONBLOCK | O_CLOEXEC) : -1;
    if (pipe < 0) throw std::runtime_error("Can't make the control pipe " + path);
    _pipe.assign(pipe);
    read();
}

Control::~Control() {
    ::unlink(_path.c_str());
}

void Control::read() {
    boost::asio::async_read_until(_pipe, _buffer, '\n', [this](auto error, std::size_t) {
        // Destroying the pipe cancels the wait, and this object may be gone when the handler runs,
        // so it returns before touching a member.
        if (error == boost::asio::error::operation_aborted) return;
        std::istream in(&_buffer);
        std::string line;
        std::getline(in, line);
        if (error) {
            _buffer.consume(_buffer.size());  // a line without end
        } else {
            obey(line);
        }
        read();
    });
}

void Control::obey(const std::string& line) {
    static const std::map<std::string, Fault::Kind> KINDS = {
        {"lose", Fault::Kind::LOSE},     {"drop", Fault::Kind::DROP},    {"delay", Fault::Kind::DELAY},
        {"split", Fault::Kind::SPLIT},   {"cut", Fault::Kind::CUT},      {"reset", Fault::Kind::RESET},
        {"repeat", Fault::Kind::REPEAT}, {"garble", Fault::Kind::GARBLE}};

    const std::vector<std::string> words = base::text::split(line, " ");
    const std::string& order = words[0];
    if (order == "clear") return _faults.clear();
    if (order == "leave" || order == "return") return _setListening(order == "return");
    // Everything after the first word is parsed, so the JSON may contain spaces. A spin whose JSON
    // can't be read falls through to the message for unknown orders.
    if (const auto spin = base::json::parse(line.substr(order.size())); order == "spin" && spin) {
        return _game.forcedSpins.push_back(*spin);
    }
    const auto number = [&](std::size_t word, int missing) {
        return words.size() > word ? base::number::toInt32(words[word]) : missing;
    };
    if (order == "seed") {
        _game.chance = secretChance(std::uint64_t(number(1, 0)));
        return;
    }
    const auto kind = KINDS.find(order);
    if (kind == KINDS.end()) {
        std::fprintf(stderr, "Control: what is \"%s\"?\n", line.c_str());
        return;
    }
    // The words are kind, name, count and one number that serves as both delay and bytes. "split
    // spin 2 300" gives a count of 2 and a delay of 300 ms, while for "cut" the 300 are the bytes
    // let through. Without a count it is 1, and "*" leaves the name unset.
    Fault fault{kind->second};
    if (words.size() > 1 && words[1] != "*") fault.name = words[1];
    fault.count = number(2, 1);
    fault.delay = std::chrono::milliseconds(number(3, 0));
    // Raised to 0 before the cast, as a negative number would turn into a huge size.
    fault.bytes = std::size_t(std::max(number(3, 0), 0));
    _faults.add(std::move(fault));
}

}  // namespace server
