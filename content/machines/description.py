"""A machine as its folder describes it: machine.toml, the row of its template, and the result of its tuning."""

import hashlib
import importlib
import json
import re
import tomllib
from functools import cached_property
from pathlib import Path

from builder.sources import ContentError, once_each
from machines.lines import pay_lines

FOLDER = Path(__file__).parent
TEMPLATES = json.loads((FOLDER / "templates.json").read_bytes())

WILD, SCATTER, BONUS, SPECIAL, MYSTERY, DOUBLE_WILD = 0, 1, 2, 14, 16, 27

# The bet on each line, and the level that allows it. A level should last some ten spins at the highest one.
BETS = {5: 1, 10: 1, 20: 1, 30: 1, 50: 1, 100: 8, 200: 16, 300: 24, 500: 36, 1000: 60, 2000: 100, 5000: 180,
        10000: 300, 20000: 500, 50000: 1000, 100000: 2000}  # fmt: skip
HIGHEST_LEVEL = 3000

# The keys that each table may have. A misspelt number would be tuned as its default, unseen.
KEYS = {
    "targets": {"total", "free_spins", "bonus", "free_spins_every", "bonus_every"},
    "tuning": {"stops", "rarity", "pay_by_rank", "pay_by_length", "seed"},
    "free_spins": {"awards", "from", "retrigger_from", "multiplier"},
    "bonus": {"enabled", "prizes"},
    "respin": {"symbol", "from"},
    "bump": {"every"},
    "jackpot": {"start", "trigger", "min_bet", "growth", "rest"},
    "sacks": {"weight", "bets", "free_spins", "multiplier", "bonus"},
    "symbols": {"id", "rank", "pays_from", "reels", "stack", "count", "free_spin_count", "mix_of", "mystery_weight"},
}
SYMBOL_LOOKS = {"picture"}  # for the art alone: changing them needs no new tuning


def camel(table):
    return {re.sub(r"_(.)", lambda match: match[1].upper(), key): value for key, value in table.items()}


class Machine:
    def __init__(self, name):
        self.name, self.folder = name, FOLDER / name
        try:
            self.data = tomllib.loads((self.folder / "machine.toml").read_text())
        except (OSError, tomllib.TOMLDecodeError) as error:
            raise ContentError(f"machines/{name}: {error}") from None
        self.demand(name in TEMPLATES, "its folder is named after no template")
        self.template_name, self.template = name, TEMPLATES[name]
        self.check()

    @staticmethod
    def all():
        machines = [Machine(path.parent.name) for path in sorted(FOLDER.glob("*/machine.toml"))]
        once_each("id", ((machine.data["id"], machine.name) for machine in machines))
        once_each("place", ((machine.place, machine.name) for machine in machines))
        return machines

    def demand(self, condition, mistake):
        if not condition:
            raise ContentError(f"machines/{self.name}: {mistake}")

    def check(self):
        data, trigger = self.data, self.template.get("freeSpins")
        for key in ("id", "symbols"):
            self.demand(key in data, f"it has no {key}")
        for name, keys in KEYS.items():
            tables = data.get(name, {})
            for table in tables if isinstance(tables, list) else [tables]:
                unknown = table.keys() - keys - SYMBOL_LOOKS
                self.demand(not unknown, f"[{name}] knows no {', '.join(sorted(unknown))}")
        once_each("symbol", ((symbol["id"], self.name) for symbol in data["symbols"]))
        ids = {symbol["id"] for symbol in data["symbols"]}
        self.demand((data.get("unlock_level", 1) > 1) == (data.get("keys", 0) > 0), "a lock needs a level and keys")
        self.demand(("free_spins" in data) == (trigger in ("scatter", "run")), "[free_spins] must suit its template")
        self.demand(("sacks" in data) == (trigger == "sacks"), "[[sacks]] must suit its template")
        self.demand(not self.has_bonus or "bonus" in self.template, "its template has no bonus game")
        for feature, found in (
            ("lockedWilds", trigger == "run" and SPECIAL in ids),
            ("mystery", MYSTERY in ids),
            ("doubleWild", DOUBLE_WILD in ids),
            ("respin", "respin" in data),
        ):
            self.demand(found or not self.has(feature), f"its template has the feature {feature}")

    def has(self, feature):
        return feature in self.template.get("features", ())

    @property
    def title(self):
        """It stands with the pictures that bear it, so that they are drawn anew when it changes."""
        return importlib.import_module(f"machines.{self.name}.tile").TITLE

    @property
    def place(self):
        """In the lobby: by level."""
        return self.data.get("place", self.data.get("unlock_level", 1))

    @property
    def art_folders(self):
        return (self.name,)

    @property
    def is_classic(self):
        """One of those with line buttons, whose themes share a base."""
        return "lineButtons" in self.template

    @property
    def has_bonus(self):
        return self.data.get("bonus", {}).get("enabled", False)

    @property
    def symbols(self):
        """Those that are in play: the bonus symbol waits for its game, unless sacks need it."""
        waits = not self.has_bonus and "sacks" not in self.data
        return [symbol for symbol in self.data["symbols"] if not (waits and symbol["id"] == BONUS)]

    def rules(self):
        """The server's tables, but for what the tuner makes."""
        data, template = self.data, self.template
        free_spins = camel(data.get("free_spins", {}))
        if free_spins:
            fewest = min(free_spins.setdefault("from", 3), free_spins.setdefault("retriggerFrom", free_spins["from"]))
            free_spins["awards"] = [0] * fewest + free_spins["awards"]
        free_spins |= {"inRun": template.get("freeSpins") == "run", "locksWilds": self.has("lockedWilds")}
        prizes = [{"value": value, "weight": weight} for value, weight in data.get("bonus", {}).get("prizes", ())]
        return {
            "rows": template["rows"],
            "lines": pay_lines(template["reels"], template["rows"], template["lines"]),
            "mixes": [{"symbol": s["id"], "of": s["mix_of"]} for s in self.symbols if "mix_of" in s],
            "mystery": [{"value": s["id"], "weight": s["mystery_weight"]} for s in self.symbols if "mystery_weight" in s],
            "freeSpins": free_spins,
            "bonus": {"script": template["bonus"], "prizes": prizes} if self.has_bonus else None,
            "respin": data.get("respin"),
            "sacks": [camel(sack) for sack in data.get("sacks", ()) if self.has_bonus or not sack.get("bonus")],
            "bumpEvery": data.get("bump", {}).get("every", 0),
        }

    def design(self):
        """All the numbers, as the tuner reads them."""

        def numbers(symbol):
            given = {BONUS: {"reels": self.template.get("bonusReels", [])}}.get(symbol["id"], {})
            given |= {"count": 0} if "mix_of" in symbol else {}
            return given | camel({key: value for key, value in symbol.items() if key not in SYMBOL_LOOKS})

        return {
            "rules": self.rules(),
            "symbols": [numbers(symbol) for symbol in self.symbols],
            "targets": camel(self.data.get("targets", {})),
            **camel(self.data.get("tuning", {})),
        }

    def digest(self):
        return hashlib.sha256(json.dumps(self.design(), sort_keys=True).encode()).hexdigest()[:16]

    @cached_property
    def tuning(self):
        """Strips, pays, bonus prizes, stops that show no win, and the figures that they come to."""
        path = self.folder / "tuning.json"
        tuning = json.loads(path.read_bytes()) if path.exists() else {}
        self.demand(tuning.get("digest") == self.digest(), f"its numbers have changed: run content/tune {self.name}")
        return tuning

    def bets(self):
        factor, later = self.data.get("bet_factor", 1), self.data.get("bet_level_factor", 1)
        levels = [level if level == 1 else min(level * later, HIGHEST_LEVEL) for level in BETS.values()]
        return [{"perLine": bet * factor, "level": level} for bet, level in zip(BETS, levels)]

    def for_server(self):
        data = self.data
        tuned = {key: self.tuning.get(key) for key in ("reels", "freeSpinReels", "pays", "bonus")}
        return {
            "id": data["id"],
            "name": self.name,
            "title": self.title,
            "template": self.name,
            "place": self.place,
            "unlockLevel": data.get("unlock_level", 1),
            "keys": data.get("keys", 0),
            "release": data.get("release", 0),
            "prizeSymbols": data.get("prize_symbols", []),
            "tile": data.get("tile", {}),
            "bets": self.bets(),
            "tables": self.rules() | tuned,
            "jackpot": camel(data["jackpot"]) if "jackpot" in data else None,
        }
