using System.Collections;

namespace Client.Features;

/// <summary>What a treasure's new level gives, and to whom. It goes by itself, and sooner when the player goes on with the treasures.</summary>
public sealed class UILuaTreasurePropertyUp : NViewBase
{
    public const string Name = "UILuaTreasurePropertyUp";

    private const float Seconds = 1.5f;

    [Authored] public NActorIcon[] heroes { get; set; } = [];

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Push("_gainLines", string.Join('\n', data?.Value<List<string>>("propertyUp") ?? []));
        Push("_gainTitle", data?.Value<string>("describe"));
        int[] strengthened = [.. (data?.Value("heroIds") as IList ?? Array.Empty<int>()).OfType<int>().Take(heroes.Length)];
        for (int i = 0; i < heroes.Length; i++)
        {
            heroes[i].Node.SetActive(i < strengthened.Length);
            if (i < strengthened.Length)
                heroes[i].SetHeroListActorInfo(strengthened[i]);
        }

        StartRoutine(CloseSoon());
    }

    /// <summary>Its seconds begin anew: they have ended while another panel was in its place.</summary>
    public override void RefreshPanel()
    {
        base.RefreshPanel();
        StopRoutines();
        StartRoutine(CloseSoon());
    }

    private static IEnumerator CloseSoon()
    {
        yield return Seconds;
        // What the player has opened above it comes first.
        while (NContainerLobby.Instance?.IsTopView(Name) == false)
            yield return null;
        NContainerLobby.Instance?.BackView();
    }
}
