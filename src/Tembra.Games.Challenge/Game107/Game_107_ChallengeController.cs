/*
 * Runs a challenge with several right answers, where taps are scored one by one and feedback waits
 * for the last. ScoreCorrectTap marks and counts the option, then FollowUp decides whether to wait
 * for another tap or let the base class go on. The stars are shared by all challenges, so they are
 * hidden here when one is lost, and by the scene when one is won.
 */
namespace Tembra.Games.Challenge.Game107;

/// <summary>Every right tap pales its option and puts a star on it. Feedback comes only when all are found.</summary>
public sealed class Game_107_ChallengeController : ChallengeController
{
    private const float Pale = 0.6f;

    /// <summary>In the order in which they are earned.</summary>
    public required IReadOnlyList<SceneObject> StarObjList;

    public override PlayRules PlayRules { get; } =
        PlayRules.ThreeTries with
        {
            FeedbackDelay = 0.5,
            ExtraCorrectDelay = 0.5,
        };

    public void CheckAndPauseTimelien()
    {
        if (challengeCompleted)
            return;
        PauseTimeline();
        AcceptOptionInput();
    }

    public void DisableAllStarObj()
    {
        foreach (var star in StarObjList)
            star.Active = false;
    }

    protected override void OnLost(int challenge) => DisableAllStarObj();

    protected override void ScoreCorrectTap(Answer answer)
    {
        PlayCorrectSound(answer);
        ShowFrontAvatar();
        (answer.Object.Picture().Alpha, answer.Object.Require<Collider>().Enabled) = (Pale, false);
        // The count before this tap is the star's index, so the first right tap takes star 0. It
        // must be read before CountCorrectAnswer.
        var star = StarObjList[correctAnsGivenForCurrentChallenge];
        (star.Position, star.Active) = (answer.Object.Position, true);
        RecordAnswer(answer);
        CountCorrectAnswer(answer);
        if (!HasAllCorrectAnswers)
            return;
        // White has full alpha, so this also undoes the paleness of the tapped options.
        foreach (var option in Options.Where(option => option.IsCorrect))
            option.interactionObject.Picture().Color = Color.White;
    }

    protected override Task FollowUp(Answer answer)
    {
        if (GivesUp)
            return OnThirdMistake();
        if (!answer.IsCorrect || HasAllCorrectAnswers)
            return base.FollowUp(answer);
        // A right tap with others still to find gets no feedback and goes straight back to
        // waiting.
        timeLineControllerInstance.Pause();
        WaitForAnswer();
        return Task.CompletedTask;
    }

    protected override void BringOptionsBack()
    {
        // Right options are left as they are, so those with a star stay pale.
        foreach (var option in Options.Where(option => !option.IsCorrect))
            FadeInOptionSprites(option);
        CallOptionVisibilityDelegate();
    }
}
