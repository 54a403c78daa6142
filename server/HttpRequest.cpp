/*
 * Splits a request target such as "/a/b?x=1" into the decoded path "a/b" and the decoded
 * variables.
 */
#include "server/HttpRequest.h"

#include <algorithm>

#include "base/Url.h"

namespace server {

void HttpRequest::setTarget(std::string_view target) {
    if (target.starts_with('/')) target.remove_prefix(1);
    const std::size_t question = std::min(target.find('?'), target.size());
    path = base::url::decode(target.substr(0, question));
    // Without a "?" `question` is the size, and the second min keeps substr from throwing at size
    // + 1.
    query = base::url::decodeVariables(target.substr(std::min(question + 1, target.size())));
}

}  // namespace server
