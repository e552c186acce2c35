using System.Text;
using Microsoft.Xna.Framework.Graphics;

namespace Dragonship.Engine;

/// <summary>
/// The one shader. All effects are worked out on the corners, so a texel costs a multiplication and an addition: texel * factor + its
/// opacity * added. The library wants shaders in its own container, which this class writes around the plain text.
/// </summary>
static class QuadShader
{
    // The library sets "posFixup" by itself; it turns the picture over when drawing goes to a texture.
    const string Vertex = """
        #version 110
        uniform vec4 posFixup;
        attribute vec4 a_place; attribute vec4 a_factor; attribute vec4 a_added;
        varying vec2 uv; varying vec4 factor; varying vec4 added;
        void main() {
            uv = a_place.zw; factor = a_factor; added = a_added;
            gl_Position = vec4(a_place.x, a_place.y * posFixup.y, 0.0, 1.0);
        }
        """;

    const string Pixel = """
        #version 110
        uniform sampler2D s0;
        varying vec2 uv; varying vec4 factor; varying vec4 added;
        void main() {
            vec4 texel = texture2D(s0, uv);
            gl_FragColor = texel * factor + texel.a * added;
        }
        """;

    public static Effect Create(GraphicsDevice device)
    {
        var bytes = new MemoryStream();
        var file = new BinaryWriter(bytes);
        file.Write("MGFX"u8);
        file.Write((byte)10); // version of the container
        file.Write((byte)0);  // for OpenGL
        file.Write(1);        // a number under which the library keeps the effect
        file.Write(0);        // constant buffers
        file.Write(2);        // shaders
        WriteShader(file, Vertex, isVertex: true);
        WriteShader(file, Pixel, isVertex: false);
        file.Write(0); // parameters
        file.Write(1); // techniques: a name, no notes, one pass
        file.Write("Quads");
        file.Write(0);
        file.Write(1);
        file.Write("Pass");
        file.Write(0);
        file.Write(0); // vertex shader
        file.Write(1); // pixel shader
        for (var states = 0; states < 3; states++) file.Write(false);
        file.Write("MGFX"u8);
        return new(device, bytes.ToArray());
    }

    static void WriteShader(BinaryWriter file, string code, bool isVertex)
    {
        var text = Encoding.ASCII.GetBytes(code);
        file.Write(isVertex);
        file.Write(text.Length);
        file.Write(text);
        file.Write((byte)0); // samplers: s0 is the device's first texture
        file.Write((byte)0); // constant buffers
        file.Write((byte)(isVertex ? 3 : 0));
        if (!isVertex) return;
        WriteAttribute("a_place", VertexElementUsage.Position, 0);
        WriteAttribute("a_factor", VertexElementUsage.TextureCoordinate, 0);
        WriteAttribute("a_added", VertexElementUsage.TextureCoordinate, 1);

        void WriteAttribute(string name, VertexElementUsage usage, byte index)
        {
            file.Write(name);
            file.Write((byte)usage);
            file.Write(index);
            file.Write((short)0);
        }
    }
}
