namespace VornSDK_Core;

/// <summary>The digest that signs a real-name request.</summary>
public static class MD5Util
{
    public static string? ComputeHash(string? text, bool toUpper) => EncryptUtil.md5(text, toUpper);
}
