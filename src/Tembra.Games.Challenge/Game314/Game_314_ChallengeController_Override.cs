using Tembra.Games.Challenge.Sets.Penguins;

namespace Tembra.Games.Challenge.Game314;

/// <summary>How the penguins of one challenge move, by option, and what the host says when tapped.</summary>
public sealed record ControllerManager(AnimationSet[] pgAnimator, AudioClip promptClip);

/// <summary>The penguin game with thirteen letters.</summary>
public sealed class Game_314_ChallengeController_Override : PenguinController
{
    public const int Challenges = 13;

    /// <summary>By challenge.</summary>
    public required ControllerManager[] controllerManager;

    public override PlayRules PlayRules { get; } = PenguinRules with { ChallengeEndDelay = 0.2 };

    protected override (AnimationSet[] Gaits, AudioClip Prompt) Parade =>
        (controllerManager[ChallengeId - 1].pgAnimator, controllerManager[ChallengeId - 1].promptClip);

    public override void LastOppSequence()
    {
        base.LastOppSequence();
        IsMoving = true;
        audioManagerInstance.PlayAudioClip(VroomSound);
    }

    protected override void SkipUnanswered() => TimeOut();
}
