namespace Dragonship.Engine;

/// <summary>A box of the system's own, for what must be said when the game has no window.</summary>
public static class MessageBox
{
    const uint Error = 0x10;

    /// <summary>Waits until the player has closed the box. Without a screen, or without the library that draws it, nothing happens.</summary>
    public static void Show(string title, string text)
    {
        try
        {
            Sdl.ShowMessageBox(Error, title, text, 0);
        }
        catch (DllNotFoundException)
        {
        }
    }
}
