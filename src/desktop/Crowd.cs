/*
 * Builds a still-standing grid of ten by ten playing figures before a sea picture, with a name
 * text for each on a separate canvas, as a steady load for drawing. Figures are placed in world
 * units and names in canvas units, so a change to one grid's spacing needs the same change in the
 * other.
 */
namespace Dragonship.Desktop;

/// <summary>A hundred figures in motion and their names, as many as the largest fight has.</summary>
static class Crowd
{
    const int Columns = 10, Rows = 10;

    public static void Gather()
    {
        var eye = new SceneObject("Eye");
        eye.AddComponent<Camera>().Size = 9.5f;
        var sea = new SceneObject("Sea") { LocalPosition = new(0, 0, 60) };
        sea.AddComponent<SpriteRenderer>().Sprite = Assets.LoadSprite("Common/Battle/Water/clear1.png");
        var screen = new SceneObject("Screen");
        screen.AddComponent<Canvas>();

        // The remainder of i by six picks the kind, so neighbours in a row differ: figures 0 and 6
        // are both cooks.
        string[] kinds = ["Crew/cook", "Crew/gunner", "Enemy/Enemy_Crab", "Enemy/Enemy_Puffer", "Crew/captain", "Enemy/Enemy_Frog"];
        for (var i = 0; i < Columns * Rows; i++)
        {
            var (x, y) = (i % Columns, i / Columns);
            // Columns run from -4.5 to 4.5 and rows from -8.6 to 7.6; the small step in z gives
            // each figure a depth of its own.
            var one = new SceneObject($"Figure{i}") { LocalPosition = new(x - 4.5f, y * 1.8f - 8.6f, i * -0.001f) };
            one.LocalScale = new(kinds[i % kinds.Length].StartsWith("Crew") ? 0.6f : 0.4f);
            var figure = one.AddComponent<Figure>();
            figure.Data = "Common/Battle/" + kinds[i % kinds.Length];
            figure.Play(figure.HasClip("move") ? "move" : "idle");

            var name = new SceneObject("Name", screen);
            name.AddRect().SizeDelta = new(100, 30);
            name.Rect!.AnchoredPosition = new(x * 108 - 486, y * 182 - 930);
            // Each text differs, from -5 for the first to -3668 for the last.
            var text = name.AddComponent<Text>();
            (text.Value, text.Size, text.Outline, text.OutlineColor) = ($"-{i * 37 + 5}", 26, 3, Color.Black);
        }
    }
}
