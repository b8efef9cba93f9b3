/*
 * Shows the cloister's levels and resting heroes, and is where a level is chosen. Opening draws at
 * once from the data at hand, then asks for fresh data and draws again through Show. Fight and the
 * arches both lead to OpenLevel, which stores the selection that NRequest and UILuaCloisterInfo
 * read later. Calls and purchases go to CloisterCalls with Draw as their callback.
 */
namespace Client.Features;

/// <summary>The cloister: its levels, and below them the heroes who rest.</summary>
public sealed class UILuaCloister : NViewBase
{
    [Authored] public Node nobody { get; set; } = null!;
    [Authored] public Label recalls { get; set; } = null!;

    /// <summary>Buys further calls when none is left.</summary>
    [Authored] public Node buyRecalls { get; set; } = null!;
    [Authored] public Button battle { get; set; } = null!;
    [Authored] public Label battleWord { get; set; } = null!;

    private static NManagerGame Game => NGlobal.MGame;
    private static NDataCloisterPackage Cloister => Game.CloisterPackage;
    private static NContainerLobby? Lobby => NContainerLobby.Instance;

    /// <summary>After a battle: a level that was won has left something.</summary>
    public static void Arrive(LevelEndData? end)
    {
        Views.Replace("UILuaCloister");
        int rank = Game.SelectCloisterRank;
        // The drop is found by level and number of resets: level 4 with a ResetTime of 1 needs the
        // entry with Chapter 4 and Level 1. After a defeat there is no player info, so no reward
        // opens.
        if (end?.playerinfo is { } player && NGlobal.SysCloisterDrop.GetDropItem(rank, Cloister.GetItemByRank(rank)?.ResetTime ?? 0) is { } drops)
            Lobby?.OpenRewardInfo(drops.AwardList, ERewardTip.CloisterResult, () => NRequest.Take(player));
    }

    /// <summary>Opens the window of a level.</summary>
    public static void OpenLevel(int rank)
    {
        // The state is also null when the package has no such level, so an unknown rank is turned
        // away like a locked one.
        if (Cloister.GetItemByRank(rank)?.State is null or RuneItemState.RuneItemState_Lock)
        {
            // Names the level before, whose passing opens this one: for level 5 the tip says 4.
            Views.Tip("cloister_locked", rank - 1);
            return;
        }

        (Game.SelectLevelType, Game.SelectLevelID, Game.SelectCloisterRank) = (LevelType.ELTypeCloister, NConstValue.CloisterID, rank);
        // The selection above must be in place by now, because the window reads SelectCloisterRank
        // while it opens.
        Views.Over("UILuaCloisterInfo");
    }

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Push("_cloisterTable", CloisterTable.Current);
        Draw();
        // Since it was last seen, those who rested may be back, and a new week may have begun.
        Cloister.m_pDataComplete = Show;
        Cloister.RequestData();
    }

    public override void RefreshPanel()
    {
        base.RefreshPanel();
        Show();
    }

    public void Fight()
    {
        if (CloisterTable.Current is { } rank)
            OpenLevel(rank);
        else
            Views.Tip("cloister_done");
    }

    public void BuyRecalls() => CloisterCalls.Buy(Draw);

    public void CallBack(int card) => CloisterCalls.CallBack(card, Draw);

    /// <summary>
    /// Pushes the present level to the table of storeys as well. Draw alone, as used after a call
    /// or a purchase, leaves that table as it is.
    /// </summary>
    private void Show()
    {
        Push("_cloisterTable", CloisterTable.Current);
        Draw();
    }

    private void Draw()
    {
        // Levels count from 1, so 0 can stand for no waiting level. That is so when all are
        // passed, and also while the package holds no levels.
        int current = CloisterTable.Current ?? 0;
        battle.ShowReady(current > 0);
        battleWord.Text = NManagerLanguage.TextByKeyAndValue(current > 0 ? "cloister_to_level" : "cloister_passed", current);
        recalls.Text = CloisterCalls.Left.AsText();
        buyRecalls.SetActive(CloisterCalls.Left < 1);
        nobody.SetActive(Cloister.GetFreezeIdList().Count == 0);
        Push("_cloisterResting");
    }
}
