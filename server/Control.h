#pragma once
#include <boost/asio/io_context.hpp>
#include <boost/asio/posix/stream_descriptor.hpp>
#include <boost/asio/streambuf.hpp>
#include <functional>
#include <string>

#include "server/Faults.h"

namespace server {

struct Game;

// Orders from a named pipe that only this user can write to, one a line:
//   lose|drop|delay|split|cut|reset|repeat|garble NAME [COUNT [MILLISECONDS or BYTES]]   ("*" for any name)
//   spin JSON decide the next spin, as GameServer::forceSpin does
//   seed N    the same chance every time
//   clear     forget the faults that have not happened yet
//   leave     stop listening and end all connections
//   return    listen again
class Control {
public:
    Control(boost::asio::io_context& context, const std::string& path, Game& game, Faults& faults,
            std::function<void(bool listening)> setListening);
    ~Control();

private:
    void read();
    void obey(const std::string& line);

    std::string _path;
    Game& _game;
    Faults& _faults;
    std::function<void(bool)> _setListening;
    boost::asio::posix::stream_descriptor _pipe;
    boost::asio::streambuf _buffer{1024};
};

}  // namespace server
