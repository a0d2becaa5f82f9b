namespace Tembra.Games.Challenge.Sets.WordBoxes;

/// <summary>The games of words in boxes, in which the right answer goes in a poof.</summary>
public abstract class WordBoxController : ChallengeTapController
{
    /// <summary>Over the first option.</summary>
    public required Poof Poof1;

    /// <summary>Over any other.</summary>
    public required Poof Poof2;

    protected static readonly PlayRules WordBoxRules = PlayRules.Tapped with
    {
        Cheer = Cheer.Sparkle | Cheer.Reward,
        WrongWiggle = WiggleMoment.BeforeJump,
    };

    public override PlayRules PlayRules => WordBoxRules;

    public virtual void FadeOutAnswerChoices() => (ansId == 0 ? Poof1 : Poof2).Play();
}
