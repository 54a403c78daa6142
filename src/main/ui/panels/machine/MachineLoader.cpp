/*
 * Runs the load as a chain of callbacks. start() has the cached files inspected, fetchPackage()
 * then requests the package, and preloadComplete() opens two branches: unpacking the atlases step
 * by step, and fetching the tables and the XML. The branches end in any order, and each reports to
 * checkComplete(), which hands out the configuration once nothing is outstanding. cancel() can
 * break the chain at any of these points.
 */
#include "main/ui/panels/machine/MachineLoader.h"

#include "machine/settings/XmlSection.h"
#include "main/Core.h"
#include "main/analytics/AnalyticsManager.h"
#include "main/data/PlayableMachineThemeData.h"
#include "main/managers/files/IFileManager.h"
#include "platform/Digest.h"
#include "platform/Worker.h"
#include "zel/cache/request/ResourceCacheRequest.h"
#include "zel/cache/request/XMLCacheRequest.h"
#include "zel/gpustage/texture/allocator/atlas/AtlasCheck.h"
#include "zel/net/NetworkStatus.h"

namespace client::ui::panels::machine {

namespace {

namespace files = platform::files;
using zel::net::NetworkStatus;

constexpr const char* ATLASES[] = {"machine/machine", "bonus/bonus"};  // a machine may lack the second

// Of an unpacked atlas, which would otherwise show as wrong pictures for ever.
void removeIfDamaged(const files::Path& atlas) {
    if (!zel::gpustage::texture::allocator::atlas::isSoundAtlas(atlas)) files::remove(atlas);
}

// Settings that are damaged may still be read, as other settings.
void removeIfUnlikeTheServers(const files::Path& settings) {
    const std::string checksum = Core::bootVars["boot_checksums"]["machines/" + settings.filename().string()].text();
    const auto text = files::read(settings);
    // A file that can't be read, or one for which the server names no checksum, is left alone.
    if (text && !checksum.empty() && platform::md5(*text) != checksum) files::remove(settings);
}

void fetch(const std::shared_ptr<zel::cache::request::CacheRequest>& request) {
    request->setDownloadParameters("machine_load", NetworkStatus::REMOTE);
    request->setEssential();
    Core::fileManager->execute(request);
}

}  // namespace

MachineLoader::MachineLoader(std::shared_ptr<PlayableMachineThemeData> themeData)
    : _themeData(std::move(themeData)),
      _assetsRequest(create<ResourceCacheRequest>(_themeData->getMachineUrl())),
      _machineXmlRequest(create<zel::cache::request::XMLCacheRequest>(_themeData->getMachineXmlUrl())) {}

void MachineLoader::start() {
    // The path is worked out before the job is handed over, so the job carries its own copy and
    // touches no member of the loader.
    const auto inspect = [package = Core::fileManager->getCacheFile(_assetsRequest->getUrl())] {
        ResourceCacheRequest::removeIfDamaged(package);
        for (const std::string atlas : ATLASES) {
            // The atlases lie in a folder named like the package without its extension: for
            // "x/abc.zip" the first is "x/abc/machine/machine.tex".
            removeIfDamaged(files::Path(package).replace_extension() / (atlas + ".tex"));
        }
        return true;
    };
    // The request waits for the inspection, so that it can't pick up a damaged file that is about
    // to be removed.
    _inspection = platform::Worker::get().run(inspect, [this](bool) { fetchPackage(); });
}

void MachineLoader::fetchPackage() {
    // Connected before the request runs, because a package that is already here may complete
    // inside fetch(). In that case no start time is set, and preloadComplete() reports no
    // download.
    _assetsRequest->signalLoadComplete.addOnce(this, &MachineLoader::preloadComplete);
    fetch(_assetsRequest);
    if (!isDownloading()) return;
    _assetsDownloadStartTime = Core::getTimeMS();
    Core::analyticsManager->logEvent("machine_download_started", downloadReport());
    signalDownloadStarted.dispatch();
}

void MachineLoader::cancel() {
    endConnections();
    _inspection.reset();
    _nextStep.stop();
    _compressionQueue = {};  // closes its files, which the next visit writes anew
    _assetsRequest->pauseCancel();
    _machineXmlRequest->cancel();
}

bool MachineLoader::isDownloading() const {
    return !_assetsRequest->isComplete();
}

std::optional<double> MachineLoader::getDownloadProgress() const {
    const bool hasBegun = _assetsDownloadStartTime.has_value();  // not while the device's own copy is inspected
    // An empty result makes MachinePanel::tick() show running dots in place of a percentage.
    if (!hasBegun || !isDownloading() || _assetsRequest->getDownloadSource() == NetworkStatus::LOCAL) {
        return std::nullopt;
    }
    return _assetsRequest->getLoadProgress();
}

Value MachineLoader::downloadReport() const {
    return Value::object({{"machine_id", _themeData->getIdName()}, {"country_code", Core::geoIpCountryCode}});
}

void MachineLoader::preloadComplete() {
    if (_assetsDownloadStartTime) {
        Value report = downloadReport();
        report.set("duration_ms", (Core::getTimeMS() - *_assetsDownloadStartTime).count());
        Core::analyticsManager->logEvent("machine_download_complete", report);
    }
    startExtraction();
    fetchData();
}

void MachineLoader::startExtraction() {
    for (const std::string atlas : ATLASES) {
        // The first atlas is queued unconditionally; another is queued only if the package
        // contains it.
        if (atlas != ATLASES[0] && !_assetsRequest->hasContentFile(atlas + ".ztex")) continue;
        const auto file = [&](const char* extension) { return _assetsRequest->getContentFile(atlas + extension); };
        _compressionQueue.addItem(std::make_unique<zel::data::BlockCompression>(file(".ztex"), file(".temp"),
                                                                                file(".tex"), *Core::fileManager));
    }
    extractNext();
}

void MachineLoader::extractNext() {
    // While the queue is busy this only waits. Otherwise it asks for one more step, and a true
    // answer means that the unpacking is over; until then the loop gets a turn of 1 ms between
    // steps.
    _isUnpacked = !_compressionQueue.isBusy() && _compressionQueue.uncompressNext();
    if (_isUnpacked) return checkComplete();
    _nextStep.once(1ms, [this] { extractNext(); });
}

void MachineLoader::fetchData() {
    // Both listeners are in place before the loads begin, so an answer that comes at once is not
    // missed.
    _themeData->signalMachineDataLoaded.addOnce(this, [this] {
        _hasMachineData = true;
        checkComplete();
    });
    _machineXmlRequest->signalLoadComplete.addOnce(this, &MachineLoader::checkComplete);
    _themeData->loadMachineData();
    // Has to precede the fetch, which could otherwise be served from the damaged copy.
    removeIfUnlikeTheServers(Core::fileManager->getCacheFile(_machineXmlRequest->getUrl()));
    fetch(_machineXmlRequest);
}

void MachineLoader::checkComplete() {
    // Called at the end of each branch; whoever comes early finds something still open and
    // returns.
    if (!_isUnpacked || !_hasMachineData || !_machineXmlRequest->isComplete()) return;
    signalLoaded.dispatch(XmlSection::copyOf(_machineXmlRequest->getXml()));
}

}  // namespace client::ui::panels::machine
