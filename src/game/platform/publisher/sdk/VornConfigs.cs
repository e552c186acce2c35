/*
 * Holds the SDK's own version as a constant compiled into its users.
 */
namespace VornSDK_Core;

public static class VornConfigs
{
    public const string VORN_SDK_VERSION = "1.0.8";
}
