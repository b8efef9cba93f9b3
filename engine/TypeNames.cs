using System.Reflection;
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;

namespace Engine;

/// <summary>An assembly's types by their plain names. Only those that are asked for are loaded, and a game uses few of all it has.</summary>
public sealed class TypeNames
{
    private readonly Assembly _assembly;
    private readonly ILookup<string, int> _tokens;

    public unsafe TypeNames(Assembly assembly)
    {
        _assembly = assembly;
        assembly.TryGetRawMetadata(out byte* metadata, out int length);
        var reader = new MetadataReader(metadata, length);
        _tokens = reader.TypeDefinitions.ToLookup(type => reader.GetString(reader.GetTypeDefinition(type).Name), type => MetadataTokens.GetToken(type));
    }

    public IEnumerable<Type> All => _assembly.GetTypes();

    public IEnumerable<Type> Find(string name) => _tokens[name].Select(_assembly.ManifestModule.ResolveType);

    public bool AreOf(Assembly assembly) => _assembly == assembly;
}
