using System.Text.RegularExpressions;

namespace Tembra.Server.Accounts;

/// <summary>
/// The form of an address that the log-in page takes. With any other, an account would be lost to its owner.
/// </summary>
public static partial class EmailAddress
{
    private const int MatchMilliseconds = 250;

    public static bool IsUsable(string text)
    {
        try
        {
            return Form().IsMatch(text);
        }
        catch (RegexMatchTimeoutException)
        {
            return false;
        }
    }

    [GeneratedRegex(
        """^(?(")(".+?(?<!\\)"@)|(([0-9a-z]((\.(?!\.))|[-!#\$%&'\*\+/=\?\^`\{\}\|~\w])*)(?<=[0-9a-z])@))(?(\[)(\[(\d{1,3}\.){3}\d{1,3}\])|(([0-9a-z][-0-9a-z]*[0-9a-z]*\.)+[a-z0-9][\-a-z0-9]{0,22}[a-z0-9]))\z""",
        RegexOptions.IgnoreCase | RegexOptions.CultureInvariant,
        MatchMilliseconds
    )]
    private static partial Regex Form();
}
