namespace Dragonship.Engine;

/// <summary>A component that draws itself.</summary>
public abstract class Drawable : Component
{
    /// <summary>Paints the component; called only while it runs. World drawables are sorted by the world z of their object.</summary>
    public abstract void Paint(Painter painter, float alpha);
}
