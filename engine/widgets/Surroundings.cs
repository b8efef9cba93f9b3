/*
 * Remembers the panel, fader and felt around a component, so that reading them needn't climb the
 * tree. The getters go through Look, which searches again when Node.Shape differs from the
 * remembered one. That mark doesn't tell components apart, so each needs its own copy, in a field
 * that isn't readonly.
 */
namespace Engine;

/// <summary>What a widget or panel hangs in. Looked up anew only after the tree has changed its shape.</summary>
internal struct Surroundings
{
    private int _shape;
    private IFades? _fader;
    private Panel? _panel;
    private Felt? _felt;

    public Panel? PanelOf(Component component)
    {
        Look(component);
        return _panel;
    }

    public string FeltBelow(Component component)
    {
        Look(component);
        return _felt?.Shown ?? "";
    }

    public float AlphaAbove(Component component)
    {
        Look(component);
        return _fader?.FinalAlpha ?? 1;
    }

    private void Look(Component component)
    {
        if (_shape == Node.Shape)
            return;

        _shape = Node.Shape;
        var node = component.Node;
        _panel = component is Panel ? node.Parent?.GetAbove<Panel>() : node.GetAbove<Panel>();
        // A widget's fader may be a panel on its own node. Otherwise the search starts at the
        // parent, since the widget fades too and would count its own alpha twice.
        _fader = component is Panel ? null : node.Get<Panel>();
        _fader ??= node.Parent?.GetAbove<IFades>();
        _felt = node.GetAbove<Felt>();
    }
}
