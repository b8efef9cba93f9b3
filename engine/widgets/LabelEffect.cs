/*
 * Selects what accompanies a label's letters; Label.Effect starts as None.
 */
namespace Engine;

public enum LabelEffect
{
    None = 0,
    Shadow = 1,
    Outline = 2,
}
