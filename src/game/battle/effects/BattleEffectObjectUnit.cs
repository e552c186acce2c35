namespace Dragonship.Battle;

/// <summary>Shows an effect object.</summary>
public class BattleEffectObjectUnit : BattleBaseObjectUnit
{
    /// <summary>
    /// Makes the object of a kind and gives it to the battle manager: 1 an effect that vanishes, 4 a floater, 6 the salvage rope, 7 an event
    /// at sea, 8 one of a facility, 9 the weather. The caller places it and adds the view to the scene.
    /// </summary>
    public void InitByEffectObj(SceneObject effectObj, float angle, float scale, int type, bool isPool, bool isBreed)
    {
        var data = CreateData(type);
        data.Init();
        data.mEffectType = type;
        var manager = BattleManager.Instance;
        if (isPool) mObjectPoolData = manager.mScene.GetObjectByKeyInPool(effectObj.Name, effectObj, true);
        var picture = mObjectPoolData?.Object ?? effectObj.Instantiate(manager.mScene.BattleRootObject);
        picture.SetParent(manager.mScene.BattleRootObject, keepWorldPlace: false);
        picture.SetActive(false); // shown with the first frame, in its place
        picture.LocalScale = new(scale);
        manager.AddBattleObjectData(data);
        Init(data, picture, 0);
        SetRotation(angle);
    }

    static BattleEffectObjectData CreateData(int type) => type switch
    {
        1 => new BattleEffectObjectData(),
        4 => new BattleEffectGoldData(),
        6 => new BattleEffectLineData(),
        7 => new BattleEffectEventData(),
        8 => new BattleBuildingEventData(),
        9 => new BattleEffectWeatherData(),
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, "no such kind of effect object"),
    };

    public override void BattleUpdate(float time)
    {
        if (((BattleEffectObjectData)mBaseObjectData).AppearDelayTimer > 0) mObj.SetActive(false);
        else base.BattleUpdate(time);
    }
}
