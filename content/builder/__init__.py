"""Packs the pictures, fonts, texts and sounds of this folder into the files that the program reads."""

import os

# All processors are busy anyway: the threads of the libraries would only wait for each other, and spin.
for library in "OMP", "OPENBLAS", "RAYON":
    os.environ[f"{library}_NUM_THREADS"] = "1"
