namespace VornSDK_Core;

/// <summary>Whether the real name is asked before or after the login.</summary>
public static class VornLoginType
{
    public const int REAL_NAME_BEFORE = 1, REAL_NAME_AFTER = 2;
}
