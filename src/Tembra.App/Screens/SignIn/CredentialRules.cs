/*
 * Judges typed sign-in details by their form alone, without asking the backend. Each method tries
 * its rules in order and returns the message for the first that fails, or an empty string, which
 * Correction.AreRight takes to mean that the field is right.
 */
using System.Text.RegularExpressions;

namespace Tembra.App.Screens.SignIn;

/// <summary>What is wrong with a typed address or password. Each check gives the message, or nothing.</summary>
public static partial class CredentialRules
{
    public const string BlankPassword = "Your password cannot be blank.";

    /// <summary>
    /// The hint on the form for a new password spells this number out as text, so the two have to
    /// change together.
    /// </summary>
    public const int ShortestPassword = 6;
    private const int MatchMilliseconds = 250;

    public static string EmailProblem(string email)
    {
        // Matching stops with an exception after MatchMilliseconds, so an awkward address cannot
        // hold up the form for long. One that could not be judged in time is refused like a wrong
        // one.
        try
        {
            return email == "" ? "Your email address cannot be blank."
                : EmailPattern().IsMatch(email) ? ""
                : "Your email address must be in the format name@example.com.";
        }
        catch (RegexMatchTimeoutException error)
        {
            Settings.DebugLog("UIController:OnUserLogin ex: " + error.Message, Settings.DEBUG_ERROR);
            return "Validation Failed.";
        }
    }

    /// <summary>
    /// Blank is tested first, since it would also be too short. "abcde" is refused, and "abcdef"
    /// passes.
    /// </summary>
    public static string PasswordProblem(string password) =>
        password == "" ? BlankPassword
        : password.Length < ShortestPassword ? $"Your password must be at least {ShortestPassword} characters."
        : "";

    [GeneratedRegex(
        """^(?(")(".+?(?<!\\)"@)|(([0-9a-z]((\.(?!\.))|[-!#\$%&'\*\+/=\?\^`\{\}\|~\w])*)(?<=[0-9a-z])@))(?(\[)(\[(\d{1,3}\.){3}\d{1,3}\])|(([0-9a-z][-0-9a-z]*[0-9a-z]*\.)+[a-z0-9][\-a-z0-9]{0,22}[a-z0-9]))$""",
        RegexOptions.IgnoreCase | RegexOptions.CultureInvariant,
        MatchMilliseconds
    )]
    private static partial Regex EmailPattern();
}
