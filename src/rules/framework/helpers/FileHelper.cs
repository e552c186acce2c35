namespace Dragonship.Framework;

public static class FileHelper
{
    /// <summary>Adds every file of the folder and of those below it.</summary>
    public static void GetAllFiles(List<string> files, string dir) => files.AddRange(Directory.EnumerateFiles(dir, "*", SearchOption.AllDirectories));

    /// <summary>Empties a folder, which itself stays.</summary>
    public static void CleanDirectory(string dir)
    {
        foreach (var inner in Directory.GetDirectories(dir)) Directory.Delete(inner, recursive: true);
        foreach (var file in Directory.GetFiles(dir)) File.Delete(file);
    }

    /// <summary>Deletes all files at any depth whose path ends so; without an ending, all.</summary>
    public static void DeleteFile(string dir, string? ext)
    {
        var files = new List<string>();
        GetAllFiles(files, dir);
        foreach (var file in files.Where(f => f.EndsWith(ext ?? "", StringComparison.Ordinal)))
        {
            Log.Info("删除文件：" + file);
            File.Delete(file);
        }
    }

    public static void CopyDirectory(string srcDir, string tgtDir)
    {
        if (Path.GetFullPath(tgtDir).StartsWith(Path.GetFullPath(srcDir), StringComparison.OrdinalIgnoreCase))
            throw new IOException("父目录不能拷贝到子目录！");
        if (!Directory.Exists(srcDir)) return;
        Directory.CreateDirectory(tgtDir);
        foreach (var file in Directory.GetFiles(srcDir)) File.Copy(file, Path.Combine(tgtDir, Path.GetFileName(file)), overwrite: true);
        foreach (var inner in Directory.GetDirectories(srcDir)) CopyDirectory(inner, Path.Combine(tgtDir, Path.GetFileName(inner)));
    }
}
