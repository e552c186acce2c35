namespace Dragonship.Model;

/// <summary>The player. One object, loaded at the start, changed by the rules and saved whole.</summary>
public sealed partial class UserModel : DataModel, IMessageHandler
{
    static UserModel? instance;

    /// <summary>Set once a new player has all the starting goods.</summary>
    public bool mIsLoadFinish;

    /// <summary>Something is to be saved.</summary>
    public bool mDataIsChanged;

    static UserModel() => World.OnReset(() => instance = null);

    public static UserModel Instance => instance ?? Load();
    public static UserModel Load() => throw new NotImplementedException();
    public void Init() => throw new NotImplementedException();
    public void MessageCallbackHandler(string route, object? msg) => throw new NotImplementedException();
}
