using Tembra.Games.Guided.Game029;

namespace Tembra.Games.Guided.Game262;

/// <summary>The card game, with a wiggle for a wrong answer.</summary>
public sealed class GP_Game_262_ChallengeController : GP_Game_029ChallengeController
{
    private const int HandChallenge = 3;
    private const float HandSize = 0.4f;

    /// <summary>The host's and the child's.</summary>
    private static readonly Vector2[] Hands = [new(-7.25f, -3), new(-5.75f, -3), new(6.05f, -3), new(7.15f, -3)];

    public override PlayRules PlayRules { get; } = PlayRules.SpokenCard with { WrongWiggle = WiggleMoment.AfterJump };

    /// <summary>Whoever points at somebody's hand knows what to hold.</summary>
    protected override void AnswerHostTap()
    {
        if (
            ChallengeId == HandChallenge
            && Array.Exists(Hands, hand => Vector2.Distance(hand, Pointer.Position) < HandSize)
        )
            Options.First(option => option.IsCorrect).interactionObject.Require<InteractionManager>().Tap();
        else
            base.AnswerHostTap();
    }
}
