using System.Net;

namespace Dragonship.Framework;

public static class NetHelper
{
    /// <summary>The addresses under which this machine knows itself.</summary>
    public static string[] GetAddressIPs() => Array.ConvertAll(Dns.GetHostAddresses(Dns.GetHostName()), address => address.ToString());
}
