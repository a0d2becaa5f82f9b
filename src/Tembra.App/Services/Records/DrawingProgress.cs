using System.Text.Json.Serialization;

namespace Tembra.App.Services.Records;

/// <summary>A tool and colour that the child chose in a drawing game.</summary>
public sealed class DrawingProgress
{
    [JsonInclude, JsonPropertyName("toolSelected")]
    public string ToolSelected { get; set; } = "";

    [JsonInclude, JsonPropertyName("colorSelected")]
    public string ColorSelected { get; set; } = "";
}
