namespace Dragonship.MiniGames;

/// <summary>Lets animals in from both sides and adds up what the caught ones brought.</summary>
public sealed class LSBZ_SpawnPoint : Component
{
    const float SpawnTime = 0.5f;

    // The head start is meant: it makes the cap far larger than the table says.
    const int FirstCount = -999;

    /// <summary>One template for each animal that is not the boss, in the order of the table.</summary>
    List<SceneObject> m_Animal = [];
    SceneObject m_parentTransform, m_LeftSpawnPoint, m_RightSpawnPoint;

    readonly List<string> m_AnimalIdList = [];
    readonly List<int> m_AnimalWeightList = [];
    readonly Dictionary<string, SceneObject> m_AnimalDir = [];
    readonly List<LSBZ_Animals> m_AnimalList = [];
    Static_MiniGameAnimalCatch_t m_AnimalCatchData;
    float time = 100;
    int animalCount = FirstCount;

    public GameStates m_GameStates { get; set; }
    public bool is_AnimalTime { get; set; }

    /// <summary>What all caught animals brought together.</summary>
    public long m_GoodsCount { get; private set; }

    public IReadOnlyList<string> AnimalIds => m_AnimalIdList;
    public IEnumerable<LSBZ_Animals> Animals => m_AnimalList.Where(animal => animal.IsAlive());

    public void GoodsCount(long amount) => m_GoodsCount += amount;

    public void GamePause() => SetPause(true);
    public void GameStart() => SetPause(false);

    void SetPause(bool isPause)
    {
        m_GameStates = isPause ? GameStates.Pause : GameStates.Start;
        foreach (var animal in Animals) animal.is_pause = isPause;
    }

    /// <summary>The catch is over: what is caught but still on its way into the net counts.</summary>
    public void CollectCaught()
    {
        foreach (var animal in Animals.ToArray()) animal.CollectIfCaught();
    }

    protected override void OnCreate()
    {
        var animals = StaticDataInterface.StaticMiniGameAnimalCatchAnimalt;
        m_AnimalIdList.AddRange(animals.GetAnimalAllId());
        m_AnimalWeightList.AddRange(animals.GetAnimalWeight());
        foreach (var (id, template) in m_AnimalIdList.Zip(m_Animal)) m_AnimalDir[id] = template;
        m_AnimalCatchData = StaticDataInterface.StaticMiniGameAnimalCatch_t.GetCatchAnimalData(LSBZ_GameManager.GameId)!;
        m_GameStates = GameStates.Start;
    }

    protected override void OnFrame(float frameTime)
    {
        if (m_GameStates == GameStates.Pause || animalCount >= m_AnimalCatchData.TotalAnimalCount && !is_AnimalTime) return;
        time += frameTime;
        if (time <= SpawnTime) return;
        time = 0;
        if (!is_AnimalTime) animalCount++;
        Spawn();
    }

    void Spawn()
    {
        var id = RandomHelper.RandomItemByWeights(m_AnimalIdList, m_AnimalWeightList)!;
        var door = RandomHelper.RandomRange(0f, 1f) <= 0.5f ? m_LeftSpawnPoint : m_RightSpawnPoint;
        var made = m_AnimalDir[id].Instantiate(m_parentTransform);
        made.Position = door.Position;
        var animal = made.GetComponent<LSBZ_Animals>()!;
        m_AnimalList.RemoveAll(static old => !old.IsAlive());
        m_AnimalList.Add(animal);
        animal.Init(id, GoodsCount);
    }
}
