namespace Client.Features;

/// <summary>Shows a team that the player has saved for the arena: its heroes, its guardian beast and how strong they are.</summary>
public abstract class ArenaTeamLeaf : NTreeLeaf
{
    /// <summary>The places move together to make room for a beast.</summary>
    private const float NarrowCell = 80;
    private const float WideCell = 100;
    private const float NarrowScale = 0.8f;

    /// <summary>One for each place, in the team's order.</summary>
    [Authored] public NActorIcon[] m_actionInfos { get; set; } = [];
    [Authored] public NShenShouIcon m_shenshouInfo { get; set; } = null!;
    [Authored] public Label m_powerNum { get; set; } = null!;
    [Authored(Optional = true)] public Label? m_teamAllBlood { get; set; }
    [Authored] public Layout grid { get; set; } = null!;

    protected abstract PlayerTeamIndex Slot { get; }
    protected abstract EActorSide Side { get; }

    /// <summary>Where the first hero stands; null leaves that to the template.</summary>
    protected virtual Double3? FirstPlace(bool withBeast) => null;

    private static NManagerGame Game => NGlobal.MGame;

    public void ClickReformHero() => NRequest.RequestPlayerTeam((int)Slot, isRoomer: false);

    /// <summary>False without a saved team.</summary>
    protected bool ShowTeam()
    {
        var team = Game.GetPlayerTeam(Slot);
        var beast = Game.ShenShouPackage.GetOwnedShenShouInfoById(team?.ShenShouId ?? 0);
        ShowBeast(beast);

        string[] ids = team?.PlayerCardIds.Split(';') ?? [];
        FP power = 0, health = 0;
        float beastPower = Game.ShenShouPackage.GetShenShouFightAddition(beast);
        for (int i = 0; i < m_actionInfos.Length; i++)
        {
            var hero = int.TryParse(ids.ElementAtOrDefault(i), out int id) ? Game.CardInfoPackage.GetOwnedCardInfoById(id) : null;
            m_actionInfos[i].Node.SetActive(hero != null);
            if (hero is null)
                continue;

            m_actionInfos[i].SetActorInfo(hero);
            power += FP.FromFloat(hero.FightNum + beastPower);
            health += NActorHero.FakeHeroHP(hero, beast, 1, 1, Side);
        }

        if (team is null)
            return false;

        m_powerNum.Text = Up(power);
        m_teamAllBlood?.Text = Up(health);
        return true;
    }

    private static string Up(FP sum) => ((int)Math.Ceiling(sum.AsFloat())).AsText();

    private void ShowBeast(OwnedShenShouInfo? beast)
    {
        m_shenshouInfo.Node.Parent?.SetActive(beast != null);
        if (beast != null)
            m_shenshouInfo.SetShenShouInfo(beast);

        grid.CellWidth = beast is null ? WideCell : NarrowCell;
        grid.Node.LocalPosition = FirstPlace(beast != null) ?? grid.Node.LocalPosition;
        foreach (var hero in m_actionInfos)
            hero.Node.Parent?.LocalScale = new(beast is null ? 1 : NarrowScale);
        grid.RepositionNow();
    }
}
