namespace Client.Game;

/// <summary>The player's settings, kept on this device as the bits of one number.</summary>
public sealed partial class NManagerGame
{
    /// <summary>Sounds, music, guide line and aim control are on, and most notifications.</summary>
    private const int FirstSettings = 0xFFEEB;

    private int? m_setValue;

    /// <summary>The first hero of blue quality was celebrated already.</summary>
    public bool FirstBlueHero
    {
        get => Preferences.GetInt(FirstBlueHeroKey) == 1;
        set => Preferences.Set(FirstBlueHeroKey, value ? 1 : 0);
    }

    private string FirstBlueHeroKey => "FirstBlueHero" + UserID.AsText();

    public int AllSetValue() => m_setValue ??= Preferences.GetInt(NConstValue.kSetKey, FirstSettings);

    public bool PopSetValue(int type) => (type & AllSetValue()) != 0;

    /// <summary>Holds until the program ends, or longer with <see cref="SaveSetValue"/>.</summary>
    public void PushSetValue(int type, bool isOn) => m_setValue = isOn ? AllSetValue() | type : AllSetValue() & ~type;

    public void SaveSetValue()
    {
        if (m_setValue is not { } settings)
            return;

        Preferences.Set(NConstValue.kSetKey, settings);
        Preferences.Save();
    }
}
