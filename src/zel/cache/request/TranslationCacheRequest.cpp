#include "zel/cache/request/TranslationCacheRequest.h"

#include <string_view>

#include "Log.h"
#include "base/Error.h"
#include "zel/Host.h"
#include "zel/cache/loader/FileCacheLoader.h"

namespace zel::cache::request {

namespace {
constexpr const char* RECORD = "unkownn_server_remote/trans.mob.xml";  // under which its checksum is kept
}

std::shared_ptr<loader::CacheLoader> TranslationCacheRequest::createLoader(const std::string& url) {
    const auto loader = base::create<loader::FileCacheLoader>(url);
    loader->signalError.add(this, [] {
        Host::failures().showRestart({.text = "Download error please restart",
                                      .title = "",
                                      .continueLabel = "Restart",
                                      .hasReportButton = false});
    });
    return loader;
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
        Host::fileManager().clearCookie(RECORD);
        throw;
    }
    CacheRequest::markComplete();
}

}  // namespace zel::cache::request
