/*
 * Plays what happens when a trail reaches an option, for game 354 as well as others. Show turns a
 * right answer into its picture in timed steps, while OnWrong makes a wrong one wiggle.
 * CorrectAnswerFinished puts the trail away and hands over to the base a beat later, so the next
 * step does not follow at once.
 */
namespace Tembra.Games.Challenge.Game353;

/// <summary>The trail turns a right answer into a picture, which is seen large for a moment and then fades.</summary>
public sealed class Game353_ChallengeOverrideScript : HomingTrailController
{
    public const string WiggleTrigger = "Wiggle";
    public static readonly Vector2 TrailStart = new(-0.72f, 0);

    private const int GameThatCountsMistakes = 354;
    private const int RaisedOrder = 10;
    private const float Enlarged = 1.5f;
    private const double Beat = 1;
    private const double WrongFadeTime = 0.5;
    private const double RightFadeTime = 0.2;

    /// <summary>By challenge.</summary>
    public required Sprite[] CorrectAnsSprite;
    public required AudioClip TrailSound;
    public required SpriteResolver PliboMouth;

    protected override Vector2 TrailHome => TrailStart;
    protected override WrongAnswerRule WrongAnswers =>
        Rules.gameNumber == GameThatCountsMistakes ? WrongAnswerRule.Standard : WrongAnswerRule.FailsUncounted;

    public void PlimboMouthSpriteChange() => Owner.Require<CharacterAnimator>().mouthSprites = PliboMouth;

    public void PlayTrailSound() => audioManagerInstance.PlayAudioClip(TrailSound);

    public void FadeIncorrectOptions(double fadeTime) => FadeOptions(option => !option.IsCorrect, fadeTime, 0);

    public override void CorrectAnswerFinished() =>
        Run(async () =>
        {
            StopTrail();
            await WaitForSecondAsync(Beat);
            TrailObject.Active = false;
            base.CorrectAnswerFinished();
        });

    /// <summary>
    /// Challenges count from 1 and the pictures from 0, so challenge 1 shows CorrectAnsSprite[0].
    /// The letter changes after 1 second, when the wrong options start to fade, and the picture
    /// itself fades from second 2.
    /// </summary>
    protected override async Task Show(Answer answer)
    {
        // The raised order keeps the enlarged picture in front of its neighbours, and is set back
        // to 0 at the end.
        var picture = answer.Object.Picture();
        (picture.Order, answer.Object.Children[0].Active) = (RaisedOrder, true);
        PlayTrailSound();
        await WaitForSecondAsync(Beat);

        (picture.Sprite, answer.Object.Scale) = (CorrectAnsSprite[ChallengeId - 1], new Vector2(Enlarged));
        FadeIncorrectOptions(WrongFadeTime);
        await WaitForSecondAsync(Beat);

        FadeOutOptionSprites(answer.Option, RightFadeTime, 0);
        picture.Order = 0;
    }

    /// <summary>
    /// An option with no parent or no animator simply does not wiggle.
    /// </summary>
    protected override void OnWrong(Answer answer) => answer.Object.Parent?.Get<Animator>()?.SetTrigger(WiggleTrigger);
}
