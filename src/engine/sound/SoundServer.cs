using System.Runtime.InteropServices;

namespace Dragonship.Engine;

/// <summary>The connection to what the system plays sounds on: a server that may start anew, headphones that somebody may pull out.</summary>
static unsafe partial class SoundServer
{
    const string Library = "openal";
    const int Connected = 0x313;

    /// <summary>Connects again if the connection is lost; true when that has worked, and all that played has stopped.</summary>
    public static bool Return()
    {
        var device = GetContextsDevice(GetCurrentContext());
        int isConnected;
        GetIntegers(device, Connected, 1, &isConnected);
        if (isConnected != 0) return false;
        var reopen = (delegate* unmanaged[Cdecl]<nint, byte*, int*, byte>)GetProcAddress(device, "alcReopenDeviceSOFT");
        return reopen != null && reopen(device, null, null) != 0;
    }

    [LibraryImport(Library, EntryPoint = "alcGetCurrentContext")]
    private static partial nint GetCurrentContext();

    [LibraryImport(Library, EntryPoint = "alcGetContextsDevice")]
    private static partial nint GetContextsDevice(nint context);

    [LibraryImport(Library, EntryPoint = "alcGetIntegerv")]
    private static partial void GetIntegers(nint device, int name, int size, int* values);

    [LibraryImport(Library, EntryPoint = "alcGetProcAddress", StringMarshalling = StringMarshalling.Utf8)]
    private static partial void* GetProcAddress(nint device, string name);
}
