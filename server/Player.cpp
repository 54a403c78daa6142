#include "server/Player.h"

namespace server {

namespace {

constexpr std::string_view BOOKS = "books";

}  // namespace

base::Value Player::saved() const {
    base::Value all = base::Value::object();
    for (const auto& [key, record] : _saved.members()) all.set(key, record);
    all.set(BOOKS, toValue<Books>(*this));
    for (const auto& [key, record] : _open) all.set(key, record.write(record.held));
    return all;
}

void Player::restore(const base::Value& saved) {
    static_cast<Books&>(*this) = fromValue<Books>(saved[BOOKS]);
    _saved = saved;
    _open.clear();
}

}  // namespace server
