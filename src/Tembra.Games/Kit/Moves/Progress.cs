namespace Tembra.Games.Kit.Moves;

/// <summary>How far the child has come in a round, by what anybody can see. Whether it is right is never asked here.</summary>
internal static class Progress
{
    /// <summary>Some answers have been found, and others have not.</summary>
    public static bool IsBegun(this StagedRound round) =>
        round.Game is { correctAnsGivenForCurrentChallenge: > 0, HasAllCorrectAnswers: false };

    /// <summary>The child taps several answers from among others.</summary>
    public static bool PicksByTap(this StagedRound round) =>
        round.Turns.TrueForAll(turn => turn.Right.Way is null)
        && round.Options.Count(option => option.IsRight) > 1
        && round.Turns.Count < round.Options.Count;

    /// <summary>The green button of this round, if there is one to press.</summary>
    public static HandInButton? GreenButton(this StagedRound round)
    {
        var presses = round.Turns.Where(turn => turn is { Wrong: null or { Way: not null }, Right.Way: null });
        foreach (var press in presses.Reverse())
            if (round.GreenPictures.Find(picture => picture.Owner.IsWithin(press.Right.Thing)) is { } picture)
                return new(press.Right.Thing, picture);
        return null;
    }
}
