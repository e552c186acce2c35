/*
 * Shows one stop the player may choose and adds it to the ship's route when tapped. The panel
 * calls Init with the item's place, its event and itself; a tap reports that place back through
 * ClickCallBack. IsCanClickLand on the panel decides whether a tap counts.
 */
namespace Dragonship.UI.Main;

/// <summary>One of the stops that the compass found.</summary>
public sealed class ExplorePointItem : Component
{
    Image mQualityImg, mEventPointImg;
    Text mNameTxt;
    SceneObject mLigthObj;
    CanvasGroup mCanvasG;

    [SetByCode] NormalUIs mNormalUis;
    int mEventID, mIndex;
    string mEventName = "";

    public void Init(int index, int eventID, NormalUIs panel)
    {
        (mIndex, mEventID, mNormalUis) = (index, eventID, panel);
        mCanvasG.Alpha = 1;
        // Without a table row the item keeps its former name, pictures and light.
        if (StaticDataInterface.SailEvent.GetSailEvent(eventID) is not { } row) return;
        mNameTxt.Value = mEventName = row.EventName;
        EngineHelper.UpdateSprite($"Common/ImageRes/EventPoint/img_luopan_qpys{row.EventQuality}.png", mQualityImg);
        EngineHelper.UpdateSprite($"Common/ImageRes/EventPoint/{row.EventIcon}.png", mEventPointImg);
        mLigthObj.SetActive(false);
    }

    public void SetIndex(int index) => mIndex = index;
    public Tween FadeOut(float seconds) => mCanvasG.TweenAlpha(0, seconds).With(Ease.Linear);

    [ButtonCall]
    public void ButtonClick()
    {
        AudioManager.Instance.PlayDefaultClickSound();
        if (!mNormalUis.IsCanClickLand)
        {
            DialogManager.Instance.AddTipDialog("正在探索中");
            return;
        }
        var route = RunningManager.Instance.mSailRouteInfo.eventInfos;
        var before = route.Count;
        RunningManager.Instance.AddSailRoutEvent(mEventID);
        // An unchanged count means the route did not take the stop, so the panel is released. This
        // works because route refers to the same list that the call above extends.
        if (route.Count == before) mNormalUis.Release();
        GameFunction.ExecTaskEvent(TaskType.UsingXCompasses, 1, "-1");
        DialogManager.Instance.AddTipDialog("选择航行点:" + mEventName);
        mLigthObj.SetActive(true);
        mNormalUis.ClickCallBack(mIndex);
        DataAnalyticsManager.SelectIsLand(mEventName);
    }
}
