using System.Globalization;

namespace Tomoshibi;

/// <summary>Knows which features of the menu the server has opened, and which of them the player has seen opening.</summary>
public sealed class FeatureUnlockManager : Component
{
    const string KEY_UNLOCKSTATUS = "KEY_UNLOCKSTATUS_";

    static FeatureUnlockManager? s_instance;

    int[] _UnlockIds = [];

    /// <summary>Null outside the home scene.</summary>
    public static FeatureUnlockManager? Instance => s_instance.OrNull();

    /// <summary>The server has not answered yet.</summary>
    public bool waitSyncFinish { get; private set; } = true;

    public static MstUnlock.Param? GetMstUnlockParam(ViewType viewType) => MstUnlock.instance.list.Find(unlock => unlock.viewType == viewType);

    /// <summary>What cannot be decided counts as locked.</summary>
    public bool IsLocked(ViewType viewType) => GetUnlockStatus(viewType) is UnlockStatus.None or UnlockStatus.Locked;

    public UnlockStatus GetUnlockStatus(ViewType viewType) =>
        GetMstUnlockParam(viewType) is { } unlock ? GetUnlockStatus(unlock.id) : UnlockStatus.None;

    public UnlockStatus GetUnlockStatus(int mstId)
    {
        if (mstId < 1 || waitSyncFinish) return UnlockStatus.None;
        if (!_UnlockIds.Contains(mstId)) return UnlockStatus.Locked;
        if (!Util.IsExistPlayerPrefsObject<UnlockStatus>(KeyOf(mstId))) return UnlockStatus.Releasable;

        return Util.GetPlayerPrefsObject<UnlockStatus>(KeyOf(mstId)) == UnlockStatus.Unlocked ? UnlockStatus.Unlocked : UnlockStatus.None;
    }

    /// <summary>The player has seen the feature opening.</summary>
    public void SetUnlockStatus(int mstId) => Util.SetPlayerPrefsObject(KeyOf(mstId), UnlockStatus.Unlocked);

    public void UpdateUnlockMstIdData() => MenuNetworkManager.Post_UnlockInfo(
        response =>
        {
            if (response.mst_unlock_ids is { Length: > 0 } ids) _UnlockIds = ids;
            waitSyncFinish = false;
        },
        static _ => ErrorBackToTitleManager.Instance.LeaveOnceRead());

    protected override void OnCreated() => s_instance = this;

    protected override void OnStarted() => UpdateUnlockMstIdData();

    protected override void OnDestroyed()
    {
        if (s_instance == this) s_instance = null;
    }

    static string KeyOf(int mstId) => KEY_UNLOCKSTATUS + mstId.ToString(CultureInfo.InvariantCulture);
}
