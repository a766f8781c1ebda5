namespace Tomoshibi;

// The home page, its banners and the chat.
public sealed partial class MenuGameData
{
    const string BeginnersGuideKey = "KEY_DISPLAY_BEGINNERSGUIDEICON";

    bool _isNeedBannerUpdate;
    ChatData? _chatListData;

    /// <summary>The banners must be fetched again.</summary>
    public bool IsNeedBannerUpdate
    {
        get => _isNeedBannerUpdate;
        set
        {
            _isNeedBannerUpdate = value;
            if (value) Log.Info("強制バナー更新Flgが立ちました");
        }
    }

    public Banner SelectedBanner { get; set; } = new();
    public List<BannerItem> BannerItemList { get; set; } = [];
    public bool IsExistPresents { get; set; }

    /// <summary>The chat as it is shown: the server sends the newest message first, the window shows it last.</summary>
    public ChatData? ChatListData
    {
        get => _chatListData;
        set
        {
            if (value?.logs is { } logs) value.logs = [.. logs.Reverse()];
            _chatListData = value;
        }
    }

    public bool IsDisplayBeginnersGuideIcon
    {
        get => PPlayerPrefs.GetInt(BeginnersGuideKey, 1) != 0;
        set
        {
            PPlayerPrefs.SetInt(BeginnersGuideKey, value ? 1 : 0);
            PPlayerPrefs.Save();
        }
    }
}
