// The game's everyday words, named once. Every file of the game includes this, and then starts with its own business.
// It is precompiled, so what stands here costs nothing to include and much to change: only what is stable and widely
// used belongs here. The game's own such classes are named in main/Forward.h. The layers below never include it.
#pragma once
#include "Precompiled.h"

#include "Log.h"
#include "base/Error.h"
#include "base/Number.h"
#include "base/Object.h"
#include "base/Text.h"
#include "base/Value.h"
#include "base/geom/Point.h"
#include "base/geom/Rectangle.h"
#include "main/Forward.h"
#include "platform/Clock.h"
#include "rigwork/Command.h"
#include "rigwork/Event.h"
#include "rigwork/EventDispatcher.h"
#include "rigwork/Injector.h"
#include "rigwork/Mediator.h"
#include "rigwork/Promise.h"
#include "rigwork/Wiring.h"
#include "zel/Forward.h"
#include "zel/anim/GameTween.h"
#include "zel/anim/TickDelay.h"
#include "zel/data/ActiveBoolean.h"
#include "zel/data/ActiveNumber.h"
#include "zel/data/CookieData.h"
#include "zel/data/CookieGroup.h"
#include "zel/gpustage/s2d/AtlasAnimation2d.h"
#include "zel/gpustage/s2d/AtlasMovie2d.h"
#include "zel/gpustage/s2d/Container2d.h"
#include "zel/gpustage/s2d/Display2d.h"
#include "zel/gpustage/s2d/FilmQuad2d.h"
#include "zel/gpustage/s2d/FrameMovie2d.h"
#include "zel/gpustage/s2d/Movie2d.h"
#include "zel/gpustage/s2d/Quad2d.h"
#include "zel/gpustage/s2d/QuadSlice2d.h"
#include "zel/gpustage/s2d/Text2d.h"
#include "zel/gpustage/texture/CoreTexture.h"
#include "zel/gpustage/texture/TextureGroup.h"
#include "zel/gpustage/touch/SwipeEvent.h"
#include "zel/helper/GpuHelper.h"
#include "zel/layout/UIBitmapText.h"
#include "zel/layout/UIHBox.h"
#include "zel/layout/UIQuad.h"
#include "zel/layout/UISolidFill.h"
#include "zel/layout/UISpacer.h"
#include "zel/layout/UIText.h"
#include "zel/layout/UIVBox.h"
#include "zel/layout/core/UIBox.h"
#include "zel/layout/core/UIGroup.h"
#include "zel/layout/core/UIObject.h"
#include "zel/locale/ILocalString.h"
#include "zel/locale/XMLLocalString.h"
#include "zel/signals/Signal.h"
#include "zel/sound/SoundItem.h"
#include "zel/tick/TickProvider.h"
#include "zel/tick/TickTimeout.h"
#include "zel/tween/TweenFcn.h"
#include "zel/ui/button/BaseButton.h"
#include "zel/ui/dialog/DisplayDialog.h"
#include "zel/ui/text/IText.h"
#include "zel/ui/text/TextStyle.h"

// Objects and values
using base::create;
using base::Hold;
using base::Object;
using base::sharedFrom;
using base::Value;
using base::weakFrom;
using base::geom::Point;
using base::geom::Rectangle;
using zel::signals::Signal;

// Wiring
using rigwork::Command;
using rigwork::Deferred;
using rigwork::Event;
using rigwork::EventDispatcher;
using rigwork::EventType;
using rigwork::Injector;
using rigwork::Mediator;
using rigwork::Promise;
using rigwork::Wiring;

// Display tree
using zel::gpustage::s2d::AtlasAnimation2d;
using zel::gpustage::s2d::AtlasMovie2d;
using zel::gpustage::s2d::Container2d;
using zel::gpustage::s2d::Display2d;
using zel::gpustage::s2d::FilmQuad2d;
using zel::gpustage::s2d::FrameMovie2d;
using zel::gpustage::s2d::Movie2d;
using zel::gpustage::s2d::Quad2d;
using zel::gpustage::s2d::QuadSlice2d;
using zel::gpustage::s2d::Text2d;
using zel::gpustage::texture::CoreTexture;
using zel::gpustage::texture::TextureGroup;
using zel::gpustage::touch::SwipeEvent;
using zel::helper::GpuHelper;

// Layout, texts and dialogs
using zel::layout::UIBitmapText;
using zel::layout::UIHBox;
using zel::layout::UIQuad;
using zel::layout::UISolidFill;
using zel::layout::UISpacer;
using zel::layout::UIText;
using zel::layout::UIVBox;
using zel::layout::core::UIBox;
using zel::layout::core::UIGroup;
using zel::layout::core::UIObject;
using zel::ui::button::BaseButton;
using zel::ui::dialog::DisplayDialog;
using zel::ui::text::IText;
using zel::ui::text::TextStyle;

// Time and sound
using platform::Milliseconds;
using platform::Seconds;
using zel::anim::GameTween;
using zel::anim::TickDelay;
using zel::sound::SoundItem;
using zel::tick::TickProvider;
using zel::tick::TickTimeout;
using zel::tween::TweenFcn;

// Observed and stored values, translations
using zel::data::ActiveBoolean;
using zel::data::ActiveNumber;
using zel::data::CookieData;
using zel::data::CookieGroup;
using zel::locale::ILocalString;
using zel::locale::XMLLocalString;

// Named only: who calls one of these includes its header.
using rigwork::Context;
using zel::data::Cookie;
using zel::debug::DebugRegister;
using zel::gpustage::GpuStage;
using zel::gpustage::s2d::BitmapText2d;
using zel::gpustage::texture::TextureManager;
using zel::gpustage::texture::bitmaptext::BitmapTextSource;
using zel::sound::SoundEngine;
using zel::ui::dialog::DialogEvent;
using zel::ui::dialog::IDialogEngine;
