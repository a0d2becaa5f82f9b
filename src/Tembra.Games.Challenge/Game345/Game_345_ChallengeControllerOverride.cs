using Tembra.Games.Challenge.Sets.Fingers;

namespace Tembra.Games.Challenge.Game345;

/// <summary>The finger game in which only the count decides, and the hand closes after a wrong answer.</summary>
public sealed class Game_345_ChallengeControllerOverride : FingerController
{
    /// <summary>Who cannot count would never come upon a larger number, since the hand closes each time.</summary>
    protected override bool GivesUp => wrongAnsGivenCount >= 3 * WrongAnswerLimit;

    public override void CanOpenFingers()
    {
        base.CanOpenFingers();
        AcceptOptionInput();
    }

    public override void HandCloseSound()
    {
        if (OpenCount > 0)
            base.HandCloseSound();
    }

    protected override void OnIncorrectAnswerFinished()
    {
        base.OnIncorrectAnswerFinished();
        if (PromptsAfterWrongAnswer)
            return;
        HandReset();
        HandCloseSound();
        CanOpenFingers();
    }
}

public sealed class Game_345_OptionHandler : FingerHandler;
