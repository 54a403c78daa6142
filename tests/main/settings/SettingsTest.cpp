/*
 * Works the settings dialog by touch and checks what its switches and buttons bring about: the
 * volumes of three sound engines, other dialogs, and web pages. The fixture collects opened
 * addresses in visited, in order, so tests can compare the whole list. Server configuration and
 * device extensions are set before launch or comeBack, because the game takes them up while it
 * starts. Choices that should last are read again after comeBack.
 */
#include <gtest/gtest.h>

#include "main/Dialog.h"
#include "main/audio/AudioEvent.h"
#include "main/managers/sound/MusicEngine.h"
#include "main/managers/sound/SFXEngine.h"
#include "main/settings/SettingsDialog.h"
#include "main/ui/dialogs/faq/FaqDialog.h"
#include "main/ui/dialogs/fb/FbLoadingDialog.h"
#include "main/ui/dialogs/gdpr/GDPRDialog.h"
#include "main/ui/dialogs/reportproblem/ReportProblemDialog.h"
#include "main/vibration/VibrateEvent.h"
#include "main/vibration/VibrationModel.h"
#include "main/vibration/VibrationSettingsEvent.h"
#include "main/voiceover/VoiceOverSoundEngine.h"
#include "platform/device/DesktopExtension.h"
#include "platform/web/Browser.h"
#include "support/Ear.h"
#include "support/MachineVisit.h"
#include "vq/sfx/Sounds.h"

namespace {

using client::audio::AudioEvent;
using client::settings::SettingsDialog;

class SettingsTest : public testing::Test {
protected:
    using Volumes = std::array<double, 3>;  // effects, music, voice

    // The handler writes to visited through this, and is registered under an object that the
    // fixture itself owns.
    SettingsTest() {
        platform::web::Browser::signalOpened.add(_listener.get(),
                                                 [this](const std::string& url) { visited.push_back(url); });
    }
    // The maker is global and would reach into the next test. The destructor also runs when a test
    // has failed halfway.
    ~SettingsTest() override { platform::device::Extension::setMaker(nullptr); }

    void openSettings() {
        program.tap("*SETTINGS_B*");
        program.waitForDialog<SettingsDialog>();
    }

    static Volumes volumes() {
        return {Core::sfxEngine->getVolume(), Core::musicEngine->getVolume(),
                Core::injector->getInstance<VoiceOverSoundEngine>().getVolume()};
    }

    // Closing the dialog that the button opened must leave none behind, not even the settings, so
    // each call opens them afresh. The trace names the button when a check inside fails.
    template <class D>
    void expectLeadsTo(const char* button) {
        SCOPED_TRACE(button);
        openSettings();
        program.tap(button);
        program.waitForDialog<D>()->close();
        program.waitForNoDialog();
    }

    support::MachineVisit program;
    std::vector<std::string> visited;

private:
    const std::shared_ptr<Object> _listener = create<Object>();
};

TEST_F(SettingsTest, EachSoundIsSwitchedAloneAndRemembered) {
    program.launch();
    openSettings();
    program.shoot("settings");
    // Voice is fully on at 1.5, the other two at 1.
    EXPECT_EQ(volumes(), (Volumes{1, 1, 1.5}));

    // The rows build on each other: music off, effects off too, voice off as well, then effects
    // back on alone. Their order cannot be changed without new expectations.
    for (const auto& [toggle, expected] : {std::pair{"SettingsMusicToggle", Volumes{1, 0, 1.5}},
                                           {"SettingsSfxToggle", {0, 0, 1.5}},
                                           {"SettingsVoiceToggle", {0, 0, 0}},
                                           {"SettingsSfxToggle", {1, 0, 0}}}) {
        program.tap(toggle);
        // The volume fades, so it is read only after a moment.
        program.run(0.4);
        EXPECT_EQ(volumes(), expected) << toggle;
    }

    // The language changes along with the new run, to show that the switches do not depend on it.
    program.language = "fr_FR";
    program.comeBack();
    openSettings();
    program.shoot("settings-fr");
    EXPECT_EQ(volumes(), (Volumes{1, 0, 0}));
    program.tap("SettingsMusicToggle");
    program.run(0.4);
    EXPECT_EQ(volumes(), (Volumes{1, 1, 0}));

    // Silenced twice and enabled once: the requests are not counted up, so one ENABLE_AUDIO is
    // enough. It brings back the player's own choice, with the voice still off, and not full
    // volume everywhere.
    for (int advert = 0; advert < 2; ++advert) Core::eventBus->dispatchEvent(AudioEvent(AudioEvent::DISABLE_AUDIO));
    EXPECT_EQ(volumes(), (Volumes{0, 0, 0}));
    Core::eventBus->dispatchEvent(AudioEvent(AudioEvent::ENABLE_AUDIO));
    program.run(0.2);
    EXPECT_EQ(volumes(), (Volumes{1, 1, 0}));
}

TEST_F(SettingsTest, CanBeClosedWhileItStillGrows) {
    program.launch();
    // The age of the dialog when the finger comes down, from barely begun to nearly grown.
    for (const double seconds : {0.02, 0.06, 0.1, 0.2}) {
        program.tap("*SETTINGS_B*");
        program.waitUntil([&] { return program.dialog<SettingsDialog>() != nullptr; }, "the dialog");
        program.run(seconds);
        // Measured at the moment of the press, because the button moves while the dialog grows.
        const Rectangle button = program.boundsOf("*-CLOSE");
        program.fingerDown(button.middle());
        // The finger rests where it is while the dialog grows on beneath it, and lifting it must
        // still close the dialog.
        program.run(0.5);
        program.fingerUp();
        program.run(0.5);
        EXPECT_EQ(program.dialog(), nullptr) << seconds;
        program.back();
        program.waitForNoDialog();
    }
}

TEST_F(SettingsTest, WhatIsSwitchedOffIsNotHeard) {
    program.launch();
    support::Ear ear(program);
    // Plays a sound through the given engine, or with null just listens to what is already
    // playing. The first takePeak throws away what was heard before, so the result covers the one
    // second that follows. An engine may give no sound, hence the checks.
    const auto loudness = [&](SoundEngine* speaker) {
        program.run(2);  // the fade, and the click of the switch
        const auto sound = speaker ? speaker->createItemFromClass(vq::sfx::GotCoinS) : nullptr;
        if (sound) sound->play();
        ear.takePeak();
        program.run(1);
        if (sound) sound->stop();
        return ear.takePeak();
    };
    openSettings();
    EXPECT_GT(loudness(nullptr), 0.01) << "the lobby's music";
    program.tap("SettingsMusicToggle");
    EXPECT_EQ(loudness(nullptr), 0);

    SoundEngine* const voice = &Core::injector->getInstance<VoiceOverSoundEngine>();
    EXPECT_GT(loudness(Core::sfxEngine), 0.01);
    program.tap("SettingsSfxToggle");
    EXPECT_EQ(loudness(Core::sfxEngine), 0);
    EXPECT_GT(loudness(voice), 0.01);
    program.tap("SettingsVoiceToggle");
    EXPECT_EQ(loudness(voice), 0);

    program.back();
    program.enter();
    program.play(R"({"bw":1})");
    openSettings();
    // The peak was last taken at the end of the voice check, so this zero covers the way into the
    // machine, the win and the opening of the settings.
    EXPECT_EQ(ear.takePeak(), 0) << "nothing of a machine gets past the switches";
    program.back();
    program.leave();
    openSettings();
    program.tap("SettingsMusicToggle");
    EXPECT_GT(loudness(nullptr), 0.01);
    // Only the music sounds once it is back on. Sounds asked for while the switches were off are
    // not started later.
    EXPECT_EQ(support::Ear::sounding().size(), 1U) << "what was missed is not made up for";
}

TEST_F(SettingsTest, LeadsToHelpAndTheLegalPages) {
    namespace dialogs = client::ui::dialogs;
    program.launch(support::LONG_PHONE);
    expectLeadsTo<dialogs::faq::FaqDialog>("FAQ");
    expectLeadsTo<dialogs::reportproblem::ReportProblemDialog>("Contact Support");
    expectLeadsTo<dialogs::gdpr::GDPRDialog>("Privacy Policy");

    openSettings();
    // In the lobby there is no paytable to show; the button belongs to the settings of a machine.
    EXPECT_FALSE(program.shows("Paytable"));
    program.shoot("settings-long");
    // The terms open as a web page and the settings stay up, so the next button can be tapped
    // without opening them again. After the second one no dialog is left.
    program.tap("Terms of Service");
    program.tap("MysticOrbs");
    program.waitForNoDialog();
    EXPECT_EQ(visited, (std::vector<std::string>{Core::bootVars["termsURL"].text(),
                                                 program.server.serverPath() + "store/details?id=MysticOrbs"}));
    openSettings();
    program.tap("Get 25,000 coins!");
    program.waitForDialog<dialogs::fb::FbLoadingDialog>();
}

TEST_F(SettingsTest, CanBeClosedOnAScreenThatWasFolded) {
    program.launch();
    openSettings();
    // Resized while the dialog is open, which has to move its close button back inside the new
    // width.
    program.stage->resize(800, 720);
    program.run(0.5);
    program.shoot("settings-folded", support::Program::Checks::NONE);  // the lobby behind it is wider
    EXPECT_LT(program.boundsOf("*SettingsDialog-CLOSE").right(), Core::screenWidth);
    program.tap("*SettingsDialog-CLOSE");
    program.waitForNoDialog();
}

TEST_F(SettingsTest, InAMachineItOpensThePaytableAndComesBack) {
    program.open();
    openSettings();
    program.shoot("settings-machine");
    for (const char* button : {"Paytable", "Game Info"}) {
        program.tap(button);
        // Waits until the page has taken the place of the settings, so that close below strikes
        // the page and not the settings.
        program.waitUntil([this] { return program.dialog() && !program.dialog<SettingsDialog>(); }, button);
        program.waitForDialog<ChromeUIDialog>()->close();
        // The settings come back by themselves, which is why the second button needs no new
        // opening.
        program.waitForDialog<SettingsDialog>();
    }
}

TEST_F(SettingsTest, FollowsTheConfiguration) {
    program.server.configure("fbLoginEnabled", R"("0")");
    program.server.configure("gdprConsentURL", R"("")");
    // Only SettingsQuestionA has both a picture and an address. SettingsFacebookA lacks clickUrl,
    // and Odd is a number instead of an object; such entries must not keep the good one from
    // showing.
    program.server.configure("infoPanelCrossPromoApps", R"({
        "SettingsFacebookA": {}, "NoIcon": {"clickUrl": "https://a.example"}, "Odd": 7,
        "SettingsQuestionA": {"clickUrl": "https://b.example"}})");
    program.launch(support::TABLET);
    openSettings();
    program.shoot("settings-recommended");
    for (const char* absent : {"SettingsFBButton", "SettingsFacebookA", "NoIcon"}) EXPECT_FALSE(program.shows(absent));

    program.tap("Privacy Policy");
    program.tap("SettingsQuestionA");
    program.waitForNoDialog();
    // Under this configuration the privacy button opens the page from privacyURL, where
    // LeadsToHelpAndTheLegalPages gets GDPRDialog.
    EXPECT_EQ(visited, (std::vector<std::string>{Core::bootVars["privacyURL"].text(), "https://b.example"}));
}

TEST_F(SettingsTest, PulsesReachADeviceThatVibrates) {
    using namespace client::vibration;
    using platform::device::DesktopExtension;
    // Static, like MOTOR below, so the lambdas can reach it without a capture.
    static std::vector<double> pulses;
    static const DesktopExtension::Answers MOTOR{
        {"isSupported", [](std::span<const Value>) { return Value(true); }},
        {"vibrate", [](std::span<const Value> given) { return Value(pulses.emplace_back(given[0].number())); }},
    };
    const auto isUsed = [] { return Core::injector->getInstance<VibrationModel>().useVibration; };
    program.server.configure("deviceQualitySettings",
                             R"({"enableVibration": true, "enableBackgroundAnimation": false})");
    program.server.configure("androidVibrationDurationMS", "120");
    // Replaces the vibration extension alone; other ids get their usual desktop one.
    platform::device::Extension::setMaker([](std::string_view id, std::string_view) {
        return id == "vibration" ? create<DesktopExtension>(MOTOR) : DesktopExtension::create(id);
    });
    program.launch();
    EXPECT_FALSE(isUsed());
    Core::eventBus->dispatchEvent(VibrateEvent(VibrateEvent::ATTEMPT));
    Core::eventBus->dispatchEvent(VibrationSettingsEvent(VibrationSettingsEvent::UPDATE, true));
    // Two events, two pulses, each with the configured 120. The exchange empties the list as it
    // reads it.
    EXPECT_EQ(std::exchange(pulses, {}), (std::vector<double>{120, 120}));

    program.comeBack();
    EXPECT_TRUE(isUsed());
    // Without the motor the stored choice no longer counts: useVibration is false after the next
    // start, though it was switched on.
    platform::device::Extension::setMaker(nullptr);
    program.comeBack();
    EXPECT_FALSE(isUsed());
}

}  // namespace
