/*
 * Shows one condition as a text with either the finished or the unfinished mark; both Init methods
 * go through Show.
 */
namespace Dragonship.UI.Ship;

/// <summary>One condition of the ship's promotion.</summary>
public sealed class ShipTaskItem : Component
{
    Text mDesTxt;
    SceneObject mFinishedObj, mUnFinishedObj;

    public void InitAllBuild(bool allBuildFinished) => Show("所有船设施达到当前最高级", allBuildFinished);
    /// <summary>
    /// The text names the chapter before the one needed: with UnlcokChapterID 6 it says chapter 5,
    /// and it is finished from mUnlockChapterID 6 on.
    /// </summary>
    public void InitChapter(Static_ShipData_t stage) => Show($"通过第{stage.UnlcokChapterID - 1}章", UserModel.Instance.mUnlockChapterID >= stage.UnlcokChapterID);

    public void SetActive(bool isActive) => Object.SetActive(isActive);

    void Show(string text, bool isFinished)
    {
        mDesTxt.Value = text;
        SetIsFinished(isFinished);
    }

    public void SetIsFinished(bool isFinished)
    {
        mFinishedObj.SetActive(isFinished);
        mUnFinishedObj.SetActive(!isFinished);
    }
}
