using System.Security.Cryptography;
using System.Text;

namespace Dragonship.Platform;

/// <summary>Keeps names and identity numbers unreadable for whoever gets hold of a save: the key lies elsewhere and fits this machine only.</summary>
public static class IdentitySafe
{
    const int KeyLength = 32, NonceLength = 12, TagLength = 16;

    static byte[]? key;

    static IdentitySafe() => World.OnReset(() => key = null);

    public static string KeyFile { get; set; } = Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData), "Dragonship", "identity.key");

    static byte[] Key => key ??= LoadKey();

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

    /// <summary>The text again, or empty when it was sealed on another machine.</summary>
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
        try
        {
            if (File.Exists(KeyFile) && File.ReadAllBytes(KeyFile) is { Length: KeyLength } kept) return kept;
            Directory.CreateDirectory(Path.GetDirectoryName(KeyFile)!);
            var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
            if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
            using var file = new FileStream(KeyFile, options);
            file.Write(made);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error("The player's name will have to be asked again at the next start", e);
        }
        return made;
    }
}
