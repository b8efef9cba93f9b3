/*
 * An NEffect that only supplies its own class name.
 */
namespace Client.Presentation;

public sealed class NEffectLine : NEffect
{
    public override string ClassName => "EffectLine";
}
