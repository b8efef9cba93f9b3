namespace Client.Ui;

/// <summary>A pan that others can end, and that ends when the program is put aside.</summary>
public sealed class NPanGesture : PanGesture
{
    public void CancelGesture() => Finish();

    protected override void OnApplicationPause(bool paused)
    {
        if (paused)
            CancelGesture();
    }
}
