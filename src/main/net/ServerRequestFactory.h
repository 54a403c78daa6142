#pragma once
#include "Vocabulary.h"
#include "main/net/ServerRequest.h"

namespace client::net {

// Makes requests for code that tests hand others to.
class ServerRequestFactory {
public:
    virtual ~ServerRequestFactory() = default;
    virtual std::shared_ptr<ServerRequest> produce(const std::string& url, bool ignoreResponse = false,
                                                   bool ignoreError = false, bool dialogRetry = false) {
        return create<ServerRequest>(url, ignoreResponse, ignoreError, dialogRetry);
    }
};

}  // namespace client::net
