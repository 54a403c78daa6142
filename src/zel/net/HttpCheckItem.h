#pragma once
#include <string>

#include "base/Object.h"
#include "platform/net/HttpStream.h"
#include "zel/signals/Signal.h"

namespace zel::net {

// A probe: fetches a URL only to write into the log whether it could be reached.
class HttpCheckItem : public base::Object {
public:
    explicit HttpCheckItem(const std::string& url);

    signals::Signal<HttpCheckItem&> signalEnded;

private:
    void statusH(const platform::net::HttpStatus& status);
    void completeH();
    void failedH(const platform::net::Failure& failure);

    std::string _url;
    platform::net::HttpStream _loader;
};

}  // namespace zel::net
