namespace Client.Ui;

/// <summary>Shows a number in pictures of digits.</summary>
public sealed class NPictureNumberNoTree : Component
{
    [Authored] public List<Sprite> m_numObjs { get; set; } = [];

    /// <param name="str">What the names of the digits' sprites begin with.</param>
    public void SetPictureNum(int num, string? str = null) => DigitSprites.Show(m_numObjs, num, str ?? "c3sz0");
}
