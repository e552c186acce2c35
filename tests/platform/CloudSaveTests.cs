/*
 * Checks which of two saves survives a fetch from the platform, and when the running game sends
 * its own save up. The nested Cloud takes the place of the platform interface in SDKManager: Text
 * is both its answer to a request and the place where an upload lands, and Requests counts the
 * tries. Fetch drives the real request routine to its end, and Saved then reads the timestamps
 * that remain in the preferences. The test player is made before the constructor puts Cloud in.
 */
namespace Dragonship.Tests;

/// <summary>Which save the player goes on with when the platform keeps one too.</summary>
public sealed class CloudSaveTests : IDisposable
{
    readonly TestPlayer player = new();
    readonly Cloud cloud = new();

    public CloudSaveTests() => SDKManager.Instance.mSDKInterface = cloud;

    public void Dispose() => player.Dispose();

    /// <summary>
    /// The cloud must be strictly newer to win: 2000 against 2000 keeps the local save. A save left
    /// by another user loses whatever its time, so 3000 gives way to 2000 there. A null localTime
    /// stores nothing, and then the cloud is taken.
    /// </summary>
    [Theory]
    [InlineData(1000, 2000, true, true)]
    [InlineData(2000, 2000, true, false)]
    [InlineData(3000, 2000, true, false)]
    [InlineData(3000, 2000, false, true)]
    [InlineData(null, 2000, true, true)]
    public void The_newer_save_wins_and_that_of_another_player(int? localTime, int cloudTime, bool isSameUser, bool takesCloud)
    {
        cloud.Text = Pack(cloudTime);
        PlayerPrefsEx.SetString(Constant.KEY_LAST_LOGIN_USER_ID, isSameUser ? SDKManager.Instance.GetUserID() : "");
        if (localTime is { } time) PlayerPrefsEx.SetObject(Constant.KEY_USER_SAVE_DATA, new UserModel { mSaveDataTimestamp = time });
        Fetch();
        Assert.Equal(takesCloud ? cloudTime : localTime, Saved(Constant.KEY_USER_SAVE_DATA));

        // What was replaced is not lost.
        Assert.Equal(takesCloud ? localTime : null, Saved(SDKManager.ReplacedSaveKey));
        Assert.Equal(SDKManager.Instance.GetUserID(), PlayerPrefsEx.GetString(Constant.KEY_LAST_LOGIN_USER_ID));
    }

    [Theory]
    [InlineData("")]
    [InlineData("no record")]
    [InlineData("e30=")]
    public void A_record_that_cannot_be_read_changes_nothing(string text)
    {
        Faults.Expect("cloud cannot be read");
        cloud.Text = text;
        PlayerPrefsEx.SetObject(Constant.KEY_USER_SAVE_DATA, new UserModel { mSaveDataTimestamp = 5 });
        Fetch();
        Assert.Equal(5, Saved(Constant.KEY_USER_SAVE_DATA));
    }

    [Fact]
    public void The_start_goes_on_after_four_failures()
    {
        // Null makes Cloud answer with false, a failed request, while an empty text would be a
        // success with an unreadable record.
        cloud.Text = null;
        PlayerPrefsEx.SetString(Constant.KEY_LAST_LOGIN_USER_ID, "before");
        Fetch();
        Assert.Equal((4, "before"), (cloud.Requests, PlayerPrefsEx.GetString(Constant.KEY_LAST_LOGIN_USER_ID)));
    }

    [Fact]
    public void The_voyage_goes_up_every_four_minutes_once_its_first_steps_are_done()
    {
        RemoteDataManager.Instance.Init();
        // One second more than four minutes. The interval has passed, yet Text keeps its starting
        // value because the start guide group is not finished.
        player.Play(241);
        Assert.Equal("", cloud.Text);
        TestPlayer.Data.mFinishedGuideGroupList.Add(StaticDataInterface.Guide.GetStartGuideGroupID());
        TestPlayer.Data.mShipStage = 4;
        player.Play(241);
        Assert.Equal(4, RemoteData.Read(cloud.Text!)!.Value.Player.mShipStage);

        // And at once when somebody asks for it.
        TestPlayer.Data.mShipStage = 5;
        // No time is played between the message and the check, so the upload has to happen inside
        // the call.
        MessageManager.Instance.EmitMessage(Constant.MSG_NOTIFY_UPLOAD_REMOTE_DATA);
        Assert.Equal(5, RemoteData.Read(cloud.Text!)!.Value.Player.mShipStage);
    }

    static string Pack(long time) => RemoteData.Write(new() { mSaveDataTimestamp = time });
    /// <summary>
    /// The cast is lifted, so a key without a record gives null and can be compared with a null
    /// localTime.
    /// </summary>
    static int? Saved(string key) => (int?)PlayerPrefsEx.GetObject<UserModel>(key)?.mSaveDataTimestamp;

    static void Fetch()
    {
        var fetch = SDKManager.Instance.StartRoutine(SDKManager.Instance.ExecRequestGameData());
        World.Run(2);
        Assert.True(fetch.IsFinished);
    }

    sealed class Cloud : SDKInterfaceDefault
    {
        public string? Text = "";
        public int Requests;

        public override void RequestGameData(Action<bool, string>? callback)
        {
            Requests++;
            callback?.Invoke(Text != null, Text ?? "");
        }

        public override void UploadGameData(string data, Action<bool>? callback)
        {
            Text = data;
            callback?.Invoke(true);
        }
    }
}
