/*
 * Fades options layer by layer and runs a sparkle over the right one. OnCorrect places and shows
 * the sparkle, OnUpdate keeps it on the option and narrows it, and correctAnswerPerformance,
 * signalled by the scene's script, hides it and clears the wrong options away. OnFeedbackOver
 * restores what the next right answer needs.
 */
namespace Tembra.Games.Challenge.Game461;

/// <summary>
/// Options are drawn by their children. A right one dims under a sparkle that follows it and draws together.
/// </summary>
public sealed class Game_2A_461_ChallangeController : ChallengeTapController
{
    public const float ShapeSize = 0.5f;

    private const float Dimmed = 0.5f;
    private const double DimTime = 0.75;
    private const double ReturnTime = 0.1;
    private const double ClearDelay = 0.2;

    public required SceneObject sparklePartical;

    /// <summary>By how much the sparkle's area shrinks in a second.</summary>
    public float scaleSpeed = 0.5f;

    /// <summary>
    /// Set in OnCreate from sparklePartical, which must carry an emitter.
    /// </summary>
    private ParticleEmitter shape = null!;

    protected override void OnMistakeExplained(int challenge) => FadeInAllOptionSprites();

    protected override void OnFeedbackOver(int challenge)
    {
        FadeEach(LayersOf(Options[ansId]), 1, ReturnTime);
        // OnUpdate has worn the area down, so without this the next sparkle would start already
        // shrunk.
        shape.Area = new Vector2(ShapeSize);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        shape = sparklePartical.Require<ParticleEmitter>();
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!sparklePartical.Active)
            return;
        sparklePartical.Position = OptionObject(ansId).Position;
        // From 0.5 at 0.5 a second the area reaches 0 after one second. Max holds it there, since
        // it would otherwise turn negative while the sparkle stays on.
        shape.Area = Vector2.Max(Vector2.Zero, shape.Area - new Vector2(scaleSpeed * Clock.Delta));
    }

    public void correctAnswerPerformance() =>
        Run(async () =>
        {
            sparklePartical.Active = false;
            await WaitForSecondAsync(ClearDelay);
            // FadeRemainingOptions has left the wrong options at half strength; this takes them
            // from there to nothing.
            FadeOptions(option => !option.IsCorrect, FadeSpeed, 0);
        });

    public override void FadeOutOptionSprites(OptionDataContainer option, double duration, float targetAlpha) =>
        FadeEach(LayersOf(option), targetAlpha, duration);

    protected override SpriteRenderer PictureOf(OptionDataContainer option) =>
        option.interactionObject.Part(OptionPart.Picture).Picture();

    protected override void RevealOptions() => FadeOptions(_ => true, FadeSpeed, 1);

    protected override void OnCorrect(Answer answer)
    {
        (sparklePartical.Position, sparklePartical.Active) = (answer.Object.Position, true);
        FadeOutOptionSprites(answer.Option, DimTime, Dimmed);
    }

    protected override void FadeRemainingOptions(Answer answer) =>
        FadeOptions(option => !option.IsCorrect, FadeSpeed, Dimmed);

    /// <summary>
    /// Every child of an option must have a picture, as each one is faded.
    /// </summary>
    private static IEnumerable<SpriteRenderer> LayersOf(OptionDataContainer option) =>
        option.interactionObject.Children.Select(layer => layer.Picture());
}
