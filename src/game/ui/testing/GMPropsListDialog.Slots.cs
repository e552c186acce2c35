/*
 * Keeps saved states of the player in numbered slots. ReadSlots must run when the dialog opens,
 * for mSaveDataInfos decides whether a slot counts as filled: AddSaveKey asks before it overwrites
 * one, and RemoveSaveKey refuses an empty one. Preferences, dictionary and input field have to
 * change together.
 */
namespace Dragonship.UI.Testing;

// Copies of the whole player. They are only written here: a tester puts one back by hand.
public sealed partial class GMPropsListDialog
{
    /// <summary>What each slot is about; slot 1 first.</summary>
    InputField[] mInputFields;

    /// <summary>A filled slot.</summary>
    sealed record SaveDataInfo(string key, string des, UserModel userModel);

    readonly Dictionary<string, SaveDataInfo> mSaveDataInfos = [];
    /// <summary>
    /// The default name is left out, so that no slot takes its name from it.
    /// </summary>
    readonly List<string> mkeyNames = [.. Enum.GetNames<SaveDataKey>().Where(name => name != nameof(SaveDataKey.Default))];
    const string mDefaultSaveDataKey = Constant.KEY_USER_SAVE_DATA;

    /// <summary>
    /// Slots count from 1 and the names from 0, so slot 1 uses mkeyNames[0]. There must be a name
    /// for every input field.
    /// </summary>
    string KeyOf(int slot) => mDefaultSaveDataKey + mkeyNames[slot - 1];

    void ReadSlots()
    {
        for (var slot = 1; slot <= mInputFields.Length; slot++)
            if (PlayerPrefsEx.GetObject<UserModel>(KeyOf(slot)) is { } saved) Keep(slot, saved);
    }

    void Keep(int slot, UserModel saved)
    {
        var info = new SaveDataInfo(KeyOf(slot), KeyOf(slot), saved);
        mSaveDataInfos[info.key] = info;
        mInputFields[slot - 1].Value = info.userModel.mSaveDataDes ?? "";
    }

    [ButtonCall]
    public void AddSaveKey(int slot)
    {
        var words = mInputFields[slot - 1].Value;
        if (words.Length == 0) DialogManager.Instance.AddTipDialog("请输入存档描述");
        else if (mSaveDataInfos.ContainsKey(KeyOf(slot))) DialogManager.Instance.AddPopDialog("确定要覆盖此档位吗?", Save, () => { });
        else Save();

        void Save()
        {
            // Written into the player before saving, since ReadSlots takes the description from
            // the saved player itself.
            Player.mSaveDataDes = words;
            PlayerPrefsEx.SetObject(KeyOf(slot), Player);
            Keep(slot, Player);
            DialogManager.Instance.AddTipDialog("存档成功");
        }
    }

    [ButtonCall]
    public void RemoveSaveKey(int slot)
    {
        if (!mSaveDataInfos.ContainsKey(KeyOf(slot)))
        {
            DialogManager.Instance.AddTipDialog("该档位没有数据 ! ! !");
            return;
        }
        DialogManager.Instance.AddPopDialog("确定要清除当前存档吗?", () =>
        {
            PlayerPrefsEx.DeleteKey(KeyOf(slot));
            mSaveDataInfos.Remove(KeyOf(slot));
            // Runs only after the player has confirmed; refusing leaves all three places as they
            // were.
            mInputFields[slot - 1].Value = "";
            DialogManager.Instance.AddTipDialog("当前存档已清除");
        }, () => { });
    }
}
