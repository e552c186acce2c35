namespace Dragonship.Framework;

// What a settings file may say to builds and build tools for phones. This program takes such a file as it is and reads none of it.
public sealed partial class GameSettings
{
    public bool SIMULATION_NOTCH, REMOTE_GAME_DATA_OFF, ASSET_DATA_BASE_DISABLE;
    public SaveDataKey TestSaveDataKey;
    public int TestTimeOff;
    public float RES_LOAD_DELAY;

    public bool CustomAdId = true;
    public string AdId_IOS = "", QQNumIOS = "", QQKeyIOS = "";

    public string mTextureFormat = "ASTC_6x6";
    public List<FolderFormat> mFolderFormatList = [];
    public List<string> mAutoCreateSpriteAltasFolderList = ["Dialog", "Scene", "CommonImage"];
    public List<string> mWholeAddFolderList = ["Common", "Sound"], mSubAddFolderList = ["Dialog", "SpriteAtlas", "Scene"];
    public List<string> mMoveToResourcesFolderList = ["Common", "Sound", "Dialog", "Scene", "SpriteAtlas"];
}
