using System.Collections;

namespace Client.Features;

/// <summary>What a treasure's new level gives, and to whom. It goes by itself; a touch ends it sooner.</summary>
public sealed class UILuaTreasurePropertyUp : NViewBase
{
    private const float Seconds = 1.5f;

    [Authored] public NActorIcon[] heroes { get; set; } = [];

    public override void OpenPanel(NIntent? data)
    {
        base.OpenPanel(data);
        Push("_gainLines", string.Join('\n', data?.Value<List<string>>("propertyUp") ?? []));
        Push("_gainTitle", data?.Value<string>("describe"));
        int[] strengthened = [.. (data?.Value<ArrayList>("heroIds") ?? []).OfType<int>().Take(heroes.Length)];
        for (int i = 0; i < heroes.Length; i++)
        {
            heroes[i].Node.SetActive(i < strengthened.Length);
            if (i < strengthened.Length)
                heroes[i].SetHeroListActorInfo(strengthened[i]);
        }

        StartRoutine(CloseSoon());
    }

    public void Close()
    {
        StopRoutines();
        NViewContainerBase.Instance?.BackView();
    }

    private IEnumerator CloseSoon()
    {
        yield return Seconds;
        Close();
    }
}
