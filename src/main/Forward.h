// The game's own classes that many features hold or pass, declared and named once; part of Vocabulary.h.
#pragma once

// Declares classes by name alone, so that headers can hold pointers and references to them without
// including their definitions, and a change in one class doesn't rebuild all who mention it. The
// types stay incomplete here: code that creates one, calls its methods or derives from it must
// include the header that defines it. The using lines then lift many of the names out of their
// namespaces, so that plain Core means client::Core. Names without such a line, such as
// client::ads::CrossPromoManager, must still be written with their namespace. Each using line must
// come after the declaration it names.
class MainBase;

// clang-format off

// The shell
namespace client {
// Each name must stand in the same namespace as its definition. If a class moves and its line here
// doesn't, the compiler sees two unrelated types, and the short name keeps meaning the one that is
// never defined. The keyword should match too: Gui is a struct here because Gui.h defines it as
// one, and some compilers warn about a mismatch or even give the two different link names. The
// empty Dialog namespace below is there for the alias after it, which needs the name to exist;
// Dialog.h later adds its contents, and the alias reaches them as well.
struct Core; struct Gui;
namespace Dialog {}
namespace app { class AppMain; class IAppMain; class InvokeManager; class RtAppMain; }
namespace app::settings { struct AppSettings; }
namespace common::time { class TimeManager; }
namespace managers::files { class IFileManager; }
namespace managers::sound { class MusicEngine; class SFXEngine; }
namespace textures { class TextureCache; }
}
namespace backup { class BackupManager; }
namespace platform::window { class NativeStage; }
namespace theme::settings { struct ThemeSettings; }
namespace Dialog = client::Dialog;
using client::Core, client::Gui;
using client::app::AppMain, client::app::IAppMain, client::app::InvokeManager, client::app::RtAppMain;
using client::common::time::TimeManager;
using client::managers::files::IFileManager;
using client::managers::sound::MusicEngine, client::managers::sound::SFXEngine;
using client::textures::TextureCache;
using theme::settings::ThemeSettings;

// The server
namespace client {
namespace net { class NetworkManager; class GameRequest; class GameRequestFactory; class GameRequestManager; }
namespace net { class ServerManager; class ServerRequest; }
}
using client::net::GameRequest, client::net::GameRequestFactory, client::net::GameRequestManager;
using client::net::NetworkManager, client::net::ServerManager, client::net::ServerRequest;

// The player, the catalogue and what is counted
namespace client {
namespace analytics { class AnalyticsManager; class GAAnalytics; class LogAnalytics; }
namespace common::machines { class MachinesModel; }
namespace data { class CollectionData; class CollectionUserProgress; class PlayableMachineThemeData; }
namespace data { class PlayerData; class UserData; class UserManager; }
namespace rewards { class RewardsFeatureContext; }
namespace stats { class FirstTimeUserStats; class LocalStats; class MachineStats; class SessionStats; }
namespace vip { class VIPContext; }
}
using client::analytics::AnalyticsManager;
using client::common::machines::MachinesModel;
using client::data::PlayableMachineThemeData, client::data::PlayerData, client::data::UserData, client::data::UserManager;
using client::stats::FirstTimeUserStats, client::stats::LocalStats, client::stats::MachineStats, client::stats::SessionStats;

// Screens
namespace client {
namespace background { class IBgUIBox; }
namespace ui::panels::bonus { class BonusPanel; }
namespace ui::panels::hud { class HudPanelPersistent; class IHudPanel; }
namespace ui::panels::lobby { class LobbyPanel; }
namespace ui::panels::machine { class MachinePanel; struct MachinePanelState; }
}
using client::ui::panels::bonus::BonusPanel;
using client::ui::panels::hud::HudPanelPersistent, client::ui::panels::hud::IHudPanel;
using client::ui::panels::lobby::LobbyPanel;
using client::ui::panels::machine::MachinePanel;

// The layers above them, and what they are made with
namespace client {
namespace ui { class AssetGenerator; class CommonStyleHelper; class UIHelper; }
namespace ui::dialogs { class CHDialogEngine; }
namespace ui::dialogs::error { struct ErrorDialogProperties; }
namespace ui::dialogs::spinwin { class ConfettiManager; class FireworkManager; class StarBurstManager; }
namespace ui::dialogs::spinwin::anounce { struct AnnounceTextures; }
namespace ui::panels { class BasePanel; class ClickCatcher; class ExternalAddPanel; }
namespace ui::panels::coinswarm { class IconSwarmPanel; }
namespace ui::panels::tip::mousetip { class MouseTipManagerPanel; }
namespace ui::panels::tip::touchtip { class TouchTipManagerPanel; }
}
namespace machine::fountain { class MachineFountainOverlay; }
using client::ui::CommonStyleHelper, client::ui::UIHelper;
using client::ui::dialogs::CHDialogEngine;
using client::ui::dialogs::error::ErrorDialogProperties;
using client::ui::panels::BasePanel, client::ui::panels::ClickCatcher;

// Purchases, offers, adverts and friends
namespace client {
namespace ads { class CrossPromoManager; }
namespace common { class FeatureCommonContext; }
namespace common::purchasing { class ItemBuyer; }
namespace common::purchasing::managers { class CoinPurchaseManager; class MultiXpManager; class MysteryPrizePackManager; }
namespace fb { class GameFbManager; class RequestInManager; class RequestOutManager; class WallPostManager; }
namespace offers { class OfferManager; }
namespace providers { class ProviderManager; }
}
namespace notification { class NotificationManager; }

// clang-format on
