/*
 * Ties the name of each font family to its file and hands both to the drawing platform's font
 * registry. The constants hold nothing but a name, and no file is touched until registerFont() is
 * called on one of them. There is no list to loop over here, so a new face needs a constant and
 * also a call that registers it.
 */
#pragma once
#include <filesystem>

#include "platform/drawing/Fonts.h"

// The faces that the program carries with it.
namespace fonts {

// One face: the file fonts/FAMILY.ttf of the application's folder. Once registered, texts find it by its family name.
struct EmbeddedFont {
    // Serves both as the name given to the registry and as the stem of the file name, so changing
    // it means renaming the file too.
    const char* family;

    // Passes on the result of Fonts::add() and remembers nothing, so a repeated call adds the face
    // again.
    bool registerFont(const std::filesystem::path& applicationFolder) const {
        const std::string file = std::string(family) + ".ttf";
        // For ArialFont in the folder /app this asks for /app/fonts/ArialFont.ttf.
        return platform::drawing::Fonts::add(family, (applicationFolder / "fonts" / file).string());
    }
};

// Behind device fonts, and behind every character that another face lacks: to be registered first.
inline constexpr EmbeddedFont PlainFont{platform::drawing::Fonts::PLAIN};

// Being inline, each constant is one object for the whole program, however many sources include
// this header.
inline constexpr EmbeddedFont AAdigitFont{"AAdigitFont"};
inline constexpr EmbeddedFont AirstrikeFont{"AirstrikeFont"};
// The family starts with a small letter, unlike the constant. The file must be spelled the same
// way where file names are case-sensitive.
inline constexpr EmbeddedFont APresentumFont{"aPresentumFont"};
inline constexpr EmbeddedFont ArialBlackFont{"ArialBlackFont"};
inline constexpr EmbeddedFont ArialBoldFont{"ArialBoldFont"};
inline constexpr EmbeddedFont ArialFont{"ArialFont"};
inline constexpr EmbeddedFont ArnoldFont{"ArnoldFont"};
inline constexpr EmbeddedFont BirchFont{"BirchFont"};
inline constexpr EmbeddedFont BubbleGumFont{"BubbleGumFont"};
inline constexpr EmbeddedFont CalibriBoldFont{"CalibriBoldFont"};
inline constexpr EmbeddedFont CambriaBoldFont{"CambriaBoldFont"};
inline constexpr EmbeddedFont CambriaBoldLoadingFont{"CambriaBoldLoadingFont"};  // for the splash
inline constexpr EmbeddedFont CambriaFont{"CambriaFont"};
inline constexpr EmbeddedFont ChampagneLimousinesFont{"ChampagneLimousinesFont"};
inline constexpr EmbeddedFont ChinaCatFont{"ChinaCatFont"};
inline constexpr EmbeddedFont ContraFont{"ContraFont"};
inline constexpr EmbeddedFont DSDigitalNumberFont{"DSDigitalNumberFont"};
inline constexpr EmbeddedFont InsaneRodeoFont{"InsaneRodeoFont"};
inline constexpr EmbeddedFont JungleFeverFont{"JungleFeverFont"};
inline constexpr EmbeddedFont KabelFont{"KabelFont"};
inline constexpr EmbeddedFont KomikaFont{"KomikaFont"};
inline constexpr EmbeddedFont LithosProBlackFont{"LithosProBlackFont"};
inline constexpr EmbeddedFont MentoneMonoSpacedNumbersFont{"MentoneMonoSpacedNumbersFont"};
inline constexpr EmbeddedFont MyriadProFont{"MyriadProFont"};
inline constexpr EmbeddedFont OldLondonFont{"OldLondonFont"};
inline constexpr EmbeddedFont OliJoBoldFont{"OliJoBoldFont"};
inline constexpr EmbeddedFont RavieFont{"RavieFont"};
inline constexpr EmbeddedFont RioFont{"RioFont"};
inline constexpr EmbeddedFont RustlerFont{"RustlerFont"};
inline constexpr EmbeddedFont SegoeScriptBoldFont{"SegoeScriptBoldFont"};
inline constexpr EmbeddedFont SuperRetroFont{"SuperRetroFont"};
inline constexpr EmbeddedFont TimesBoldFont{"TimesBoldFont"};
inline constexpr EmbeddedFont TimesFont{"TimesFont"};
inline constexpr EmbeddedFont ToonishFont{"ToonishFont"};
inline constexpr EmbeddedFont TrebuchetMSBoldFont{"TrebuchetMSBoldFont"};
inline constexpr EmbeddedFont TrebuchetMSFont{"TrebuchetMSFont"};
// The hyphen cannot stand in a C++ name, so constant and family differ here. Texts must ask for
// the family.
inline constexpr EmbeddedFont VarGroundedThinFont{"VARGROUNDED-Thin"};
inline constexpr EmbeddedFont YoungFont{"YoungFont"};

}  // namespace fonts
