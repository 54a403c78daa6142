#pragma once
#include "Vocabulary.h"
#include "main/net/GameRequest.h"

namespace client::net {

// Makes game requests for those whom the injector builds.
class GameRequestFactory {
public:
    std::shared_ptr<GameRequest> produceRequest(Value data) const { return create<GameRequest>(std::move(data)); }
};

}  // namespace client::net
