namespace Tembra.Games.Challenge.Game008;

/// <summary>
/// Four onlookers open up at every right answer until the next question, and the third wrong one ends the challenge
/// without a word.
/// </summary>
public sealed class Game_008_2A_ChallengeController : ChallengeTapController
{
    public const string Close = "Close";

    public required Animator[] fourCharactersAnimator;

    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            ThirdWrongAnswer = GiveUpRule.TimedOutQuietly,
        };

    public void FadeInAllOptions() => FadeOptions(_ => true, 0, 1);

    public void FourCharacterGrinning() =>
        Array.ForEach(fourCharactersAnimator, character => character.SetTrigger("Open"));

    public void FourCharactersRest() => Array.ForEach(fourCharactersAnimator, character => character.SetTrigger(Close));

    protected override void OnCorrect(Answer answer) => FourCharacterGrinning();
}
