namespace Tembra.Games.Sets.WordBoxes;

/// <summary>A word lies in boxes that come with each challenge, and the right answer goes in a poof. A skip only fades.</summary>
public abstract class WordBoxController : ChallengeTapController
{
    protected const double BoxFadeTime = 0.35;

    public required IReadOnlyList<SceneObject> wordBox;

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

    protected override void OnChallengeStarting(int challenge) => FadeEach(wordBox, 1, BoxFadeTime);

    protected override void OnAnswerSeen(int challenge) => FadeEach(wordBox, 0, SkipFadeTime);
}
