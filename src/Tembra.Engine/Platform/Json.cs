using System.Reflection;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Serialization;
using System.Text.Json.Serialization.Metadata;
using System.Text.RegularExpressions;

namespace Tembra.Engine.Platform;

/// <summary>
/// Records as JSON. Keys are the public fields' names, a base type's first; enums are numbers; unknown keys are
/// ignored; missing ones, and null for a text, list or record, keep their defaults.
/// </summary>
/// <remarks>
/// A property is written only when marked <c>[JsonInclude]</c>, or when its type has no public fields.
/// </remarks>
public static partial class Json
{
    private static readonly JsonSerializerOptions Compact = new()
    {
        IncludeFields = true,
        Converters = { new LenientIntConverter() },
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
        NumberHandling = JsonNumberHandling.AllowReadingFromString | JsonNumberHandling.AllowNamedFloatingPointLiterals,
        TypeInfoResolver = new DefaultJsonTypeInfoResolver { Modifiers = { KeepFieldsBaseFirst } },
    };

    private static readonly JsonSerializerOptions Indented = new(Compact) { WriteIndented = true, NewLine = "\n" };

    /// <summary>Writes every field of the record's actual type.</summary>
    public static string Serialize(object? record, bool indented = false) =>
        JsonSerializer.Serialize(record, indented ? Indented : Compact);

    /// <summary>The same JSON in pure ASCII: other characters become \u escapes, so nothing is lost.</summary>
    public static string SerializeAscii(object? record, bool indented = false) =>
        NonAscii().Replace(Serialize(record, indented), match => $"\\u{(int)match.ValueSpan[0]:x4}");

    /// <exception cref="JsonException">The text is not JSON for the type, or is <c>null</c>.</exception>
    public static T Parse<T>(string json) =>
        JsonSerializer.Deserialize<T>(json, Compact) ?? throw new JsonException("The JSON text holds no record.");

    /// <summary>Null when the text is missing or is not JSON for the type.</summary>
    public static T? TryParse<T>(string? json)
        where T : class
    {
        try
        {
            return string.IsNullOrWhiteSpace(json) ? null : Parse<T>(json);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>Overwrites those fields of an existing record that the text names.</summary>
    /// <exception cref="JsonException">The text is no JSON object, or a field's value does not fit. The message names
    /// the field.</exception>
    public static void Populate(string json, object record)
    {
        using var document = JsonDocument.Parse(json);
        if (document.RootElement.ValueKind != JsonValueKind.Object)
            throw new JsonException("it has to begin with \"{\" and end with \"}\".");
        foreach (var member in Compact.GetTypeInfo(record.GetType()).Properties)
        {
            if (member.Set is { } set && document.RootElement.TryGetProperty(member.Name, out var value))
                set(record, Read(member, value));
        }
    }

    /// <summary>
    /// Works out now, on any thread, how a type is read and written, which its first use would otherwise do.
    /// </summary>
    public static void Prepare<T>() => Serialize(Parse<T>("{}"));

    /// <summary>A deep copy of the record's serialised fields.</summary>
    public static T Copy<T>(T record) => Parse<T>(Serialize(record));

    private static object? Read(JsonPropertyInfo member, JsonElement value)
    {
        try
        {
            return value.Deserialize(member.PropertyType, Compact);
        }
        catch (JsonException error)
        {
            throw new JsonException($"the value of \"{member.Name}\" is of the wrong kind.", error);
        }
    }

    private static void KeepFieldsBaseFirst(JsonTypeInfo type)
    {
        if (type.Kind != JsonTypeInfoKind.Object)
            return;

        var hasFields = type.Type.GetFields(BindingFlags.Public | BindingFlags.Instance).Length > 0;
        foreach (var member in type.Properties.ToList())
        {
            if (hasFields && member.AttributeProvider is PropertyInfo property && !IsIncluded(property))
                type.Properties.Remove(member);

            member.Order = Depth(member.DeclaringType);
            if (member.Set is { } set && !member.PropertyType.IsValueType)
                member.Set = (record, value) => SetUnlessNull(set, record, value);
        }
    }

    private static void SetUnlessNull(Action<object, object?> set, object record, object? value)
    {
        if (value is not null)
            set(record, value);
    }

    private static bool IsIncluded(PropertyInfo property) => property.IsDefined(typeof(JsonIncludeAttribute));

    private static int Depth(Type? type) => type is null ? 0 : 1 + Depth(type.BaseType);

    [GeneratedRegex(@"[^\x00-\x7F]")]
    private static partial Regex NonAscii();
}
