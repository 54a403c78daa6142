// The classes of the framework by name, for headers that only hold or pass them.
#pragma once

namespace rigwork {
// Declares types of the framework without defining them, so that a header can name them in
// pointers, references, shared_ptrs and signatures without including theirs, while code that
// creates one, derives from it or calls into it needs the full definition.
class Command;
class CommandExecutor;
class Construction;
class Context;
class Event;
class EventCommandMap;
class EventDispatcher;
class Injector;
class Key;
class LogManager;
class Mediator;
class MediatorMap;
class View;
// The keyword should match the one at the definition. The language lets struct and class mix, but
// MSVC warns of it and puts the keyword into its mangled names, so that a mixed pair can fail to
// link.
struct Wiring;
}  // namespace rigwork

namespace zel {
// The name alone doesn't reach the static members: whoever calls Host::session() or reads
// Host::safeArea includes zel/Host.h.
struct Host;
}  // namespace zel

namespace zel::anim {
class CrossfadeTween;
class DisplayTween;
// CrossfadeTween and DisplayTween keep this one by value in a std::optional, which needs its size.
// Their headers therefore include GameTween.h and can't make do with this line.
class GameTween;
class ParticleEngine;
// Enough for ParticleEngine.h, whose vector holds shared_ptrs and not the items themselves. The
// calls to tick() and getDisplay() are in the .cpp file, which includes the definition.
class ParticleItem;
// A base class must be complete where another derives from it, so GameTween.h includes
// TickDelay.h.
class TickDelay;
}  // namespace zel::anim

namespace zel::apple {
class AppleSignInManager;
class UnsupportedAppleSignInManager;
}  // namespace zel::apple

namespace zel::cache {
class CacheEngine;
class CacheRequestFactory;
class FileCacheEngine;
}  // namespace zel::cache

namespace zel::cache::loader {
class CacheLoader;
}  // namespace zel::cache::loader

namespace zel::cache::request {
class BinaryCacheRequest;
class BitmapCacheRequest;
// Host.h declares this name again for itself. Repeating a declaration is harmless as long as the
// namespace is the same; in another namespace it would quietly declare an unrelated type, and the
// mistake shows only where the two meet.
class CacheRequest;
class ResourceCacheRequest;
class SoundCacheRequest;
class TranslationCacheRequest;
class VcpCacheRequest;
class VcpCacheRequestItem;
class XMLCacheRequest;
}  // namespace zel::cache::request

namespace zel::changewatch {
class FileChangeWatcher;
class FileChangeWatcherFactory;
class IFileChangeWatcher;
}  // namespace zel::changewatch

namespace zel::data {
class ActiveBoolean;
class ActiveNumber;
class BlockCompression;
class BlockCompressionQueue;
class ByteBlockCompression;
class Cookie;
class CookieData;
class CookieFileBackup;
class CookieGroup;
class IPersistanceManager;
class RangeNumber;
}  // namespace zel::data

namespace zel::debug {
class DebugExpRunner;
class DebugRegister;
class Debugger;
class FileDebugStorage;
class IStorageDebugger;
struct LogFormat;
class RemoteDebugger;
class TextDebugger;
}  // namespace zel::debug

namespace zel::debug::view {
class DebugView;
class GroupClass;
class ToggleButton;
class ViewBox;
class ViewButton;
class ViewGroup;
class ViewItem;
class ViewLabel;
class ViewMenu;
class ViewMenuItem;
class ViewOpener;
class ViewPopup;
class ViewProfile;
class ViewRegisterLabel;
class ViewSlider;
}  // namespace zel::debug::view

namespace zel::draw {
class DebugGraph;
class DrawDebug;
}  // namespace zel::draw

namespace zel::fb {
class FbNxDialog;
class FbNxError;
class FbNxManager;
class FbNxManagerNative;
class FbNxRequest;
class FbPermissionsRequest;
}  // namespace zel::fb

namespace zel::file {
class BitmapLoader;
class Path;
class SoundLoader;
}  // namespace zel::file

namespace zel::font {
class BasicFontItem;
class CacheItem;
class FontItem;
class FontManager;
class FontRequest;
class IFontItemRepository;
}  // namespace zel::font

namespace zel::gpustage {
class BufferData;
class BufferDataPool;
struct ColorData;
class ContainerI;
// A shared_ptr to a type known only by name can be held, copied and destroyed, because its deleter
// was fixed where the object was first handed over. A unique_ptr with the default deleter needs
// the full definition wherever it may delete.
class CoreDisplay;
struct DisplaySrcInfo;
class FreezeTexture;
class GpuStage;
class HitTestProcess;
class RenderBatch;
class RenderProcess;
class RenderProgram;
class Renderer;
}  // namespace zel::gpustage

namespace zel::gpustage::gpu {
class Container3d;
class Perspective3d;
}  // namespace zel::gpustage::gpu

namespace zel::gpustage::s2d {
class AtlasAnimation2d;
class AtlasGroup2d;
class AtlasMovie2d;
class BinaryBitmapText2d;
class BitmapText2d;
class Container2d;
class Display2d;
class FilmQuad2d;
class FrameCallbacks;
class FrameMovie2d;
class Freeze2d;
class Line2d;
class Movie2d;
class Native2d;
class PixelGrid;
class Proxy2d;
// A bare name says nothing of base classes, so a shared_ptr to this type can't be passed as one to
// its base until the definition is included. Calls such as removeSelf() in ParticleEngine.cpp need
// the definition too.
class Quad2d;
class QuadSlice2d;
class QuadTile2d;
class StageText2d;
class Text2d;
}  // namespace zel::gpustage::s2d

namespace zel::gpustage::texture {
class CoreTexture;
class IBaseTexture;
class MovieCache;
class MovieCacheI;
class MovieFrameGrabber;
class TextureGroup;
class TextureManager;
}  // namespace zel::gpustage::texture

namespace zel::gpustage::texture::bitmaptext {
struct BitmapTextChar;
class BitmapTextData;
class BitmapTextSource;
}  // namespace zel::gpustage::texture::bitmaptext

namespace zel::gpustage::texture::source {
class ColorDisplaySource;
class ColorSource;
class DisplaySource;
class FileSource;
class FillDisplaySource;
class FrameSource;
class RenderSourceI;
class SolidMaskSource;
class TextSource;
class TextureSourceI;
}  // namespace zel::gpustage::texture::source

namespace zel::gpustage::touch {
class SwipeEvent;
class TouchData;
class TouchInput;
}  // namespace zel::gpustage::touch

namespace zel::layout {
class MediatedUIBox;
class UIBinaryBitmapText;
class UIBitmapText;
class UIDisplayFill;
class UIHBox;
class UILine;
class UINativeInputText;
class UINativeText;
class UIQuad;
class UISolidFill;
class UISpacer;
class UIText;
class UIVBox;
}  // namespace zel::layout

namespace zel::layout::core {
class TextLeaf;
class UIBox;
class UIGroup;
class UIObject;
class UIObjectEvent;
}  // namespace zel::layout::core

namespace zel::locale {
class ILocalString;
class XMLLocalString;
}  // namespace zel::locale

namespace zel::math {
class IRandomNumberGenerator;
class IntersectionHelper;
class NumberUtils;
struct Polar;
class PseudoRandom;
class Solver;
class Vector2d;
class VmRandomNumberGenerator;
class WeightedRandomiser;
}  // namespace zel::math

namespace zel::mobile {
class ScreenTimeout;
}  // namespace zel::mobile

namespace zel::net {
class HttpCheckItem;
class HttpManager;
class HttpRequest;
class MessageManager;
class NetworkStatus;
class ObjectHttpProtocol;
// IConnectionSupervisor::onConnectionLost() takes this by reference and its default body leaves it
// untouched, so the name suffices there. An override that calls into the object needs the full
// header.
class ObjectProtocol;
class ObjectProtocolManager;
class ObjectRequest;
class ObjectSocketProtocol;
class TimeOutTimer;
}  // namespace zel::net

namespace zel::particle {
class ParticleEngine2d;
class ParticleEnginePrerender;
class ParticleItem2d;
class ParticleItemPrerender;
class ParticleTextureGroup;
}  // namespace zel::particle

namespace zel::referrer {
class ReferrerManager;
}  // namespace zel::referrer

namespace zel::rigwork::extensions::eventdispatching {
// This namespace is zel::rigwork, not the global rigwork at the top. Inside zel the inner one
// hides the outer, so the global classes have to be written with leading colons, as in
// ::rigwork::EventDispatcher; without them the lookup stops at zel::rigwork and fails.
class IMuteableEvent;
class LoggingEventDispatcher;
class LoggingEventDispatcherExtension;
}  // namespace zel::rigwork::extensions::eventdispatching

namespace zel::rigwork::extensions::mediation {
class DialogMediationExtension;
class DialogMediationManager;
class IBasePanelUI;
class UIObjectMediationExtension;
class UIObjectMediationManager;
}  // namespace zel::rigwork::extensions::mediation

namespace zel::rigwork::extensions::nativecommandmap {
class INativeEventCommandMap;
class KeyboardEvent;
class NativeApplication;
class NativeEventCommandMap;
class NativeEventCommandMapExtension;
}  // namespace zel::rigwork::extensions::nativecommandmap

namespace zel::rigwork::extensions::stage {
class StageMappingExtension;
}  // namespace zel::rigwork::extensions::stage

namespace zel::sound {
// Host keeps a plain pointer to it, null at first, so whoever plays a sound through
// Host::sfxEngine checks the pointer and includes the definition.
class SoundEngine;
class SoundItem;
class SoundItemStreamed;
class SoundPlayList;
}  // namespace zel::sound

namespace zel::styling {
class AutoStyler;
class AutoStylerFactory;
class IAutoStylingInfoProvider;
class IStyleSheetApplicator;
class StyleSheet;
class StyleSheetApplicator;
class StyleSheetXMLDeserializer;
class Styler;
class StylesheetElementFilterHelpers;
class StylingHelpers;
class TextureGroupStylingInfoProvider;
}  // namespace zel::styling

namespace zel::test {
struct Cohort;
class CohortEngine;
}  // namespace zel::test

namespace zel::tick {
class TickProvider;
class TickTimeout;
}  // namespace zel::tick

namespace zel::tween {
// GameTween.h can't use this line: its inline code names TweenFcn::linear, a member, and the type
// TweenFunction, neither of which a forward declaration brings in.
class TweenFcn;
}  // namespace zel::tween

namespace zel::ui::button {
class BaseButton;
class CheckButton;
class DualButton;
class FrameButton;
class TextureButton;
}  // namespace zel::ui::button

namespace zel::ui::control {
class GridScrollControl;
class GridScrollItem;
class GridScrollRefreshItem;
class NewScrollControl;
class ScrollControl;
class ScrollGesture;
class ScrollItemData;
class ScrollItemView;
class TouchGridScrollControl;
class TouchScrollControl;
}  // namespace zel::ui::control

namespace zel::ui::dialog {
class DialogEngine;
class DialogEvent;
class DisplayDialog;
class IDialogEngine;
}  // namespace zel::ui::dialog

namespace zel::ui::text {
class IText;
class ITextAutoStyler;
struct TextDynamicProperties;
class TextStyle;
}  // namespace zel::ui::text

namespace zel::xml {
class XMLHelper;
}  // namespace zel::xml
