namespace Tembra.Games.Guided.Game196;

/// <summary>Options around a middle picture. The wrong ones only dim when the right one is found.</summary>
public sealed class GP_Game_196_ChallengeController : GuidedController
{
    private const int ClearingChallenge = 3;
    private const int StarChallenge = 4;
    private const float Dim = 0.5f;
    private const float StarSize = 0.4f;

    /// <summary>On the host's necklace and on the child's shirt.</summary>
    private static readonly Vector2[] WornStars = [new(-6.46f, -2.6f), new(6.6f, -2.77f)];

    /// <summary>By option.</summary>
    public new required ParticleEmitter[] sparkle;

    public required SpriteRenderer middleObj;

    /// <summary>By challenge.</summary>
    public required Sprite[] middleImageSprite;

    public override PlayRules PlayRules { get; } = PlayRules.Guided;

    protected override void OnChallengeStarting(int challenge) => middleObj.Sprite = middleImageSprite[challenge - 1];

    /// <summary>Whoever finds the star that somebody wears has found one, too.</summary>
    protected override void AnswerHostTap()
    {
        if (
            ChallengeId == StarChallenge
            && Array.Exists(WornStars, star => Vector2.Distance(star, Pointer.Position) < StarSize)
        )
            Options.First(option => option.IsCorrect).interactionObject.Require<InteractionManager>().Tap();
        else
            base.AnswerHostTap();
    }

    protected override void SparkleFor(Answer answer) => sparkle[answer.Index].PlayAt(answer.Object.Position);

    protected override void OnCorrect(Answer answer) => FadeOptions(option => !option.IsCorrect, FadeSpeed, Dim);

    protected override void FadeCorrectOptions()
    {
        if (ChallengeId == ClearingChallenge)
            FadeAllOptions(FadeSpeed);
        else
            FadeOptions(option => !option.IsCorrect, FadeSpeed, 1);
    }

    protected override void ClearOptions() => FadeCorrectOptions();
}
