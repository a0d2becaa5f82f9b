using System.Globalization;
using System.Text.Json;

namespace Tembra.Server.Web;

/// <summary>
/// The keys of a JSON object. A missing key reads as 0 or empty; one of the wrong kind refuses the request.
/// </summary>
internal readonly struct Fields(JsonElement json)
{
    /// <summary>As the application's forms have it.</summary>
    private const int LongestName = 255;

    private readonly JsonElement json =
        json.ValueKind == JsonValueKind.Object ? json : throw Refusal.Invalid("The request is not a JSON object.");

    public string Json => json.GetRawText();

    public string Text(string key) =>
        Find(key) switch
        {
            null => "",
            { ValueKind: JsonValueKind.String } value => value.GetString()!,
            _ => throw Wrong(key),
        };

    /// <summary>A number; forms send theirs as text.</summary>
    public int Int(string key) =>
        Find(key) is not { } value ? 0
        : int.TryParse(value.ToString(), CultureInfo.InvariantCulture, out var number) ? number
        : throw Wrong(key);

    public int Int(string key, int lowest, int highest) =>
        Int(key) is var number && number >= lowest && number <= highest ? number : throw Wrong(key);

    public bool Flag(string key) =>
        Find(key)?.ValueKind switch
        {
            null or JsonValueKind.False => false,
            JsonValueKind.True => true,
            _ => throw Wrong(key),
        };

    /// <summary>A trimmed text that must not be blank; the label names it to the user.</summary>
    public string Name(string key, string label) =>
        Text(key).Trim() switch
        {
            "" => throw Refusal.Invalid($"The {label} cannot be blank."),
            { Length: > LongestName } => throw Refusal.Invalid($"The {label} is too long."),
            var name => name,
        };

    public DateOnly Date(string key, string label) =>
        DateOnly.TryParseExact(Text(key), "yyyy-MM-dd", CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)
            ? date
            : throw Refusal.Invalid($"The {label} is not a date.");

    /// <summary>A date and time, in the text form in which it came.</summary>
    public string Moment(string key) =>
        DateTime.TryParseExact(
            Text(key),
            "yyyy-MM-dd HH:mm:ss",
            CultureInfo.InvariantCulture,
            DateTimeStyles.None,
            out _
        )
            ? Text(key)
            : throw Wrong(key);

    public Fields Object(string key) => new(Find(key) ?? throw Wrong(key));

    public List<Fields> List(string key) =>
        Find(key) switch
        {
            null => [],
            { ValueKind: JsonValueKind.Array } list => [.. list.EnumerateArray().Select(entry => new Fields(entry))],
            _ => throw Wrong(key),
        };

    public List<string> Texts(string key) =>
        Find(key) switch
        {
            null => [],
            { ValueKind: JsonValueKind.Array } list => [.. list.EnumerateArray().Select(entry => entry.ToString())],
            _ => throw Wrong(key),
        };

    private JsonElement? Find(string key) =>
        json.TryGetProperty(key, out var value) && value.ValueKind != JsonValueKind.Null ? value : null;

    private static Refusal Wrong(string key) => Refusal.Invalid($"The value of \"{key}\" is not valid.");
}
