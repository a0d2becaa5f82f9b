namespace Tembra.Games.Challenge.Game087;

/// <summary>The gum candy of the outro, which rolls on by a step when tapped, or by itself after a while.</summary>
public sealed class HelpingHandInteractionHandler : Tappable
{
    /// <summary>The section of each step.</summary>
    public required double[] gumCandyTimestamps;
    public required ChallengeController challengeController;

    private int currentCandyPosition;

    /// <summary>It waits for a tap.</summary>
    public bool startTimer { get; private set; }

    public void OnStepCompleted()
    {
        Owner.Require<Collider>().Enabled = startTimer = true;
        challengeController.timeLineControllerInstance.Pause();
        World.Find<EndingWatch>()!.Await(PushGumCandyAhead);
    }

    protected override void Act()
    {
        World.Find<EndingWatch>()!.Done();
        PushGumCandyAhead();
    }

    private void PushGumCandyAhead()
    {
        startTimer = false;
        if (currentCandyPosition < gumCandyTimestamps.Length)
            challengeController.JumpToSpecificTime(gumCandyTimestamps[currentCandyPosition++]);
        else
            Owner.Require<Collider>().Enabled = false;
    }
}
