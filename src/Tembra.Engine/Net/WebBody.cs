using System.Text;

namespace Tembra.Engine.Net;

/// <summary>What a request carries.</summary>
public abstract class WebBody
{
    internal abstract HttpContent ToContent();
}

/// <summary>A record as JSON, as it stood when the body was made.</summary>
public sealed class JsonBody(object? record) : WebBody
{
    public string Text { get; } = Json.Serialize(record);

    internal override HttpContent ToContent() => new StringContent(Text, Encoding.UTF8, "application/json");
}

/// <summary>A multipart form of text fields and files.</summary>
public sealed class FormBody : WebBody
{
    private readonly List<Action<MultipartFormDataContent>> parts = [];

    public FormBody Field(string name, string? value)
    {
        parts.Add(form => form.Add(new StringContent(value ?? ""), name));
        return this;
    }

    public FormBody File(string name, byte[] bytes, string fileName, string contentType = "application/octet-stream")
    {
        parts.Add(form =>
            form.Add(new ByteArrayContent(bytes) { Headers = { ContentType = new(contentType) } }, name, fileName)
        );
        return this;
    }

    internal override HttpContent ToContent()
    {
        var form = new MultipartFormDataContent();
        parts.ForEach(add => add(form));
        return form;
    }
}
