/*
 * Accepts a translation file only if its root element is named "list". Otherwise the file goes and
 * the error is passed on before the base class can tell of completion.
 */
#include "zel/cache/request/TranslationCacheRequest.h"

#include <string_view>

#include "Log.h"
#include "base/Error.h"
#include "zel/Host.h"

namespace zel::cache::request {

namespace {
constexpr const char* RECORD = "unkownn_server_remote/trans.mob.xml";  // under which its checksum is kept
}

void TranslationCacheRequest::markComplete() {
    try {
        const std::string text = readXml();
        if (std::string_view(getXml().name()) != "list") {
            Log::debug(this, "invalid xml", text);
            destroyFile();
            throw base::Error("INVALID_XML", base::Error::INVALID_TRANSLATION);
        }
    } catch (const base::Error&) {
        // Errors of readXml() come through here too; it has destroyed the file itself.
        Host::fileManager().clearCookie(RECORD);
        throw;
    }
    CacheRequest::markComplete();
}

}  // namespace zel::cache::request
