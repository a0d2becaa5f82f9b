using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Tembra.Engine.Platform;

/// <summary>Reads a whole number that a database left empty (null) as 0, and one sent as text as its value.</summary>
internal sealed class LenientIntConverter : JsonConverter<int>
{
    public override int Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options) =>
        reader.TokenType switch
        {
            JsonTokenType.Null => 0,
            JsonTokenType.String when int.TryParse(reader.GetString(), CultureInfo.InvariantCulture, out var n) => n,
            _ => reader.GetInt32(),
        };

    public override void Write(Utf8JsonWriter writer, int value, JsonSerializerOptions options) =>
        writer.WriteNumberValue(value);
}
