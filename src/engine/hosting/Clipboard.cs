using System.Runtime.InteropServices;

namespace Dragonship.Engine;

/// <summary>The text that other programs can paste, and the one that they copied. Headless runs keep one of their own.</summary>
public static unsafe class Clipboard
{
    static string own = "";

    static Clipboard() => World.OnReset(() => own = "");

    /// <summary>Set by the window, which alone reaches the system's clipboard.</summary>
    internal static bool IsShared { get; set; }

    public static string Text
    {
        get
        {
            if (!IsShared) return own;
            var text = Sdl.GetClipboardText();
            try
            {
                return Marshal.PtrToStringUTF8((nint)text) ?? "";
            }
            finally
            {
                Sdl.Free(text);
            }
        }
        set
        {
            own = value;
            if (IsShared && Sdl.SetClipboardText(value) != 0) Log.Warning("The system refuses the text for its clipboard");
        }
    }
}
