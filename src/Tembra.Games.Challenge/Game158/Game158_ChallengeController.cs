using Tembra.Games.Sets.ShownAnswers;

namespace Tembra.Games.Challenge.Game158;

/// <summary>After its intro, the game is played by the framework's rules.</summary>
public sealed class Game158_ChallengeController : ChallengeController
{
    private const int HandChallenge = 5;

    /// <summary>Whoever points at somebody's hand knows what to hold.</summary>
    protected override void AnswerHostTap()
    {
        if (ChallengeId == HandChallenge && Hands.ArePointedAt)
            Options.First(option => option.IsCorrect).interactionObject.Require<InteractionManager>().Tap();
        else
            base.AnswerHostTap();
    }
}

/// <inheritdoc cref="Game158_ChallengeController"/>
public sealed class Game158_GameController : GameController;
