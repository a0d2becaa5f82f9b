namespace Tembra.Games.Challenge.Game222;

/// <summary>
/// The child finds several right options in a row. The sixth challenge is for fun, and no part of the score.
/// </summary>
public sealed class Game_222_ChallengeController : ChallengeController
{
    public const int UngradedChallenge = 6;

    private const float Grown = 1.1f;
    private const float Dimmed = 0.5f;
    private const double MarkingPace = 0.5;

    /// <summary>The first marks the first right tap of a challenge, and so on.</summary>
    public required SceneObject[] particleObjList;
    public required ParticleEmitter sparkle;

    public override bool HasAllCorrectAnswers =>
        IsUngraded ? correctAnsGivenForCurrentChallenge > 0 : base.HasAllCorrectAnswers;

    public override PlayRules PlayRules { get; } =
        PlayRules.Plain with
        {
            WrongAnswers = WrongAnswerRule.FailsUncounted,
            FeedbackDelay = 0.5,
        };

    private bool IsDemonstration => ChallengeId == 1;

    private bool IsUngraded => ChallengeId == UngradedChallenge;

    protected override void OnChallengeStarting(int challenge)
    {
        if (IsUngraded)
            StaticGameValues.ChallengeCount--;
        Array.ForEach(particleObjList, mark => mark.Active = false);
    }

    /// <summary>The last challenge is not graded, so the game ends with it.</summary>
    protected override void TimeOut()
    {
        if (!IsUngraded)
        {
            base.TimeOut();
            return;
        }
        Score(GiveUpRule.TimedOut);
        SetVariablesForSkipTime();
        uniGameControllerInstance.EndGameAnimFinished();
    }

    protected override void ClearMistakes() => FadeOptions(option => !option.IsCorrect, SkipFadeTime, Dimmed);

    /// <summary>Marks all that the child should have found, as its own finds are marked.</summary>
    protected override async Task ShowAnswer()
    {
        foreach (var (mark, option) in particleObjList.Zip(Options.Where(option => option.IsCorrect)))
        {
            if (IsDemonstration)
                option.interactionObject.Scale = new Vector2(Grown);
            (mark.Position, mark.Active) = (option.interactionObject.Position, true);
            await WaitForSecondAsync(MarkingPace);
        }
    }

    protected override void OnAnswer(Answer answer)
    {
        if (answer.IsCorrect && IsDemonstration)
            answer.Object.Scale = new Vector2(Grown);
        else
            Run(() => VisualEffetManager.MouseOverEffect(answer.Object));
    }

    /// <summary>A found option takes no more taps, or one alone could be counted again and again.</summary>
    protected override void OnCorrect(Answer answer)
    {
        var mark = particleObjList[correctAnsGivenForCurrentChallenge];
        (mark.Position, mark.Active) = (answer.Object.Position, true);
        sparkle.PlayAt(mark.Position);
        (answer.Object.Require<Collider>().Enabled, answer.Option.tappedOnce) = (false, true);
    }

    protected override void CountSuccess()
    {
        if (!IsUngraded)
            base.CountSuccess();
    }

    protected override void FadeRemainingOptions(Answer answer)
    {
        if (IsUngraded)
            FadeOptions(option => option != answer.Option, SkipFadeTime, Dimmed);
        else
            base.FadeRemainingOptions(answer);
    }

    /// <summary>Who has found one may know the next already.</summary>
    protected override Task FollowUp(Answer answer)
    {
        if (!answer.IsCorrect || challengeCompleted)
            return base.FollowUp(answer);
        AcceptOptionInput();
        return Task.CompletedTask;
    }
}
