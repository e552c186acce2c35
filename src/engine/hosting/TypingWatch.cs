using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Text;
using Vector2 = System.Numerics.Vector2;

namespace Dragonship.Engine;

/// <summary>
/// Passes on typed words straight from the system, because MonoGame drops rare signs and what an input method is still composing. The
/// input method is on only while a field has the focus, and its window stands at the caret.
/// </summary>
static unsafe class TypingWatch
{
    const uint Editing = 0x302, Typed = 0x303;
    const int TextAt = 12;

    static InputField? served;
    static Sdl.Rectangle caret;

    /// <summary>Lets the input method show its list of signs; called before the window is made.</summary>
    public static void Prepare() => Sdl.SetHint("SDL_IME_SHOW_UI", "1");

    /// <summary>Called once, after the window was made.</summary>
    public static void Begin()
    {
        Sdl.AddEventWatch(&Hear, null);
        Sdl.StopTextInput();
    }

    /// <summary>Called each frame with the place of the game in the window.</summary>
    public static void Follow(Vector2 corner, float scale, int height)
    {
        if (served != Input.TextTarget)
        {
            served = Input.TextTarget;
            if (served != null) Sdl.StartTextInput();
            else Sdl.StopTextInput();
        }
        if (served == null) return;
        var place = served.CaretPlace * scale + corner;
        var now = new Sdl.Rectangle((int)place.X, height - (int)place.Y, 1, 1);
        if (now == caret) return;
        caret = now;
        Sdl.SetTextInputRect(&now);
    }

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Hear(void* data, byte* happened)
    {
        var kind = *(uint*)happened;
        if (kind is Typed or Editing)
        {
            var text = Encoding.UTF8.GetString(MemoryMarshal.CreateReadOnlySpanFromNullTerminated(happened + TextAt));
            Input.Push(new(kind == Typed ? InputKind.Text : InputKind.Composition, Text: text));
        }
        return 0;
    }
}
