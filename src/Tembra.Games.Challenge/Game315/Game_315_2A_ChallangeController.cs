using Tembra.Games.Mechanics.Flight;
using Tembra.Games.Mechanics.Poofs;

namespace Tembra.Games.Challenge.Game315;

/// <summary>A row of letters drifts by on clouds. The challenge ends when the last has passed, whenever it was answered.</summary>
public sealed class Game_315_2A_ChallangeController : ChallengeController
{
    public const int FirstWithSixClouds = 8;
    public const int FirstWithSevenClouds = 13;

    private const float Drifting = 4;
    private const float Racing = 8;
    private const float Dimmed = 0.5f;
    private const double QuickFade = 0.35;
    private const double CloudDimmingTime = 0.5;
    private const double PoofTime = 0.7;
    private const double FallTime = 0.4;

    // By option: the clouds of the short rows, and those of the long ones.
    public required SceneObject[] clouds;
    public required SceneObject[] cloudsOpp8;

    public required SceneObject option6cloud;
    public required SceneObject option7cloud;
    public required SceneObject oppParent;
    public required ParticleEmitter sparkle;
    public required Poof poof;
    public required AudioClip whistleSfx;

    /// <summary>Where a letter lies on its cloud, and where a right one falls to.</summary>
    public required Vector2 oldPos;
    public required Vector2 fallYPos;

    public bool CorrectAnswerGiven { get; private set; }
    public bool WrongAnswered_3_Times { get; private set; }
    public float Speed { get; set; }

    public override PlayRules PlayRules { get; } = PlayRules.ThreeTries with { TimesOut = false };

    private SceneObject[] Clouds => ChallengeId < FirstWithSixClouds ? clouds : cloudsOpp8;

    /// <summary>Puts the clouds of this challenge at their starting places.</summary>
    public void LineUpClouds()
    {
        foreach (var cloud in Clouds)
            (cloud.LocalPosition, cloud.Active) = (Vector2.Zero, true);
        option6cloud.Active = ChallengeId >= FirstWithSixClouds;
        option7cloud.Active = ChallengeId >= FirstWithSevenClouds;
    }

    public override void StartChallenge()
    {
        Speed = Drifting;
        LineUpClouds();
        foreach (var option in Options)
            option.interactionObject.LocalPosition = oldPos;
        oppParent.Active = true;
        base.StartChallenge();
        ResetPoofAnimAndVariables();
    }

    public override void PlaySkipAnimation()
    {
        SetVariablesForSkipTime();
        isChallengeTimeOut = true;
        RecordNoAnswer();
        SkipAnimFinished();
    }

    public override void StartEndGameAnimation()
    {
        oppParent.Active = false;
        base.StartEndGameAnimation();
    }

    protected override void OnCorrect(Answer answer) => Run(() => CorrectAnswerReaction(answer));

    protected override void FadeRemainingOptions(Answer answer)
    {
        FadeOptions(option => option != answer.Option, QuickFade, Dimmed);
        FadeOutClouds();
    }

    /// <summary>The row can end at any moment, and then what follows an answer must leave the next challenge alone.</summary>
    protected override async Task FollowUp(Answer answer)
    {
        timeLineControllerInstance.Pause();
        await WaitForSecondAsync(FeedbackDelay);
        if (answer.IsCorrect || !IsPassing(answer))
            return;
        if (GivesUp)
        {
            (WrongAnswered_3_Times, Speed) = (true, Racing);
            return;
        }
        Wiggles.Shake(answer.Object.Parent);
        await WaitForSecondAsync(Wiggler.ShakeTime);
        if (IsPassing(answer))
            PlayFailedOptionPrompt();
    }

    private bool IsPassing(Answer answer) => answer.Challenge == ChallengeId && Speed > 0;

    private void ResetPoofAnimAndVariables()
    {
        WrongAnswered_3_Times = CorrectAnswerGiven = false;
        FadeEach(Clouds, 1, QuickFade);
    }

    private void FadeOutClouds()
    {
        foreach (var (index, cloud) in Clouds.Index())
            Fade(cloud, index == ansId ? 0 : Dimmed, index == ansId ? 0 : CloudDimmingTime);
    }

    private async Task CorrectAnswerReaction(Answer answer)
    {
        CorrectAnswerGiven = true;
        poof.PlayAt(sparkle.Owner.Position = answer.Object.Position);
        sparkle.Play();
        await WaitForSecondAsync(PoofTime);
        if (!IsPassing(answer))
            return;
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
