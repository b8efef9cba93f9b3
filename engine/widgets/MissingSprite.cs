namespace Engine;

/// <summary>A box with the name of a sprite that isn't there, so that panels can be tried before their art exists.</summary>
internal sealed class MissingSprite
{
    private static readonly Color Fill = new(200, 60, 160, 110);

    private readonly Material _material = new(Widget.PlainShader) { MainTexture = Texture.White };
    private readonly Label _name = Node.MakeDetached("missing").Add(new Label { FontSize = 14, Encoding = false });

    public static void Draw(ICanvas canvas, Sprite sprite) => Loop.Current.Part<MissingSprite>().DrawBox(canvas, sprite);

    private void DrawBox(ICanvas canvas, Sprite sprite)
    {
        QuadBuilder.Start(sprite.Node).Add(sprite.Area, Rect.One, Fill.WithAlpha(sprite.FinalAlpha * 0.4f)).Draw(canvas, _material);

        var node = _name.Node;
        (node.LocalPosition, node.LocalRotation, node.LocalScale) = (sprite.Node.Position, sprite.Node.Rotation, sprite.Node.Scale);
        (_name.Pivot, _name.Width, _name.Height, _name.Text) = (sprite.Pivot, sprite.Width, sprite.Height, sprite.SpriteName);
        _name.Draw(canvas);
    }
}
