namespace Tembra.Games.Guided.Game349;

/// <summary>
/// A right option swells, a wrong one wiggles as its feedback starts, and a signal points out the tile that is asked
/// about.
/// </summary>
public sealed class GP_Game_349_ChallangeController : GuidedController
{
    public const int DiamondChallenge = 2;

    public required SceneObject triangle;
    public required SceneObject diamond;

    /// <summary>By challenge.</summary>
    public required ParticleEmitter[] sparkles;

    /// <summary>The size at which the options start every challenge.</summary>
    public Vector2 Scale = Vector2.One;
    public float targetScale = 1.1f;
    public double timeToLerp = 0.4;

    /// <summary>It is kept, so only the first enlargement of a game is gradual.</summary>
    private float scaleModifier = 1;

    public override PlayRules PlayRules { get; } = PlayRules.SlowSkip with { WrongWiggle = WiggleMoment.AfterJump };

    public void ObjectWiggle() => Wiggles.Shake(ChallengeId == DiamondChallenge ? diamond : triangle);

    public override void Enlarge(SceneObject objectToScale) => StartRoutine(() => EnlargeImage(objectToScale));

    protected override void OnChallengeStarting(int challenge)
    {
        foreach (var option in Options)
            option.interactionObject.Scale = Scale;
    }

    protected override void OnCorrect(Answer answer) => Enlarge(answer.Object);

    protected override void SparkleFor(Answer answer)
    {
        sparkle = sparkles[ChallengeId - 1];
        base.SparkleFor(answer);
    }

    private Task EnlargeImage(SceneObject objectToScale)
    {
        var (size, from) = (
            objectToScale.Get<InteractionManager>()?.RestingScale ?? objectToScale.Scale,
            scaleModifier
        );
        return VisualEffetManager.Blend(
            objectToScale,
            timeToLerp,
            part => objectToScale.Scale = size * (scaleModifier = float.Lerp(from, targetScale, part))
        );
    }
}
