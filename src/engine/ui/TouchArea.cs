namespace Dragonship.Engine;

/// <summary>Takes touches over its rectangle without drawing anything.</summary>
public sealed class TouchArea : Graphic
{
    public override void Paint(Painter painter, float alpha) { }
}
