/*
 * Fills the three labels of the check-up panel once, in OnStart, from the current game and the
 * curriculum. The labels must be set by whoever creates the component. The curriculum is read
 * through dataController on each use, and fixed values stand in for the domains and the count
 * while there is none.
 */
using Tembra.Engine.UI;

namespace Tembra.App.Framework.Panels;

/// <summary>Tells the grown-up which check-up this is, how far along it is, and what a check-up is for.</summary>
public sealed class EntryExitCloudManager : Component
{
    private const int UsualGameCount = 32;
    private const string BoldFont = "<font=\"Fredoka-SemiBold\">";
    private const string ParagraphBreak = "<line-height=140%>\n</line-height>";

    private static readonly string[] UsualDomains =
    [
        "Literacy",
        " Language & Communication",
        " Mathematics",
        " Social-Emotional Development",
    ];

    public required Label getInputPanelToShowType;
    public required Label getInputPanelToShowGameNo;
    public required Label skillCheckupDescriptionText;

    private static MasterGameCollection? Curriculum => dataController?.masterGameCollection;
    /// <summary>
    /// Falls back to the usual count only without a curriculum; one whose sequence is empty gives
    /// 0.
    /// </summary>
    private static int totalGames => Curriculum?.ee_gameid_seq.Count ?? UsualGameCount;

    public static string GetCloudText()
    {
        string[] domains = Curriculum is null
            ? UsualDomains
            : [.. Curriculum.entryexitdomains.Select(domain => domain.name)];
        // Brings its own full stop, because the sentence that takes it in adds none. A single
        // domain "Literacy" becomes "Literacy.".
        string list = domains switch
        {
            [] => "",
            [var only] => $"{only}.",
            [.. var others, var last] => $"{string.Join(", ", others)},  and {last}.",
        };
        return $"{BoldFont}<size=125%>What Is A Skill Check-Up? </font></size>{ParagraphBreak}"
            + $"A Skill Check-Up consists of up to {totalGames} experiences that measure each child’s understanding within {list}"
            + $"{ParagraphBreak}{BoldFont}Children should complete the Skill Check-Up independently.</font>\n"
            + "For more information visit Kelbo Orvalis.";
    }

    protected override void OnStart()
    {
        var game = PlayContext.CurrentGame;
        // Counted from 1. IndexOf gives -1 for a game outside the sequence, as does the fallback
        // without a curriculum, and adding 1 turns both into 0; index 4 becomes 5.
        int position = game is null ? 0 : (Curriculum?.ee_gameid_seq.IndexOf(game.id) ?? -1) + 1;
        // Stays null in explore mode, so that a check-up started there is labelled neither Entry
        // nor Exit.
        int? sessionType = dataController is { explore_game_mode: false } ? game?.game_session_type : null;
        if (sessionType == SessionType.Core)
            GameLog.Write("Its a Standard Game...");
        skillCheckupDescriptionText.Text = GetCloudText();
        getInputPanelToShowGameNo.Text = position > 0 ? $"{position} of {totalGames}" : "0 of 32";
        getInputPanelToShowType.Text = sessionType switch
        {
            SessionType.Entry => "Entry",
            SessionType.Exit => "Exit",
            _ => "",
        };
    }
}
