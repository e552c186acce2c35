/*
 * Lists damage by source, with the player's side and the enemy's under separate parents. OnStart
 * reads both tables from BattleManager once, and AddRows clones the template for each entry; the
 * rows do not follow later changes.
 */
using System.Globalization;

namespace Dragonship.UI.Results;

/// <summary>For those who test the game: what each source of damage has done in the present fight.</summary>
public sealed class NewListDialog : BaseDialog
{
    BattleTextItem mProfab;
    SceneObject mProfabParent, mProfabParent_Enemy;
    Text mTextTime;
    readonly List<BattleTextItem> mScriptList = [], mScriptList_Enemy = [];

    protected override void OnStart()
    {
        var manager = BattleManager.Instance;
        mTextTime.Value = "用时：" + manager.mTotalTime.ToString("0.##", CultureInfo.InvariantCulture);
        // Only the presence of the key counts, not its value; without it just the time is shown.
        if (GetParameter()?.ContainsKey("IsDps") != true) return;
        AddRows(manager.mDpsParameters, mProfabParent, mScriptList);
        AddRows(manager.mDpsParameters_Enemy, mProfabParent_Enemy, mScriptList_Enemy);
    }

    void AddRows(Dictionary<string, BattleStatisticsData> sources, SceneObject parent, List<BattleTextItem> rows)
    {
        foreach (var (name, done) in sources)
        {
            // Average per use. 120 damage in 4 uses reads "name:120|4|30"; with no uses the total
            // stands in, which avoids dividing by zero.
            var each = done.mUseNum == 0 ? done.mNum : done.mNum / done.mUseNum;
            var row = mProfab.Object.Instantiate(parent).GetComponent<BattleTextItem>()!;
            row.Object.SetActive(true);
            // The rows are only for reading, so a tap on one does nothing.
            row.Init(new() { ["Name"] = string.Create(CultureInfo.InvariantCulture, $"{name}:{done.mNum:0.##}|{done.mUseNum}|{each:0.##}"), ["Type"] = "", ["Id"] = "" }, _ => { });
            rows.Add(row);
        }
    }

    [ButtonCall]
    public void ButtonClick(string parameter)
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (parameter == "Close") DialogManager.Instance.DestroyDialog(this);
    }
}
