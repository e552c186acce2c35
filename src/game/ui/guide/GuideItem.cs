namespace Dragonship.UI.Guide;

/// <summary>One step of the tutorial as it stands on a screen: what it points at and what ends it. Its words and conditions are a row of the table.</summary>
public sealed class GuideItem : Component
{
    Static_Guide_t? data;

    /// <summary>The key of the row.</summary>
    public string mGuideID = "";

    /// <summary>Its group and its place in it. Unless the template says otherwise they are the row's or, without a row, the numbers in the key.</summary>
    [Content] public int mGuideGroupID { get => field != 0 ? field : Data?.ID ?? NumberInKey(0); set; }
    [Content] public int mGuideInx { get => field != 0 ? field : Data?.Index ?? NumberInKey(1); set; }

    /// <summary>Must be reported in the same frame for the step to begin.</summary>
    public GuideCommand mTriggerCommand;

    /// <summary>What must stand on the ship first, because the step makes use of it.</summary>
    public ShipBuildType mNeededBuilding;

    /// <summary>What the step's group gets built. The group is over when that stands or is being built, with or without the lesson, so what follows must need the thing and not the group.</summary>
    public ShipBuildType mMadeBuilding;

    /// <summary>The level that the step is about: it must be the one that is fought or, between fights, the next one. 0 = any.</summary>
    public int mLevel;

    /// <summary>Ends the step; then taps and drags do not.</summary>
    public GuideCommand mFinishedCommand;

    /// <summary>Seconds until the step shows, for a screen that is still sliding in; nothing can be touched meanwhile.</summary>
    public float mDelayTime;

    /// <summary>Seconds for which touches are ignored, so that nobody taps the words away unread.</summary>
    public float mMaskTouchDelayTime;

    public GuideType mGuideType;
    public GuideShape mGuideShape;
    public GuidePosition mGuideTipsPosition = GuidePosition.Center;
    public bool mIsMaskBlack;

    /// <summary>The hole in the dark, and what is to be tapped or dragged.</summary>
    public SceneObject? mClickImage;

    /// <summary>The target is there for this step only.</summary>
    public bool mIsTempArea;

    /// <summary>The target is laid over this sprite of the sea.</summary>
    public SpriteRenderer? mSceneFixSpriteRenderer;

    /// <summary>A tap on the target also reaches what lies beneath.</summary>
    public bool mEnablePass;

    public GuideContinueType mClickGuideContineType;
    public bool mIsShowHand = true;

    /// <summary>Degrees, counter-clockwise.</summary>
    public int mHandAngle;

    /// <summary>Any drag will do, however short.</summary>
    public bool mIsNotCheckDrawLen;
    public SceneObject? mDrawStart, mDrawEnd;

    [Content] public BoundCalls? mOnGuideStart { get; set; }
    [Content] public BoundCalls? mOnGuideEnd { get; set; }

    /// <summary>The row, or null when the table has none.</summary>
    public Static_Guide_t? Data => data ??= StaticDataInterface.Guide.GetGuideData(mGuideID);

    /// <summary>A group may go on from here after the program was closed in the middle of it.</summary>
    public bool IsResume => Data is { IsBegin: true, Index: not 1 };

    int NumberInKey(int place) => int.TryParse(mGuideID.Split('_').ElementAtOrDefault(place), out var number) ? number : 0;
}
