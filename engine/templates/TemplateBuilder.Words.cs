/*
 * Gives a node's words their effect. Apply tells them apart by their form and hands on what has no
 * form of its own to ApplyPlain; both end mostly in Set, which finds a component with the property
 * and lets the binder write it. Words take effect in their order on the line, so a later one can
 * replace what an earlier one set. The Fit methods run after the words, since they fill in what
 * those left open.
 */
using System.Globalization;
using System.Numerics;

namespace Engine;

/// <summary>What single words of a node's line mean.</summary>
internal sealed partial class TemplateBuilder
{
    /// <summary>
    /// "300x40" gives 300 and 40. Both sides must be numbers, so a word such as "box" is refused
    /// and can still be a style or a component.
    /// </summary>
    private static bool TrySize(string word, out Vector2 size)
    {
        size = default;
        int x = word.IndexOf('x');
        return x > 0
            && float.TryParse(word.AsSpan(0, x), CultureInfo.InvariantCulture, out size.X)
            && float.TryParse(word.AsSpan(x + 1), CultureInfo.InvariantCulture, out size.Y);
    }

    /// <summary>A used template keeps its proportions: it is scaled to the width, or to the height if it has none.</summary>
    private static void Scale(Draft draft, Vector2 size)
    {
        // Without a widget or a size of its own the template counts as being as large as asked,
        // which makes the factor 1. One that is 100 wide and used with "200x50" is scaled by 2.
        var natural = draft.Node.Get<Widget>() is { } widget ? new(widget.Width, widget.Height) : draft.Size ?? size;
        if (natural.X > 0)
            draft.Node.LocalScale = new(size.X / natural.X);
    }

    private static void Lift(Node node, int depth)
    {
        foreach (var component in node.Components)
        {
            if (component is Widget widget)
                widget.Depth += depth;
            else if (component is Hitbox { Depth: not null } hitbox)
                hitbox.Depth += depth;
        }

        foreach (var child in node.Children)
        {
            // A child's panel is raised as a whole: what lies below it keeps its depths, and the
            // descent ends there.
            if (child.Get<Panel>() is { } panel)
                panel.Depth += depth;
            else
                Lift(child, depth);
        }
    }

    /// <summary>A label without a width is as large as its text, one without a height as high as its lines.</summary>
    private static void FitLabel(Draft draft)
    {
        if (draft.Parts.Find(p => p.Component is Label) is not { } part || Writes(nameof(Label.Overflow)))
            return;

        var label = (Label)part.Component;
        // "200x0" writes the height too, so the size is asked as well: its zero height means that
        // the lines decide.
        if (!Writes(nameof(Label.Width)))
            label.Overflow = LabelOverflow.ResizeFreely;
        else if (!Writes(nameof(Label.Height)) || draft.Size is { Y: 0 })
            label.Overflow = LabelOverflow.ResizeHeight;

        bool Writes(string name) => part.Written.Any(m => m.Name == name);
    }

    private static void FitHitbox(Draft draft)
    {
        // A size that is already set stays. Use calls this again after BuildNode, because the
        // words of the using line may have added a hitbox.
        if (draft.Node.Get<Hitbox>() is not { } hitbox || hitbox.Size != Vector2.Zero)
            return;

        if (draft.Node.Get<Widget>() is { } widget)
            hitbox.FitTo(widget);
        else
            hitbox.Size = draft.Size ?? Vector2.Zero;
    }

    private void Apply(string word, TemplateLine line, Draft draft, Scope scope, int copy)
    {
        // The order of the tests matters: a name with a value comes first, then the leading signs,
        // sizes and numbers, and what is left counts as a plain word. Make has already followed
        // "in" when it hung the node up, so it is passed over here.
        var (name, value) = Words.Pair(word);
        if (name == "step")
            Step(draft, value, line, copy);
        else if (name == "in")
            return;
        else if (name != null)
            Set(draft, name, value, line);
        else if (word[0] == '"')
            Set(draft, "Text", word, line);
        else if (word[0] == '$')
            Set(draft, "TextKey", word[1..], line);
        else if (word[0] == '#')
            Set(draft, "Color", word, line);
        else if (word[0] == '^')
            Set(draft, "Depth", word[1..], line);
        else if (word == "off")
            draft.Node.SetActive(false);
        else if (word == "hit")
            AddHitbox(line, draft, scope);
        else if (TrySize(word, out var size))
            Resize(draft, size, line);
        else if (!Values.TryVector(word, out var numbers, out int count))
            ApplyPlain(word, line, draft, scope, copy);
        else if (count > 1)
            draft.Node.LocalPosition = numbers.AsVector3();
        else if (draft.Kind.Number is { } property)
            Set(draft, property, word, line);
        else
            faults.Add(line, $"'{word}' says nothing here");
    }

    private void ApplyPlain(string word, TemplateLine line, Draft draft, Scope scope, int copy)
    {
        // The kind's own words come before everything else: the first plain word of a sprite is
        // its SpriteName, even if a style has the same name.
        if (draft.UsedWords < draft.Kind.Words.Length)
        {
            Set(draft, draft.Kind.Words[draft.UsedWords++], word, line);
            return;
        }

        foreach (var part in draft.Parts)
        {
            foreach (var member in Members.Of(part.Type).All)
            {
                if (member is { Authored: not null, Type.IsEnum: true } && Values.Enumerated(member.Type, word, exact: true) != null)
                {
                    _binder.Write(part, member, word, line);
                    return;
                }
            }
        }

        if (store.Style(word) is { } style)
        {
            // The kind's words are used up by now, so plain words within a style can't fill them.
            foreach (var other in style)
                Apply(other, line, draft, scope, copy);
        }
        else if (Classes.Find(word) is { } type)
        {
            _binder.AddComponent(type, line, draft, scope);
        }
        else
        {
            faults.Add(line, $"'{word}' is neither a value, a style nor a component");
        }
    }

    /// <summary>Sets a property of the first component that has it, or else of the node.</summary>
    private void Set(Draft draft, string name, string text, TemplateLine line)
    {
        // Parts stand in the order in which they were added, and a component's property goes
        // before the node's own turn, scale or layer.
        foreach (var part in draft.Parts)
        {
            if (Kinds.Property(part.Type, name) is { } member)
            {
                _binder.Write(part, member, text, line);
                return;
            }
        }

        string subject = draft.Parts.Count > 0 ? draft.Parts[^1].Type.Name : "node";
        if (name is not ("turn" or "scale" or "layer"))
        {
            // An unknown kind has had its fault already; more about its properties would only
            // repeat it.
            if (draft.Kind != Kind.Unknown)
                faults.Add(line, subject, name, "there is no such property");
            return;
        }

        if (name == "layer")
            draft.Node.SetLayer(Layers.Of(text));
        else if (!Values.TryVector(text, out var numbers, out int count))
            faults.Add(line, subject, name, $"'{text}' isn't a row of numbers");
        else if (name == "turn")
            draft.Node.LocalEuler = count == 1 ? new(0, 0, numbers.X) : numbers.AsVector3();
        else
            draft.Node.LocalScale = count == 1 ? new(numbers.X) : numbers.AsVector3();
    }

    private void Resize(Draft draft, Vector2 size, TemplateLine line)
    {
        // Kept for FitLabel, FitHitbox, Scale and the scroll area, also when nothing on the node
        // takes a size now.
        draft.Size = size;
        if (draft.Node.Get<Widget>() != null)
        {
            // Going through Set lets the binder handle both like written properties, which
            // FitLabel asks about. The invariant culture keeps a decimal comma from being read as
            // a row of numbers.
            Set(draft, "Width", size.X.ToString(CultureInfo.InvariantCulture), line);
            Set(draft, "Height", size.Y.ToString(CultureInfo.InvariantCulture), line);
        }
        else if (draft.Node.Get<Panel>() is { } panel)
        {
            panel.ClipRegion = new(0, 0, size.X, size.Y);
        }
        else if (draft.Node.Get<Layout>() is { } layout)
        {
            (layout.CellWidth, layout.CellHeight) = (size.X, size.Y);
        }
    }

    /// <summary>
    /// Scrolling moves the view's own node, so another one above it keeps its place in the layout. Both lie where the
    /// content starts: at the upper edge, or at the left one.
    /// </summary>
    private static void AddScrollArea(ScrollView view, Vector2 size)
    {
        // A view of 300x400 that scrolls along Y starts at 0,200: the area moves up by 200 and the
        // clip region's centre down by 200, so the visible part stays where it was.
        var start = new Vector2(view.Axis == ScrollAxis.Y ? 0 : -size.X / 2, view.Axis == ScrollAxis.X ? 0 : size.Y / 2);
        var node = view.Node;
        var area = new Node(node.Name + "Area", node.Parent) { Layer = node.Layer, LocalPosition = node.LocalPosition + new Vector3(start, 0) };
        area.Add<Hitbox>();
        area.Add(new ScrollArea { ScrollView = view });
        // The area has taken over the position; keeping it here would count it twice.
        node.LocalPosition = Double3.Zero;
        node.SetParent(area, keepWorld: false);
        view.Get<Panel>()?.ClipRegion = new(-start, size.X, size.Y);
    }

    private void Step(Draft draft, string text, TemplateLine line, int copy)
    {
        // With "step=0,40" copies 0, 1 and 2 are moved by 0, 40 and 80. The step adds to the
        // position so far, so a position must stand before it on the line.
        if (Values.TryVector(text, out var step, out int count) && count > 1)
            draft.Node.LocalPosition += step.AsVector3() * copy;
        else
            faults.Add(line, $"'{text}' isn't a step like 0,40");
    }
}
