namespace Client.Ui;

/// <summary>Fits the interface's whole width into narrow screens; they show more above and below.</summary>
public sealed class NUICameraAdjustor : Component
{
    private (float Width, float Height) _device;

    [Authored] public float standard_width { get; set; } = Screen.StandardWidth;
    [Authored] public float standard_height { get; set; } = Screen.StandardHeight;

    public void SetCameraSize()
    {
        _device = (Screen.Width, Screen.Height);
        float standard = standard_width / standard_height;
        float device = _device.Width / _device.Height;
        Get<Camera>()?.OrthoSize = device < standard ? standard / device : 1;
    }

    protected override void Awake() => SetCameraSize();

    /// <summary>A window changes its shape at any time.</summary>
    protected override void LateUpdate()
    {
        if (_device != (Screen.Width, Screen.Height))
            SetCameraSize();
    }
}
