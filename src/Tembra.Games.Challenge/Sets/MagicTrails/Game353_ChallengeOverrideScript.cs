/*
 * Runs the show after a right answer and the wiggle after a wrong one. ShowFirst sends the trail
 * to the option, swaps in the challenge's picture after one beat and fades it after another.
 * CorrectAnswerFinished then takes the trail away before the base class goes on.
 */
namespace Tembra.Games.Challenge.Sets.MagicTrails;

/// <summary>The trail turns a right answer into a picture, which is seen large for a moment and then fades.</summary>
public sealed class Game353_ChallengeOverrideScript(WrongAnswerRule wrongAnswers) : ChallengeController
{
    public const string WiggleTrigger = "Wiggle";
    private const int RaisedOrder = 10;
    private const float Enlarged = 1.5f;
    private const double Beat = 1;
    private const double WrongFadeTime = 0.5;
    private const double RightFadeTime = 0.2;

    /// <summary>By challenge.</summary>
    public required Sprite[] CorrectAnsSprite;
    public required SeekingTrail TrailObject;
    public required AudioClip TrailSound;
    public required SpriteResolver PliboMouth;

    /// <summary>
    /// Three tries as usual, with only the rule for wrong answers taken from the constructor.
    /// </summary>
    public override PlayRules PlayRules { get; } = PlayRules.ThreeTries with { WrongAnswers = wrongAnswers };

    public void PlimboMouthSpriteChange() => Owner.Require<CharacterAnimator>().mouthSprites = PliboMouth;

    public void PlayTrailSound() => audioManagerInstance.PlayAudioClip(TrailSound);

    public void FadeIncorrectOptions(double fadeTime) => FadeOptions(option => !option.IsCorrect, fadeTime, 0);

    /// <summary>
    /// The ribbon gets one beat to run out before the trail is hidden. The base call waits for
    /// that, so the game goes on a second later.
    /// </summary>
    public override void CorrectAnswerFinished() =>
        Run(async () =>
        {
            TrailObject.EndRibbon();
            await WaitForSecondAsync(Beat);
            TrailObject.Hide();
            base.CorrectAnswerFinished();
        });

    /// <summary>
    /// Takes two beats, about two seconds. The picture is raised to order 10 while it is large and
    /// goes back to 0 as its fade begins. ChallengeId counts from 1, so challenge 1 takes
    /// CorrectAnsSprite[0].
    /// </summary>
    protected override async Task ShowFirst(Answer answer)
    {
        TrailObject.FlyTo(answer.Object.Position);
        var picture = answer.Object.Picture();
        picture.Order = RaisedOrder;
        ShowMark(answer.Option);
        PlayTrailSound();
        await WaitForSecondAsync(Beat);

        (picture.Sprite, answer.Object.Scale) = (CorrectAnsSprite[ChallengeId - 1], new Vector2(Enlarged));
        FadeIncorrectOptions(WrongFadeTime);
        await WaitForSecondAsync(Beat);

        FadeOutOptionSprites(answer.Option, RightFadeTime, 0);
        picture.Order = 0;
    }

    /// <summary>
    /// Without a parent, or an Animator on it, nothing wiggles and no error is raised.
    /// </summary>
    protected override void OnWrong(Answer answer) => answer.Object.Parent?.Get<Animator>()?.SetTrigger(WiggleTrigger);
}
