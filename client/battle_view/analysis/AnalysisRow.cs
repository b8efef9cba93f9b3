using System.Numerics;

namespace Client.BattleView;

/// <summary>One unit in the analysis of a battle. Its bar fills, and its number counts up and swells on the way.</summary>
public sealed class AnalysisRow : Component
{
    private const float Swelling = 0.5f;

    private AnalysisData? _data;

    [Authored] public NActorIcon actor { get; set; } = null!;
    [Authored] public NShenShouIcon beast { get; set; } = null!;
    [Authored] public Bar slider { get; set; } = null!;
    [Authored] public Sprite fill { get; set; } = null!;
    [Authored] public Label value { get; set; } = null!;

    /// <summary>Its name, where there is room.</summary>
    [Authored] public Label who { get; set; } = null!;

    /// <summary>Shows nobody if there is no data.</summary>
    public void Show(AnalysisData? data, string colour)
    {
        _data = data;
        Node.SetActive(data != null);
        if (data is null)
            return;

        fill.SpriteName = colour;
        actor.Node.SetActive(!data.IsBeast);
        beast.Node.SetActive(data.IsBeast);
        var of = data.Of;
        who.Text = (data.IsBeast ? NManagerGame.QualityNameText(1, of.ActorID) : NGlobal.HeroInfoList[of.ActorID]?.Name) ?? "";
        // Several players may bring the same hero.
        if (!data.IsBeast && NGlobal.MBattleField.BattleFieldState is NMPVEState room)
            who.Text += $" ({room.OwnerOf(of.InstanceID)})";
        if (data.IsBeast)
            beast.SetShenShouInfo(new OwnedShenShouInfo { ShenshouId = of.ActorID, Quality = of.Quality, Star = of.Star, Level = of.Level });
        else
            actor.SetActorInfo(NGlobal.HeroInfoList[of.ActorID]?.UIIcon ?? "", of.Quality, of.Star, of.Level, 0);
        Advance(0, 0);
    }

    /// <param name="filled">The share of the bar's way.</param>
    /// <param name="counted">The share of the number's way.</param>
    public void Advance(float filled, float counted)
    {
        if (_data is null)
            return;

        slider.Value = _data.Ratio * filled;
        bool counts = _data.Num > AnalysisData.Nothing;
        float number = counts ? _data.Num * counted : _data.Num;
        value.Text = $"{(int)(_data.IsBeast ? number : MathF.Round(number))}";
        value.Node.LocalScale = new Vector3(counts ? 1 + Swelling * MathF.Sin(counted * MathF.PI) : 1);
    }
}
