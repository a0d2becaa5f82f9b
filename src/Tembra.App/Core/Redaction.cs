using System.Text.RegularExpressions;

namespace Tembra.App.Core;

/// <summary>Blanks tokens, passwords, codes and birth dates in JSON and in links, since whole requests and replies are logged.</summary>
internal static partial class Redaction
{
    private const string PrivateName = @"(?:\w*(?:token|password|secret|otp)\w*|(?:\w+_)?code|birth_date)";

    public static string Apply(string? text) =>
        string.IsNullOrEmpty(text) ? "" : InLink().Replace(InJson().Replace(text, "$1\"***\""), "$1***");

    [GeneratedRegex($$"""("{{PrivateName}}"\s*:\s*)(?:"(?:[^"\\]|\\.)*"|\d+)""", RegexOptions.IgnoreCase)]
    private static partial Regex InJson();

    [GeneratedRegex($$"""([?&]{{PrivateName}}=)[^&\s"]+""", RegexOptions.IgnoreCase)]
    private static partial Regex InLink();
}
