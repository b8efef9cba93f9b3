/*
 * Shows the player's values and takes a new name in a box laid over the panel. A new name passes
 * the checks in EnterChangeName, then the container's OnChangePlayerName, and then goes to the
 * server through Rename. Only an accepted name closes the box and updates what is shown.
 */
namespace Client.Scene;

/// <summary>Who the player is, with the ways to another name, another face and the settings.</summary>
public sealed class UIPlayerInfoPanel : NViewBase
{
    /// <summary>A panel that is opened with this asks for a new name at once.</summary>
    public const string AskForName = "AskForName";

    /// <summary>
    /// These four are keys of texts for Views.Tip.
    /// </summary>
    private const int NotYetThere = 98;
    private const int SameName = 559;
    private const int NameMissing = 576;
    private const int Renamed = 560;

    [Authored] public Node changeNamePanel { get; set; } = null!;
    [Authored] public ScaleTween tweenscale { get; set; } = null!;
    [Authored] public Input inputName { get; set; } = null!;

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        PlayerValues.Push(TreeRoot);
        Push("_cardMaxLv", NGlobal.MGame.CardInfoPackage.CardMaxLevel());
        Push("_userId", NGlobal.MGame.UserID);
        // Without an intent the left side is null, which isn't true, so the box stays closed.
        if (data?.HaveKey(AskForName) == true)
            ChangePlayerName();
    }

    /// <summary>The face or its frame has changed.</summary>
    public override void RefreshPanel()
    {
        base.RefreshPanel();
        PlayerValues.Push(TreeRoot);
    }

    /// <summary>Who asks for another name goes back to this panel first.</summary>
    public override void KeyBack()
    {
        if (changeNamePanel.ActiveSelf)
            CloseChangeNamePanel();
        else
            base.KeyBack();
    }

    public void ChangeIcon() => Views.Over("UILuaChangeIcon");

    public void ChangeKuang() => Views.Over("UIChangeIconBg");

    public void ChangePlayerName()
    {
        changeNamePanel.SetActive(true);
        tweenscale.PlayForward();
        tweenscale.ResetToBeginning();
        inputName.Offer();
    }

    public void CloseChangeNamePanel() => changeNamePanel.SetActive(false);

    /// <summary>
    /// Catches an unchanged or empty name before the container is involved. The comparison is
    /// exact: for a player called Ann, "Ann" is turned down and "Anna" goes on. Rename is handed
    /// over as a callback, so it is the container that runs it.
    /// </summary>
    public void EnterChangeName()
    {
        string name = inputName.Value;
        if (name == NGlobal.MGame.NickName)
            Views.Tip(SameName);
        else if (name.Length == 0)
            Views.Tip(NameMissing);
        else
            NContainerLobby.Instance?.OnChangePlayerName(() => Rename(name));
    }

    public void OpenSetting() => Views.Over("UIPlayerSetting");

    public void OpenTest() => Views.Tip(NotYetThere);

    private void Rename(string name)
    {
        NRequest.UpdateNickName(name, accepted =>
        {
            // After a refusal the box stays open with its text, so the player can try another
            // name.
            if (!accepted)
                return;

            Views.Tip(Renamed);
            CloseChangeNamePanel();
            // Read from the game's state and not from the argument, so the panel shows the name
            // that the game now holds.
            Push("_playerName", NGlobal.MGame.NickName);
            NGlobal.MBehavior.PlayInfo();
        });
    }
}
