namespace Tomoshibi;

/// <summary>The part of a <see cref="SwitchUI"/> that is pressed. It tints all of its images.</summary>
public class SwitchUIButton : ButtonMultiImage
{
    public void OnClicked() => Node.GetInParents<SwitchUI>()?.Node.Call(nameof(SwitchUI.OnSwitchPressed), this);

    // The base would take the node's own graphic as target; here only the template says what is tinted.
    protected override void OnCreated() => Clicked.Add(OnClicked);
}
