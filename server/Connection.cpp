/*
 * Sends a connection's answers in order and lets faults spoil them on the way. send() queues an
 * answer through write(), or gives it to strike(), which makes of it writes, later writes or
 * nothing. Only one async_write runs at a time: writeNext() starts it, and written() goes on with
 * the rest of a file, the next answer, the closing or the reading. Handlers hold the connection
 * through shared_from_this(), so a shared_ptr must own it.
 */
#include "server/Connection.h"

#include <boost/asio/steady_timer.hpp>
#include <boost/asio/write.hpp>

namespace server {

namespace {

constexpr std::int64_t FILE_PIECE = 256 << 10;

// Damages the message, not the framing around it, so that it arrives and then makes no sense.
void garble(std::string& bytes) {
    const std::size_t head = bytes.find("\r\n\r\n");
    // Flips bits in every seventh byte after the blank line that ends the head, but spares the
    // last byte. Of a body of 15 bytes, 0 and 7 change and 14 does not.
    for (std::size_t at = head == std::string::npos ? 0 : head + 4; at + 1 < bytes.size(); at += 7) {
        bytes[at] = char(bytes[at] ^ 0x55);
    }
}

}  // namespace

void Connection::closeAfterSending() {
    _closing = true;
    // If something is still queued or delayed, written() comes back here when the queue has run
    // empty.
    if (_outgoing.empty() && _delayed == 0) close();
}

void Connection::readAfterSending() {
    _reading = !_outgoing.empty();
    if (!_reading && isOpen()) read();
}

void Connection::send(std::string_view name, std::string bytes, std::optional<FileRest> file) {
    const std::optional<Fault> fault = _faults.strike(name);
    if (!fault) return write(std::move(bytes), std::move(file));
    // A fault works on the whole answer, so the file is read at once here and not in pieces.
    if (file) bytes += Content::read(file->file, file->from, file->size());
    strike(*fault, std::move(bytes));
}

void Connection::strike(const Fault& fault, std::string bytes) {
    switch (fault.kind) {
        case Fault::Kind::LOSE:
        case Fault::Kind::DROP:
            break;
        case Fault::Kind::DELAY:
            writeLater(std::move(bytes), fault.delay);
            break;
        case Fault::Kind::SPLIT:
            write(bytes.substr(0, bytes.size() / 2));
            writeLater(bytes.substr(bytes.size() / 2), fault.delay);
            break;
        case Fault::Kind::CUT:
            write(bytes.substr(0, fault.bytes));
            // Set after the write, which would refuse it otherwise. Timers still waiting will now
            // return without counting down, so _delayed is cleared here, or the connection would
            // never close.
            _cut = true;
            _delayed = 0;
            closeAfterSending();
            break;
        case Fault::Kind::RESET: {
            boost::system::error_code ignored;
            // Lingering for 0 seconds makes close() reset the connection instead of ending it in
            // order.
            _peer->socket.set_option(boost::asio::socket_base::linger(true, 0), ignored);
            _peer->socket.close(ignored);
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

void Connection::write(std::string bytes, std::optional<FileRest> file) {
    if (bytes.empty() || _cut) return;
    _outgoing.push_back({std::move(bytes), std::move(file)});
    // With more than one in the queue a write is already under way, and written() will get to this
    // one.
    if (_outgoing.size() == 1) writeNext();
}

void Connection::writeLater(std::string bytes, std::chrono::milliseconds delay) {
    ++_delayed;
    auto timer = std::make_shared<boost::asio::steady_timer>(_peer->socket.get_executor(), delay);
    // The handler holds the timer too, since destroying it on return would cancel the wait.
    timer->async_wait([self = shared_from_this(), timer, bytes = std::move(bytes)](auto error) mutable {
        if (error || self->_cut) return;
        --self->_delayed;
        self->write(std::move(bytes));
    });
}

void Connection::writeNext() {
    boost::asio::async_write(
        _peer->socket, boost::asio::buffer(_outgoing.front().bytes),
        [self = shared_from_this()](auto error, std::size_t) { error ? self->close() : self->written(); });
}

void Connection::written() {
    _peer->showedLife();
    auto& [bytes, file] = _outgoing.front();
    // The front entry is filled again until its file is used up: 600 KiB go out as 256, 256 and
    // 88.
    if (file && file->size() > 0) {
        bytes = Content::read(file->file, file->from, std::min(file->size(), FILE_PIECE));
        file->from += std::ssize(bytes);
    } else {
        _outgoing.pop_front();
    }
    if (!_outgoing.empty()) return writeNext();
    if (_closing) return closeAfterSending();
    if (_reading) readAfterSending();
}

}  // namespace server
