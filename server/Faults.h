#pragma once
#include <chrono>
#include <list>
#include <mutex>
#include <optional>
#include <string>
#include <string_view>

namespace server {

// One thing that goes wrong on the way, by order of a test.
struct Fault {
    enum class Kind {
        LOSE,    // the request is read and forgotten, as if it had never arrived
        DROP,    // the request is carried out, its answer is not sent
        DELAY,   // the answer leaves after `delay`
        SPLIT,   // half of the answer leaves at once, the rest after `delay`
        CUT,     // the connection ends after the first `bytes` of the answer
        RESET,   // the connection breaks instead of the answer
        REPEAT,  // the answer is sent twice, in one packet
        GARBLE,  // some bytes of the answer are damaged
    };

    Kind kind = Kind::DROP;
    std::string name;  // a message ("spin") or the end of an address ("remote/bootvars.php"); empty for any
    int count = 1;     // how many answers it strikes; -1 for all
    std::chrono::milliseconds delay{0};
    std::size_t bytes = 0;
};

// The faults that are waiting to happen. Only tests and the control pipe add any; no client can.
class Faults {
public:
    void add(Fault fault);
    void clear();

    bool loses(std::string_view name);
    std::optional<Fault> strike(std::string_view name);  // what befalls this answer

private:
    std::optional<Fault> take(std::string_view name, bool arriving);

    std::mutex _mutex;
    std::list<Fault> _faults;
};

}  // namespace server
