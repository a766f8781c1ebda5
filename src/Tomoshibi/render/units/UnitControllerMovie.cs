namespace Tomoshibi;

/// <summary>An actor in a film of the story. It fades away when the camera comes too close.</summary>
public sealed partial class UnitControllerMovie : UnitControllerBase
{
    public GameEntryUnit? entryUnit { get; set; }

    public UIIconData? talkIcon { get; set; }

    public MstUnit.Param? mstUnit { get; set; }

    public override void VisibleOverride(float v)
    {
    }

    public void UseLightProbe(bool f, float level, float gain) => throw new NotImplementedException();
}
