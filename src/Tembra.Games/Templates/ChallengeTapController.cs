namespace Tembra.Games.Templates;

/// <summary>A challenge game in which the child taps the answer: the framework's rule, and the usual ways to dress it.</summary>
public class ChallengeTapController : ChallengeController
{
    /// <summary>The seconds for which most games that hold their feedback do so.</summary>
    protected const double UsualHold = 1.5;

    /// <summary>The size of a right answer, in the games that grow it.</summary>
    protected const float Grown = 1.1f;

    /// <summary>Plays on every right answer, in a game whose scene gives one.</summary>
    public ParticleEmitter? sparkle;

    /// <summary>Whether a right answer gets a reward effect in place of the right-answer sound.</summary>
    protected virtual bool RewardsRightTap => false;

    protected virtual WiggleMoment WrongTapWiggles => WiggleMoment.AtTap;

    /// <summary>Seconds by which a right answer's feedback starts later than a wrong one's.</summary>
    protected virtual double ExtraCorrectDelay => 0;

    /// <summary>Seconds for which a right answer's feedback stands still on its first frame.</summary>
    protected virtual double CorrectHold => 0;

    /// <summary>Seconds in which the third wrong answer fades the options out, where otherwise they come back.</summary>
    protected virtual double? ClearingTime => null;

    /// <summary>For a game that plays no skip section: long enough for the options to fade.</summary>
    protected override double SkipDelay => 0.8;

    protected override void ScoreCorrectTap(Answer answer)
    {
        Sparkle(answer);
        if (RewardsRightTap)
            PlayRewardAt(answer.Object.Position);
        base.ScoreCorrectTap(answer);
    }

    protected virtual void Sparkle(Answer answer)
    {
        sparkle?.Owner.Position = SparklePlace(answer);
        sparkle?.Play();
    }

    protected virtual Vector2 SparklePlace(Answer answer) => answer.Object.Position;

    protected override void PlayCorrectSound(Answer answer)
    {
        if (!(RewardsRightTap && answer.IsCorrect))
            base.PlayCorrectSound(answer);
    }

    protected override void ScoreWrongTap(Answer answer)
    {
        WiggleIfDue(WiggleMoment.AtTap, answer);
        base.ScoreWrongTap(answer);
    }

    protected override async Task FollowUp(Answer answer)
    {
        await base.FollowUp(answer);
        WiggleIfDue(WiggleMoment.AfterFollowUp, answer);
    }

    protected override async Task PlayFeedback(Answer answer)
    {
        if (answer.IsCorrect && ExtraCorrectDelay > 0)
            await WaitForSecondAsync(ExtraCorrectDelay);
        WiggleIfDue(WiggleMoment.WithFeedback, answer);
        await base.PlayFeedback(answer);
        if (answer.IsCorrect && CorrectHold > 0)
            await HoldTimeline(CorrectHold);
    }

    protected override void BringOptionsBack()
    {
        if (GivesUp && ClearingTime is { } seconds)
            FadeAllOptions(seconds);
        else
            base.BringOptionsBack();
    }

    /// <summary>Eases an object to a size.</summary>
    protected void Resize(SceneObject thing, float scale, double seconds) =>
        StartRoutine(() => VisualEffetManager.ScaleObject(thing, seconds, scale, scale));

    protected void ResizeOptions(float scale, double seconds)
    {
        foreach (var option in Options)
            Resize(option.interactionObject, scale, seconds);
    }

    /// <summary>What turns when a wrongly tapped option wiggles.</summary>
    protected virtual SceneObject WiggleTarget(Answer answer) => answer.Object;

    public virtual void WiggleOption(SceneObject objToWiggle) => Wiggles.Shake(objToWiggle);

    public void FadeOutCorrectAnswer() => FadeOptions(option => option.IsCorrect, FadeSpeed, 0);

    private void WiggleIfDue(WiggleMoment now, Answer answer)
    {
        if (!answer.IsCorrect && WrongTapWiggles == now)
            WiggleOption(WiggleTarget(answer));
    }
}
