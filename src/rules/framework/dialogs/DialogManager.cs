using System.Collections;

namespace Dragonship.Framework;

/// <summary>
/// Opens and closes the dialogs, one at a time and each on top of the others, and shows tips, the pop-up and the busy sign. The dialogs
/// are the children of its own object.
/// </summary>
public sealed class DialogManager : CustomBehaviour, IMessageHandler
{
    public const string ChoiceIsOpen = "手头的还没挑完";

    const float BusyDelay = 0.5f;
    const string NotBuilt = "木匠还在忙，过阵子再来";

    // A full-screen dialog has covered what it hides by then.
    const float HideDelay = 0.5f;

    static DialogManager? instance;

    readonly Dictionary<string, BaseDialog> createdDialogs = [];
    readonly List<Request> mCreatingDialog = [];

    public static DialogManager Instance => Managers.Get(ref instance);

    SceneObject dialogNode => Object;

    protected override void OnCreate()
    {
        Managers.Register(ref instance, this);
        if (Canvas.Of(dialogNode) == null) dialogNode.AddComponent<Canvas>();
        foreach (var route in new[] { Constant.MSG_UPDATE_PROPS, Constant.MSG_NOTIFY_REFRESH_SHIP_INFO, Constant.MSG_NOTIFY_NEW_DAY }) MessageManager.Instance.AddListener(route, this);
    }

    protected override void OnDestroy() => MessageManager.Instance.RemoveListenerAll(this);

    /// <summary>The voyage goes on under the open dialogs.</summary>
    public void MessageCallbackHandler(string route, object? msg)
    {
        foreach (var dialog in createdDialogs.Values) dialog.SetStale(route == Constant.MSG_NOTIFY_NEW_DAY);
    }

    // ---- opening

    /// <summary>
    /// Opens the dialog of a template path (<see cref="Constant"/> names them). The callback hears whether it was created: false when it
    /// is missing, already on its way, or already open, which only raises it and hands it the new parameters. What comes over a place where
    /// the player taps again and again is unasked, and takes no tap before he can have seen it.
    /// </summary>
    public void CreateDialog(string? dialogRes, Dictionary<string, object>? parameters = null, Action<bool>? completeCallback = null, bool isUnasked = false)
    {
        if (string.IsNullOrEmpty(dialogRes))
        {
            Log.Error("无效的界面：" + dialogRes);
            completeCallback?.Invoke(false);
        }
        else if (IsCreating(dialogRes))
        {
            Log.Error("界面已在创建中，请勿重复创建:" + dialogRes);
            completeCallback?.Invoke(false);
        }
        else if (createdDialogs.TryGetValue(dialogRes, out var open))
        {
            Log.Error("界面已存在，请勿重复创建:" + dialogRes);
            open.Object.SetAsLastSibling();
            open.Show();
            open.SetParameter(parameters);
            completeCallback?.Invoke(false);
        }
        else
        {
            var request = new Request(dialogRes, parameters, completeCallback, isUnasked);
            mCreatingDialog.Add(request);
            StartRoutine(WaitAndCreate(request));
        }
    }

    /// <summary>
    /// Opens a card that shows one thing. The same card, left open under whatever came over it, makes way; who waited for that one to
    /// close ("callBack") now waits for the new one.
    /// </summary>
    public void ReplaceDialog(string dialogRes, Dictionary<string, object> parameters, Action<bool>? completeCallback = null)
    {
        if (createdDialogs.GetValueOrDefault(dialogRes)?.GetParameter<Action>("callBack") is { } waiting)
            parameters["callBack"] = waiting + (parameters.GetValueOrDefault("callBack") as Action);
        if (IsDialogExist(dialogRes)) DestroyDialog(dialogRes);
        CreateDialog(dialogRes, parameters, completeCallback);
    }

    IEnumerator WaitAndCreate(Request request)
    {
        for (var frames = 1; mCreatingDialog.Count > 0 && mCreatingDialog[0] != request; frames++)
        {
            if (frames % 11 == 0) Log.Warning("正在等待上一个界面创建完成...");
            yield return null;
        }
        if (!mCreatingDialog.Contains(request)) yield break;

        AddLoadingCricle(BusyDelay);
        SceneObject? template = null;
        var isLoaded = false;
        ResourceManager.LoadResourceAsync<SceneObject>(request.Path, found => (template, isLoaded) = (found, true));
        while (!isLoaded) yield return null;
        if (!TryCreate(request, template))
        {
            RemoveLoadingCricle();
            mCreatingDialog.Remove(request);
            request.Callback?.Invoke(false);
            yield break;
        }
        try
        {
            Log.Info("创建界面:" + request.Path);
            request.Callback?.Invoke(true);
            MessageManager.Instance.EmitMessage(CommonEventType.COMMON_DIALOG_CHANGED);
        }
        finally
        {
            RemoveLoadingCricle();
            mCreatingDialog.Remove(request);
        }
    }

    bool TryCreate(Request request, SceneObject? template)
    {
        if (!mCreatingDialog.Contains(request))
        {
            Log.Warning("界面已被删除，取消创建:" + request.Path);
            return false;
        }
        if (template == null)
        {
            Log.Error("界面预制体加载失败:" + request.Path);
            AddTipDialog(NotBuilt);
            return false;
        }
        var className = System.IO.Path.GetFileNameWithoutExtension(request.Path);
        if (template.GetComponent(className) is not BaseDialog)
        {
            Log.Error("界面控制脚本获取失败:" + request.Path);
            AddTipDialog(NotBuilt);
            return false;
        }
        var dialog = (BaseDialog)template.Instantiate(dialogNode).GetComponent(className)!;
        Pointers.HasCome(dialog.Object, request.IsUnasked);
        dialog.SetParameter(request.Parameters);
        createdDialogs[request.Path] = dialog;
        if (dialog.mHideLowerDialog) HideOthers(dialog);
        return true;
    }

    void HideOthers(BaseDialog dialog)
    {
        foreach (var lower in dialogNode.Children)
            if (lower.GetComponent<BaseDialog>() is { mHideEnable: true } other && other != dialog && !other.GetDestroy()) other.Hide(HideDelay);
    }

    /// <summary>Whatever lies below this open dialog makes way until it closes, as if it filled the screen.</summary>
    public void MakeWayFor(string dialogRes)
    {
        if (!createdDialogs.TryGetValue(dialogRes, out var dialog)) return;
        dialog.mHideLowerDialog = true;
        HideOthers(dialog);
    }

    // ---- closing

    /// <summary>Closes a dialog, after its closing animation if it has one.</summary>
    public bool DestroyDialog(BaseDialog? baseDialog)
    {
        // A second tap on a button that closes comes while the dialog is on its way out.
        if (!baseDialog.IsAlive() || baseDialog.GetDestroy()) return true;
        var path = createdDialogs.FirstOrDefault(open => open.Value == baseDialog).Key;
        if (path == null) Log.Warning("界面不存在");
        else createdDialogs.Remove(path);
        baseDialog.SetDestroy(true);
        Log.Info("销毁界面:" + path);

        var dialog = baseDialog.Object;
        var group = dialog.GetComponent<CanvasGroup>() ?? dialog.AddComponent<CanvasGroup>();
        group.Interactable = false;
        if (dialog.GetComponent<DialogActionComponent>() is { } action) action.DialogOut(Finish);
        else Finish();
        ShowUppermost();
        return true;

        void Finish()
        {
            dialog.Destroy();
            if (path != null) ResourceManager.ReleaseResource(path);
            MessageManager.Instance.EmitMessage(CommonEventType.COMMON_DIALOG_CHANGED);
        }
    }

    /// <summary>Closes the dialog of this path or calls its creation off; false when there is none.</summary>
    public bool DestroyDialog(string dialogRes)
    {
        if (createdDialogs.TryGetValue(dialogRes, out var open)) return DestroyDialog(open);
        if (mCreatingDialog.RemoveAll(request => request.Path == dialogRes) > 0)
        {
            Log.Info("销毁界面:" + dialogRes);
            return true;
        }
        Log.Error("界面不存在:" + dialogRes);
        return false;
    }

    public void DestroyAllDialog(string[]? exceptArr = null)
    {
        foreach (var (path, dialog) in createdDialogs.ToArray())
            if (exceptArr == null || !exceptArr.Contains(path)) DestroyDialog(dialog);
    }

    /// <summary>The same, unless that would cost the player a choice that he has paid for; then he is told so.</summary>
    public bool TryDestroyAllDialog()
    {
        var isFree = !IsPaidChoiceOpen();
        if (isFree) DestroyAllDialog();
        else AddTipDialog(ChoiceIsOpen);
        return isFree;
    }

    public void ShowAllDialog() => SetAllActive(true);
    public void HideAllDialog() => SetAllActive(false);

    void SetAllActive(bool isActive)
    {
        foreach (var dialog in createdDialogs.Values) dialog.Object.SetActive(isActive);
    }

    // From the top down to the first one that fills the screen.
    void ShowUppermost()
    {
        for (var i = dialogNode.Children.Count - 1; i >= 0; i--)
        {
            if (dialogNode.Children[i].GetComponent<BaseDialog>() is not { } dialog || dialog.GetDestroy()) continue;
            dialog.Show();
            dialog.SetStale(isNewDay: false);
            if (dialog.mHideLowerDialog) return;
        }
    }

    // ---- questions

    /// <summary>Whether any dialog is open or on its way.</summary>
    public bool IsDialogExist() => createdDialogs.Count > 0 || mCreatingDialog.Count > 0;
    public bool IsDialogExist(string dialogRes) => createdDialogs.ContainsKey(dialogRes) || IsCreating(dialogRes);

    /// <summary>Whether another open dialog lies over this one.</summary>
    public static bool IsCovered(BaseDialog dialog)
    {
        var all = dialog.Object.Parent?.Children ?? [];
        for (var i = dialog.Object.SiblingIndex + 1; i < all.Count; i++)
            if (all[i].GetComponent<BaseDialog>() is { } other && !other.GetDestroy()) return true;
        return false;
    }

    /// <summary>Whether an open dialog fills the screen.</summary>
    public bool IsExistFullSceenDialog()
    {
        foreach (var dialog in createdDialogs.Values)
            if (dialog.mHideLowerDialog) return true;
        return false;
    }

    /// <summary>The same, but only if it can be seen.</summary>
    public bool IsExitFullScreenDialog() => createdDialogs.Values.Any(dialog => dialog.mHideLowerDialog && dialog.Object.ActiveSelf);

    /// <summary>Whether closing all dialogs would cost the player a choice that he has paid for.</summary>
    public bool IsPaidChoiceOpen()
    {
        foreach (var dialog in createdDialogs.Values)
            if (dialog.HasPaidChoice) return true;
        return false;
    }

    /// <summary>Whether a game is played in an open dialog.</summary>
    public bool IsGameOpen()
    {
        foreach (var dialog in createdDialogs.Values)
            if (dialog.IsGame) return true;
        return false;
    }

    /// <summary>Whether an open dialog celebrates something.</summary>
    public bool IsCelebrating()
    {
        foreach (var dialog in createdDialogs.Values)
            if (dialog.IsCelebration) return true;
        return false;
    }

    /// <summary>Whether a banner at this place would lie over a celebration, or over the title of a dialog.</summary>
    public bool IsBannerHeld(UiRect place)
    {
        foreach (var dialog in createdDialogs.Values)
            if (dialog.IsCelebration || HasTitleAt(place, dialog.Object)) return true;
        return false;
    }

    // Closer than its own height, the banner lies over the title. An inactive ribbon counts too: such a dialog shows a sign of its own there.
    static bool HasTitleAt(UiRect place, SceneObject dialog) =>
        dialog.ActiveInHierarchy && dialog.FindDeep("Ribbon") is { Rect: { } title } && Math.Abs(title.WorldCenter.Y - place.WorldCenter.Y) < place.Height;

    bool IsCreating(string path) => mCreatingDialog.Exists(request => request.Path == path);

    // ---- tips, pop-up, busy sign

    /// <summary>A short text that rises and fades: the usual way to refuse something.</summary>
    public void AddTipDialog(string content) => TipComponent.GetInstance().AddTip(content);

    /// <summary>A short text in the middle of the screen; a new one replaces it.</summary>
    public void ShowTip(string content) => TipComponent.GetInstance().ShowTip(content);

    /// <summary>Asks the player. Without an action for "cancel" there is only the OK button.</summary>
    public void AddPopDialog(string content, Action? cbOK = null, Action? cbCancel = null, bool isUnasked = false) =>
        PopComponent.GetInstance().AddPopDialog(content, cbOK, cbCancel, isUnasked);

    /// <summary>Stops touches, and shows the busy sign once this takes longer than the delay.</summary>
    public void AddLoadingCricle(float delay = 0) => LoadingCricleComponent.GetInstance().AddLoadingCricle(delay);
    public void RemoveLoadingCricle() => LoadingCricleComponent.GetInstance().RemoveLoadingCricle();

    sealed class Request(string path, Dictionary<string, object>? parameters, Action<bool>? callback, bool isUnasked)
    {
        public readonly string Path = path;
        public readonly Dictionary<string, object>? Parameters = parameters;
        public readonly Action<bool>? Callback = callback;
        public readonly bool IsUnasked = isUnasked;
    }
}
