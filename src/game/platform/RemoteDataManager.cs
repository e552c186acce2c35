/*
 * Uploads the packed player through SDKManager, on a timer and whenever the upload message
 * arrives. Init must run before either happens; both then lead to UploadGameData, which decides
 * whether there is anything worth sending.
 */
namespace Dragonship.Platform;

/// <summary>Keeps a copy of the player in the platform's cloud, where there is one.</summary>
public sealed class RemoteDataManager : CustomBehaviour, IMessageHandler
{
    const float UploadInterval = 240;

    static RemoteDataManager? instance;

    public static RemoteDataManager Instance => Managers.Get(ref instance);

    protected override void OnCreate() => Managers.Register(ref instance, this);
    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    public void Init()
    {
        MessageManager.Instance.AddListener(Constant.MSG_NOTIFY_UPLOAD_REMOTE_DATA, this);
        StartScheduler(UploadGameData, UploadInterval, -1);
    }

    public void MessageCallbackHandler(string route, object? msg)
    {
        if (route == Constant.MSG_NOTIFY_UPLOAD_REMOTE_DATA) UploadGameData();
    }

    public void UploadGameData()
    {
        // Whoever is still in the first steps would only overwrite an older voyage with nothing.
        if (RunningManager.Instance.IsDeleteSaveData || !UserModel.Instance.mFinishedGuideGroupList.Contains(StaticDataInterface.Guide.GetStartGuideGroupID())) return;
        try
        {
            var player = UserModel.Instance;
            // Stamps the live player before RemoteData.Write packs it. At the next start
            // SDKManager compares this time with the local save: for the same user, a cloud stamp
            // of 200 replaces a local 100, while equal stamps keep the local save.
            player.mSaveDataTimestamp = WorldTimeManager.Instance.TimestampNow();
            player.mAppVersion = SDKManager.Instance.AppVersion();
            SDKManager.Instance.UploadGameData(RemoteData.Write(player), static isStored => Log.Info($"上传存档回调：{isStored}"));
        }
        catch (Exception e)
        {
            Log.Error("上传存档失败", e);
        }
    }
}
