#pragma once
#include "zel/cache/request/XMLCacheRequest.h"

namespace zel::cache::request {

// The file of translated texts, without which the game does not start: a bad one goes, so that the next start fetches
// it anew, and a download that fails for good asks the player to restart.
class TranslationCacheRequest : public XMLCacheRequest {
public:
    using XMLCacheRequest::XMLCacheRequest;

    void markComplete() override;

protected:
    void setUp() override { setEssential(); }
};

}  // namespace zel::cache::request
