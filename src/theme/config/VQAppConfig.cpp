/*
 * Binds five interfaces to this product's classes, each as a singleton.
 */
#include "theme/config/VQAppConfig.h"

#include "main/theming/fonts/GlobalThemeFontsFactory.h"
#include "theme/chrome/VQThemeHelper.h"
#include "theme/sounds/VQSoundFactory.h"
#include "theme/views/VQBgUIBox.h"
#include "theme/views/VQThemeViewFactory.h"

namespace theme::config {

void VQAppConfig::configure() {
    _injector.mapSingleton<factories::IThemeViewFactory, views::VQThemeViewFactory>();
    _injector.mapSingleton<factories::IThemeSoundFactory, sounds::VQSoundFactory>();
    _injector
        .mapSingleton<client::theming::fonts::IThemeFontsFactory, client::theming::fonts::GlobalThemeFontsFactory>();
    // AbstractThemeViewFactory::themeHelper() asks for this interface, so the views are styled by
    // the helper bound here.
    _injector.mapSingleton<IThemeHelper, chrome::VQThemeHelper>();
    // Whoever asks the injector shares this one box, while createBGPanel() makes another at each
    // call.
    _injector.mapSingleton<client::background::IBgUIBox, views::VQBgUIBox>();
}

}  // namespace theme::config
