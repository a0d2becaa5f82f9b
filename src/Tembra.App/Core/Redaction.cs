using System.Text.RegularExpressions;

namespace Tembra.App.Core;

/// <summary>
/// Blanks secrets in JSON and in links, since whole requests and replies are logged, and what is nobody's business about
/// a child. That goes for the address of a photo too: whoever knows it can open it.
/// </summary>
internal static partial class Redaction
{
    private const string PrivateName =
        @"(?:\w*(?:token|password|secret|otp)\w*|(?:\w+_)?code|birth_date|\w*ethnicity|IFSP_id|picture_path|avatar_icon)";

    public static string Apply(string? text) =>
        string.IsNullOrEmpty(text)
            ? ""
            : InNameOfPhoto().Replace(InLink().Replace(InJson().Replace(text, "$1\"***\""), "$1***"), "***");

    [GeneratedRegex($$"""("{{PrivateName}}"\s*:\s*)(?:"(?:[^"\\]|\\.)*"|\d+)""", RegexOptions.IgnoreCase)]
    private static partial Regex InJson();

    [GeneratedRegex($$"""([?&]{{PrivateName}}=)[^&\s"]+""", RegexOptions.IgnoreCase)]
    private static partial Regex InLink();

    /// <summary>A person's picture is kept as their id and the end of its address.</summary>
    [GeneratedRegex(@"(?<=\b\d+_)[\w.-]+(?=\.(?:png|jpe?g)\b)", RegexOptions.IgnoreCase)]
    private static partial Regex InNameOfPhoto();
}
