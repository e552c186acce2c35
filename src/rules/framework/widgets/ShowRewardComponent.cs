using System.Collections;
using System.Numerics;

namespace Dragonship.Framework;

/// <summary>
/// Shows what the player just received: icons that fly to their counters, and numbers that rise where the thing was earned. Places may
/// be in the world or on the screen: whatever lies beyond the reach of the world is taken for a place on the screen.
/// </summary>
public sealed partial class ShowRewardComponent : CustomBehaviour
{
    const float WorldReach = 100;
    const float LabelTime = 0.5f;
    const float LabelSpeed = 400;
    const float IconSpeed = 2000;

    static ShowRewardComponent? instance;

    /// <summary>The rising labels, oldest first.</summary>
    readonly List<SceneObject> mRewardNumberTemplateObjects = [];
    Image mGoldImage, mDiamondImage, mWoodImage, mFoodImg;
    SceneObject mGoldDefaultEndPosition, mDiamondDefaultEndPosition, mWoodDefaultEndPosition, mFoodDefaultEndPosition, mMiniGamePropEndPosition;
    SceneObject mRewardNumberTemplate;

    public static ShowRewardComponent Instance => Managers.Get(ref instance);

    protected override void OnCreate()
    {
        Managers.Register(ref instance, this);
        Outside.ShowRewardEffect = ShowRewardEffect;
        Outside.ShowFightPower = ShowEffectByFightPower;
    }

    /// <summary>Slip: a number that rises at the place. Fly: icons to the counter, for the four goods that have one.</summary>
    public void ShowRewardEffect(string propID, long count, ShowRewardEffectType effectType, Vector3 place)
    {
        if (effectType == ShowRewardEffectType.Slip) ShowRewardPropNumber(propID, count, place);
        if (effectType != ShowRewardEffectType.Fly) return;
        switch (propID)
        {
            case Constant.Gold_ID: ShowGoldGet(count); break;
            case Constant.Diamond_ID: ShowDiamondGet(count); break;
            case Constant.Food_ID: ShowFoodGet(count); break;
            case Constant.Wood_ID: ShowWoodGet(count); break;
        }
    }

    // ---- icons

    public void ShowGoldGet(long count)
    {
        AudioManager.Instance.PlaySound("Sound/GetGold.mp3");
        ShowGetGoldTrain(mGoldImage.Object.Position, GetShowCount(count));
    }

    public void ShowDiamondGet(long count) => ShowGet(mDiamondImage, mDiamondDefaultEndPosition, count, "Sound/GetDiamond.wav");
    public void ShowFoodGet(long count) => ShowGet(mFoodImg, mFoodDefaultEndPosition, count, "Sound/GetFood.mp3");
    public void ShowWoodGet(long count) => ShowGet(mWoodImage, mWoodDefaultEndPosition, count, "Sound/GetWood.mp3");

    /// <summary>How many icons stand for an amount.</summary>
    public static long GetShowCount(long count) => count switch { < 100 => 4, < 500 => 7, < 2000 => 10, _ => 15 };

    void ShowGetGoldTrain(Vector3 starPosition, long icons)
    {
        for (var i = 0; i < icons; i++) IconFlight.Burst(CreateOne(mGoldImage.Object, default), starPosition, mGoldDefaultEndPosition.Position, i);
    }

    void ShowGet(Image template, SceneObject end, long count, string sound)
    {
        AudioManager.Instance.PlaySound(sound);
        for (var i = 0; i < GetShowCount(count); i++) StartRoutine(FlyOne(template.Object, end.Position, i * 0.03f));
    }

    IEnumerator FlyOne(SceneObject template, Vector3 end, float delay)
    {
        yield return Wait.Seconds(delay);
        var icon = CreateOne(template, template.Position + new Vector3(RandomHelper.RandomRange(-100, 100), RandomHelper.RandomRange(-100, 100), 0));
        yield return Wait.Seconds(0.5f);
        while (true)
        {
            var way = end - icon.Position;
            var step = IconSpeed * World.FrameTime;
            if (way.Length() <= step) break;
            icon.Position += way * (step / way.Length());
            yield return null;
        }
        icon.Destroy();
    }

    // ---- numbers

    /// <summary>An item with its amount rises from the place, unless a dialog lies over the sea where it was earned.</summary>
    public void ShowRewardPropNumber(string propId, long count, Vector3 place)
    {
        if (IsInWorld(place) && DialogManager.Instance.IsDialogExist()) return;
        if (MakeLabel(propId, count, place) is not { } label) return;
        StartSchedulerOnce(() =>
        {
            mRewardNumberTemplateObjects.Remove(label);
            label.Destroy();
        }, LabelTime);
        mRewardNumberTemplateObjects.Add(label);
        SetOffPosition();
    }

    /// <summary>The older labels make room for the newest.</summary>
    void SetOffPosition()
    {
        if (mRewardNumberTemplateObjects.Count < 2) return;
        var missing = mRewardNumberTemplate.Rect!.Height - (mRewardNumberTemplateObjects[^2].Position.Y - mRewardNumberTemplateObjects[^1].Position.Y);
        if (missing <= 0) return;
        for (var i = 0; i < mRewardNumberTemplateObjects.Count - 1; i++) mRewardNumberTemplateObjects[i].Position += new Vector3(0, missing, 0);
    }

    /// <summary>An item with its amount floats from the place to the counter of a mini-game.</summary>
    public void ShowRewardPropNumber(string propId, long count, Vector3 starPosition, Vector3 endPosition)
    {
        if (MakeLabel(propId, count, starPosition) is not { } label) return;
        new Sequence().Interval(LabelTime).Append(label.TweenMove(mMiniGamePropEndPosition.Position, 1)).Call(label.Destroy);
    }

    protected override void OnFrame(float time)
    {
        base.OnFrame(time);
        foreach (var label in mRewardNumberTemplateObjects) label.Position += new Vector3(0, LabelSpeed * time, 0);
    }

    SceneObject? MakeLabel(string propId, long count, Vector3 place)
    {
        if (StaticDataInterface.Props.GetProps(propId) is not { } prop) return null;
        var label = CreateOne(mRewardNumberTemplate, ToScreen(place));
        EngineHelper.UpdateSprite($"Common/ImageRes/PropIcons/{prop.SmallIcon}.png", label.GetComponentInChildren<Image>());
        label.FindDeep("Count")!.GetComponent<Text>()!.Value = GameFunction.GetScienceNumberNormalFont(count);
        return label;
    }

    static Vector3 ToScreen(Vector3 place)
    {
        if (!IsInWorld(place) || Camera.Main is not { } camera) return place with { Z = 0 };
        return new(camera.WorldToScreen(place), 0);
    }

    static bool IsInWorld(Vector3 place) => Math.Abs(place.X) <= WorldReach && Math.Abs(place.Y) <= WorldReach;

    SceneObject CreateOne(SceneObject template, Vector3 place)
    {
        var made = template.Instantiate(Object);
        made.SetActive(true);
        made.Position = place;
        return made;
    }
}
