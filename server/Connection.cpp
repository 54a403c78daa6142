#include "server/Connection.h"

#include <boost/asio/steady_timer.hpp>
#include <boost/asio/write.hpp>

namespace server {

namespace {

constexpr std::size_t MAX_WAITING_ANSWERS = 64;  // who asks on and on without reading is cut off

// Damages the message, not the framing around it, so that it arrives and then makes no sense.
void garble(std::string& bytes) {
    const std::size_t head = bytes.find("\r\n\r\n");
    for (std::size_t at = head == std::string::npos ? 0 : head + 4; at + 1 < bytes.size(); at += 7) {
        bytes[at] = char(bytes[at] ^ 0x55);
    }
}

}  // namespace

void Connection::close() {
    boost::system::error_code ignored;
    _socket->shutdown(boost::asio::ip::tcp::socket::shutdown_both, ignored);
    _socket->close(ignored);
}

void Connection::closeAfterSending() {
    _closing = true;
    if (_outgoing.empty() && _delayed == 0) close();
}

void Connection::send(std::string_view name, std::string bytes) {
    const std::optional<Fault> fault = _faults.strike(name);
    if (!fault) return write(std::move(bytes));
    switch (fault->kind) {
        case Fault::Kind::LOSE:
        case Fault::Kind::DROP:
            break;
        case Fault::Kind::DELAY:
            writeLater(std::move(bytes), fault->delay);
            break;
        case Fault::Kind::SPLIT:
            write(bytes.substr(0, bytes.size() / 2));
            writeLater(bytes.substr(bytes.size() / 2), fault->delay);
            break;
        case Fault::Kind::CUT:
            write(bytes.substr(0, fault->bytes));
            _cut = true;
            _delayed = 0;
            closeAfterSending();
            break;
        case Fault::Kind::RESET: {
            boost::system::error_code ignored;
            _socket->set_option(boost::asio::socket_base::linger(true, 0), ignored);
            _socket->close(ignored);
            break;
        }
        case Fault::Kind::REPEAT:
            write(bytes + bytes);
            break;
        case Fault::Kind::GARBLE:
            garble(bytes);
            write(std::move(bytes));
            break;
    }
}

void Connection::write(std::string bytes) {
    if (bytes.empty() || _cut) return;
    if (_outgoing.size() >= MAX_WAITING_ANSWERS) return close();
    _outgoing.push_back(std::move(bytes));
    if (_outgoing.size() == 1) writeNext();
}

void Connection::writeLater(std::string bytes, std::chrono::milliseconds delay) {
    ++_delayed;
    auto timer = std::make_shared<boost::asio::steady_timer>(_socket->get_executor(), delay);
    timer->async_wait([self = shared_from_this(), timer, bytes = std::move(bytes)](auto error) mutable {
        if (error || self->_cut) return;
        --self->_delayed;
        self->write(std::move(bytes));
    });
}

void Connection::writeNext() {
    boost::asio::async_write(*_socket, boost::asio::buffer(_outgoing.front()),
                             [self = shared_from_this()](auto error, std::size_t) {
                                 if (error) return self->close();
                                 self->_outgoing.pop_front();
                                 if (!self->_outgoing.empty()) return self->writeNext();
                                 if (self->_closing) self->closeAfterSending();
                             });
}

}  // namespace server
