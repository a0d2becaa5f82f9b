/*
 * Changes which mouth sprite is handed to SpeakWith: the second once the intro has finished, the
 * first when the end animation starts. Both overrides run the base step before the switch. An
 * answer stops the running wiggles through OnAnswer.
 */
namespace Tembra.Games.Challenge.Game506;

/// <summary>One character opens and closes the game, and another asks its questions.</summary>
public sealed class Game_506_ChallengeController : ChallengeTapController
{
    public required SpriteResolver firstMouthSprite;
    public required SpriteResolver SecondMouthSprite;

    public override PlayRules PlayRules { get; } =
        PlayRules.RewardHold with
        {
            SkipFadeTime = 0.4,
            ThirdWrongAnswer = GiveUpRule.SkippedUnderChallenge,
        };

    public override void IntroFinished()
    {
        base.IntroFinished();
        this.SpeakWith(SecondMouthSprite);
    }

    public override void StartEndGameAnimation()
    {
        base.StartEndGameAnimation();
        this.SpeakWith(firstMouthSprite);
    }

    protected override void OnAnswer(Answer answer) => ResetAngleBeforeAnswerCheck();

    private void ResetAngleBeforeAnswerCheck() => Wiggles.StopAll();
}
