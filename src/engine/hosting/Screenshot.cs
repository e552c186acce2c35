/*
 * Copies the device's back buffer into memory and saves it as a PNG, so it must run after the
 * drawing is finished.
 */
using Microsoft.Xna.Framework.Graphics;

namespace Dragonship.Engine;

static class Screenshot
{
    /// <summary>Writes what was just drawn as a PNG file.</summary>
    public static void Write(GraphicsDevice device, string file)
    {
        var (width, height) = (device.PresentationParameters.BackBufferWidth, device.PresentationParameters.BackBufferHeight);
        var pixels = new Microsoft.Xna.Framework.Color[width * height];
        device.GetBackBufferData(pixels);
        // The back buffer may hold any alpha; 255 makes the file opaque.
        for (var i = 0; i < pixels.Length; i++) pixels[i].A = 255;
        using var picture = new Texture2D(device, width, height);
        picture.SetData(pixels);
        // A bare file name gives an empty folder, for which CreateDirectory would throw.
        if (Path.GetDirectoryName(file) is { Length: > 0 } folder) Directory.CreateDirectory(folder);
        using var stream = File.Create(file);
        picture.SaveAsPng(stream, width, height);
    }
}
