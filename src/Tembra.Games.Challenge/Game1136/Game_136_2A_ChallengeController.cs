/*
 * Dresses each option in its star and moves one shared sparkle to the option that was answered or
 * revealed. OnAnswer or ShowAnswer stores the option's index, ShowSparkle places the emitter
 * there, and OnUpdate narrows it frame by frame. The scene's timeline then calls
 * correctAnswerPerformance, which fades the option's parts and hides the sparkle. StartChallenge
 * undoes that fade and widens the sparkle again before the next challenge begins.
 */
namespace Tembra.Games.Challenge.Game1136;

/// <summary>Pictures on stars. A sparkle closes in on the right one, until the timeline fades both away.</summary>
public sealed class Game_136_2A_ChallengeController : ChallengeTapController
{
    /// <summary>
    /// The shape scale at the start of a challenge. With the scene's minScale of 0.45 and a speed
    /// of 0.3 per second, closing in from 0.5 takes about 0.17 seconds, and the width goes from 2.5
    /// to 2.25 units.
    /// </summary>
    private const float FullShape = 0.5f;

    /// <summary>The units that the sparkle covers at a shape scale of 1.</summary>
    private const float ShapeSpan = 5;
    private const double FadeInTime = 0.1;
    private const double FadeOutTime = 0.2;
    private const double StartDelay = 0.01;

    /// <summary>By challenge, the star of each option.</summary>
    public static readonly int[][] Stars =
    [
        [0, 1, 2],
        [1, 0, 2],
        [2, 0, 1],
        [0, 1, 2],
        [1, 2, 0],
        [2, 0, 1],
        [0, 1, 2],
        [1, 2, 0],
        [2, 0, 1],
        [0, 1, 2],
    ];

    public required SceneObject sparklePartical;
    public required IReadOnlyList<Sprite> optionStarSprite;
    public float scaleSpeed = 0.3f;
    public float minScale = 0.09f;

    /// <summary>
    /// The option that the sparkle and the fades act on. It is not reset between challenges, so
    /// StartChallenge still finds the one that was faded out; before any answer it is 0.
    /// </summary>
    private int _itemSeqId;

    public override PlayRules PlayRules { get; } = PlayRules.Tapped with { ThirdWrongAnswer = null };

    private float shape
    {
        get => sparklePartical.Require<ParticleEmitter>().Area.X / ShapeSpan;
        set => sparklePartical.Require<ParticleEmitter>().Area = new Vector2(value * ShapeSpan);
    }

    public override void StartChallenge() =>
        Run(async () =>
        {
            FadeEach(OptionObject(_itemSeqId).Children, 1, FadeInTime);
            shape = FullShape;
            await WaitForSecondAsync(StartDelay);
            base.StartChallenge();
        });

    public void correctAnswerPerformance() =>
        Run(async () =>
        {
            // The wait matches the fade, so the sparkle goes out when the picture has gone.
            FadeEach(OptionObject(_itemSeqId).Children, 0, FadeOutTime);
            await WaitForSecondAsync(FadeOutTime);
            sparklePartical.Active = false;
        });

    protected override Task ShowAnswer()
    {
        // The index has to be set before ShowSparkle reads it, as no answer has stored it in a
        // skip. Without a correct option it would be -1.
        _itemSeqId = Challenge.optionInfoHolder.FindLastIndex(option => option.IsCorrect);
        ShowSparkle();
        return base.ShowAnswer();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // ShowSparkle switches the emitter on, so without this return a hidden sparkle would come
        // back in the next frame.
        if (!sparklePartical.Active)
            return;
        // The last step may end slightly below minScale, by less than one frame's shrinkage.
        if (shape > minScale)
            shape -= scaleSpeed * Clock.Delta;
        // Placing it anew in each frame keeps the sparkle on a star that moves.
        ShowSparkle();
    }

    protected override void SetUpOption(OptionDataContainer option, int index)
    {
        base.SetUpOption(option, index);
        optionSrpiteSetter(option, index);
    }

    protected override SpriteRenderer PictureOf(OptionDataContainer option) =>
        option.interactionObject.Part(OptionPart.Picture).Picture();

    protected override void OnAnswer(Answer answer) => _itemSeqId = answer.Index;

    protected override void OnCorrect(Answer answer) => ShowSparkle();

    private void ShowSparkle() =>
        (sparklePartical.Position, sparklePartical.Active) = (OptionObject(_itemSeqId).Position, true);

    private void optionSrpiteSetter(OptionDataContainer option, int index)
    {
        // For challenge 3 and option 0, Stars[2][0] is 2, the third sprite. A challenge or option
        // beyond the table keeps the holder it has.
        if (Stars.ElementAtOrDefault(ChallengeId - 1) is { } stars && index < stars.Length)
            option.interactionObject.Part(OptionPart.Holder).Picture().Sprite = optionStarSprite[stars[index]];
    }
}
