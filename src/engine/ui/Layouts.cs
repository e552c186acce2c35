namespace Dragonship.Engine;

/// <summary>Keeps layouts and fitters up to date: by itself before every picture, and in the call where code needs the result at once.</summary>
public static class Layouts
{
    const int MostRounds = 4;

    static readonly List<Component> running = [];

    static Layouts()
    {
        World.OnReset(running.Clear);
        World.AddSystem(90, "layouts", static _ => Refresh());
    }

    /// <summary>Arranges everything on this object and below it now.</summary>
    public static void Rebuild(SceneObject top)
    {
        for (var i = 0; i < top.Children.Count; i++)
            if (top.Children[i].ActiveSelf) Rebuild(top.Children[i]);
        if (top.GetComponent<ContentFitter>() is { Enabled: true } fitter) fitter.Fit();
        if (top.GetComponent<Layout>() is { Enabled: true } layout) layout.Arrange();
    }

    internal static void Add(Component component) => running.Add(component);
    internal static void Remove(Component component) => running.Remove(component);

    /// <summary>Inner ones usually come later in the list than those around them, so it runs backwards until nothing changes.</summary>
    static void Refresh()
    {
        for (var round = 0; round < MostRounds; round++)
        {
            var changed = false;
            for (var i = running.Count - 1; i >= 0; i--)
                changed |= running[i] is ContentFitter fitter ? fitter.Fit() : ((Layout)running[i]).ArrangeIfChanged();
            if (!changed) return;
        }
    }
}
