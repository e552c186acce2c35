namespace Dragonship.Engine;

/// <summary>Something wrong in a content file. Lines and columns count from 1; 0 = the file as a whole.</summary>
public readonly record struct ContentFault(string File, int Line, int Column, string Text)
{
    public override string ToString() => Line > 0 ? $"{File}({Line},{Column}): {Text}" : $"{File}: {Text}";
}
