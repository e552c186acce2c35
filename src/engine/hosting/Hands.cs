using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Input;
using Microsoft.Xna.Framework.Input.Touch;
using Vector2 = System.Numerics.Vector2;

namespace Dragonship.Engine;

/// <summary>Passes on what mouse, fingers and keys do in the window.</summary>
sealed class Hands
{
    const float WheelNotch = 120;

    readonly GameWindow window;
    readonly Dictionary<int, int> fingers = [];
    MouseState last;
    bool isDown;

    public Hands(GameWindow window)
    {
        this.window = window;
        window.KeyDown += static (_, e) => Press(e.Key);
        TypingWatch.Begin();
        Clipboard.IsShared = true;
    }

    /// <summary>Asks for what happened since the last frame. <paramref name="corner"/> and <paramref name="scale"/> place the game in the window.</summary>
    public void Read(Vector2 corner, float scale, int height)
    {
        TypingWatch.Follow(corner, scale, height);
        ReadFingers(corner, scale, height);
        var mouse = Mouse.GetState(window);
        // The system also moves the mouse along with a finger.
        if (fingers.Count > 0)
        {
            last = mouse;
            return;
        }

        var place = Place(new(mouse.X, mouse.Y), corner, scale, height);
        var (pressed, moved) = (mouse.LeftButton == ButtonState.Pressed, mouse.X != last.X || mouse.Y != last.Y);
        if (moved) Input.Push(new(InputKind.Move, 0, place));
        if (pressed != isDown) Input.Push(new(pressed ? InputKind.Down : InputKind.Up, 0, place));
        if (mouse.ScrollWheelValue != last.ScrollWheelValue)
            Input.Push(new(InputKind.Wheel, 0, place, (mouse.ScrollWheelValue - last.ScrollWheelValue) / WheelNotch));
        (isDown, last) = (pressed, mouse);
    }

    static void Press(Keys key)
    {
        var keys = Keyboard.GetState();
        var command = OperatingSystem.IsMacOS()
            ? keys.IsKeyDown(Keys.LeftWindows) || keys.IsKeyDown(Keys.RightWindows)
            : keys.IsKeyDown(Keys.LeftControl) || keys.IsKeyDown(Keys.RightControl);
        Input.Push(key == Keys.V && command ? new(InputKind.Text, Text: Clipboard.Text) : new(InputKind.Key, Text: key.ToString()));
    }

    void ReadFingers(Vector2 corner, float scale, int height)
    {
        foreach (var touch in TouchPanel.GetState())
        {
            var place = Place(new(touch.Position.X, touch.Position.Y), corner, scale, height);
            switch (touch.State)
            {
                case TouchLocationState.Pressed:
                    var pointer = 1;
                    while (fingers.ContainsValue(pointer)) pointer++;
                    fingers[touch.Id] = pointer;
                    Input.Push(new(InputKind.Down, pointer, place));
                    break;
                case TouchLocationState.Moved when fingers.TryGetValue(touch.Id, out var moving):
                    Input.Push(new(InputKind.Move, moving, place));
                    break;
                case TouchLocationState.Released or TouchLocationState.Invalid when fingers.Remove(touch.Id, out var lifted):
                    Input.Push(new(touch.State == TouchLocationState.Released ? InputKind.Up : InputKind.Cancel, lifted, place));
                    break;
            }
        }
    }

    static Vector2 Place(Vector2 pixel, Vector2 corner, float scale, int height) => new((pixel.X - corner.X) / scale, (height - pixel.Y - corner.Y) / scale);
}
