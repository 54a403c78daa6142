/*
 * Adds the theme's settings and configuration after those of the Android base.
 */
#include "MainAndroid.h"

#include "theme/config/VQAppConfig.h"
#include "theme/settings/ThemeSettings.h"

void MainAndroid::configureApp() {
    AndroidMainBase::configureApp();
    _context.injector().mapSingleton<theme::settings::ThemeSettings>();
    _context.configure<theme::config::VQAppConfig>();
}
