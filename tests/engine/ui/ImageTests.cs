/*
 * Checks what an Image paints by letting its canvas draw into a RecordingPainter, which keeps the
 * quads and their area instead of showing them. The tests share one small sprite with borders and
 * give it to an image of 400 by 100. The last test uses the same path to prove that a screen at
 * rest costs no memory.
 */
using System.Numerics;
using Dragonship.Engine;

namespace Dragonship.Tests;

public sealed class ImageTests : IDisposable
{
    readonly UiWorld ui = new();
    readonly RecordingPainter painter = new();

    /// <summary>
    /// The borders take 20 of 60 across and 10 of 40 upwards, so in texture coordinates they end at
    /// 1/3 and 0.25.
    /// </summary>
    static readonly Sprite bar = new()
    {
        Path = "bar",
        Page = new("page", 100, 100),
        Uv = new(0, 0, 1, 1),
        Size = new(60, 40),
        Origin = default,
        Border = new(20, 10, 20, 10),
    };

    public void Dispose() => ui.Dispose();

    /// <summary>
    /// Two ends of 20 each in a width of 400 make 0.1, the least a sliced bar shows unless it is 0
    /// and vanishes. An amount of 7 counts as 1, and a tiled image ignores the amount.
    /// </summary>
    [Theory]
    [InlineData(ImageType.Filled, FillMethod.Horizontal, 0.25f, 0.25f)]
    [InlineData(ImageType.Filled, FillMethod.Vertical, 0.7f, 0.7f)]
    [InlineData(ImageType.Filled, FillMethod.Radial, 0.5f, 0.5f)]
    [InlineData(ImageType.Filled, FillMethod.Radial, 0.3f, 0.2999f)]
    [InlineData(ImageType.Filled, FillMethod.Radial, 7, 1)]
    [InlineData(ImageType.Sliced, FillMethod.Horizontal, 0.5f, 0.5f)]
    [InlineData(ImageType.Sliced, FillMethod.Horizontal, 0.01f, 0.1f)] // never under the two round ends
    [InlineData(ImageType.Sliced, FillMethod.Horizontal, 0, 0)]
    [InlineData(ImageType.Tiled, FillMethod.Horizontal, 0.5f, 1)]
    public void A_fill_covers_its_share(ImageType type, FillMethod method, float amount, float share)
    {
        var image = ui.Picture("Bar", 0, 0, 400, 100).GetComponent<Image>()!;
        (image.Sprite, image.Type, image.FillMethod, image.FillAmount) = (bar, type, method, amount);
        ui.Canvas.GetComponent<Canvas>()!.Paint(painter);
        // The full area is 400 * 100 = 40000. In an oblong the area of a sector does not grow
        // evenly with its angle, so the radial 0.3 gets a wider tolerance.
        Assert.Equal(share, painter.Area / 40000, method == FillMethod.Radial && amount == 0.3f ? 0.03f : 0.001f);
    }

    [Fact]
    public void Slices_keep_their_borders()
    {
        var image = ui.Picture("Panel", 0, 0, 400, 100).GetComponent<Image>()!;
        (image.Sprite, image.Type) = (bar, ImageType.Sliced);
        ui.Canvas.GetComponent<Canvas>()!.Paint(painter);
        Assert.Equal(9, painter.Quads);
        // A corner keeps its 20 by 10 whatever the size of the image; the middle takes the rest,
        // from 20 to 380 and from 10 to 90.
        Assert.Contains((new Vector2(0, 0), new Vector2(20, 10), new Vector4(0, 0, 1 / 3f, 0.25f)), painter.Parts);
        Assert.Contains((new Vector2(20, 10), new Vector2(380, 90), new Vector4(1 / 3f, 0.25f, 1 - 1 / 3f, 0.75f)), painter.Parts);
    }

    [Fact]
    public void A_steady_screen_allocates_nothing()
    {
        for (var i = 0; i < 50; i++)
        {
            var row = ui.Button($"Row{i}", 0, i * 30, 300, 30).Object;
            row.AddComponent<HorizontalLayout>();
            var text = ui.Box("Label", 0, 0, 200, 30, row).AddComponent<Text>();
            text.Value = "木桶 <color=#ff0000>3</color>";
        }
        var canvas = ui.Canvas.GetComponent<Canvas>()!;
        // These frames come before the measurement so that first layouts, caches and growing
        // buffers are not counted.
        for (var i = 0; i < 50; i++) Frame();
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 50; i++) Frame();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);

        void Frame()
        {
            // Without this the record would grow from frame to frame and its own memory would
            // spoil the count.
            painter.Clear();
            World.Step();
            canvas.Paint(painter);
        }
    }
}
