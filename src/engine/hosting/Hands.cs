using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Vector2 = System.Numerics.Vector2;

namespace Dragonship.Engine;

/// <summary>
/// Passes on what mouse, fingers and keys do in the window. Mouse and fingers come straight from the system: who asks only for their state
/// once a frame misses the quick tap of a touchpad.
/// </summary>
static unsafe class Hands
{
    const uint MouseMoved = 0x400, MouseDown = 0x401, MouseUp = 0x402, Wheel = 0x403, FingerDown = 0x700, FingerUp = 0x701, FingerMoved = 0x702;
    const uint FakedByFinger = uint.MaxValue; // the system also moves the mouse along with a finger
    const byte LeftButton = 1;
    const long Nobody = long.MinValue;

    static readonly List<long> fingers = [];
    static Vector2 corner, window, mouse;
    static float scale = 1;
    static bool isX11, hasMoved, isDown, isForgotten;

    public static void Begin(GameWindow window)
    {
        Sdl.SetHint("SDL_MOUSE_FOCUS_CLICKTHROUGH", "1"); // the press that brings the window to the front is meant for the game too
        isX11 = WindowFace.Driver == "x11";
        window.KeyDown += static (_, e) => Press(e.Key);
        TypingWatch.Begin();
        Clipboard.IsShared = true;
        Sdl.AddEventWatch(&Hear, null);
    }

    /// <summary>Called each frame with the place of the game in the window, all in pixels.</summary>
    public static void Follow(Vector2 gameCorner, float pixelsPerUnit, Vector2 windowSize)
    {
        (corner, scale, window) = (gameCorner, pixelsPerUnit, windowSize);
        TypingWatch.Follow(corner, scale, (int)window.Y);
        PassMove();
        FindForgotten();
    }

    /// <summary>Called when the player turns to another window, where the release may go unheard.</summary>
    public static void LetGo()
    {
        if (isDown) Tell(InputKind.Cancel);
    }

    static void Press(Keys key)
    {
        var keys = Keyboard.GetState();
        var command = OperatingSystem.IsMacOS()
            ? keys.IsKeyDown(Keys.LeftWindows) || keys.IsKeyDown(Keys.RightWindows)
            : keys.IsKeyDown(Keys.LeftControl) || keys.IsKeyDown(Keys.RightControl);
        Input.Push(key == Keys.V && command ? new(InputKind.Text, Text: Clipboard.Text) : new(InputKind.Key, Text: key.ToString()));
    }

    // The numbers are where the system's records keep their fields.
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Hear(void* data, byte* happened)
    {
        var kind = *(uint*)happened;
        if (kind is >= MouseMoved and <= Wheel && *(uint*)(happened + 12) != FakedByFinger) HearMouse(kind, happened);
        else if (kind is >= FingerDown and <= FingerMoved) HearFinger(kind, *(long*)(happened + 16), *(Vector2*)(happened + 24) * window);
        return 0;
    }

    static void HearMouse(uint kind, byte* happened)
    {
        if (kind != Wheel) mouse = Place(new(*(int*)(happened + 20), *(int*)(happened + 24)));
        if (kind == MouseMoved) hasMoved = true;
        else if (kind == Wheel) Input.Push(new(InputKind.Wheel, 0, mouse, *(int*)(happened + 20)));
        else if (happened[16] == LeftButton)
        {
            PassMove();
            if (kind == MouseDown || isForgotten) Tell(InputKind.Down);
            if (kind == MouseUp && isDown) Tell(InputKind.Up);
            isForgotten = false;
        }
    }

    static void Tell(InputKind kind)
    {
        isDown = kind == InputKind.Down;
        Input.Push(new(kind, 0, mouse));
    }

    /// <summary>
    /// X11 tells nobody that a button which went down here was lifted over another window. The system goes on taking it for held, passes over
    /// the next press and tells only of its end, so until then we look ourselves.
    /// </summary>
    static void FindForgotten()
    {
        if (!isX11 || isDown || !IsLeft(Sdl.GetMouseState(null, null))) return;
        var isHeld = IsLeft(Sdl.GetGlobalMouseState(null, null));
        Sdl.PumpEvents(); // the release may only be on its way
        if (!IsLeft(Sdl.GetMouseState(null, null))) return;
        if (isHeld && isForgotten && Sdl.GetMouseFocus() != 0) Tell(InputKind.Down);
        isForgotten = !isHeld;

        static bool IsLeft(uint buttons) => (buttons & 1) != 0;
    }

    /// <summary>Some mice report a thousand moves a second; one for each frame is enough.</summary>
    static void PassMove()
    {
        if (hasMoved) Input.Push(new(InputKind.Move, 0, mouse));
        hasMoved = false;
    }

    static void HearFinger(uint kind, long finger, Vector2 pixel)
    {
        // Fingers keep their number until they lift; a new one takes the first that is free.
        var number = fingers.IndexOf(finger);
        if (kind == FingerDown && number < 0)
        {
            number = fingers.IndexOf(Nobody);
            if (number < 0) number = fingers.Count;
            if (number == fingers.Count) fingers.Add(finger);
            else fingers[number] = finger;
        }
        if (number < 0) return;
        if (kind == FingerUp) fingers[number] = Nobody;
        Input.Push(new(kind switch { FingerDown => InputKind.Down, FingerUp => InputKind.Up, _ => InputKind.Move }, number + 1, Place(pixel)));
    }

    static Vector2 Place(Vector2 pixel) => new((pixel.X - corner.X) / scale, (window.Y - pixel.Y - corner.Y) / scale);
}
