/*
 * Holds one number per attribute inline in the struct, so plain assignment copies them all; NActor
 * keeps and restores its unbuffed values that way.
 */
using System.Runtime.CompilerServices;

namespace Client.Battle;

/// <summary>One number for each <see cref="BattleAttribute"/>.</summary>
[InlineArray((int)BattleAttribute.Count)]
public struct AttributeSet
{
    private FP _first;

    public FP this[BattleAttribute attribute]
    {
        readonly get => this[(int)attribute];
        set => this[(int)attribute] = value;
    }
}
