namespace Dragonship.Model;

/// <summary>
/// The player. One object, loaded at the start, changed by the rules and saved whole. Its operations do as they are told; what is
/// allowed and what it costs is for <see cref="ApiHelper"/> to say.
/// </summary>
public sealed partial class UserModel : DataModel, IMessageHandler
{
    static UserModel? instance;

    /// <summary>Set once a new player has all the starting goods.</summary>
    public bool mIsLoadFinish;

    /// <summary>Something is to be saved.</summary>
    public bool mDataIsChanged;

    static UserModel() => World.OnReset(() => instance = null);

    public static UserModel Instance => instance ?? Load();

    // A clock that was set back may bring ids again that are in use.
    static long NewId<T>(OrderedDictionary<long, T> owned)
    {
        long id;
        do id = IdGenerater.GenerateId();
        while (owned.ContainsKey(id));
        return id;
    }

    static long Now => WorldTimeManager.Instance.TimestampNow();

    /// <summary>Begins a run: mends what older saves lack and lets the time pass that the player was away.</summary>
    public void Init()
    {
        MessageManager.Instance.AddListener(Constant.MSG_SAVE_DATA, this);

        // A tutorial that was left in the middle starts its group again.
        UpdateGuide(0, 0);
        CheckSafeData();
        FixOldDayData();
        CkeckDayData();

        // The tables may ask for something else than when the save was written.
        LookAtTask(mMainTaskID);
        LookAtChallengeTasks();
        var away = Now - mLastReflashTime;
        if (away >= 1000) UpdateOffLineData(away / 1000);
    }

    public void MessageCallbackHandler(string route, object? msg)
    {
        if (route == Constant.MSG_SAVE_DATA) SaveData();
    }

    /// <summary>Adds to an item, or takes from it. It does not ask whether there is enough.</summary>
    public void UpdateProps(string propsID, long count)
    {
        mProps[propsID] = mProps.GetValueOrDefault(propsID) + count;
        if (count > 0 && mIsLoadFinish)
        {
            mTotalProps[propsID] = mTotalProps.GetValueOrDefault(propsID) + count;
            GameFunction.ExecTaskEvent(TaskType.PropsCount, count, propsID);
        }
        mDataIsChanged = true;
    }
}
