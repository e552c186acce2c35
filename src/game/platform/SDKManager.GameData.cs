using System.Collections;

namespace Dragonship.Platform;

// The save from the platform's cloud, fetched before the game reads its own.
public sealed partial class SDKManager
{
    const int MostFailures = 3;
    const float RetryDelay = 0.2f;

    /// <summary>Where the save goes that a cloud save replaces: the cloud may hold the older one.</summary>
    public const string ReplacedSaveKey = Constant.KEY_USER_SAVE_DATA + "_REPLACED";

    /// <summary>Fetches the cloud save and takes it over if it is another player's or newer. Gives up after four failures.</summary>
    public IEnumerator ExecRequestGameData()
    {
        for (var failures = 0; ; failures++)
        {
            bool? hasSucceeded = null;
            var data = "";
            mSDKInterface.RequestGameData((success, text) => (hasSucceeded, data) = (success, text));
            while (hasSucceeded == null) yield return null;
            if (hasSucceeded == true)
            {
                TakeOver(data);
                yield break;
            }
            Log.Warning("存档获取失败后，0.2s之后重试");
            if (failures >= MostFailures)
            {
                Log.Warning("存档获取失败超过3次，直接进入游戏");
                yield break;
            }
            yield return Wait.Seconds(RetryDelay);
        }
    }

    void TakeOver(string data)
    {
        var userId = GetUserID();
        if (RemoteData.Read(data) is var (record, remote))
        {
            var isOtherUser = userId != PlayerPrefsEx.GetString(Constant.KEY_LAST_LOGIN_USER_ID);
            var local = PlayerPrefsEx.GetObject<UserModel>(Constant.KEY_USER_SAVE_DATA);
            if (isOtherUser || local == null || local.mSaveDataTimestamp < remote.mSaveDataTimestamp)
            {
                Log.Info("更新本地存档");
                if (local != null) PlayerPrefsEx.SetObject(ReplacedSaveKey, local);
                PlayerPrefsEx.SetObject(Constant.KEY_USER_SAVE_DATA, remote);
                PlayerPrefsEx.SetString(Constant.KEY_LASH_LOGIN_TIME_KYE, record.mLastLoginTime);
            }
        }
        PlayerPrefsEx.SetString(Constant.KEY_LAST_LOGIN_USER_ID, userId);
    }
}
