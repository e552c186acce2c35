using System.Text.Json;

namespace Dragonship.Platform;

/// <summary>The player as one text in the platform's cloud.</summary>
public sealed class RemoteData
{
    // A whole save is far below one; whatever is larger was not written by this game.
    const int MostLetters = 16 << 20;

    /// <summary>The packed <see cref="UserModel"/>.</summary>
    public string mUserModel = "";
    public string mLastLoginTime = "";

    public static string Write(UserModel player) => Utils.ObjData2String(new RemoteData
    {
        mUserModel = Utils.ObjData2String(player),
        mLastLoginTime = PlayerPrefsEx.GetString(Constant.KEY_LASH_LOGIN_TIME_KYE),
    });

    /// <summary>The record with its player, or null unless both can be read as a whole.</summary>
    public static (RemoteData Record, UserModel Player)? Read(string text)
    {
        if (text.Length is 0 or > MostLetters) return null;
        try
        {
            return Utils.String2ObjData<RemoteData>(text) is { mUserModel.Length: > 0 } record && Utils.String2ObjData<UserModel>(record.mUserModel) is { } player
                ? (record, player)
                : null;
        }
        catch (Exception e) when (e is FormatException or JsonException or NotSupportedException)
        {
            Log.Error("The save from the cloud cannot be read", e);
            return null;
        }
    }
}
