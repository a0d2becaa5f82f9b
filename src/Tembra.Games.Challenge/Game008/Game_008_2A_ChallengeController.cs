namespace Tembra.Games.Challenge.Game008;

/// <summary>
/// Four onlookers open up at every right answer, and the third wrong one ends the challenge without a word.
/// </summary>
public sealed class Game_008_2A_ChallengeController : ChallengeTapController
{
    private const double ClearTime = 0.2;
    private const double CorrectFadeTime = 0.3;

    /// <summary>By challenge.</summary>
    public required OvalManager[] ovalP;
    public required Animator[] fourCharactersAnimator;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            ThirdWrongAnswer = GiveUpRule.TimedOutQuietly,
        };

    public void FadeOutCorrectAns() => FadeOptions(option => option.IsCorrect, CorrectFadeTime, 0);

    public void FadeInAllOptions() => FadeOptions(_ => true, 0, 1);

    public void FourCharacterGrinning() =>
        Array.ForEach(fourCharactersAnimator, character => character.SetTrigger("Open"));

    protected override void OnCorrect(Answer answer) => FourCharacterGrinning();

    protected override void OnAnswerSeen(int challenge) => FadeEach(ovalP[challenge - 1].oppOval, 0, ClearTime);
}

/// <summary>The ovals on which one challenge's options lie.</summary>
public sealed record OvalManager(IReadOnlyList<SceneObject> oppOval);
