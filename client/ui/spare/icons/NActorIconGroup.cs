using System.Collections;

namespace Client.Ui;

/// <summary>A team in a row, with what the last battles have left of its heroes.</summary>
public sealed class NActorIconGroup : Component
{
    [Authored] public NActorIconSelect[] enemyActors { get; set; } = [];
    [Authored] public Bar hpSlider { get; set; } = null!;
    [Authored] public Label sliderProgress { get; set; } = null!;

    /// <summary>Which mode of <see cref="KeptHealth"/>; -1 for none.</summary>
    [Authored] public int modelindex { get; set; } = -1;

    [Authored] public bool showPower { get; set; } = true;

    /// <summary>For scripts, whose lists hold anything.</summary>
    public void SetActorIcon(IEnumerable infos) => SetActorIcon(infos.OfType<OwnedCardInfo>().ToList());

    public void SetActorIcon(List<OwnedCardInfo> infos)
    {
        foreach (var icon in enemyActors)
            icon.Node.SetActive(false);

        float health = 0;
        foreach (var (icon, card) in enemyActors.Zip(infos))
        {
            var left = modelindex < 0 ? null : card.OwnedCardInfoHpMp.ElementAtOrDefault(modelindex);
            health = left?.Hp ?? 1;
            icon.Node.SetActive(true);
            icon.SetActorInfo(card);
            icon.SetDead(health == 0);
            icon.ShowCharge(showPower ? left?.Mp ?? 0 : null);
        }

        hpSlider.Value = health;
        sliderProgress.Text = ((int)(health * 100)).AsText();
    }
}
