using Tembra.Games.Sets.Fingers;

namespace Tembra.Games.Challenge.Game345;

/// <summary>The finger game in which only the count decides.</summary>
public sealed class Game_345_ChallengeControllerOverride : FingerController
{
    /// <summary>So many were wrong, which the host is just telling. He does not take the same again meanwhile.</summary>
    private int? refused;

    public bool HasWork => fingerCounter > 0 && fingerCounter != refused;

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

    protected override void OnChallengeStarting(int challenge) => refused = null;

    protected override void OnAnswer(Answer answer)
    {
        base.OnAnswer(answer);
        refused = answer.IsCorrect ? null : OpenCount;
    }

    protected override void OnMistakeExplained(int challenge) => refused = null;
}

public sealed class Game_345_OptionHandler : FingerHandler;
