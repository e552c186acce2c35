/*
 * Checks the way of a picture from its SVG drawing through the build to what the game loads. Each
 * test writes a small content folder with TestBuild, runs the build, and then asks Assets for
 * sprites and figures or compares the printed faults. Drawings count pixels from the top left with
 * Y down, whereas loaded pictures count units from the bottom left with Y up, so most expected
 * numbers are converted by that rule and by the scale. Single colours at chosen points show which
 * part of a drawing ended up where.
 */
using System.Numerics;
using Dragonship.Builder;
using Dragonship.Engine;
using SkiaSharp;
using static Dragonship.Tests.TestBuild;

namespace Dragonship.Tests;

public class PictureTests
{
    /// <summary>
    /// Fills a drawing of 40 x 20 entirely.
    /// </summary>
    const string Red = "<path d=\"M0 0H40V20H0z\" fill=\"#f00\"/>";

    [Fact]
    public void A_picture_is_found_by_its_atlas_and_bare_name_with_all_that_its_drawing_says()
    {
        // The test asks for this missing picture on purpose further down, so its fault is
        // announced beforehand.
        Faults.Expect("Dialog/Ui/panel.png");
        using var build = new TestBuild(
            ("Common/Ui/Frames/panel.svg", Drawing(
                "<path d=\"M-10-10H0V10H-10z\" fill=\"#f00\"/><path d=\"M0-10H30V10H0z\" fill=\"#00f\" fill-opacity=\".5\" data-slots=\"0,0 20,5\"/>",
                "width=\"40\" height=\"20\" viewBox=\"-10 -10 40 20\" data-slice=\"2,4,6,8\" data-origin=\"0,0\" data-scale=\"2\"")),
            ("ALIASES.txt", "# asked for = drawn\nDialog/Shop/Res/board.svg = Common/Ui/Frames/panel.svg"));
        build.Run();

        // Neither the folder below the atlas nor the ending matters, so this finds the panel that
        // was drawn in Frames.
        var panel = Assets.LoadSprite("Common/Ui/elsewhere/panel.png")!;
        // A scale of 2 means two pixels to a unit: 40 x 20 pixels become 20 x 10.
        Assert.Equal(new Vector2(20, 10), panel.Size);
        // The view box begins at -10, -10, so the point 0,0 lies 10 pixels in from the left and
        // the top, which is 5 units.
        Assert.Equal(new Vector2(5, 5), panel.Origin);
        // The four widths are halved too, and the second and fourth change places, since the
        // loaded border has another order than the drawing.
        Assert.Equal(new Vector4(1, 4, 3, 2), panel.Border);
        // The second slot, 20,5, lies 30 pixels from the left and 15 from the top. That is 15 and
        // 7.5 units, and counted from the bottom of a height of 10 it is 2.5.
        Assert.Equal([new(5, 5), new(15, 2.5f)], panel.Slots);
        // An alias leads to the very same sprite and not to a copy.
        Assert.Same(panel, Assets.LoadSprite("Dialog/Shop/board"));
        Assert.Null(Assets.LoadSprite("Dialog/Ui/panel.png"));

        // Colours are multiplied by alpha, and the edge goes on beyond the picture so that no seam shows.
        Assert.Equal(["#ff0000ff", "#ff0000ff", "#00008080", "#00008080"], new[] { 2, -0.8f, 15, 20.8f }.Select(x => ColorAt(panel, x, 5)));
    }

    [Fact]
    public void Rows_of_frames_and_tiles_are_cut()
    {
        // A red left half and a green right half, so that the colour tells which side a piece was
        // cut from.
        var halves = "<path d=\"M0 0H20V20H0z\" fill=\"#f00\"/><path d=\"M20 0H40V20H20z\" fill=\"#0f0\"/>";
        using var build = new TestBuild(
            ("Common/Battle/hit.svg", Drawing(halves, "width=\"40\" height=\"20\" viewBox=\"0 0 40 20\" data-frames=\"2\" data-origin=\"10,20\"")),
            ("Dialog/Puzzle/view.svg", Drawing(halves, "width=\"40\" height=\"20\" viewBox=\"0 0 40 20\" data-tiles=\"2,2\"")));
        build.Run();

        var hit = Assets.LoadSprite("Common/Battle/hit")!;
        Assert.Equal([new(20, 20), new(20, 20)], hit.Frames.Select(frame => frame.Size));
        // The origin is meant within each frame and not within the whole row. 20 pixels down is
        // the lower edge, hence a Y of 0.
        Assert.Equal([new(10, 0), new(10, 0)], hit.Frames.Select(frame => frame.Origin));
        Assert.Equal(["#ff0000ff", "#00ff00ff"], hit.Frames.Select(frame => ColorAt(frame, 10, 10)));

        // The whole picture can still be loaded beside its tiles.
        Assert.Equal(new Vector2(40, 20), Assets.LoadSprite("Dialog/Puzzle/view")!.Size);
        // Tiles are numbered from 1, so this is the last of two by two. Each is 20 x 10, and green
        // shows that it comes from the right half.
        var tile = Assets.LoadSprite("Dialog/Puzzle/view_4")!;
        Assert.Equal(new Vector2(20, 10), tile.Size);
        Assert.Equal("#00ff00ff", ColorAt(tile, 1, 1));
    }

    [Fact]
    public void A_figure_comes_apart_into_slots_that_fit_together_again()
    {
        // Groups with a pivot become slots. face_2 and face_3 have none and become other looks of
        // face, while star_1 has one and stays a slot in spite of its number. An anchor gives just
        // a place.
        using var build = new TestBuild(("Common/Battle/Crew/cook.svg", Drawing("""
            <g id="leg" data-pivot="20,18" data-skeleton="extra"><path d="M16 10H24V20H16z" fill="#00f"/></g>
            <g id="face" data-pivot="20,10" data-parent="leg"><path d="M10 2H30V10H10z" fill="#f00"/></g>
            <g id="face_2" display="none"><path d="M10 2H20V10H10z" fill="#0f0"/></g>
            <g id="face_3" display="none"/>
            <g id="star_1" data-pivot="5,5" display="none"><path d="M0 0H5V5H0z" fill="#ff0"/></g>
            <g id="anchor_gun1" data-pivot="30,0"/>
            """, "width=\"40\" height=\"20\" viewBox=\"0 0 40 20\" data-origin=\"20,20\"")));
        build.Run();

        var cook = Assets.LoadFigure("Common/Battle/cook")!;
        Assert.Equal(["leg", "face", "star_1"], cook.Slots.Select(slot => slot.Name));
        // Parents are given as places in the list of slots, and -1 stands for none.
        Assert.Equal([-1, 0, -1], cook.Slots.Select(slot => slot.Parent));
        Assert.Equal([false, false, true], cook.Slots.Select(slot => slot.Hidden));
        Assert.True(cook.Slots[0].Extra);
        // The anchor at 30,0 lies 10 to the right of the origin at 20,20 and 20 above it.
        Assert.Equal(new Vector2(10, 20), cook.Anchors["gun1"]);

        var face = cook.Slots[1];
        Assert.Equal(new Vector2(0, 10), face.Pivot);
        Assert.Equal(["face_2", "face_3"], face.Looks.Keys);
        // An empty group is a look too: it shows nothing, and null says so.
        Assert.Null(face.Looks["face_3"]);
        // The first look spans the full width of the face and the second its left half alone. So
        // the point just right of the joint is red in one and clear in the other, which shows that
        // both keep their place relative to the joint.
        foreach (var (look, right) in new[] { (face.Look!, "#ff0000ff"), (face.Looks["face_2"]!, "#00000000") })
        {
            // Seen from the joint: 10 to the left, 8 up.
            Assert.NotEqual("#00000000", ColorAt(look, look.Origin.X - 9.5f, look.Origin.Y + 7.5f));
            Assert.Equal(right, ColorAt(look, look.Origin.X + .5f, look.Origin.Y + 7.5f));
            // The face ends 8 above the joint, so half a unit higher there must be nothing.
            Assert.Equal("#00000000", ColorAt(look, look.Origin.X - 9.5f, look.Origin.Y + 8.5f));
        }
        // The same drawing can be loaded as one plain picture as well; at this point the leg
        // shows.
        Assert.Equal("#0000ffff", ColorAt(Assets.LoadSprite("Common/Battle/cook")!, 20, 5));
    }

    [Fact]
    public void A_finer_drawing_changes_neither_size_nor_places()
    {
        const string Shapes = """
            <g id="leg" data-pivot="-4,8"><path d="M-10-10H0V10H-10z" fill="#00f"/></g>
            <g id="face" data-pivot="20,0" data-parent="leg" data-slots="12,5"><path d="M0-10H30V10H0z" fill="#f00"/></g>
            <g id="anchor_gun1" data-pivot="30,0"/>
            """;
        // Both drawings share this view box and its numbers. They differ in pixels and scale
        // alone, and 40 / 2 and 120 / 6 both make 20 units.
        const string Places = "viewBox=\"-10 -10 40 20\" data-slice=\"2,4,6,8\" data-origin=\"0,0\"";
        using var build = new TestBuild(
            ("Common/A/plain.svg", Drawing(Shapes, $"width=\"40\" height=\"20\" {Places} data-scale=\"2\"")),
            ("Common/A/fine.svg", Drawing(Shapes, $"width=\"120\" height=\"60\" {Places} data-scale=\"6\"")));
        build.Run();

        var (plain, fine) = (Assets.LoadSprite("Common/A/plain")!, Assets.LoadSprite("Common/A/fine")!);
        Assert.Equal((plain.Size, plain.Origin, plain.Border), (fine.Size, fine.Origin, fine.Border));
        // The slot list belongs to the face group here and not to the svg element, and it too must
        // not move with the scale.
        Assert.Equal(plain.Slots, fine.Slots);
        // The width within the page, counted in pixels, is three times as large: the finer drawing
        // really keeps its detail and is not shrunk.
        Assert.Equal(3 * (plain.Uv.Z - plain.Uv.X) * plain.Page.Width, (fine.Uv.Z - fine.Uv.X) * fine.Page.Width, 0.01f);
        // The colours meet at X = 0 of the view box, which is 5 units from the left edge.
        Assert.Equal(["#0000ffff", "#ff0000ff"], new[] { 4.5f, 5.5f }.Select(x => ColorAt(fine, x, 5)));

        var (figure, fineFigure) = (Assets.LoadFigure("Common/A/plain")!, Assets.LoadFigure("Common/A/fine")!);
        Assert.Equal((figure.Min, figure.Max, figure.Anchors["gun1"]), (fineFigure.Min, fineFigure.Max, fineFigure.Anchors["gun1"]));
        Assert.Equal(figure.Slots.Select(slot => slot.Pivot), fineFigure.Slots.Select(slot => slot.Pivot));
        // 9.5 units left of the joint are 19 in the drawing, so this is X = 1, just inside the
        // left edge of the face.
        Assert.Equal("#ff0000ff", ColorAt(fineFigure.Slots[1].Look!, fineFigure.Slots[1].Look!.Origin.X - 9.5f, fineFigure.Slots[1].Look!.Origin.Y));
    }

    [Fact]
    public void Only_what_changed_is_made_again()
    {
        using var build = new TestBuild(
            ("Common/A/one.svg", Drawing(Red)), ("Common/B/two.svg", Drawing(Red)), ("Common/B/three.svg", Drawing(Red)), ("Sound/a.sound", SoundTests.Beep));
        // The first run prints one line. The second finds nothing to do and prints none.
        Assert.StartsWith("Content built", Assert.Single(build.Run()));
        Assert.Empty(build.Run());

        string[] results = ["Common/A.1.page", "Common/B.1.page", "Sound/a.wav"];
        // Sets the results back to a time long past, so that a file written by the next build
        // stands out by its date.
        foreach (var result in results) File.SetLastWriteTimeUtc(build.Built(result), DateTime.UnixEpoch);
        build.Write("Common/B/two.svg", Drawing(Red.Replace("#f00", "#0f0")));
        build.Run();
        // One picture of atlas B has changed, so its page is made again, while the other atlas and
        // the sound are left alone.
        Assert.Equal([false, true, false], results.Select(result => File.GetLastWriteTimeUtc(build.Built(result)) > DateTime.UnixEpoch));
        Assert.Equal("#00ff00ff", ColorAt(Assets.LoadSprite("Common/B/two")!, 5, 5));
        // The neighbour on the same page did not change, but it must be there again after the page
        // was remade.
        Assert.Equal("#ff0000ff", ColorAt(Assets.LoadSprite("Common/B/three")!, 5, 5));
    }

    /// <summary>
    /// The numbers in brackets are line and column. Faults of an element point at its name, so
    /// column 2 for the first one, and faults of an attribute point at the attribute, here column
    /// 29.
    /// </summary>
    [Theory]
    [InlineData("<svg width=\"40\" height=\"20\">\n<path d=\"M0 0", "(2,")]
    [InlineData("", "(1,")]
    [InlineData("<picture/>", "(1,2): <picture> is no picture")]
    [InlineData("<svg height=\"20\"/>", "(1,2): width and height must be whole numbers")]
    [InlineData("<svg width=\"40\" height=\"20\" viewBox=\"0 0 40 30\"/>", "(1,2): the viewBox is 40 x 30")]
    [InlineData("<svg width=\"40\" height=\"20\" data-slise=\"1,2,3,4\"/>", "(1,29): unknown attribute \"data-slise\", did you mean \"data-slice\"?")]
    [InlineData("<svg width=\"40\" height=\"20\" data-slice=\"1,2,x,4\"/>", "(1,29): data-slice: \"x\" is no number")]
    [InlineData("<svg width=\"40\" height=\"20\" data-origin=\"1\"/>", "(1,29): data-origin needs 2 numbers, not 1")]
    [InlineData("<svg width=\"40\" height=\"20\" data-frames=\"3\"/>", "(1,2): 40 pixels cannot be cut into 3 equal frames")]
    [InlineData("<svg width=\"40\" height=\"20\" data-tiles=\"2,3\"/>", "(1,2): 40 x 20 pixels cannot be cut into 2 x 3 equal tiles")]
    [InlineData("<svg width=\"40\" height=\"20\"><g id=\"a\" data-pivot=\"1,1\"/>\n<path/></svg>", "(2,2): <path> belongs to no part")]
    [InlineData("<svg width=\"40\" height=\"20\">\n <use href=\"#leaf\"/></svg>", "(2,7): nothing has the id \"leaf\"")]
    [InlineData("<svg width=\"40\" height=\"20\"><g id=\"a\" data-pivot=\"1,1\" data-parent=\"bodi\"/><g id=\"body\"/></svg>", "(1,56): no slot \"bodi\", did you mean \"body\"?")]
    public void A_broken_picture_is_named_with_its_place_beside_all_other_faults(string svg, string expected)
    {
        using var build = new TestBuild(("Common/A/good.svg", Drawing(Red)));
        // A good build comes first, so that there is something to keep when the next one fails.
        build.Run();
        build.Write("Common/A/broken.svg", svg);
        build.Write("Sound/broken.sound", "voice a\n  wave sinus");
        var printed = build.Run(exitCode: 1);
        // Only the beginning is compared. For a file that breaks off or is empty, this leaves the
        // wording open and checks the place alone.
        Assert.StartsWith($"Common/A/broken.svg{expected}", printed[0]);
        // The fault in the picture does not end the run: the one in the sound is reported too,
        // after it.
        Assert.StartsWith("Sound/broken.sound(2,8): ", printed[1]);
        // A failed build must leave what was built before in a usable state.
        Assert.NotNull(Assets.LoadSprite("Common/A/good"));
    }

    [Fact]
    public void Two_pictures_of_one_name_and_aliases_without_a_picture_are_faults()
    {
        // Folders below the atlas are no part of a name, so both coins would be found as
        // Common/A/coin. The alias asks for a picture that does not exist, misspelt by one letter.
        using var build = new TestBuild(
            ("Common/A/Big/coin.svg", Drawing(Red)), ("Common/A/Small/coin.svg", Drawing(Red)), ("ALIASES.txt", "Common/A/gold.svg = Common/A/Big/coins.svg"));
        // The whole output is compared, so neither fault may hide the other or bring further ones
        // with it. Column 21 is where the right side of the alias begins.
        Assert.Equal(
            [
                "Common/A/Small/coin.svg(1,1): the atlas already has a picture of this name, \"Common/A/Big/coin.svg\"",
                "ALIASES.txt(1,21): no picture \"Common/A/Big/coins.svg\", did you mean \"Common/A/Big/coin.svg\"?",
            ],
            build.Run(exitCode: 1));
    }

    [Theory]
    [InlineData(16)]
    [InlineData(48)]
    [InlineData(256)]
    public void The_programs_icon_has_a_red_sail_in_every_size(int size)
    {
        var file = Path.GetTempFileName();
        ProgramIcon.Write(GameTables.ContentFolder, file);
        using (var icon = SKCodec.Create(file))
        using (var picture = new SKBitmap(size, size))
        {
            // The codec is asked for exactly this size, and the result tells whether the icon
            // could deliver it.
            Assert.Equal(SKCodecResult.Success, icon.GetPixels(picture.Info, picture.GetPixels()));
            // The point is given in sixteenths so that it falls on the sail in each size: 5,3 at
            // 16 pixels and 80,48 at 256.
            Assert.Equal(new SKColor(0xe2, 0x55, 0x3d), picture.GetPixel(size * 5 / 16, size * 3 / 16));
        }
        // Stands after the block that closes the codec, since Windows does not delete a file that
        // is still open.
        File.Delete(file);
    }
}
