"""What a Band plays, in six manners. All is written in C."""

import re
from dataclasses import dataclass, field

CALLS = {
    "PayTableOpen": "G5:.25 C6 E6:1",
    "TakeWin": "E6:.167 G6 C7:1",
    "ScatterEnd": "C7:.25 G6 E6 C6 G5 E5 C6:2",
    "FiveInRow": "C5:.33 E5 G5 C6 E6",
    "FreeSpinsStart": "G4:.5 C5:.25 E5 G5:1 E5:.5 G5",
    "FreeSpinsEndDialog": "A5:.75 G5:.25 F5:.5 E5 D5 G5",
}


@dataclass(frozen=True)
class Tunes:
    # At home, in the shade, away, and on the way home: a chord, its bass, and the figure of four beats that the lead
    # plays over it.
    bars: dict
    drums: str = "36:1 38 36:.5 36 38:1"
    scale: dict = field(default_factory=dict)  # what becomes of the notes of C major in all that has no score here
    calls: dict = field(default_factory=dict)  # in place of CALLS

    def say(self, score):
        return re.sub(r"([A-G])(?=\d)", lambda note: self.scale.get(note[1], note[1]), score)

    def call(self, name):
        return self.calls.get(name) or self.say(CALLS[name])


PALACE = Tunes(
    {
        "I": ("E4+G4+C5", "C3 G2", "G5:.5 E5 G5 C6 E6:1 C6"),
        "vi": ("E4+A4+C5", "A2 E2", "A5:.5 E5 A5 C6 E6:.5 D6 C6:1"),
        "IV": ("F4+A4+C5", "F2 C3", "A5:.5 F5 A5 C6 F6:1 E6:.5 D6"),
        "V": ("D4+G4+B4", "G2 D3", "B5:.5 G5 B5 D6 G6:.5 F6 E6 D6"),
    }
)
ISLAND = Tunes(
    {
        "I": ("E4+G4+C5", "C3 G2", "C6:.75 G5 E5:.5 G5 C6 E6 C6"),
        "vi": ("E4+A4+C5", "A2 E3", "C6:.75 A5 E5:.5 A5 C6 E6 D6"),
        "IV": ("F4+A4+C5", "F2 C3", "A5:.75 C6 F6:.5 E6 C6 A5 F5"),
        "V": ("F4+G4+B4", "G2 D3", "B5:.75 D6 G6:.5 F6 D6 B5 G5"),
    },
    "36:.75 38 36:.5 36 38 36 38",
    calls={
        "PayTableOpen": "E6:.25 C6 G6:1",
        "TakeWin": "G6:.167 E6 C7:1",
        "ScatterEnd": "C7:.375 A6 G6:.25 E6:.375 D6 C6:.25 G5:.5 C6:2",
        "FiveInRow": "G5:.5 A5:.25 C6 D6:.5 C6:.25 E6 D6:.5",
        "FreeSpinsStart": "C5:.75 E5 G5:.5 A5:.75 G5 E5:.5",
        "FreeSpinsEndDialog": "E6:.75 D6 C6:.5 A5:.75 G5 B5:.5",
    },
)
REEL = Tunes(  # a jig
    {
        "I": ("E4+G4+C5", "C3 G2", "G5:.333 C6 D6 E6:.667 C6:.333 G5 E5 G5 C6:1"),
        "vi": ("E4+A4+C5", "A2 E2", "A5:.333 C6 E6 A6:.667 E6:.333 C6 A5 C6 E6:1"),
        "IV": ("F4+A4+C5", "F2 C3", "F5:.333 A5 C6 F6:.667 C6:.333 A5 F5 A5 C6:1"),
        "V": ("F4+Bb4+D5", "Bb2 F2", "D6:.333 F6 D6 Bb5:.667 D6:.333 F5 Bb5 D6 F6:1"),
    },
    "36:.667 38:.333 36:.667 38:.333 36:.667 38:.333 36:.5 38",
    {"B": "Bb"},
    {
        "PayTableOpen": "G5:.167 A5 C6 E6:1",
        "ScatterEnd": "C7:.333 Bb6 G6 E6 D6 C6 G5 Bb5 C6:2",
        "FiveInRow": "C5:.333 D5 E5 G5 A5 C6 D6 E6 G6",
        "FreeSpinsStart": "G5:.667 E5:.333 C5:.667 G5:.333 Bb5 A5 G5",
        "FreeSpinsEndDialog": "E6:.667 D6:.333 C6 D6 E6 D6:.667 Bb5:.333",
    },
)
CRYPT = Tunes(  # in minor
    {
        "I": ("Eb4+G4+C5", "C3 G2", "G5:.5 Eb5 G5 C6 Eb6:1 D6"),
        "vi": ("Eb4+Ab4+C5", "Ab2 Eb2", "Ab5:.5 Eb5 Ab5 C6 Eb6:.5 D6 C6:1"),
        "IV": ("F4+Ab4+C5", "F2 C3", "Ab5:.5 F5 Ab5 C6 F6:1 Eb6:.5 D6"),
        "V": ("D4+G4+B4", "G2 D3", "B5:.5 G5 B5 D6 G6:.5 F6 Eb6 D6"),
    },
    "36:1.5 36:.5 38:1 36:.5 38",
    {"E": "Eb", "A": "Ab"},
    {
        "ScatterEnd": "C7:.25 B6 C7 G6 Ab6 G6 Eb6 D6 C6:2",
        "FiveInRow": "C5:.25 D5 Eb5 G5 C6 D6 Eb6 F6",
        "FreeSpinsStart": "C5:.75 G5:.25 Ab5:1 G5:.5 B5",
        "FreeSpinsEndDialog": "Eb6:.75 D6:.25 C6:.5 Ab5 G5 B5",
    },
)
BAZAAR = Tunes(  # in a scale of the south
    {
        "I": ("E4+G4+C5", "C3 G2", "C6:.25 Db6 C6 Bb5 G5:1 E5:.5 F5 G5:1"),
        "vi": ("F4+Ab4+Db5", "Db3 Ab2", "F5:.5 Ab5 Db6:1 C6:.25 Db6 F6:.5 Db6:1"),
        "IV": ("F4+Ab4+C5", "F2 C3", "Ab5:.5 G5:.25 F5 Ab5:1 C6:.5 Bb5 Ab5:1"),
        "V": ("F4+Bb4+Db5", "Bb2 F2", "Bb5:.5 Ab5:.25 G5 F5:.5 E5 F5 G5 Ab5 Bb5"),
    },
    "36:.5 38:.25 38 36:.5 38 36 36 38:1",
    {"D": "Db", "A": "Ab", "B": "Bb"},
    {
        "PayTableOpen": "G5:.125 Ab5 G5:.25 C6:1",
        "TakeWin": "E6:.125 F6 G6:.25 C7:1",
        "ScatterEnd": "C7:.25 Db7:.125 C7 Bb6:.25 Ab6 G6 F6 E6 Db6 C6:2",
        "FiveInRow": "C5:.25 Db5 E5 F5 G5 Ab5 Bb5 Db6",
        "FreeSpinsStart": "G5:.75 Ab5:.25 G5:.5 F5 E5 Db5",
        "FreeSpinsEndDialog": "C6:.5 Db6:.25 C6 Bb5:.5 Ab5 G5 F5",
    },
)
CLUB = Tunes(  # in minor, off the beat
    {
        "I": ("Eb4+G4+Bb4", "C3 C3", "C6:.5 -:.25 C6 Eb6:.5 C6 Bb5 G5 C6:1"),
        "vi": ("G4+Bb4+Eb5", "Eb3 Bb2", "Eb6:.5 -:.25 D6 Bb5:.5 G5 Bb5 D6 Eb6:1"),
        "IV": ("F4+A4+C5", "F2 F2", "F6:.5 -:.25 Eb6 C6:.5 A5 C6 Eb6 F6:1"),
        "V": ("F4+Bb4+D5", "Bb2 F2", "D6:.5 -:.25 D6 F6:.5 D6 Bb5 D6 F6:1"),
    },
    "36:1 38:.5 36 36 36 38:1",
    {"E": "Eb", "B": "Bb"},
    {
        "PayTableOpen": "C6:.25 Bb5 Eb6:1",
        "TakeWin": "G6:.125 G6 Bb6:.25 C7:1",
        "ScatterEnd": "C7:.5 Bb6:.25 G6 F6 Eb6 C6 Bb5 C6:2",
        "FiveInRow": "C5:.25 C5:.5 Eb5:.25 F5 G5 Bb5 C6",
        "FreeSpinsStart": "C5:.75 C5:.25 Eb5:.5 F5 G5 Bb5",
        "FreeSpinsEndDialog": "C6:.75 Bb5:.25 G5:.5 F5 Eb5 Bb5",
    },
)
