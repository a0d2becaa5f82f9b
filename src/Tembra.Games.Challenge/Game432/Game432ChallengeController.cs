using Tembra.Games.Challenge.Sets.PickAndFly;

namespace Tembra.Games.Challenge.Game432;

/// <summary>
/// Two options are wanted. In the last challenge all four are right, but each rules out the one opposite.
/// </summary>
public sealed class Game432ChallengeController : PickAndFlyController
{
    public const int PairedChallenge = 5;
    public const int LastOption = 3;

    public required double[] Opp5JumpTimings;

    /// <summary>Has a trigger for each option, under that option's name.</summary>
    public required Animator RefAnimator;

    /// <summary>In the last challenge.</summary>
    private int? lastChosen;

    protected override int LastArrival => 2;

    protected override double[]? JumpTimings => ChallengeId == PairedChallenge ? Opp5JumpTimings : null;

    protected override Task ShowFirst(Answer answer)
    {
        if (answer.Challenge == PairedChallenge)
        {
            lastChosen = answer.Index;
            RuleOut(Options[LastOption - answer.Index]);
        }
        Sparkles[answer.Index].Play();
        return base.ShowFirst(answer);
    }

    protected override void OnWrong(Answer answer) => RefAnimator.SetTrigger(answer.Object.Name);

    /// <summary>The game picks from the pair that the child has not.</summary>
    protected override void OnLost(int challenge)
    {
        if (challenge == PairedChallenge && lastChosen is { } chosen)
            RuleOut(Options[chosen is 1 or 2 ? 0 : 1]);
    }
}
