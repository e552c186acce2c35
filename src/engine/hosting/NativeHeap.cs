using System.Runtime.InteropServices;

namespace Dragonship.Engine;

/// <summary>The memory that the sound and drawing libraries take from the system.</summary>
static unsafe class NativeHeap
{
    const int MmapThreshold = -3; // the option's number in the C library
    const int LargeBlock = 1 << 20;

    /// <summary>
    /// Has large blocks go back to the system when they are freed. Left to itself, the C library of Linux keeps them for each thread that
    /// ever read a piece of music, which comes to some 200 MB in an evening.
    /// </summary>
    public static void ReturnLargeBlocks()
    {
        if (OperatingSystem.IsLinux() && NativeLibrary.TryLoad("libc.so.6", out var library) && NativeLibrary.TryGetExport(library, "mallopt", out var set))
            ((delegate* unmanaged<int, int, int>)set)(MmapThreshold, LargeBlock);
    }
}
