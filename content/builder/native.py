"""C libraries."""

import ctypes

pointer = ctypes.c_void_p


def library(name, **functions):
    """Each function has what it returns, and then what it takes."""
    lib = ctypes.CDLL(name)
    for function, (result, *arguments) in functions.items():
        getattr(lib, function).restype = result
        getattr(lib, function).argtypes = arguments
    return lib
