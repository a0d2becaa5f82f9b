using System.Diagnostics;
using System.Text.Json;
using System.Text.RegularExpressions;
using Microsoft.AspNetCore.Http;
using Tembra.Server.Accounts;

namespace Tembra.Server.Web;

/// <summary>One request, read whole: who sent it, its JSON body or form fields, and its file.</summary>
internal sealed partial class Call(
    HttpRequest request,
    Caller? caller,
    Fields body,
    Call.Upload? upload,
    TimeSpan readingTime
)
{
    public Caller Caller => caller ?? throw new InvalidOperationException("An anonymous endpoint has no caller.");

    public Fields Body => body;

    /// <summary>How long the body took to arrive.</summary>
    public TimeSpan ReadingTime => readingTime;

    /// <summary>The number at the end of the path.</summary>
    public int Id =>
        int.TryParse(request.RouteValues["id"] as string, out var id)
            ? id
            : throw Refusal.Invalid("The id is not a number.");

    /// <summary>Whoever has given up waiting takes the request for failed, and sends it again.</summary>
    public void ThrowIfAbandoned() => request.HttpContext.RequestAborted.ThrowIfCancellationRequested();

    public Upload File(string field) =>
        upload?.Field == field ? upload : throw Refusal.Invalid($"The file \"{field}\" is missing.");

    public static async Task<Call> Read(HttpRequest request, Caller? caller)
    {
        var start = Stopwatch.GetTimestamp();
        try
        {
            var (json, upload) =
                HttpMethods.IsGet(request.Method) ? (JsonElement.Parse("{}"), null)
                : request.HasFormContentType ? await ReadForm(request)
                : (await JsonSerializer.DeserializeAsync<JsonElement>(request.Body), null);
            return new Call(request, caller, new Fields(json), upload, Stopwatch.GetElapsedTime(start));
        }
        catch (Exception error) when (error is JsonException or InvalidDataException or IOException)
        {
            throw Refusal.Invalid("The request could not be read.");
        }
    }

    private static async Task<(JsonElement, Upload?)> ReadForm(HttpRequest request)
    {
        var form = await request.ReadFormAsync();
        var fields = JsonSerializer.SerializeToElement(
            form.ToDictionary(field => field.Key, field => field.Value.ToString())
        );
        if (form.Files is not [var file, ..])
            return (fields, null);

        var bytes = new byte[file.Length];
        await using var stream = file.OpenReadStream();
        await stream.ReadExactlyAsync(bytes);
        return (fields, new Upload(file.Name, file.FileName, bytes));
    }

    [GeneratedRegex(@"\A\w[\w .+-]{0,150}\z")]
    private static partial Regex PlainName { get; }

    internal sealed record Upload(string Field, string GivenName, byte[] Bytes)
    {
        /// <summary>The file's name, refused when it could be read as a path.</summary>
        public string Name =>
            PlainName.IsMatch(GivenName) ? GivenName : throw Refusal.Invalid("The file's name is not allowed.");

        /// <summary>"png" or "jpeg" by the first bytes, whatever the name says.</summary>
        public string PictureType =>
            Bytes switch
            {
                [0x89, 0x50, 0x4E, 0x47, ..] => "png",
                [0xFF, 0xD8, 0xFF, ..] => "jpeg",
                _ => throw Refusal.Invalid("The file is not a PNG or JPEG picture."),
            };
    }
}
