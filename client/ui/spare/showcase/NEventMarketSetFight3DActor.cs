using System.Numerics;

namespace Client.Ui;

/// <summary>
/// Lets up to three heroes fight a monster for show, until its bag says that it is over; then they cheer and the panel
/// is told "_OpenExploreDragon".
/// </summary>
public sealed partial class NEventMarketSetFight3DActor : NTreeLeafData
{
    private const int Heroes = 3;
    private const int MonsterPoint = 3;
    private const string FightMusic = "townbattle";
    private const string UsualMusic = "MainTheme";

    /// <summary>Stands for a hero's class where there is no hero.</summary>
    private const int NoHero = 100;

    private static readonly Vector3 MonsterScale = new(0.8f);
    private static readonly Vector3 Monsterward = default;
    private static readonly Vector3 Heroward = new(0, -180, 0);

    private NAnimationController?[] HeroController = new NAnimationController?[Heroes];
    private int[] HeroType = new int[Heroes];
    private NAnimationController? MonsterController;
    private bool created;
    private int createNum = -1;
    private bool playsound;

    /// <summary>The heroes and the monster as the bag had them, for whoever hears of the end.</summary>
    private object? _ids;

    /// <summary>Three for the heroes, one for the monster.</summary>
    [Authored] public Node[] render3DPoint { get; set; } = [];

    [Authored] public Node m_startPanel { get; set; } = null!;

    /// <summary>Hidden when the fight is over.</summary>
    [Authored] public Node AchorTop { get; set; } = null!;

    private ModelStands Stands => field ??= new(render3DPoint, explore: true);

    protected override void TreeData(string? eventKey, NIntent? data)
    {
        if (data is null)
            return;

        PutBackEffects();
        m_startPanel.SetActive(data.Value<bool>("_start_stage"));
        if (!data.Value<bool>("_isShow"))
        {
            Hide();
            return;
        }

        playsound |= NManagerSoundEffect.Instance?.PlayMusic(FightMusic) ?? false;
        bool finished = data.Value<bool>("_finish");
        bool hasHeroes = data.HaveKey(ActorIds.Key);
        if (hasHeroes && !(finished && created))
        {
            _ids = data.Value(ActorIds.Key);
            CreateModels(ActorIds.Read(data, render3DPoint.Length));
        }

        if (finished && (created || hasHeroes))
            Finish();
        else if (!finished && hasHeroes)
            Begin();
    }

    private void Hide()
    {
        if (playsound)
            NManagerSoundEffect.Instance?.PlayMusic(UsualMusic);
        playsound = false;
        StopFight();
        Stands.RemoveAll();
        HeroController = new NAnimationController?[Heroes];
        createNum = -1;
        created = false;
    }

    private void CreateModels(int[] ids)
    {
        HeroController = new NAnimationController?[Heroes];
        HeroType = new int[Heroes];
        createNum = ids.Count(static id => id != 0);
        for (int i = 0; i < ids.Length; i++)
        {
            if (ids[i] != 0)
                Place(i, ids[i]);
            else if (i < Heroes)
                HeroType[i] = NoHero;
        }
    }

    private async void Place(int point, int actorId)
    {
        var heroes = HeroController;
        if (point < Heroes)
            HeroType[point] = NManagerGame.GetActorCareer(actorId);

        var model = await Stands.Place(point, actorId, point == MonsterPoint ? Heroward : Monsterward, arrived: controller =>
        {
            if (point != MonsterPoint)
            {
                heroes[point] = controller;
                return;
            }

            MonsterController = controller;
            controller.Node.LocalScale = MonsterScale;
        });

        // A newer fight counts its own figures.
        if (heroes != HeroController)
            return;

        createNum = Math.Max(0, createNum - 1);
        if (model is null && point < Heroes)
            HeroType[point] = NoHero;
    }
}
