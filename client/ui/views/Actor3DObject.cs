namespace Client.Ui;

/// <summary>A figure that panels may borrow, with the effects that it wears.</summary>
public sealed class Actor3DObject
{
    public required int actorId { get; init; }
    public required Node obj { get; init; }
    public required NModel model { get; init; }

    /// <summary>Only heroes wear effects.</summary>
    public NHeroInfo? heroInfo { get; init; }

    /// <summary>A panel has it.</summary>
    public bool isUse { get; set; }

    /// <summary>What it stands on may be hidden.</summary>
    public bool canDelete { get; set; }

    /// <summary>The look whose effects it wears; -1 for none.</summary>
    public int avaterIndex { get; set; } = -1;

    public (NEffectAssemble Effect, Node? Parent)[] effectAssembles { get; set; } = [];
}
