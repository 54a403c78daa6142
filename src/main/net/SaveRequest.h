#pragma once
#include "main/fb/RequestsInItem.h"
#include "main/net/ServerRequest.h"

namespace client::net {

// Tells the server how the player has answered these requests.
class SaveRequest : public ServerRequest {
public:
    SaveRequest(std::string url, fb::Requests answered) : ServerRequest(std::move(url)), items(std::move(answered)) {}

    const fb::Requests items;
};

}  // namespace client::net
