/*
 * Goes through the .sound files and writes a .wav for each whose signature is not kept.
 */
using System.Security.Cryptography;
using System.Text;
using Dragonship.Engine;

namespace Dragonship.Builder;

/// <summary>Recipes to sound files. A recipe is rendered again when it or any of the shared voices changed.</summary>
sealed class SoundBuild(SourceFiles sources, BuildOutput output, ContentFaults faults)
{
    public void Run()
    {
        var voices = string.Concat(sources.WithExtension(".voices").Select(path => File.ReadAllText(sources.PathOf(path))));
        SourceFiles.Read(sources.WithExtension(".sound"), faults, (path, own) =>
        {
            // The text of all .voices files goes in, used by this recipe or not, so an edit to one
            // changes every signature.
            var signature = Convert.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes($"{Synth.Version}\n{File.ReadAllText(sources.PathOf(path))}\n{voices}")));
            var result = Path.ChangeExtension(path, ".wav");
            // Render runs only if Keep says no, and its null after faults leaves nothing written.
            if (!output.Keep(result, signature) && Synth.Render(sources.Folder, path, own) is { } samples)
                output.Write(result, signature, Synth.ToWave(samples));
            return result;
        });
    }
}
