/*
 * Checks what ResourceManager holds in its cache after loading, preloading, releasing and idling,
 * mostly in both load modes. Four small templates serve as content, and single tests write more
 * files or spoil one. The clock reads the field now, so a test ages the cache by setting that
 * field, while World.Run lets loads and routines go on without moving that clock.
 */
namespace Dragonship.Tests;

/// <summary>The cache, the preloading and the letting go, on a content of a few files.</summary>
public sealed class ResourceTests : IDisposable
{
    const string Ship = "Common/Ship.prefab", Boat = "Common/Small/Boat.prefab", Shop = "Dialog/Shop.prefab", Sea = "Scene/MainScene.scene";

    /// <summary>
    /// Each file holds one empty object that is named after it, so Common/Ship.prefab gives an
    /// object Ship.
    /// </summary>
    readonly ContentFolder content = new([.. new[] { Ship, Boat, Shop, Sea }.Select(path => (path, $"<object name=\"{Path.GetFileNameWithoutExtension(path)}\"/>"))]);
    DateTime now = new(2026, 5, 1, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// The function reads the field at each call, so a later change of now is seen at once.
    /// </summary>
    public ResourceTests() => Clock.Use(() => now);

    public void Dispose()
    {
        Clock.Use(null);
        content.Dispose();
    }

    [Theory]
    [InlineData(RES_LOAD_MODE.Resources)]
    [InlineData(RES_LOAD_MODE.Catalog)]
    public void A_change_of_scene_waits_for_its_list_and_goes_on(RES_LOAD_MODE mode)
    {
        (GameSettings.Instance.ResLoadMode, GameSettings.Instance.SYNC_LOAD_RES) = (mode, false);
        content.Write("Dialog/words.txt", "船");
        var isThere = false;
        // Ship stands in the list twice on purpose: a doubled path must not keep the change of
        // scene waiting.
        SceneHelper.Instance.LoadSceneAsync("MainScene", preloadResList: [Ship, "Dialog/words.txt", Ship], completed: () => isThere = true);
        World.Run(2);
        Assert.Equal((true, "Ship", "船"), (isThere, ResourceManager.LoadResourceFromCache<SceneObject>(Ship)?.Name, ResourceManager.LoadResourceFromCache<string>("Dialog/words.txt")));
    }

    [Fact]
    public void A_load_from_the_catalogue_takes_a_frame_once()
    {
        (GameSettings.Instance.ResLoadMode, GameSettings.Instance.SYNC_LOAD_RES) = (RES_LOAD_MODE.Catalog, false);
        ResourceManager.LoadResourceAsync<SceneObject>(Ship, null);
        var scene = ResourceManager.LoadSceneAsync("MainScene");
        // In this mode neither the object nor the scene is there right after the call, even though
        // nothing else is pending.
        Assert.Equal((false, false), (ResourceManager.ResourceContainsRes(Ship), scene.IsCompleted));
        World.Run(0.2);
        // Now the same load is complete as soon as it returns, because the object is in the cache.
        Assert.Equal((true, true), (ResourceManager.LoadResourceAsync<SceneObject>(Ship).IsCompleted, scene.IsCompleted));
    }

    /// <summary>
    /// The limit is 180 seconds: at 180 a resource stays, at 181 it goes. Nothing is dropped while
    /// the automatic release is off. From the catalogue only what was released before can go, so
    /// 999 seconds do no harm without that.
    /// </summary>
    [Theory]
    [InlineData(RES_LOAD_MODE.Resources, false, 180, true, true)]
    [InlineData(RES_LOAD_MODE.Resources, false, 181, true, false)]
    [InlineData(RES_LOAD_MODE.Resources, false, 181, false, true)]
    [InlineData(RES_LOAD_MODE.Catalog, false, 999, true, true)]
    [InlineData(RES_LOAD_MODE.Catalog, true, 180, true, true)]
    [InlineData(RES_LOAD_MODE.Catalog, true, 181, true, false)]
    public void What_lies_idle_is_dropped(RES_LOAD_MODE mode, bool isReleased, int seconds, bool isOn, bool stays)
    {
        (GameSettings.Instance.ResLoadMode, GameSettings.Instance.AutoReleaseResEnable) = (mode, true);
        ResourceManager.Instance.SetAutoReleaseRes(isOn);
        ResourceManager.PreloadLoadResourceAsync<SceneObject>([Ship, Boat], null);
        if (isReleased) ResourceManager.ReleaseResource([Ship, Boat]);
        now = now.AddSeconds(seconds);
        // Boat is asked for again after the clock has moved on, so it counts as fresh and must
        // stay in each case, while Ship has been idle for the full time.
        ResourceManager.LoadResourceAsync<SceneObject>(Boat, null);
        // This gives the manager time to clear up. The clock stands still meanwhile, so the idle
        // time is exactly the one of the row.
        World.Run(61);
        Assert.Equal((stays, true), (ResourceManager.ResourceContainsRes(Ship), ResourceManager.ResourceContainsRes(Boat)));
    }

    /// <summary>
    /// With Resources the list decides and the label is ignored: Boat comes through its folder,
    /// Shop by its own path, and Ship is marked None. With Catalog the list is ignored: predownload
    /// takes what lies in the Dialog folder, preload the rest, and an unknown label nothing.
    /// </summary>
    [Theory]
    [InlineData(RES_LOAD_MODE.Resources, "unknown", Boat, Shop)]
    [InlineData(RES_LOAD_MODE.Catalog, "preload", Ship, Boat, Sea)]
    [InlineData(RES_LOAD_MODE.Catalog, "predownload", Shop)]
    [InlineData(RES_LOAD_MODE.Catalog, "unknown")]
    public void The_list_or_the_label_says_what_is_read_ahead(RES_LOAD_MODE mode, string label, params string[] expected)
    {
        (GameSettings.Instance.ResLoadMode, GameSettings.Instance.mPredownloadFolderList) = (mode, ["Dialog"]);
        WriteList($$"""{"Common/Small": "Preload", "{{Ship}}": "None", "{{Shop}}": "Preload"}""");
        Assert.Equal(0, Preload(label));
        // The names come in the order of this array, so the expected ones must be written in that
        // order too.
        Assert.Equal(expected, new[] { Ship, Boat, Shop, Sea }.Where(ResourceManager.ResourceContainsRes));
    }

    [Theory]
    [InlineData(RES_LOAD_MODE.Resources, 0)]
    [InlineData(RES_LOAD_MODE.Catalog, 1)]
    public void A_broken_template_stops_only_the_catalogue_and_only_until_it_is_mended(RES_LOAD_MODE mode, int failed)
    {
        Faults.Expect(Ship);
        GameSettings.Instance.ResLoadMode = mode;
        WriteList("""{"Common": "Preload"}""");
        content.Write(Ship, "<object");
        // Boat lies under the same folder as the broken Ship and must be loaded all the same. Only
        // the catalogue counts the failure.
        Assert.Equal((failed, true), (Preload("preload"), ResourceManager.ResourceContainsRes(Boat)));
        content.Write(Ship, "<object/>");
        // A failed load must not be remembered, or the mended file would not be read the second
        // time.
        Assert.Equal((0, true), (Preload("preload"), ResourceManager.ResourceContainsRes(Ship)));
    }

    [Theory]
    [InlineData("Common/ship.png", "无效图片路径：Common/ship.png")]
    [InlineData("Common/ImageRes/ship.png", "图集中未加载到图片：Common/ImageRes/ship.png")]
    public void A_missing_picture_is_told_and_answered_with_nothing(string path, string error)
    {
        Faults.Expect(error, "No pictures");
        var answers = new List<Sprite?>();
        ResourceManager.LoadSprite(path, answers.Add);
        // The callback must come once with null, so that a caller who waits for the picture can go
        // on.
        Assert.Equal([null], answers);
        Assert.Equal(error, content.Errors[^1]);
    }

    [Fact]
    public void An_atlas_has_the_pictures_of_its_two_folders()
    {
        // Here the folders are replaced and not extended, so the atlas is made of the built
        // content alone.
        Assets.Folders = GameTables.BuiltContent;
        Dictionary<string, Sprite> atlas = [];
        ResourceManager.LoadSpriteAtlas("common_imageres.spriteatlas", found => atlas = found);
        // A key is the file name without folder and ending. The atlas must hand out the very
        // Sprite that a direct load gives, not a second one.
        Assert.Same(EngineHelper.GetAssetConfig<Sprite>("Common/ImageRes/PropIcons/img_tongyong_jinbi.png"), atlas["img_tongyong_jinbi"]);
        Assert.DoesNotContain("busy_helm", atlas.Keys);
    }

    /// <summary>
    /// With two dollar signs only doubled braces insert a value, so the single ones stay part of
    /// the JSON.
    /// </summary>
    void WriteList(string list) => content.Write(ResourcesSettings.ResourcesSettingsObjectName, $$"""{"mResourcesList": {{list}} }""");

    static int? Preload(string label)
    {
        int? failed = null;
        // The result is the number of failed loads. It stays null if the routine has not ended
        // within the second, so a comparison with 0 also proves that it came to its end.
        ResourceManager.Instance.StartRoutine(ResourceManager.LoadResourcesByLabels([label], null, count => failed = count));
        World.Run(1);
        return failed;
    }
}
