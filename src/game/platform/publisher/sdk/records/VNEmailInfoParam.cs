/*
 * Carries the two callbacks for the mailbox text and no input.
 */
namespace VornSDK_Core;

public sealed class VNEmailInfoParam : VNParam<VNEmailInfoResp>;
