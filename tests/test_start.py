"""The scripts that start the game, with stand-ins for the programs that they call."""

import os
import re
import shutil
import subprocess
import tempfile
import unittest
from pathlib import Path

ROOT = Path(__file__).resolve().parents[1]

# What apt-get meets on a new computer, one after the other.
APT_GET = """
echo "$@" >>calls
case $(wc -l <calls) in
    1) echo "E: Could not get lock /var/lib/apt/lists/lock. It is held by process 1 (apt-get)" >&2; exit 100 ;;
    3) echo "E: dpkg was interrupted, you must manually run 'dpkg --configure -a' to correct the problem." >&2; exit 100 ;;
esac
"""


class StartTest(unittest.TestCase):
    def setUp(self):
        folder = tempfile.TemporaryDirectory()
        self.addCleanup(folder.cleanup)
        self.folder = Path(folder.name)
        shutil.copytree(ROOT / "tools", self.folder / "tools")
        self.environment = {"PATH": f"{self.folder}/bin:{os.environ['PATH']}", "VQ_PRESET": "full"}

    def program(self, name, code):
        path = self.folder / name
        path.parent.mkdir(parents=True, exist_ok=True)
        path.write_text("#!/bin/bash\n" + code)
        path.chmod(0o755)

    def start(self, script):
        started = subprocess.Popen([self.folder / "tools" / script], env=self.environment, text=True,
                                   stdout=subprocess.PIPE, stderr=subprocess.STDOUT)
        self.addCleanup(started.kill)  # a test that fails halfway leaves a game that waits for ever
        return started

    def test_installing_outwaits_a_lock_and_mends_what_was_cut_off(self):
        (self.folder / "packages.txt").write_text("# none is real\nno-such-package\n")
        programs = {"apt-get": APT_GET, "dpkg": "echo $@ | tee -a calls", "dpkg-query": "", "sudo": '"$@"', "sleep": ""}
        for name, code in programs.items():
            self.program("bin/" + name, code)
        installing = self.start("install")
        told, _ = installing.communicate(timeout=60)
        self.assertEqual(installing.returncode, 0, told)
        calls = re.findall("update|--configure|--fix-broken|no-such-package", (self.folder / "calls").read_text())
        self.assertEqual(calls, ["update"] * 2 + ["no-such-package", "--configure", "--fix-broken", "no-such-package"])

    def test_a_second_start_without_a_display_leaves_the_first_alone(self):
        self.program("build/full/server/velvetserver", "echo Listening on it; cat")
        self.program("build/full/src/velvetqueens", """
            cd build/play-unseen
            echo "finds: $(ls)"
            touch purse
            until [ -e ../enough ]; do sleep 0.05; done
            echo "has: $(ls)" """)
        first = self.start("run.sh")
        while "finds" not in (line := first.stdout.readline()):
            self.assertTrue(line, "it has ended")
        second, _ = self.start("run.sh").communicate(timeout=60)
        self.assertIn("running already", second)
        (self.folder / "build/enough").touch()
        self.assertIn("purse", first.communicate(timeout=60)[0])
        third, _ = self.start("run.sh").communicate(timeout=60)
        self.assertNotIn("purse", third.split("has:")[0], "each player without a display is a new one")


if __name__ == "__main__":
    unittest.main()
