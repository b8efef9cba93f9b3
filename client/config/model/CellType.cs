/*
 * Turns a Type known only at run time into code that is generic over it. Of picks the instance for
 * the type, and its abstract methods hand back typed parsers as plain delegates. Because List
 * wraps a parser of single items into a parser of arrays, its result can serve as the item of
 * another List, made by the instance for the array type.
 */
using System.Runtime.CompilerServices;

namespace Client.Config;

/// <summary>What is generic over the type of a value in a cell.</summary>
internal abstract class CellType
{
    /// <summary>Naming the types here has their code compiled with the program, instead of at every start.</summary>
    private static readonly Dictionary<Type, CellType> Named = new()
    {
        [typeof(int)] = new CellType<int>(),
        [typeof(float)] = new CellType<float>(),
        [typeof(bool)] = new CellType<bool>(),
        [typeof(byte)] = new CellType<byte>(),
        [typeof(string)] = new CellType<string>(),
        [typeof(FP)] = new CellType<FP>(),
        [typeof(TSVector2)] = new CellType<TSVector2>(),
        [typeof(TSVector)] = new CellType<TSVector>(),
        [typeof(EBuffType)] = new CellType<EBuffType>(),
        [typeof(EHintType)] = new CellType<EHintType>(),
        [typeof(EMonsterType)] = new CellType<EMonsterType>(),
        [typeof(ESizeType)] = new CellType<ESizeType>(),
    };

    public static CellType Of(Type type) =>
        Named.TryGetValue(type, out var named) ? named : (CellType)Activator.CreateInstance(typeof(CellType<>).MakeGenericType(type))!;

    public abstract TableColumn Column();

    /// <summary>Reads a member of an enumeration, given how its number is read.</summary>
    public abstract Delegate Member(CellParser<int> number);

    public abstract Delegate List(Delegate item, char separator, Pieces pieces);
}

internal sealed class CellType<T> : CellType
{
    public override TableColumn Column() => new TableColumn<T>();

    public override Delegate Member(CellParser<int> number) => (CellParser<T>)(cell =>
    {
        int value = number(cell);
        // Reinterprets the int's bytes as T without a check, so T must be no wider than an int.
        return Unsafe.As<int, T>(ref value);
    });

    public override Delegate List(Delegate item, char separator, Pieces pieces)
    {
        // The item must be a parser for this same T, or the cast throws before any cell is read.
        var read = (CellParser<T>)item;
        return (CellParser<T[]>)(cell => List(cell, read, separator, pieces));
    }

    private static T[] List(ReadOnlySpan<char> cell, CellParser<T> item, char separator, Pieces pieces)
    {
        // Room for the most values possible: "5,0,,7" gets four slots, and SkipZero with an int
        // parser fills two, giving 5 and 7.
        var values = new T[cell.Count(separator) + 1];
        var count = 0;

        for (var more = true; more;)
        {
            int end = cell.IndexOf(separator);
            more = end >= 0;
            var piece = more ? cell[..end] : cell;
            cell = cell[(end + 1)..];
            if (piece.IsEmpty && pieces != Pieces.Strict)
                continue;

            try
            {
                values[count] = item(piece);
                // A skipped zero leaves count alone, so the next value overwrites it.
                if (pieces != Pieces.SkipZero || !EqualityComparer<T>.Default.Equals(values[count], default))
                    count++;
            }
            catch (FormatException) when (pieces is Pieces.SkipBad or Pieces.SkipZero) { }
        }

        return count == values.Length ? values : values[..count];
    }
}
