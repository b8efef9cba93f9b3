/*
 * Writes two C# statements for a property: one fills it from a cell, the other saves it as text.
 * Separators first works out one separator for each array level, outermost first. Value then walks
 * the same type, takes the first separator at an array and hands the rest inwards through Piece.
 * The save statement gets the same string, so Separators and Value must change together.
 */
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;

namespace Rows;

/// <summary>A property that names a column, with the code that fills it and the code that saves it.</summary>
internal sealed record Column(Row Row, string Read, string Save)
{
    public static Column Of(IPropertySymbol property, AttributeData attribute)
    {
        // Options come as C# source text: a string keeps its quotes, which Split has to lose,
        // while the column's name needs them in the written code.
        var options = attribute.NamedArguments.ToDictionary(option => option.Key, option => option.Value.ToCSharpString());
        string split = Separators(property.Type, options.GetValueOrDefault("Split", "").Trim('"'));
        string value = Value(property.Type, "cell", split, options.GetValueOrDefault("Pieces", "default"));
        string column = attribute.ConstructorArguments[0].ToCSharpString();

        // A required column is assigned whatever Next returns; otherwise the property keeps its
        // value when Next gives false. The code around must declare value and cell.
        string read = options.GetValueOrDefault("Required") == "true" ? $"value.Next({column}, out cell); " : $"if (value.Next({column}, out cell)) ";
        return new(Row.Of(property.ContainingType), $"{read}this.{property.Name} = {value};",
            $"element.Add({column}, CellFormats.Text(this.{property.Name}, \"{split}\"));");
    }

    /// <summary>The separators of all levels. Plain values stand between commas; whatever has commas itself, between semicolons.</summary>
    private static string Separators(ITypeSymbol type, string given) => type switch
    {
        IArrayTypeSymbol { ElementType: var item } when given != "" => given[0] + Separators(item, given[1..]),
        IArrayTypeSymbol { ElementType: var item } => (IsPlain(item) ? "," : ";") + Separators(item, ""),
        INamedTypeSymbol { Name: "Dictionary", TypeArguments: [_, var value] } => Separators(value, given),
        _ => "",
    };

    /// <summary>
    /// The item of int[][] is an array and so not plain: it gets ';' first, then ',' for the
    /// numbers, together ";,".
    /// </summary>
    private static bool IsPlain(ITypeSymbol type) => type.SpecialType != SpecialType.None || type.TypeKind == TypeKind.Enum || type.Name == "FP";

    /// <summary>Code that makes a value of a text. What reads a plain value is named after its type.</summary>
    private static string Value(ITypeSymbol type, string text, string split, string pieces) => type switch
    {
        IArrayTypeSymbol { ElementType: var item } => $"CellFormats.ReadArray({text}, '{split[0]}', {pieces}, {Piece(item, split[1..], pieces)})",
        INamedTypeSymbol { Name: "Dictionary", TypeArguments: [var key, var value] } =>
            $"CellFormats.ReadDictionary({text}, {pieces}, {Piece(key, "", pieces)}, {Piece(value, split, pieces)})",
        INamedTypeSymbol { Name: "List" } => $"CellFormats.ReadList({text}, {pieces})",
        INamedTypeSymbol { Name: "Nullable", TypeArguments: [var value] } => Value(value, text, split, pieces),
        { TypeKind: TypeKind.Enum } => $"CellFormats.ReadMember<{type.ToDisplayString(SymbolDisplayFormat.FullyQualifiedFormat)}>({text})",
        _ => $"CellFormats.Read{type.Name}({text})",
    };

    /// <summary>
    /// Lambdas nest for nested arrays, and the inner piece hides the outer one, so each level reads
    /// its own text.
    /// </summary>
    private static string Piece(ITypeSymbol type, string split, string pieces) => $"static piece => {Value(type, "piece", split, pieces)}";
}
