#pragma once
#include "machine/Forward.h"
#include "platform/Loop.h"
#include "zel/data/BlockCompressionQueue.h"

namespace zel::cache::request {
class XMLCacheRequest;
}

namespace client::ui::panels::machine {

// Brings together what a machine is made of: it downloads the package, and unpacks its atlases while it fetches the
// configuration and the server's tables. What is on the device already is not done again, unless it is damaged.
class MachineLoader : public Object {
public:
    explicit MachineLoader(std::shared_ptr<PlayableMachineThemeData> themeData);

    Signal<> signalDownloadStarted;   // the package is not on the device
    Signal<XmlSection> signalLoaded;  // with the configuration; the tables are in the catalogue's entry

    void start();
    void cancel();  // a later visit goes on with the download
    bool isDownloading() const;
    std::optional<double> getDownloadProgress() const;  // none once it is there, or where it came with the program
    const std::shared_ptr<ResourceCacheRequest>& getAssetsRequest() const { return _assetsRequest; }

private:
    void fetchPackage();
    void preloadComplete();
    void startExtraction();
    void extractNext();
    void fetchData();
    void checkComplete();
    Value downloadReport() const;

    const std::shared_ptr<PlayableMachineThemeData> _themeData;
    const std::shared_ptr<ResourceCacheRequest> _assetsRequest;
    const std::shared_ptr<zel::cache::request::XMLCacheRequest> _machineXmlRequest;
    zel::data::BlockCompressionQueue _compressionQueue;
    std::shared_ptr<void> _inspection;
    platform::Timer _nextStep;
    std::optional<Milliseconds> _assetsDownloadStartTime;
    bool _isUnpacked = false;
    bool _hasMachineData = false;
};

}  // namespace client::ui::panels::machine
