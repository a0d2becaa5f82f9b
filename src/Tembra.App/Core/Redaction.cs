using System.Text.RegularExpressions;

namespace Tembra.App.Core;

/// <summary>
/// Blanks secrets in JSON and in links, since whole requests and replies are logged, and whatever tells support more of
/// a person, class or school than its id. That goes for the address of a photo too: whoever knows it can open it.
/// </summary>
internal static partial class Redaction
{
    /// <summary>
    /// Much has a name that support may read. That of a class, or of a computer's account, stands behind an id.
    /// </summary>
    private const string NameBehindId = """name(?<="(?:classroom_id|_tembraUserId)"\s*:\s*"?-?\d*"?,\s*"name)""";

    private const string PrivateName =
        @"(?:\w*(?:token|password|secret|otp)\w*|(?:\w+_)?code|birth_date|\w*ethnicity|IFSP_id|picture_path|avatar_icon"
        + @"|(?:first|last|school)_name|(?:\w+_)?email|phone|mobile|user_defined_id|"
        + NameBehindId
        + ")";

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
