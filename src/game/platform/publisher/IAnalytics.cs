namespace Dragonship.Platform;

/// <summary>The package that counts events for a publisher. This game carries none; a build that does puts it into <see cref="SDKInterfaceVorn.Analytics"/>.</summary>
public interface IAnalytics
{
    void Start(string projectKey, string receiver);

    /// <summary>Sets a fact that every later event carries.</summary>
    void SetCommon(string name, string value);
    /// <summary>Lets the package count by itself what it can see: installations, starts and ends.</summary>
    void TrackAutomatically();

    void Track(string eventName, Dictionary<string, object> data);
}
