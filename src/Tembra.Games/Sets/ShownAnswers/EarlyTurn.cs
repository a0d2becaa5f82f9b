namespace Tembra.Games.Sets.ShownAnswers;

/// <summary>
/// Opens a game's things as the host begins to ask or to explain, for a child who need not hear him out. What is wrong by
/// then is no mistake yet.
/// </summary>
public sealed class EarlyTurn(ChallengeController game)
{
    private int? section;

    private TimeLineManager Timeline => field ??= game.Owner.Require<TimeLineManager>();

    /// <summary>He has not finished yet.</summary>
    public bool IsOn => Timeline.Jumps == section && !Timeline.isTimelinePaused;

    public void Begin()
    {
        section = Timeline.Jumps;
        game.AcceptOptionInput();
    }
}
