namespace Dragonship.Engine;

/// <summary>The kinds of events that handlers hear; see <see cref="Pointers.Send"/>.</summary>
public enum PointerEventKind { Enter, Exit, Down, Up, Click, PotentialDrag, BeginDrag, Drag, EndDrag, Drop, Wheel }
