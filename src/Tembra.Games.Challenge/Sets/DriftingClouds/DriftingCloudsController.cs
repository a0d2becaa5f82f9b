namespace Tembra.Games.Challenge.Sets.DriftingClouds;

/// <summary>
/// A row of letters drifts by on clouds. A challenge ends when the row has passed, whenever it was answered.
/// </summary>
public abstract class DriftingCloudsController : ChallengeController
{
    private const float Drifting = 4;
    private const float Racing = 8;
    private const float Dimmed = 0.5f;
    private const double LetterFadeTime = 0.35;
    private const double CloudFadeTime = 0.5;

    /// <summary>By then the first clouds are in view.</summary>
    private const double ArrivalTime = 2;
    private const double FallTime = 0.4;

    /// <summary>By option.</summary>
    public required ParticleEmitter[] sparkle;
    public required Poof poof;
    public required AudioClip whistleSfx;

    // Where a letter lies on its cloud, and where a right one falls to.
    public Vector2 oldPos;
    public required Vector2 fallYPos;

    /// <summary>Of the clouds, along their way.</summary>
    public float Speed { get; set; }

    /// <summary>They wait while a mistake is explained, or the right letter would be gone by then.</summary>
    public float Pace => isExplaining && Speed <= Drifting ? 0 : Speed;

    public bool CorrectAnswerGiven { get; private set; }
    public bool WrongAnswered_3_Times { get; private set; }

    public override PlayRules PlayRules { get; } = PlayRules.ThreeTries with { TimesOut = false };

    private bool isExplaining;

    /// <summary>Seconds for which a right letter stays on its cloud before it falls.</summary>
    protected virtual double FallDelay => 0.7;

    /// <summary>The clouds of this challenge, by option.</summary>
    protected abstract SceneObject[] Row { get; }

    /// <summary>Puts the clouds of this challenge at their starting places.</summary>
    public abstract void LineUpClouds();

    protected override void OnChallengeStarting(int challenge)
    {
        (Speed, isExplaining) = (Drifting, false);
        LineUpClouds();
        foreach (var option in Options)
            option.interactionObject.LocalPosition = oldPos;
        ResetPoofAnimAndVariables();
        if (challenge == 1)
            Run(BlowIn);
    }

    protected override void OnQuestionAsked(int challenge)
    {
        if (challenge == 1)
            Speed = Drifting;
    }

    protected override void OnMistakeExplained(int challenge) => isExplaining = false;

    /// <summary>The last letter of the row has passed.</summary>
    public void CallMethods()
    {
        Speed = 0;
        if (CorrectAnswerGiven)
            CorrectAnswerFinished();
        else
            SkipAfter3WrongAns();
    }

    /// <summary>The first clouds come quickly, and wait in view while the story is told.</summary>
    private async Task BlowIn()
    {
        Speed = Racing;
        await WaitForSecondAsync(ArrivalTime);
        Speed = 0;
    }

    protected override void OnCorrect(Answer answer) => Run(() => CorrectAnswerReaction(answer));

    protected override void FadeRemainingOptions(Answer answer)
    {
        FadeOptions(option => option != answer.Option, LetterFadeTime, Dimmed);
        foreach (var (index, cloud) in Row.Index())
            if (index != ansId)
                Fade(cloud, Dimmed, CloudFadeTime);
    }

    protected override Task OnThirdMistake()
    {
        if (Speed > 0)
            (WrongAnswered_3_Times, Speed) = (true, Racing);
        return Task.CompletedTask;
    }

    protected override async Task PlayFeedback(Answer answer)
    {
        if (answer.IsCorrect || !IsPassing(answer))
            return;
        isExplaining = true;
        WiggleAsWrong(answer.Object.Parent);
        await WaitForSecondAsync(PlayRules.WiggleTime);
        if (IsPassing(answer))
            PlayFailedOptionPrompt();
    }

    /// <summary>
    /// The row can end at any moment, and then what follows an answer must leave the next challenge alone.
    /// </summary>
    private bool IsPassing(Answer answer) => answer.Challenge == ChallengeId && Speed > 0;

    private void ResetPoofAnimAndVariables()
    {
        CorrectAnswerGiven = WrongAnswered_3_Times = false;
        FadeEach(Row, 1, LetterFadeTime);
    }

    private async Task CorrectAnswerReaction(Answer answer)
    {
        CorrectAnswerGiven = true;
        // Beyond the middle it would drift off while it is praised.
        isExplaining = answer.Object.Position.X < 0;
        sparkle[answer.Index].PlayAt(answer.Object.Position);
        await WaitForSecondAsync(FallDelay);
        if (!IsPassing(answer))
            return;
        poof.PlayAt(answer.Object.Position);
        Fade(Row[answer.Index], 0, 0);
        audioManagerInstance.PlayAudioClip(whistleSfx);
        Speed = Racing;
        await FallDown(answer.Object);
    }

    private Task FallDown(SceneObject letter)
    {
        var start = letter.LocalPosition;
        return VisualEffetManager.Blend(
            letter,
            FallTime,
            part => letter.LocalPosition = Vector2.Lerp(start, fallYPos, part)
        );
    }
}
