namespace Tembra.Games.Challenge.Game014;

/// <summary>
/// Each challenge ends in a special animation that the child may start, for as long as the offer stands.
/// </summary>
public sealed class Game_014OverrideScript : ChallengeController
{
    /// <summary>A tap now starts the special animation.</summary>
    public bool specialAnimStarted;
    public required float challengeSpecialAnimWaitTime;

    /// <summary>By challenge: where it goes on when no tap comes.</summary>
    public required double[] challengeSpecialSkipTime;

    private Routine? waiting;

    public override PlayRules PlayRules { get; } = PlayRules.Plain with { RefreshesOptionsAfterCorrect = false };

    public void SpecialAnimStarted()
    {
        specialAnimStarted = true;
        waiting = StartRoutine(SpecialAnimWaitingCoroutine);
    }

    public void SpecialAnsGiven()
    {
        if (!specialAnimStarted)
            return;
        JumpToSpecificTime(Times.challengeSpecialAnimTime);
        CloseOffer();
    }

    /// <summary>An offer that outlasted its challenge would let a tap pass over the next question.</summary>
    public override void CallChallengeUpdateDelgate(bool record)
    {
        CloseOffer();
        base.CallChallengeUpdateDelgate(record);
    }

    protected override Task WindDownChallenge()
    {
        if (!Challenge.keepsOptions)
            FadeCorrectOptions();
        return Task.CompletedTask;
    }

    private async Task SpecialAnimWaitingCoroutine()
    {
        await Delay(challengeSpecialAnimWaitTime);
        JumpToSpecificTime(challengeSpecialSkipTime[ChallengeId - 1]);
    }

    private void CloseOffer()
    {
        waiting?.Stop();
        specialAnimStarted = false;
    }
}
