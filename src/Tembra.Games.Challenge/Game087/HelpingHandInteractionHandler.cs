namespace Tembra.Games.Challenge.Game087;

/// <summary>The gum candy of the outro, which rolls on by a step when tapped, or by itself after a while.</summary>
public sealed class HelpingHandInteractionHandler : Tappable
{
    private const float delay = 6;

    /// <summary>The section of each step.</summary>
    public required double[] gumCandyTimestamps;
    public required ChallengeController challengeController;

    private int currentCandyPosition;
    private float timer;

    /// <summary>It waits for a tap.</summary>
    public bool startTimer { get; private set; }

    public void OnStepCompleted()
    {
        Owner.Require<Collider>().Enabled = startTimer = true;
        challengeController.timeLineControllerInstance.Pause();
    }

    /// <summary>A child who lets one step go by gets twice as long for the next.</summary>
    protected override void OnUpdate()
    {
        if (!startTimer || (timer += Clock.Delta) <= delay)
            return;
        PushGumCandyAhead();
        timer -= delay;
    }

    protected override void Act() => PushGumCandyAhead();

    private void PushGumCandyAhead()
    {
        (timer, startTimer) = (0, false);
        if (currentCandyPosition < gumCandyTimestamps.Length)
            challengeController.JumpToSpecificTime(gumCandyTimestamps[currentCandyPosition++]);
        else
            Owner.Require<Collider>().Enabled = false;
    }
}
