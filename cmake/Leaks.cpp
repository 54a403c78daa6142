// Only in builds with sanitizers: which leaks are not ours.

// Without names their frames could not be told from the game's, so libraries stay loaded until the end.
extern "C" int dlclose(void* /*library*/) {
    return 0;
}

extern "C" const char* __lsan_default_suppressions() {
    return "leak:libfontconfig\n"
           "leak:libvorbis\n"
           "leak:libgallium\n"
           "leak:_dri.so\n"
           "leak:libLLVM\n"
           "leak:libEGL\n"
           "leak:libGLES\n";
}

extern "C" const char* __lsan_default_options() {
    return "print_suppressions=0";
}
