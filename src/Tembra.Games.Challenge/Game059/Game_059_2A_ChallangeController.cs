/*
 * Times the flight of the chosen number into the middle frame and what follows it. A correct tap
 * waits for the tile to land before the sparkle; then the completed row is read out, and all three
 * frames fade when the question is cleared. Travel carries every flight, for a tap, a shown answer
 * and the demonstration alike, and needs a target in the option's first targetObjData. Tiles and
 * outer frames are reused, so OnChallengeStarting restores them for each challenge.
 */
using Tembra.Art.Children;

namespace Tembra.Games.Challenge.Game059;

/// <summary>The right option travels into the middle one of three frames. The host reads them, and they fade.</summary>
public sealed class Game_059_2A_ChallangeController : ChallengeTapController
{
    private const double FadeInTime = 0.35;
    private const double FadeOutTime = 0.7;
    private const double LookTime = 0.4;

    /// <summary>A number fills its frame as its neighbours do.</summary>
    private const float Framed = 1.2f;

    public required double demoStartTime;
    public required SceneObject avtarSide;
    public required SceneObject woodenFrameLeft;
    public required SceneObject woodenFrameMiddle;
    public required SceneObject woodenFrameRight;

    /// <summary>Where each option starts, within its parent.</summary>
    public Vector2 oldPosition;

    // By challenge.
    public required Sprite[] leftFrameSprites;
    public required Sprite[] rightFrameSprites;
    public required AudioClip[] readings;

    /// <summary>
    /// The wiggle is switched off here because PlayFeedback makes it itself, at a moment of its
    /// own.
    /// </summary>
    public override PlayRules PlayRules { get; } =
        PlayRules.Tapped with
        {
            WrongWiggle = WiggleMoment.Never,
            ThirdWrongAnswer = GiveUpRule.TimedOutQuietly,
        };

    public void LookUp() => avtarSide.Require<AvatarController>().FireTrigger(ChildMoves.LookUp);

    public void JumpToTheDemo() => JumpToSpecificTime(demoStartTime);

    public void FadeInWoodenImages() => FadeEach([woodenFrameLeft, woodenFrameRight], 1, FadeInTime);

    public void FadeOutAllData() => FadeEach([woodenFrameLeft, woodenFrameMiddle, woodenFrameRight], 0, FadeOutTime);

    /// <summary>
    /// Stands apart from scoring: it flies the first option of the first challenge and does the
    /// rest on landing, so the tiles and frames do not fade while the number is still in the air.
    /// </summary>
    public void DemoCorrectAnswer()
    {
        var options = challengeInfoHolder[0].optionInfoHolder;
        audioManagerInstance.PlaySfxAudios(true);
        Travel(
            options[0],
            () =>
            {
                sparkle?.Play();
                FadeEach(options.Take(2).Select(option => option.interactionObject), 0, FadeOutTime);
                FadeOutAllData();
            }
        );
    }

    /// <summary>
    /// A tile that has flown still lies in the frame at 1.2 times its size, so position and scale
    /// are both put back before the next question.
    /// </summary>
    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var option in Options)
            (option.interactionObject.LocalPosition, option.interactionObject.Scale) = (oldPosition, Vector2.One);
        woodenFrameLeft.Picture().Sprite = leftFrameSprites[challenge - 1];
        woodenFrameRight.Picture().Sprite = rightFrameSprites[challenge - 1];
        FadeInWoodenImages();
    }

    /// <summary>It waits for the option's arrival.</summary>
    protected override void SparkleFor(Answer answer) { }

    /// <summary>
    /// Awaiting the landing holds back the sparkle, and with it whatever awaits this method.
    /// </summary>
    protected override async Task AfterTapScored(Answer answer)
    {
        if (!answer.IsCorrect)
            return;
        await Fit(answer.Option);
        sparkle?.Play();
    }

    /// <summary>
    /// The same flight without the sparkle. It needs a correct option, since First throws if there
    /// is none.
    /// </summary>
    protected override Task ShowAnswer() => Fit(Options.First(option => option.IsCorrect));

    /// <summary>
    /// A correct answer goes straight to its finish, as the flight has been its feedback. A wrong
    /// one wiggles for its full time before the base feedback begins.
    /// </summary>
    protected override async Task PlayFeedback(Answer answer)
    {
        if (answer.IsCorrect)
        {
            CorrectAnswerFinished();
            return;
        }
        WiggleOption(answer.Object);
        await WaitForSecondAsync(PlayRules.WiggleTime);
        await base.PlayFeedback(answer);
    }

    protected override async Task WindDownChallenge()
    {
        var reading = readings[ChallengeId - 1];
        audioManagerInstance.PlayAudioClipForLipSync(reading);
        // A reading of 2 seconds holds the frames for 2.4, so the child can still look at the full
        // row after the voice ends.
        await WaitForSecondAsync(reading.Length + LookTime);
        await base.WindDownChallenge();
    }

    protected override void OnQuestionClearing(int challenge) => FadeOutAllData();

    /// <summary>
    /// Turns the landing callback into something that can be awaited.
    /// </summary>
    private async Task Fit(OptionDataContainer option)
    {
        bool hasArrived = false;
        Travel(option, () => hasArrived = true);
        await Wait.Until(() => hasArrived);
    }

    /// <summary>
    /// The landing is reported just after the growth to 1.2 is started, not when it ends, so a
    /// sparkle can overlap with it.
    /// </summary>
    private void Travel(OptionDataContainer option, Action arrived) =>
        TransformAnimation.Fly(
            option.interactionObject,
            option.targetObjData[0].targetObject!.Position,
            withScaling: false,
            tile =>
            {
                tile.ScaleTo(Framed, FadeInTime);
                arrived();
            }
        );
}
