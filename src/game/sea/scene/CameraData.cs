namespace Dragonship.Sea;

/// <summary>A cut of the picture, and by how much it may change. The sea's own eye goes by a place and a size instead.</summary>
public sealed class CameraData
{
    public float mPosX, mPosY, mWidth = 750, mHeight = 550, mChangeWidth = 375, mChangeHeight = 275;
}
