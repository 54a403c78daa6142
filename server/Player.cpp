#include "server/Player.h"

#include <algorithm>
#include <utility>

namespace server {

namespace {

constexpr std::string_view BOOKS = "books";

constexpr std::int64_t DOUBT = 6 * 60 * 60;  // seconds: longer than an evening

struct Visits {
    static constexpr std::string_view KEY = "visits";

    std::int64_t last = 0;
    std::int64_t latest = Clock::EARLIEST;  // of the times that may have been right
    std::int64_t backSince = 0;             // when the clock was first found to be behind `latest`

    void fields(auto&& field) {
        field("last", last);
        field("latest", latest);
        field("backSince", backSince);
    }
};

}  // namespace

// If the clock has gone back, either it was ahead, or it is behind now. If it has still not caught up when the evening
// is over, it was ahead.
std::optional<std::int64_t> Player::arrive(std::int64_t now) {
    Visits& visits = record<Visits>();
    const std::int64_t last = std::exchange(visits.last, now);
    if (now < visits.latest) {
        if (visits.backSince == 0 || now < visits.backSince) visits.backSince = now;
        present = {now, visits.latest};
        if (now < std::max(Clock::EARLIEST, visits.backSince + DOUBT)) return std::nullopt;
        visits.backSince = 0;
    }
    present = {now, now};
    visits.latest = now;
    return std::exchange(visits.backSince, 0) > 0 ? std::optional(last) : std::nullopt;
}

void Player::noteWrongClock() {
    Visits& visits = record<Visits>();
    visits.backSince = visits.last;
}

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
