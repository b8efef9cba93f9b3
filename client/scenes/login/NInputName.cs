namespace Client.Scene;

/// <summary>Asks the server for the name and goes on into the game.</summary>
public sealed class NInputName : Component
{
    private const int NameMissing = 440;

    [Authored] public NTreeRoot m_treeRoot { get; set; } = null!;

    /// <summary>Proposes another name when the server refuses one that the game has proposed.</summary>
    [Authored] public NRandomName dice { get; set; } = null!;

    public void SendName()
    {
        string name = m_treeRoot.Value<string>(NEventInputName.LoginName) ?? "";
        if (name.Length == 0)
        {
            Views.Tip(NameMissing);
            return;
        }

        if (!NManagerLanguage.isLawfulNickName(name))
        {
            Views.Tip("unlawfulNickName");
            return;
        }

        NRequest.UpdateNickName(name, accepted =>
        {
            if (accepted)
                NGlobal.MScene.HandleLogin();
            else if (NGlobal.MLanguage.IsRandomName(name))
                dice.Random();
        });
    }
}
