using System.Numerics;
using System.Text;
using System.Text.RegularExpressions;

namespace Dragonship.Engine;

/// <summary>Reads the screen as a player does: which words can be seen, and where a finger would go for something.</summary>
public static partial class ScreenReader
{
    const float LeastAlpha = 0.05f;

    [GeneratedRegex("<color=[^>]*>|</color>")]
    private static partial Regex Marks { get; }

    /// <summary>All words that can be seen, from back to front.</summary>
    public static List<string> VisibleTexts()
    {
        var words = new List<string>();
        foreach (var text in All<Text>())
            if (text.Value.Length > 0 && IsVisible(text.Object)) words.Add(Plain(text));
        return words;
    }

    /// <summary>
    /// Whatever bears this name now: words that can be seen, else objects by name or by the end of their path, else components by class,
    /// else words that contain it.
    /// </summary>
    public static List<SceneObject> Find(string what)
    {
        var texts = All<Text>().FindAll(t => IsVisible(t.Object));
        var found = texts.FindAll(t => Plain(t) == what).ConvertAll(t => t.Object);
        if (found.Count > 0) return found;
        foreach (var root in World.Roots) AddNamed(root, what, found);
        return found.Count > 0 ? found : texts.FindAll(t => Plain(t).Contains(what)).ConvertAll(t => t.Object);
    }

    /// <summary>Where a finger reaches the object, or null while it is hidden, covered or in a group that is switched off.</summary>
    public static Vector2? Reach(SceneObject target)
    {
        if (Canvas.Of(target) is not { } canvas) return ReachInWorld(target);
        if (target.Rect is not { } rect || !CanvasGroup.Allows(target)) return null;
        var wanted = Pointers.FindListener(target, PointerEventKind.Click) ?? Pointers.FindListener(target, PointerEventKind.Down) ?? target;
        foreach (var part in stackalloc Vector2[] { new(0.5f), new(0.25f), new(0.75f), new(0.25f, 0.75f), new(0.75f, 0.25f) })
        {
            var place = canvas.ToScreen(Vector2.Transform(rect.LocalMin + rect.Size * part, target.ToWorldMatrix));
            for (var at = Pointers.Raycast(place); at != null; at = at.Parent)
                if (at == wanted) return place;
        }
        return null;
    }

    /// <summary>What a failure report says about the screen.</summary>
    public static string Describe()
    {
        var text = new StringBuilder("On the screen");
        var dialogs = All<Component>().FindAll(c => c.GetType().Name.EndsWith("Dialog") && IsVisible(c.Object)).ConvertAll(c => c.GetType().Name);
        if (dialogs.Count > 0) text.Append(" is ").AppendJoin(", ", dialogs.Distinct());
        return text.Append(": ").AppendJoin(" | ", VisibleTexts().Distinct()).ToString();
    }

    static Vector2? ReachInWorld(SceneObject target)
    {
        if (!target.ActiveInHierarchy || Camera.Main is not { } camera) return null;
        var place = camera.WorldToScreen(target.Position);
        return WorldTaps.Find(place) == target ? place : null;
    }

    static string Plain(Text text) => Marks.Replace(text.Value, "").Trim();

    internal static bool IsVisible(SceneObject target)
    {
        if (!target.ActiveInHierarchy) return false;
        if (target.Rect is not { } rect || Canvas.Of(target) is not { } canvas) return true;
        var (alpha, middle) = (1f, rect.WorldCenter);
        for (var at = target; at != null; at = at.Parent)
        {
            if (at.GetComponent<CanvasGroup>() is { Enabled: true } group) alpha *= group.Alpha;
            if (at != target && at.GetComponent<ClipMask>() is { Enabled: true } mask && !mask.Contains(middle)) return false;
        }
        var place = canvas.ToScreen(middle);
        return alpha > LeastAlpha && place.X >= 0 && place.Y >= 0 && place.X <= Screen.Size.X && place.Y <= Screen.Size.Y;
    }

    static List<T> All<T>() where T : Component
    {
        var found = new List<T>();
        foreach (var root in World.Roots) root.GetComponentsInChildren(found, includeInactive: false);
        return found;
    }

    static void AddNamed(SceneObject at, string what, List<SceneObject> found)
    {
        if (!at.ActiveInHierarchy) return;
        if (at.Name == what || what.Contains('/') && ("/" + at.Path).EndsWith("/" + what) || at.GetComponent(what) != null) found.Add(at);
        foreach (var child in at.Children) AddNamed(child, what, found);
    }
}
