namespace Dragonship.UI.Testing;

// Copies of the whole player. They are only written here: a tester puts one back by hand.
public sealed partial class GMPropsListDialog
{
    /// <summary>What each slot is about; slot 1 first.</summary>
    InputField[] mInputFields;

    static string KeyOf(int slot) => Constant.KEY_USER_SAVE_DATA + (SaveDataKey)slot;

    void ReadSlots()
    {
        for (var slot = 1; slot <= mInputFields.Length; slot++)
            if (PlayerPrefsEx.GetObject<UserModel>(KeyOf(slot)) is { } saved) mInputFields[slot - 1].Value = saved.mSaveDataDes ?? "";
    }

    [ButtonCall]
    public void AddSaveKey(int slot)
    {
        var words = mInputFields[slot - 1].Value;
        if (words.Length == 0) DialogManager.Instance.AddTipDialog("请输入存档描述");
        else if (PlayerPrefsEx.HasKey(KeyOf(slot))) DialogManager.Instance.AddPopDialog("确定要覆盖此档位吗?", Save, () => { });
        else Save();

        void Save()
        {
            Player.mSaveDataDes = words;
            PlayerPrefsEx.SetObject(KeyOf(slot), Player);
            DialogManager.Instance.AddTipDialog("存档成功");
        }
    }

    [ButtonCall]
    public void RemoveSaveKey(int slot)
    {
        if (!PlayerPrefsEx.HasKey(KeyOf(slot)))
        {
            DialogManager.Instance.AddTipDialog("该档位没有数据 ! ! !");
            return;
        }
        DialogManager.Instance.AddPopDialog("确定要清除当前存档吗?", () =>
        {
            PlayerPrefsEx.DeleteKey(KeyOf(slot));
            mInputFields[slot - 1].Value = "";
            DialogManager.Instance.AddTipDialog("当前存档已清除");
        }, () => { });
    }
}
