/*
 * Binds the native SDL2 functions that the engine calls directly for hints, events, mouse, text
 * input, clipboard and the window's icon. The static constructor registers a resolver before the
 * first call, and this turns the one library name used by the imports into the file name of the
 * running system. Strings go in as UTF-8; those that come back are raw pointers, and their
 * ownership differs from call to call.
 */
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Dragonship.Engine;

/// <summary>What the window's own library can do beyond the part that MonoGame passes on.</summary>
static unsafe partial class Sdl
{
    const string Library = "SDL2";

    /// <summary>
    /// An assembly can have only one such resolver; registering a second throws.
    /// </summary>
    static Sdl() => NativeLibrary.SetDllImportResolver(typeof(Sdl).Assembly, static (name, assembly, path) =>
    {
        // The resolver is asked for the assembly's other imports too; 0 leaves those to the
        // runtime's usual search.
        if (name != Library) return 0;
        name = OperatingSystem.IsWindows() ? "SDL2.dll" : OperatingSystem.IsMacOS() ? "libSDL2-2.0.0.dylib" : "libSDL2-2.0.so.0";
        // Throws DllNotFoundException when the library is missing, which MessageBox.Show relies
        // on.
        return NativeLibrary.Load(name, assembly, path);
    });

    [LibraryImport(Library, EntryPoint = "SDL_SetHint", StringMarshalling = StringMarshalling.Utf8)]
    public static partial int SetHint(string name, string value);

    /// <summary>
    /// With overwrite 0 a value that the environment already has stays.
    /// </summary>
    [LibraryImport(Library, EntryPoint = "SDL_setenv", StringMarshalling = StringMarshalling.Utf8)]
    public static partial int SetEnvironment(string name, string value, int overwrite);

    /// <summary>
    /// The text belongs to SDL and must not be freed; the pointer is null while no video driver
    /// runs.
    /// </summary>
    [LibraryImport(Library, EntryPoint = "SDL_GetCurrentVideoDriver")]
    public static partial byte* GetCurrentVideoDriver();

    [LibraryImport(Library, EntryPoint = "SDL_ShowSimpleMessageBox", StringMarshalling = StringMarshalling.Utf8)]
    public static partial int ShowMessageBox(uint flags, string title, string text, nint window);

    [LibraryImport(Library, EntryPoint = "SDL_GetWindowFlags")]
    public static partial uint GetWindowFlags(nint window);

    /// <summary>
    /// SDL does not copy the pixels, so they must stay pinned until FreeSurface. The pitch is the
    /// length of a row in bytes, such as 256 for 64 pixels of 32 bits.
    /// </summary>
    [LibraryImport(Library, EntryPoint = "SDL_CreateRGBSurfaceFrom")]
    public static partial nint CreateSurface(void* pixels, int width, int height, int depth, int pitch, uint red, uint green, uint blue, uint alpha);

    [LibraryImport(Library, EntryPoint = "SDL_FreeSurface")]
    public static partial void FreeSurface(nint surface);

    [LibraryImport(Library, EntryPoint = "SDL_SetWindowIcon")]
    public static partial void SetWindowIcon(nint window, nint surface);

    [LibraryImport(Library, EntryPoint = "SDL_AddEventWatch")]
    public static partial void AddEventWatch(delegate* unmanaged[Cdecl]<void*, byte*, int> watch, void* data);

    [LibraryImport(Library, EntryPoint = "SDL_PumpEvents")]
    public static partial void PumpEvents();

    [LibraryImport(Library, EntryPoint = "SDL_GetMouseFocus")]
    public static partial nint GetMouseFocus();

    [LibraryImport(Library, EntryPoint = "SDL_GetMouseState")]
    public static partial uint GetMouseState(int* x, int* y);

    [LibraryImport(Library, EntryPoint = "SDL_GetGlobalMouseState")]
    public static partial uint GetGlobalMouseState(int* x, int* y);

    [LibraryImport(Library, EntryPoint = "SDL_StartTextInput")]
    public static partial void StartTextInput();

    [LibraryImport(Library, EntryPoint = "SDL_StopTextInput")]
    public static partial void StopTextInput();

    [LibraryImport(Library, EntryPoint = "SDL_SetTextInputRect")]
    public static partial void SetTextInputRect(Rectangle* place);

    [LibraryImport(Library, EntryPoint = "SDL_SetClipboardText", StringMarshalling = StringMarshalling.Utf8)]
    public static partial int SetClipboardText(string text);

    /// <summary>
    /// The caller owns this text and must hand the pointer to Free after reading it.
    /// </summary>
    [LibraryImport(Library, EntryPoint = "SDL_GetClipboardText")]
    public static partial byte* GetClipboardText();

    [LibraryImport(Library, EntryPoint = "SDL_free")]
    public static partial void Free(void* memory);

    /// <summary>
    /// SDL reads this through a pointer, so the four ints must keep this order.
    /// </summary>
    public readonly record struct Rectangle(int X, int Y, int Width, int Height);
}
