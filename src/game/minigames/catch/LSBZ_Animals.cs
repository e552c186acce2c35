/*
 * Sends an animal to a random place, lets it play idle there once and then leads it off to one
 * side. OnFrame does the walking, while the ends of clips, passed to OnAnimationComplete, decide
 * what comes next. Damage enters through AnimalHurt, and Hurt plays a clip or calls Die.
 * m_GameState goes from Start to End when the animal leaves and to Die when it is caught. Whoever
 * spawns it calls Init, which supplies the data and the callback that receives the goods.
 */
using System.Numerics;

namespace Dragonship.MiniGames;

/// <summary>An animal that walks to some place on the field, looks about and leaves, unless it is caught.</summary>
public class LSBZ_Animals : Component, IOverlapHandler
{
    const float ExitX = 10, Near = 0.2f;

    protected Figure m_AnimationCtrl;
    protected Shape m_Collider;
    float m_MinX, m_MaxX, m_MinY, m_MaxY;

    /// <summary>The giant is only hurt as such.</summary>
    bool Is_Boss;

    /// <summary>The net that carries a caught animal off.</summary>
    SceneObject? m_Net;

    protected Static_MiniGameAnimalCatchAnimal_t m_AnimalData;
    protected Vector2 m_TargetPosition;
    protected float m_MoveSpeed;
    Action<long>? m_GoodsFunction;
    /// <summary>
    /// True until the animal has looked about once; without it, idle would start again in each
    /// frame spent near the target.
    /// </summary>
    bool isAnimaton = true;
    bool isCollected;

    public GameStates m_GameState { get; protected set; } = GameStates.Start;
    public float m_Blood { get; protected set; }
    public bool is_pause { get; set; }
    protected bool IsDead => m_GameState == GameStates.Die;
    protected Vector2 Place => new(Object.Position.X, Object.Position.Y);

    public void Init(string id, Action<long> callback)
    {
        SetData(StaticDataInterface.StaticMiniGameAnimalCatchAnimalt.GetAnimalData(id)!);
        m_GoodsFunction = callback;
    }

    /// <summary>
    /// Call it once for an animal: each call adds another handler to Completed, and a second one
    /// would run every step after a clip twice.
    /// </summary>
    protected void SetData(Static_MiniGameAnimalCatchAnimal_t row)
    {
        m_AnimalData = row;
        m_MoveSpeed = row.Speed;
        m_Blood = row.Hp;
        Object.LocalScale = new(row.Scale);
        m_AnimationCtrl.Completed += run => OnAnimationComplete(run.Name);
    }

    public void AnimalHurt(bool isBomm, float bulletHurt, float bommHurt)
    {
        if (!Is_Boss) Hurt(isBomm ? bommHurt : bulletHurt);
    }

    protected void Hurt(float damage)
    {
        // Blood may end below zero: with 10 blood and hits of 4 it goes 6, 2, -2, and the third
        // hit kills. Later hits stop here, so Die runs once.
        if (IsDead || m_Blood <= 0) return;
        m_Blood -= damage;
        m_AnimationCtrl.Effects.FlashColor = Color.White;
        Tween.Value(0.6f, 0, 0.2f, part => m_AnimationCtrl.Effects.Flash = part).EndWith(this);
        if (m_Blood > 0) m_AnimationCtrl.Play("hurt", loop: false);
        else Die();
    }

    protected virtual void Die()
    {
        m_GameState = GameStates.Die;
        m_Collider.Enabled = false;
        // Walk goes on after death, so the target becomes the present place to hold the animal
        // still.
        m_TargetPosition = Place;
        m_AnimationCtrl.Clear();
        m_AnimationCtrl.Play("dead", loop: false);
        if (m_Net == null) return;
        m_Net.SetActive(true);
        m_Net.LocalScale = new(1.25f, 0.8f);
        new Sequence().Append(m_Net.TweenScale(1, 0.16f).With(Ease.OutBack))
            .Append(m_Net.TweenScale(0, 0.5f).With(Ease.InQuad)).Join(m_Net.TweenMoveBy(new(0, 1.4f, 0), 0.5f).With(Ease.OutQuad)).EndWith(Object);
    }

    /// <summary>Credits an animal that is in the net already.</summary>
    public void CollectIfCaught()
    {
        // Both the end of the "dead" clip and the end of the game call this, and isCollected keeps
        // the goods from being credited twice. The giant never gets a callback, so it stops here
        // as well.
        if (!IsDead || isCollected || m_GoodsFunction == null) return;
        isCollected = true;
        var granted = ApiHelper.UpdateGoods((GoodsType)Utils.IntParseByString(m_AnimalData.RewardType), m_AnimalData.RewardIDs, Utils.LongParseByString(m_AnimalData.RewardCount),
            ShowRewardEffectType.None, Vector3.Zero, PropChannelType.LSBZ_Animals);
        if (granted.Count == 0) return;
        ShowRewardComponent.Instance.ShowRewardPropNumber(granted[0].ID, granted[0].count, Object.Position, new(Screen.Size / 2, 0));
        m_GoodsFunction(granted[0].count);
    }

    public void OnOverlapEnter(Shape own, Shape other)
    {
        // An animal that gets away is destroyed without credit. Die switches the collider off, so
        // a caught one is not lost this way before it is counted.
        if (other.Tag == "Obstacles") Object.Destroy();
    }

    protected void SetRandomTargetPosition() => m_TargetPosition = new(RandomHelper.RandomRange(m_MinX, m_MaxX), RandomHelper.RandomRange(m_MinY, m_MaxY));

    protected override void OnStart()
    {
        SetRandomTargetPosition();
        Face();
        m_AnimationCtrl.Play("move", loop: true);
    }

    protected override void OnFrame(float frameTime)
    {
        if (is_pause) return;
        if (isAnimaton && m_Blood > 0 && Vector2.Distance(Place, m_TargetPosition) <= Near)
        {
            isAnimaton = false;
            m_AnimationCtrl.Play("idle", loop: false);
        }
        Walk(frameTime);
    }

    // The way also leads from the depth, which is the height on the field, to depth 0: so animals slow down before they stop.
    protected void Walk(float frameTime)
    {
        var place = Object.Position;
        // The depth counts in the length. From (0, 4, 4) to the target (3, 4) the way is (3, 0,
        // -4) with length 5, so a step of 1 moves the animal only 0.6 sideways. Since the depth is
        // then set back to the height, it may never reach the target exactly, which is why arrival
        // is tested with Near.
        var way = new Vector3(m_TargetPosition, 0) - place;
        var (length, step) = (way.Length(), m_MoveSpeed * frameTime);
        if (length > 0) place += length <= step ? way : way * (step / length);
        Object.Position = place with { Z = place.Y };
    }

    protected void Face() => m_AnimationCtrl.Mirrored = m_TargetPosition.X > Object.Position.X;

    protected virtual void OnAnimationComplete(string name)
    {
        switch (name)
        {
            case "idle" when !IsDead:
                m_AnimationCtrl.Play("move", loop: true);
                DeparturePosition();
                break;
            case "hurt":
                // A hit at the resting place can cut idle short, so the departure is started from
                // here too. An animal still on its way keeps its target, and one that is leaving
                // keeps its exit.
                if (m_GameState != GameStates.End && Vector2.Distance(Place, m_TargetPosition) <= Near) DeparturePosition();
                m_AnimationCtrl.Play("move", loop: true);
                break;
            case "dead":
                CollectIfCaught();
                Object.Destroy();
                break;
        }
    }

    void DeparturePosition()
    {
        m_GameState = GameStates.End;
        m_TargetPosition = new(RandomHelper.RandomRange(0, 2) == 0 ? -ExitX : ExitX, RandomHelper.RandomRange(m_MinY, m_MaxY));
        Face();
    }
}
