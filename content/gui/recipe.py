"""The pictures of the whole program, in the atlases that it loads one after the other. Each module names its ATLAS."""

import re
from functools import partial

from builder import sheet, sources
from machines.description import Machine

USES = ("kit", "machines")

ATLASES = {
    "guiEmbed": sheet.INSTALLED,  # what the first picture on the screen needs
    "guiPreload": sheet.INSTALLED,  # what a dialog needs before the player has logged in
    "gui": sheet.INSTALLED,
    "externalMachines": ["xhdpi"],  # downloaded, as it comes with new machines; asked for in this density alone
}

# What the bars of the lobby and of a machine show, whichever feature it belongs to. It shares a page with their buttons,
# and so takes few draw calls.
BARS = re.compile(
    r"panels\.hud\.|panels\.machine\.hud\.(?!betselector\.[^j])|lobby\.(Hud|KeyMeter|PrizeIcon)|chests\.([a-z]+|buttonShine)$|"
    r"quests\.CardReady|leaderboard\.(hudbutton|leaderboardIcon)|requests\.Counter|offerbuttonsale\.(background|speech)|"
    r"buttons\.|icons\.|doubleyourwin\.(hudButton|lamp)"
)


def metadata(modules):
    return {key: value for module in modules for key, value in getattr(module, "METADATA", {}).items()}


def files(workshop):
    modules = {name: [] for name in ATLASES}
    tiles = [tile for machine in Machine.all() for tile in sources.modules(f"machines/{machine.name}", having="ATLAS")]
    for module in sources.modules("gui", having="pictures") + tiles:
        if getattr(module, "ATLAS", None) not in ATLASES:
            raise sources.ContentError(f"{module.__name__} must name its ATLAS, one of {', '.join(ATLASES)}")
        modules[module.ATLAS].append(module)
    shares = {"guiPreload": {"first": BARS, "guests": modules["gui"]}, "gui": {"away": BARS}}
    late = [module for each in modules.values() for module in each if not getattr(module, "AT_HAND", False)]
    return {
        f"gui/{name}_{density}_large_etc.ztex": partial(
            sheet.build,
            workshop,
            modules[name],
            sheet.INSTALLED[density],
            metadata(modules[name]),
            late=late,
            **shares.get(name, {}),
        )
        for name, densities in ATLASES.items()
        for density in densities
    }
