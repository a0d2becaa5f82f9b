namespace Tembra.Games.Guided.Game544;

/// <summary>
/// The right option swells smoothly, and in challenge 2 the first one rocks after a prompt. Any answer at all earns
/// the game's three successes.
/// </summary>
public sealed class Override_GP_Game_544_ChallengeController : GuidedController
{
    public const int RockedOption = 0;
    private const float targetScale = 1.1f;
    private const double timeToLerp = 0.2;

    /// <summary>In the order of each challenge's options.</summary>
    public required SceneObject[] options;

    public override PlayRules PlayRules { get; } =
        PlayRules.Framed with
        {
            Demonstration = Demonstration.None,
            Cheer = Cheer.Sound | Cheer.Reward,
            WrongAnswers = WrongAnswerRule.CountedWithPenalty,
            ThirdWrongAnswer = GiveUpRule.Passed with { CountsSuccess = false },
            SkipFadeTime = 0.75,
            FullMarks = FullMarks.ByAnyTap,
        };

    protected override void OnPromptFinished()
    {
        base.OnPromptFinished();
        if (ChallengeId == HintedChallenge)
            Wiggles.Rock(options[RockedOption]);
    }

    public override void Enlarge(SceneObject objectToScale) => StartRoutine(() => EnlargeImage(objectToScale));

    public void Wiggle(SceneObject obj) => Wiggles.Shake(obj);

    public void FadeOutAllOptions() => FadeEverySprite(Options, 0, seconds: 0);

    protected override void ResetOptions(int challenge)
    {
        foreach (var option in options)
            (option.Scale, option.Rotation) = (Vector2.One, 0);
    }

    protected override SpriteRenderer FrameOf(OptionDataContainer option) => option.interactionObject.Picture();

    protected override void OnCorrect(Answer answer) => Enlarge(options[answer.Index]);

    private static Task EnlargeImage(SceneObject objectToScale)
    {
        var size = objectToScale.Get<InteractionManager>()?.RestingScale ?? objectToScale.Scale;
        return VisualEffetManager.Blend(
            objectToScale,
            timeToLerp,
            part => objectToScale.Scale = size * float.Lerp(1, targetScale, part)
        );
    }
}
