namespace Tembra.Games.Guided.Game297;

/// <summary>
/// Three challenges without a demonstration, each with its own highlight. Taking part earns full marks.
/// </summary>
public sealed class GP_Game_297_ChallengeController : ChallengeController
{
    public const int FullMarks = 3;

    /// <summary>Its sparkle plays one unit left of its place.</summary>
    public const int ShiftedChallenge = 2;

    public required ParticleEmitter sparkles;

    // By challenge.
    public required SceneObject[] highlight;
    public required Vector2[] sparklePosition;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.Counted,
            ThirdWrongAnswer = GiveUpRule.Passed with { CountsSuccess = false },
        };

    public void FadeInOptions() => FadeInAllOptionSprites();

    /// <summary>Leaves the right one bright, so that it is seen which one the host explains.</summary>
    public void FadeOutOptions() =>
        FadeOptions(option => !option.IsCorrect, FadeSpeed, effectManagerInstance.fadeValue);

    protected override void OnFeedbackOver(int challenge) => highlight[challenge - 1].Active = false;

    protected override void ClearMistakes() => FadeOutOptions();

    protected override void OnCorrect(Answer answer)
    {
        sparkles.Owner.Position =
            sparklePosition[ChallengeId - 1] - (ChallengeId == ShiftedChallenge ? Vector2.UnitX : Vector2.Zero);
        sparkles.Play();
        highlight[ChallengeId - 1].Active = true;
    }

    protected override Task AfterTapScored(Answer answer)
    {
        uniGameControllerInstance.successfullCompleteChallenges = FullMarks;
        return Task.CompletedTask;
    }
}
