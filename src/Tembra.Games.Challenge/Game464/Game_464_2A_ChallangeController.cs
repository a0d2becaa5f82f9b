using Tembra.Games.Mechanics.Flight;
using Tembra.Games.Mechanics.Poofs;

namespace Tembra.Games.Challenge.Game464;

/// <summary>Letters drift by on clouds. A challenge ends when its row has passed, answered or not.</summary>
public sealed class Game_464_2A_ChallangeController : ChallengeController
{
    /// <summary>The challenge that has a row of its own, whose clouds are their own carriers.</summary>
    public const int OwnRowChallenge = 11;
    public const int ShortRow = 5;
    private const float Drifting = 4;
    private const float Hurrying = 8;
    private const float Dimmed = 0.5f;
    private const double LetterFadeTime = 0.35;
    private const double CloudFadeTime = 0.5;
    private const double PoofTime = 0.7;
    private const double FallTime = 0.4;

    // By option.
    public required ParticleEmitter[] sparkle;
    public required SceneObject[] clouds;
    public required SceneObject[] clouds11Opp;

    /// <summary>The carriers of the usual row, and then those of the other.</summary>
    public required SceneObject[] CloudP;
    public required SceneObject option6cloud;
    public required SceneObject option7cloud;
    public required SceneObject oppParent02;
    public required SceneObject oppParent11;
    public required ParticleEmitter sparkleOpp11;
    public required Poof poof;
    public required AudioClip whistleSfx;

    // Where a letter sits on its cloud, and where it falls to.
    public Vector2 oldPos;
    public required Vector2 fallYPos;

    /// <summary>The idle prompt is off for the rest of the challenge.</summary>
    public bool stopPropmt;

    public override PlayRules PlayRules => PlayRules.ThreeTries;

    /// <summary>Of all carriers, along their lanes.</summary>
    public float Speed { get; set; }

    public bool CorrectAnswerGiven { get; private set; }

    private bool HasOwnRow => ChallengeId == OwnRowChallenge;

    private SceneObject[] Row => HasOwnRow ? clouds11Opp : clouds;

    public static int RowLength(int challenge) =>
        challenge switch
        {
            8 or 9 or 10 => ShortRow + 1,
            > OwnRowChallenge => ShortRow + 2,
            _ => ShortRow,
        };

    public override void StartChallenge()
    {
        (stopPropmt, Speed) = (false, Drifting);
        foreach (var option in Options)
            option.interactionObject.LocalPosition = oldPos;
        (oppParent11.Active, oppParent02.Active) = (HasOwnRow, !HasOwnRow);
        foreach (var carrier in CloudP)
            (carrier.LocalPosition, carrier.Active) = (Vector2.Zero, true);
        base.StartChallenge();
        ResetPoofAnimAndVariables();
    }

    public override void PlaySkipAnimation()
    {
        SetVariablesForSkipTime();
        if (!CorrectAnswerGiven)
        {
            isChallengeTimeOut = true;
            RecordNoAnswer();
        }
        SkipAnimFinished();
    }

    public override void StartEndGameAnimation()
    {
        oppParent11.Active = oppParent02.Active = false;
        base.StartEndGameAnimation();
    }

    protected override void PromptIdleChild()
    {
        if (!stopPropmt)
            base.PromptIdleChild();
    }

    /// <summary>Only the passing of the row ends a challenge.</summary>
    protected override void TimeOut() { }

    protected override void OnCorrect(Answer answer) => Run(() => CorrectAnswerReaction(answer));

    protected override void FadeRemainingOptions(Answer answer)
    {
        FadeOptions(option => option != answer.Option, LetterFadeTime, Dimmed);
        FadeOutClouds();
    }

    protected override Task GiveUp()
    {
        Speed = Hurrying;
        return Task.CompletedTask;
    }

    protected override async Task PlayFeedback(Answer answer)
    {
        if (answer.IsCorrect)
            return;
        Wiggles.Shake(answer.Object.Parent);
        await WaitForSecondAsync(Wiggler.ShakeTime);
        if (answer.Challenge == ChallengeId)
            PlayFailedOptionPrompt();
    }

    private void ResetPoofAnimAndVariables()
    {
        CorrectAnswerGiven = false;
        option6cloud.Active = RowLength(ChallengeId) > ShortRow;
        option7cloud.Active = RowLength(ChallengeId) > ShortRow + 1;
        FadeEach(Row, 1, LetterFadeTime);
    }

    private async Task CorrectAnswerReaction(Answer answer)
    {
        CorrectAnswerGiven = true;
        if (HasOwnRow)
            sparkleOpp11.PlayAt(answer.Object.Position);
        sparkle[answer.Index].PlayAt(answer.Object.Position);
        poof.PlayAt(answer.Object.Position);
        await WaitForSecondAsync(PoofTime);
        audioManagerInstance.PlayAudioClip(whistleSfx);
        _ = StartRoutine(() => FallDown(answer.Object));
        Speed = Hurrying;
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

    private void FadeOutClouds()
    {
        foreach (var (index, cloud) in Row.Index())
            Fade(cloud, index == ansId ? 0 : Dimmed, index == ansId ? 0 : CloudFadeTime);
    }
}
