// The game's own classes that many features hold or pass, declared and named once; part of Vocabulary.h.
#pragma once

class MainBase;

// The shell
namespace client {
class AppMain;
struct Core;
struct Gui;
class RtAppMain;
class UIHelper;
}  // namespace client
using client::Core;
using client::Gui;
using client::UIHelper;
