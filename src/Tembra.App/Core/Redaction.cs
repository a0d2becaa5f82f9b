using System.Text.RegularExpressions;

namespace Tembra.App.Core;

/// <summary>Blanks tokens, passwords and codes in JSON and in links, since whole requests and replies are logged.</summary>
internal static partial class Redaction
{
    private const string SecretName = @"(?:\w*(?:token|password|secret|otp)\w*|(?:\w+_)?code)";

    public static string Apply(string? text) =>
        string.IsNullOrEmpty(text) ? "" : InLink().Replace(InJson().Replace(text, "$1\"***\""), "$1***");

    [GeneratedRegex($$"""("{{SecretName}}"\s*:\s*)(?:"(?:[^"\\]|\\.)*"|\d+)""", RegexOptions.IgnoreCase)]
    private static partial Regex InJson();

    [GeneratedRegex($$"""([?&]{{SecretName}}=)[^&\s"]+""", RegexOptions.IgnoreCase)]
    private static partial Regex InLink();
}
