#include "zel/net/HttpCheckItem.h"

#include "Log.h"

namespace zel::net {

using platform::net::Failure;
using platform::net::HttpStatus;

HttpCheckItem::HttpCheckItem(const std::string& url)
    : _url(url),
      _loader({.url = url, .whole = true}, {.status = [this](const HttpStatus& s) { statusH(s); },
                                            .completed = [this] { completeH(); },
                                            .failed = [this](const Failure& f) { failedH(f); }}) {}

void HttpCheckItem::statusH(const HttpStatus& status) {
    base::Value headers = base::Value::object();
    for (const auto& [name, value] : status.headers) headers.set(name, value);
    Log::debug(this, "Status (" + _url + "): ", status.code, " : ", headers);
}

void HttpCheckItem::completeH() {
    Log::debug(this, "Success (" + _url + "): <hidden>");
    signalEnded.dispatch(*this);
}

void HttpCheckItem::failedH(const Failure& failure) {
    const std::string text = "Error (" + _url + "): " + failure.text;
    if (failure.certificate) {
        Log::debug(this, text);
    } else {
        Log::error(this, text);
    }
    signalEnded.dispatch(*this);
}

}  // namespace zel::net
