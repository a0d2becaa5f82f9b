namespace Tembra.App.Teachers.Children;

/// <summary>
/// The backend doubts a child whose name and birth date it already knows, and takes one when the adult insists.
/// </summary>
internal static class SimilarChild
{
    public const int StatusCode = 299;

    public static void Confirm(string question, Child savingChild, Action sendAgain)
    {
        Settings.DebugLog("A similair kid found... Getting confirmation.");
        Prompts.Ask(
            "Similar Child Found",
            question,
            "Continue",
            "Cancel",
            () =>
            {
                savingChild.continue_adding_child = true;
                sendAgain();
            }
        );
    }
}
