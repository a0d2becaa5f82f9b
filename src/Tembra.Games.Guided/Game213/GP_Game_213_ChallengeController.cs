namespace Tembra.Games.Guided.Game213;

/// <summary>The animators of one challenge's options, by option.</summary>
public sealed record AnimationClips(Animator[] animClips);

/// <summary>The child answers from the first challenge on, and a wrong airplane rocks its wings.</summary>
public sealed class GP_Game_213_ChallengeController : GuidedController
{
    public const string WiggleClip = "Airplane_Wiggle_GP_213";

    /// <summary>By challenge, from the second.</summary>
    public required AnimationClips[] animationClips;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Demonstration = Demonstration.None,
            Mouths = Mouths.BySignal,
            FeedbackDelay = 0,
            SkipFadeTime = 0.75,
        };

    protected override void OnWrong(Answer answer) =>
        animationClips.ElementAtOrDefault(ChallengeId - 2)?.animClips[answer.Index].Play(WiggleClip);
}

/// <summary>An airplane with its banner.</summary>
public sealed class GP_Game_213InteractionManager : InteractionManager;
