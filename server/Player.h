#pragma once
#include <any>
#include <cstdint>
#include <map>
#include <optional>
#include <string>
#include <string_view>

#include "base/Value.h"
#include "server/Books.h"
#include "server/Fields.h"

namespace server {

// All that the server knows of one player: who he is, his books, and a record for each feature that keeps one. A
// request works on this; what it changes is saved with its reply.
class Player : public Books {
public:
    std::int64_t id = 0;       // also the account id that clients call `naid`
    std::string uid;           // what the player logs in with: our own number, or the social network's
    std::int64_t session = 0;  // `fid`: counts the logins
    bool isSocial = false;
    bool isStaff = false;  // the server's decision, never stored
    bool isIdle = false;   // nothing was ever done in his name
    Present present;       // when he was read. No time that his records keep lies further ahead than it ever can.

    // A feature's own record, with its defaults at first. R lists its `fields` and names the `KEY` that it is saved as.
    template <class R>
    R& record() {
        const auto [open, isNew] = _open.try_emplace(R::KEY);
        if (isNew) {
            R kept = fromValue<R>(_saved[R::KEY]);
            pullBack(kept, present);
            open->second = {std::move(kept),
                            [](const std::any& held) { return toValue(std::any_cast<const R&>(held)); }};
        }
        return std::any_cast<R&>(open->second.held);
    }

    // The player is here at this time. If the clock was behind on his last visit, tells when by it that visit ended.
    std::optional<std::int64_t> arrive(std::int64_t now);
    void noteWrongClock();  // on this visit

    // Books and records as they are stored. No client sees this.
    base::Value saved() const;
    void restore(const base::Value& saved);

private:
    struct OpenRecord {
        std::any held;
        base::Value (*write)(const std::any&) = nullptr;
    };

    base::Value _saved = base::Value::object();
    std::map<std::string_view, OpenRecord> _open;
};

}  // namespace server
