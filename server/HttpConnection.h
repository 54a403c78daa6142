#pragma once
#include <boost/beast/core/flat_buffer.hpp>
#include <boost/beast/http/parser.hpp>
#include <boost/beast/http/string_body.hpp>
#include <optional>

#include "server/Connection.h"

namespace server {

class Messages;
class Pages;

// HTTP on the same port: pages and content, and at the bare address the message channel of clients whose own
// connection was refused on the way.
class HttpConnection : public Connection {
public:
    HttpConnection(std::shared_ptr<Peer> peer, Faults& faults, Messages& messages, Pages& pages)
        : Connection(std::move(peer), faults), _messages(messages), _pages(pages) {}

    void read() override;

private:
    using Parser = boost::beast::http::request_parser<boost::beast::http::string_body>;

    // Bodies don't stay here, but the parser's own limits leave out what stands between their chunks and after them.
    static constexpr std::size_t MAX_UNREAD = 128 << 10;

    bool isForUs() const;
    void readBody();
    void answer(const Parser::value_type& request);
    void send(std::string_view name, const Parser::value_type& request, HttpAnswer answer);

    Messages& _messages;
    Pages& _pages;
    boost::beast::flat_buffer _buffer{MAX_UNREAD};
    std::optional<Parser> _parser;
};

}  // namespace server
