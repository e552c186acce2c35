using System.Security.Cryptography;
using System.Text;

namespace Dragonship.Platform;

/// <summary>Keeps names and identity numbers unreadable for whoever gets hold of a save: the key lies elsewhere.</summary>
public static class IdentitySafe
{
    const int KeyLength = 32, NonceLength = 12, TagLength = 16;
    const string FileName = "identity.key";

    static byte[]? key;
    static string? keyFile;

    static IdentitySafe() => World.OnReset(() => (key, keyFile) = (null, null));

    /// <summary>Among the user's own settings, under a name of its own: some systems keep settings and saves in one place.</summary>
    public static string UsualFolder =>
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.ApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Dragonship-identity");

    static byte[] Key => key ??= LoadKey();

    /// <summary>Says where the key outlives this run; without that it ends with it. One that still lies beside the save moves there.</summary>
    public static void KeepKeyIn(string folder, string saveFolder)
    {
        keyFile = Path.Combine(folder, FileName);
        var former = Path.Combine(saveFolder, FileName);
        try
        {
            if (!File.Exists(former)) return;
            if (!File.Exists(keyFile)) Store(keyFile, File.ReadAllBytes(former));
            File.Delete(former);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error("The key cannot be taken out of the save's folder", e);
        }
    }

    /// <summary>The same for the same person, without saying who it is.</summary>
    public static string Fingerprint(string name, string number) => Convert.ToHexStringLower(HMACSHA256.HashData(Key, Encoding.UTF8.GetBytes(name + "\n" + number)));

    public static string Seal(string text)
    {
        var plain = Encoding.UTF8.GetBytes(text);
        var box = new byte[NonceLength + TagLength + plain.Length];
        var (nonce, tag, cipher) = (box.AsMemory(0, NonceLength), box.AsMemory(NonceLength, TagLength), box.AsMemory(NonceLength + TagLength));
        RandomNumberGenerator.Fill(nonce.Span);
        using var aes = new AesGcm(Key, TagLength);
        aes.Encrypt(nonce.Span, plain, cipher.Span, tag.Span);
        return Convert.ToBase64String(box);
    }

    /// <summary>The text again, or empty when it was sealed with another key.</summary>
    public static string Open(string sealedText)
    {
        var box = new byte[sealedText.Length];
        if (!Convert.TryFromBase64String(sealedText, box, out var length) || length < NonceLength + TagLength) return "";
        var plain = new byte[length - NonceLength - TagLength];
        try
        {
            using var aes = new AesGcm(Key, TagLength);
            aes.Decrypt(box.AsSpan(0, NonceLength), box.AsSpan(NonceLength + TagLength, plain.Length), box.AsSpan(NonceLength, TagLength), plain);
            return Encoding.UTF8.GetString(plain);
        }
        catch (CryptographicException)
        {
            return "";
        }
    }

    static byte[] LoadKey()
    {
        var made = RandomNumberGenerator.GetBytes(KeyLength);
        if (keyFile == null) return made;
        try
        {
            if (File.Exists(keyFile) && File.ReadAllBytes(keyFile) is { Length: KeyLength } kept) return kept;
            Store(keyFile, made);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error("The player's name will have to be asked again at the next start", e);
        }
        return made;
    }

    /// <summary>Writes a new file that only its owner can read.</summary>
    static void Store(string path, byte[] bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.Delete(path);
        var options = new FileStreamOptions { Mode = FileMode.CreateNew, Access = FileAccess.Write };
        if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
        using var file = new FileStream(path, options);
        file.Write(bytes);
    }
}
