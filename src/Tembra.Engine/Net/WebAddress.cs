using System.Diagnostics.CodeAnalysis;

namespace Tembra.Engine.Net;

/// <summary>Tells complete http and https addresses from every other text.</summary>
public static class WebAddress
{
    public static bool TryParse(string? text, [NotNullWhen(true)] out Uri? address) =>
        Uri.TryCreate(text, UriKind.Absolute, out address) && address.Scheme is "http" or "https";
}
