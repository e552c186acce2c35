using System.Runtime.InteropServices;

namespace Dragonship.Engine;

/// <summary>How the desktop knows the window: by which name and icon, and whether it shows at all.</summary>
static unsafe class WindowFace
{
    const uint Hidden = 0x8, Minimized = 0x40, HasKeyboard = 0x200;

    /// <summary>Called before the window is made; else the desktop takes it for the runtime that started it.</summary>
    public static void Name(string name)
    {
        Sdl.SetHint("SDL_APP_NAME", name);
        Sdl.SetEnvironment("SDL_VIDEO_X11_WMCLASS", name, overwrite: 0);
        Sdl.SetEnvironment("SDL_VIDEO_WAYLAND_WMCLASS", name, overwrite: 0);
    }

    /// <summary>Whether the system has found no screen and draws into memory instead.</summary>
    public static bool IsUnseen => Driver == "offscreen";

    /// <summary>The system of windows that shows the game, such as "x11" or "windows".</summary>
    public static string? Driver => Marshal.PtrToStringUTF8((nint)Sdl.GetCurrentVideoDriver());

    /// <summary>Whether nobody can see the window. Whoever has turned to it can, even if the desktop forgot to say that it is back.</summary>
    public static bool IsOutOfSight(nint window)
    {
        var flags = Sdl.GetWindowFlags(window);
        return (flags & (Hidden | Minimized)) != 0 && (flags & HasKeyboard) == 0;
    }

    public static void SetIcon(nint window, Sprite icon)
    {
        using var page = icon.Page.ReadTexels();
        var picture = PictureTexels.Of(icon, page);
        var texels = new uint[picture.Width * picture.Height];
        for (var y = 0; y < picture.Height; y++) picture.Line(y).CopyTo(texels.AsSpan(y * picture.Width));
        fixed (uint* first = texels)
        {
            var surface = Sdl.CreateSurface(first, picture.Width, picture.Height, 32, picture.Width * 4, 0xff, 0xff00, 0xff0000, 0xff000000);
            Sdl.SetWindowIcon(window, surface);
            Sdl.FreeSurface(surface);
        }
    }
}
