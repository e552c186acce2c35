namespace Dragonship.Engine;

// Components that want to hear of pointers implement these. An event goes to the topmost object under the pointer or, when nothing on
// it listens, to the nearest one above it in the tree; there every listening component hears it.

public interface IPointerEnter { void OnPointerEnter(PointerEvent e); }

public interface IPointerExit { void OnPointerExit(PointerEvent e); }

public interface IPointerDown { void OnPointerDown(PointerEvent e); }

/// <summary>Hears the release of every press that its object took, wherever the pointer is by then.</summary>
public interface IPointerUp { void OnPointerUp(PointerEvent e); }

/// <summary>Hears a press and release on the same object.</summary>
public interface IPointerClick { void OnPointerClick(PointerEvent e); }

/// <summary>Hears the press that may become a drag.</summary>
public interface IPotentialDrag { void OnPotentialDrag(PointerEvent e); }

public interface IBeginDrag { void OnBeginDrag(PointerEvent e); }

/// <summary>Keeps the pointer from the begin of a drag to its end.</summary>
public interface IDrag { void OnDrag(PointerEvent e); }

/// <summary>Lets a drag that goes the wrong way pass to the next listener above, as a list that only scrolls sideways does inside one that goes up and down.</summary>
public interface IDragChoice { bool TakesDrag(System.Numerics.Vector2 way); }

public interface IEndDrag { void OnEndDrag(PointerEvent e); }

/// <summary>Hears that something was dragged here and let go.</summary>
public interface IDrop { void OnDrop(PointerEvent e); }

public interface IWheel { void OnWheel(PointerEvent e); }
