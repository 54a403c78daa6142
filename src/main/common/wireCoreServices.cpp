/*
 * Registers the basic services that other features share, such as settings, textures, time,
 * caching and dialogs. The rows only tell the injector what to hand out, and two of them bind an
 * interface to the class that stands behind it.
 */
#include "Vocabulary.h"
#include "main/app/settings/AppSettings.h"
#include "main/common/bootvars/BootvarsModel.h"
#include "main/common/facebook/FacebookUserService.h"
#include "main/common/persistance/CoreCookiePersistanceManager.h"
#include "main/common/time/TimeManager.h"
#include "main/textures/TexturesModel.h"
#include "main/ui/dialogs/CHDialogEngine.h"
#include "main/ui/panels/ClickCatcher.h"
#include "theme/settings/ThemeSettings.h"
#include "zel/cache/CacheRequestFactory.h"
#include "zel/changewatch/FileChangeWatcherFactory.h"
#include "zel/math/VmRandomNumberGenerator.h"
#include "zel/math/WeightedRandomiser.h"

namespace client {

void wireCoreServices(Wiring& w) {
    w.single<zel::math::WeightedRandomiser>();
    w.single<common::bootvars::BootvarsModel>();
    w.single<zel::math::IRandomNumberGenerator, zel::math::VmRandomNumberGenerator>();
    w.single<TickProvider>();
    w.single<app::settings::AppSettings>();
    w.single<zel::changewatch::FileChangeWatcherFactory>();
    w.single<textures::TexturesModel>();
    // Starts from a server time of 0, so its server times mean little until updateTimeFromServer
    // has been given a real one.
    w.single<common::time::TimeManager>();
    w.single<common::facebook::FacebookUserService>();
    w.single<zel::cache::CacheRequestFactory>();
    // wireLiveObjects hands out this same engine under two interface names, and so depends on this
    // row.
    w.single<ui::dialogs::CHDialogEngine>();
    // Users ask for the interface, so another way of storing can be put in here without touching
    // them.
    w.single<zel::data::IPersistanceManager, common::persistance::CoreCookiePersistanceManager>();
    w.single<ClickCatcher>();
    w.single<theme::settings::ThemeSettings>();
}

}  // namespace client
