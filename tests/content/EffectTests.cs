/*
 * Builds the effects and marks, checks that those named in the tables are among them, and plays
 * each one on a loop that is stepped by hand. After about a second and a half only the effects of
 * Lasting may still be running; then all are stopped and must be gone soon.
 */
using Client.Config;
using Client.Presentation;
using Client.Ui;
using Engine;
using Xunit;

namespace Content.Tests;

public sealed class EffectTests : IDisposable
{
    /// <summary>
    /// First parts of effect names, up to the "_", whose effects run until they are stopped. The
    /// test compares both ways, so a lasting effect that is missing here fails just like a listed
    /// one that ends by itself.
    /// </summary>
    private static readonly string[] Lasting =
    [
        "aura", "blaze", "bolt", "crown", "fog", "frost", "gleam", "glint", "glory", "heat", "litter", "puddle", "rail", "roots", "shield", "squall", "trail",
        "zone",
    ];

    private readonly string _folder = Directory.CreateTempSubdirectory("effects").FullName;

    public void Dispose() => Directory.Delete(_folder, true);

    [Fact]
    public void Every_effect_is_without_faults_and_ends_by_itself_or_soon_after_it_is_stopped()
    {
        var art = new Art(Path.Combine(ContentTests.Root(), "content", "art"));
        Assert.Empty(Builder.Run(_folder, [.. EffectMaker.Jobs(art), .. MarkMaker.Jobs(art)]).Faults);
        // From here on the client reads the files that were just built, so this must come before
        // the templates are checked and the effects are baked.
        Files.Source = new FolderFiles(_folder);
        InterfaceWords.Register();
        var loop = new Loop();
        string[] names = [.. Directory.GetFiles(Path.Combine(_folder, "Effect")).Select(file => Path.GetFileNameWithoutExtension(file)!).Order()];
        Assert.Empty(Wanted().Except(names));
        Assert.Empty(Templates.Check(names.Select(NManagerEffect.EffectPath)));

        var manager = new Node("effects").Add<NManagerEffect>();
        manager.BakeEffect(names);
        var played = names.ToDictionary(name => name, name => manager.PlayEffect(manager.Node, name, ESizeType.EST_1, default)!);
        Run(0.1);
        Assert.All(played.Values, effect => Assert.True(effect.IsLive()));
        var large = names.Select(name => manager.PlayEffect(manager.Node, name, ESizeType.EST_4, default)).OfType<NEffectAssemble>();
        // An effect with a child of its own for the fourth size mustn't show the first child along
        // with it. Where both sizes share one child, there is nothing to tell apart.
        Assert.DoesNotContain(large, effect => effect.m_pChild4 != null && effect.m_pChild4 != effect.m_pChild1 && effect.m_pChild1!.ActiveSelf);
        Run(1.5);
        // Both sides follow the sorted order of names, so the two sequences can be compared
        // directly.
        Assert.Equal(names.Where(name => Lasting.Contains(name.Split('_')[0])), played.Where(pair => pair.Value.Node.ActiveSelf).Select(pair => pair.Key));
        foreach (var effect in played.Values)
            effect.Stop(false);
        Run(1.2);
        Assert.DoesNotContain(played.Values, effect => effect.Node.ActiveSelf);

        void Run(double seconds)
        {
            // Time passes in steps of 0.05, as effects move on only when the loop does.
            for (double t = 0; t < seconds; t += 0.05)
                loop.Step(0.05);
        }
    }

    /// <summary>The effects that the tables name.</summary>
    private static IEnumerable<string> Wanted() =>
    [
        .. new[] { "NHeroInfos", "NMonsterInfos", "NSummonInfos", "NPropInfos", "NShenShouInfos", "NASkillInfos", "NPSkillInfos", "NBoltInfos", "NBuffInfos", "NRingInfos" }
            .SelectMany(table => ContentTests.Column(table, "Effect")).Concat(ContentTests.Column("NHeroInfos", "EffectFeature")).SelectMany(NDataElement.String2Array),
        .. ContentTests.Column("NFSkillInfos", "Effect"),
        .. ContentTests.Column("NParameterInfos", "AppearEffect"),
        .. ContentTests.Column("NParameterInfos", "DisappearEffect"),
    ];
}
