/*
 * Carries the two callbacks for the server's keys and no input.
 */
namespace VornSDK_Core;

public sealed class VNConfigParam : VNParam<VNConfigResp>;
