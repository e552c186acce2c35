using System.Security.Cryptography;
using System.Text;
using System.Xml;
using System.Xml.Linq;

namespace VornSDK_Core;

/// <summary>The ciphers and digests that the publisher's server speaks. Keys are texts, their bytes are UTF-8.</summary>
public static class EncryptUtil
{
    public static string AESCBCEncrypt(string data, string key, string iv)
    {
        using var aes = CreateAes(key);
        return Convert.ToBase64String(aes.EncryptCbc(Bytes(data), Bytes(iv)));
    }

    public static string AESCBCDecrypt(string data, string key, string iv)
    {
        using var aes = CreateAes(key);
        return Encoding.UTF8.GetString(aes.DecryptCbc(Convert.FromBase64String(data), Bytes(iv)));
    }

    /// <summary>Encrypts with a public key in its XML form. One that will not do is a <see cref="FormatException"/>: it came over the net.</summary>
    public static string RSAEncrypt(string aes_key, string publicKey)
    {
        try
        {
            using var reader = XmlReader.Create(new StringReader(publicKey), new() { DtdProcessing = DtdProcessing.Prohibit });
            var key = XElement.Load(reader);
            using var rsa = RSA.Create(new RSAParameters { Modulus = Number("Modulus"), Exponent = Number("Exponent") });
            return Convert.ToBase64String(rsa.Encrypt(Bytes(aes_key), RSAEncryptionPadding.Pkcs1));

            byte[] Number(string name) => Convert.FromBase64String(key.Element(name)?.Value ?? "");
        }
        catch (Exception e)
        {
            // Each system's library has its own way to refuse a key.
            throw new FormatException("no public key", e);
        }
    }

    public static string? md5(string? text, bool toUpper)
    {
        if (text == null) return null;
        var hash = MD5.HashData(Bytes(text));
        return toUpper ? Convert.ToHexString(hash) : Convert.ToHexStringLower(hash);
    }

    public static string sha256(string? text) => string.IsNullOrEmpty(text) ? "" : Convert.ToHexStringLower(SHA256.HashData(Bytes(text)));
    public static string HMACSHA1Encrypt(string text, string key) => Convert.ToHexStringLower(HMACSHA1.HashData(Bytes(key), Bytes(text)));

    static byte[] Bytes(string text) => Encoding.UTF8.GetBytes(text);

    static Aes CreateAes(string key)
    {
        var aes = Aes.Create();
        aes.Key = Bytes(key);
        return aes;
    }
}
