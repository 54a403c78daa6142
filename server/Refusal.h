#pragma once
#include <stdexcept>
#include <string>
#include <utility>

namespace server {

// Thrown by whoever turns a request down: nothing of it is kept, and the client gets `id` as the error.
class Refusal : public std::runtime_error {
public:
    explicit Refusal(std::string id, const std::string& reason = {}) : std::runtime_error(reason), id(std::move(id)) {}
    const std::string id;
};

}  // namespace server
