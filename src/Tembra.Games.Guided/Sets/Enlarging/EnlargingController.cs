namespace Tembra.Games.Guided.Sets.Enlarging;

/// <summary>A tap game in which the right option swells by a tenth, and a challenge is left without a wait.</summary>
public abstract class EnlargingController : GuidedController
{
    protected const int ThirdChallenge = 3;
    private const float targetScale = 1.1f;
    private const double timeToLerp = 0.4;

    /// <summary>The size of the options as each challenge starts.</summary>
    public Vector2 Scale = Vector2.One;

    /// <summary>How far the last enlargement got, which is where the next one starts.</summary>
    private float scaleModifier = 1;

    public override PlayRules PlayRules { get; } =
        PlayRules.Guided with
        {
            Mouths = Mouths.BySignal,
            WrongWiggle = WiggleMoment.AfterJump,
            ThirdWrongAnswer = GiveUpRule.PassedQuietly,
            RefreshesOptionsAfterCorrect = true,
            RefreshesOptionsAtEnd = true,
            SkipFadeTime = 0.75,
        };

    public override void Enlarge(SceneObject objectToScale) => StartRoutine(() => EnlargeImage(objectToScale));

    protected override void ResetOptions(int challenge)
    {
        foreach (var option in Options)
            option.interactionObject.Scale = Scale;
    }

    protected override void OnCorrect(Answer answer) => Enlarge(answer.Object);

    private Task EnlargeImage(SceneObject thing)
    {
        var (from, size) = (scaleModifier, thing.Get<InteractionManager>()?.RestingScale ?? thing.Scale);
        return VisualEffetManager.Blend(
            thing,
            timeToLerp,
            part => thing.Scale = size * (scaleModifier = float.Lerp(from, targetScale, part))
        );
    }
}
