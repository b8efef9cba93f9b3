using System.Numerics;

namespace Client.BattleView;

/// <summary>One side of the battle: the health of the team, its heroes and its guardian beast.</summary>
public abstract class TeamPanel : Component
{
    private const float Distance = 118;

    /// <summary>Health that still shows.</summary>
    private const float Least = 0.01f;

    private readonly List<NPlayerItem> _items = [];

    [Authored] public Node itemObj { get; set; } = null!;
    [Authored] public Node parent_Grid { get; set; } = null!;
    [Authored] public NSliderTrack trackslider { get; set; } = null!;
    [Authored] public Label m_pBloodLabel { get; set; } = null!;
    [Authored] public NUIShenShouControl shenshouControl { get; set; } = null!;

    /// <summary>Empty places of the team are left out, not left free.</summary>
    protected virtual bool ClosesUp => false;

    /// <summary>Heroes in the order of the team, in place of those before; an empty place has no item.</summary>
    public void Fill(IReadOnlyList<NActor> team, NActorShenShou? beast)
    {
        foreach (var old in _items)
            old.Node.Destroy();
        _items.Clear();
        int places = ClosesUp ? team.Count(static actor => actor.Type == EActorType.EAT_Hero) : team.Count;
        for (int i = 0; i < team.Count; i++)
        {
            if (team[i] is not NActorHero { Type: EActorType.EAT_Hero } hero)
                continue;

            var item = itemObj.Clone(parent_Grid).Get<NPlayerItem>()!;
            item.Node.LocalPosition = new Vector3(((ClosesUp ? _items.Count : i) - (places - 1) / 2f) * Distance, 0, 0);
            item.Node.SetActive(true);
            item.CurrentItemIndex = i;
            item.touch.Get<NEventHeroClick>()?.Index = i;
            item.SetPlayerIcon(NConstValue.HeroIcon + hero.ActorInfo.UIIcon, hero.Star);
            item.SetQuality_Rect(hero.Quality);
            item.ChangeSkillCd = NGlobal.MBattleField.BattleFieldState.GetCDRatio(hero).AsFloat();
            item.SetCurrentState(false);
            _items.Add(item);
        }

        shenshouControl.FillShenShou(beast);
    }

    public void BeginTurn(int index)
    {
        foreach (var item in _items)
            item.SetCurrentState(item.CurrentItemIndex == index);
    }

    public void ResetTurn() => BeginTurn(-1);

    public void SetHeroAttack(int index, float anger) => Item(index)?.ChangeSkillCd = anger;

    public void SetBlood(float current, float sum)
    {
        if ((int)current > (int)sum)
            current = sum;
        trackslider.CurBloodValue = current >= Least && sum > 0 ? current / sum : 0;
        m_pBloodLabel.Text = $"{(int)current} / {(int)sum}";
    }

    /// <summary>Tells which player of a room a hero belongs to.</summary>
    public void SetOwner(int index, string name, int seat)
    {
        Item(index)?.SetLineForName(name);
        Item(index)?.SetLineNameColor(seat);
    }

    /// <summary>Another player has armed or disarmed a hero's skill.</summary>
    public void SyncUseSkill(int index) => Item(index)?.SyncSkill();

    protected NPlayerItem? Item(int index) => _items.Find(item => item.CurrentItemIndex == index);
}
