#pragma once
#include <pugixml.hpp>

#include "zel/cache/request/CacheRequest.h"

namespace zel::cache::request {

// A file of XML, read before completion is told. One that can't be read raises its error instead, and goes.
class XMLCacheRequest : public CacheRequest {
public:
    using CacheRequest::CacheRequest;

    pugi::xml_node getXml() const { return _xml.document_element(); }

    void markComplete() override;

protected:
    std::string readXml();  // answers the text

private:
    pugi::xml_document _xml;
};

}  // namespace zel::cache::request
