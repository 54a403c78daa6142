#pragma once
#include "Vocabulary.h"
#include "zel/net/ObjectRequest.h"

namespace client::net {

// One message to the game server: an object whose `m` names it. The game request manager sends it.
class GameRequest : public zel::net::ObjectRequest {
public:
    using ObjectRequest::ObjectRequest;
};

}  // namespace client::net
