/*
 * Parses the downloaded file into _xml before the base class goes on with completion. A missing or
 * malformed file is logged, destroyed and raised as an error.
 */
#include "zel/cache/request/XMLCacheRequest.h"

#include "Log.h"
#include "base/Error.h"
#include "zel/cache/loader/CacheLoader.h"
#include "zel/helper/FileHelper.h"

namespace zel::cache::request {

void XMLCacheRequest::markComplete() {
    readXml();
    CacheRequest::markComplete();
}

std::string XMLCacheRequest::readXml() {
    // It always throws, so the lines after a call to it can rely on the text and on the parse.
    const auto fail = [this](const std::string& message, int id) {
        Log::error(this, "Xml Data: " + message);
        destroyFile();  // else it would be found, and fail, again and again
        throw base::Error(message, id);
    };
    const Path& file = _loader->getLocalFile();
    const auto text = helper::FileHelper::readByteString(file);
    if (!text) fail("File missing: " + file.string(), base::Error::FILE_MISSING);
    Log::debug(this, "Load Complete ", getUrl(), text->size());
    // load_buffer() works on a copy, so the document does not depend on `text`.
    const auto result = _xml.load_buffer(text->data(), text->size());
    if (!result) fail(result.description(), base::Error::MALFORMED_XML);
    return *text;
}

}  // namespace zel::cache::request
