using System.Numerics;
using Dragonship.Builder;
using Dragonship.Engine;

namespace Dragonship.Tests;

/// <summary>A small project folder whose content is built and then asked for as the game does.</summary>
sealed class TestBuild : IDisposable
{
    readonly string root = Directory.CreateTempSubdirectory("build").FullName;
    readonly IReadOnlyList<string> before = Assets.Folders;

    public TestBuild(params (string Path, string Text)[] files)
    {
        Directory.CreateDirectory(Path.Combine(root, "content"));
        foreach (var (path, text) in files) Write(path, text);
    }

    public static string Drawing(string shapes, string size = "width=\"40\" height=\"20\" viewBox=\"0 0 40 20\"") =>
        $"<svg xmlns=\"http://www.w3.org/2000/svg\" {size}>{shapes}</svg>";

    public void Write(string path, string text)
    {
        var file = Path.Combine(root, "content", path);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, text);
    }

    public string Built(string path) => Path.Combine(root, "build/content", path);

    /// <summary>Builds and answers what was printed, line by line.</summary>
    public string[] Run(int exitCode = 0)
    {
        var (console, printed) = (Console.Out, new StringWriter());
        Console.SetOut(printed);
        try
        {
            Assert.Equal(exitCode, BuildCommand.Run(root));
        }
        finally
        {
            Console.SetOut(console);
        }
        Assets.Folders = [Path.Combine(root, "content"), Path.Combine(root, "build/content")];
        return printed.ToString().Split('\n', StringSplitOptions.RemoveEmptyEntries);
    }

    /// <summary>The colour (#rrggbbaa) at a place of a sprite in its own pixels, y up; what lies outside is its neighbour on the page.</summary>
    public static string ColorAt(Sprite sprite, float x, float y)
    {
        var page = sprite.Page;
        var texelsPerPixel = (sprite.Uv.Z - sprite.Uv.X) * page.Width / sprite.Size.X;
        var at = new Vector2(sprite.Uv.X * page.Width + x * texelsPerPixel, sprite.Uv.W * page.Height - y * texelsPerPixel);
        var texel = ((int)MathF.Floor(at.Y) * page.Width + (int)MathF.Floor(at.X)) * 4;
        using var texels = page.ReadTexels();
        return $"#{Convert.ToHexStringLower(texels.Bytes.Slice(texel, 4))}";
    }

    public void Dispose()
    {
        Assets.Folders = before;
        Directory.Delete(root, recursive: true);
    }
}
