namespace Tembra.Games.Templates;

/// <summary>Guided practice in which the child taps the answer. A skip plays no section: the options just fade.</summary>
public class GuidedTapController : GuidedController
{
    private const float Growth = 1.1f;

    /// <summary>Takes the picture of the right answer; <see cref="DeactivateCorrectOption"/> shows it.</summary>
    public SpriteRenderer? birdOption;

    private readonly List<SceneObject> marks = [];
    private readonly Dictionary<SceneObject, Vector2> sizesBeforeGrowing = [];

    protected virtual Cheer Cheer => Cheer.Plain;
    protected virtual Reset Reset => Reset.None;
    protected virtual WrongWiggle WrongWiggle => WrongWiggle.Never;

    /// <summary>Which child of an option marks it as right.</summary>
    protected virtual int MarkChild => 0;

    /// <summary>Whether <see cref="FadeInAllOptions"/> also hides every child but this challenge's own.</summary>
    protected virtual bool ShowsOnlyChallengeChild => false;

    /// <summary>Seconds by which a right answer's feedback starts later than a wrong one's.</summary>
    protected virtual double ExtraCorrectDelay => 0;

    /// <summary>Whether every skip counts as a success, also one that follows a time-out.</summary>
    protected virtual bool SkipIsSuccess => false;

    protected override bool RefreshesOptionsAfterCorrect => false;
    protected override bool RefreshesOptionsAtEnd => false;
    protected override bool PlaysSkipSection => false;
    protected override double SkipFadeTime => 0.3;

    protected override void Demonstrate(int option) => CheckForCorrectAnswer(option);

    public override void StartChallenge()
    {
        ResetOptions(ChallengeId);
        base.StartChallenge();
    }

    public override void PlaySkipAnimation()
    {
        if (SkipIsSuccess && QuestionId > 0)
            uniGameControllerInstance.successfullCompleteChallenges++;
        base.PlaySkipAnimation();
    }

    protected virtual void ResetOptions(int challenge)
    {
        var reset = Reset;
        foreach (var option in Options)
        {
            var card = option.interactionObject;
            if (reset.HasFlag(Reset.BlankFadingSprites))
                foreach (var picture in option.FadingSprites())
                    Blank(picture);
            if (reset.HasFlag(Reset.BlankPictures))
                Blank(card.Get<SpriteRenderer>());
            if (ansId >= 0 && reset.HasFlag(Reset.Show))
                card.Active = true;
            if (ansId >= 0 && reset.HasFlag(Reset.ShowChallengeChild))
                card.Children.ElementAtOrDefault(challenge)?.Active = true;
        }
        if (reset.HasFlag(Reset.HideMarks))
            marks.ForEach(mark => mark.Active = false);
        marks.Clear();
        foreach (var (grown, size) in sizesBeforeGrowing)
            grown.Scale = size;
        sizesBeforeGrowing.Clear();
    }

    protected override void ScoreCorrectTap(Answer answer)
    {
        StopHint();
        var cheer = Cheer;
        if (cheer.HasFlag(Cheer.Holder))
            birdOption?.Sprite = answer.Data.optionSprite;
        if (cheer.HasFlag(Cheer.Sparkle))
            Sparkle(answer);
        if (cheer.HasFlag(Cheer.Mark) && answer.Object.Children.ElementAtOrDefault(MarkChild) is { } mark)
        {
            mark.Active = true;
            marks.Add(mark);
        }
        if (cheer.HasFlag(Cheer.Grow))
            Grow(GrowTarget(answer));
        if (cheer.HasFlag(Cheer.Reward))
            World.Find<RewardPlayer>()?.PlayRewardsWithAsync(answer.Object.Position);
        base.ScoreCorrectTap(answer);
    }

    protected virtual void Sparkle(Answer answer) => SparkleAt(answer.Object.Position);

    protected virtual SceneObject GrowTarget(Answer answer) => answer.Object;

    protected override void PlayCorrectSound(Answer answer)
    {
        if (Cheer.HasFlag(Cheer.Sound))
            base.PlayCorrectSound(answer);
    }

    protected override void ScoreWrongTap(Answer answer)
    {
        StopHint();
        base.ScoreWrongTap(answer);
        if (WrongWiggle == WrongWiggle.AtOnce || (WrongWiggle == WrongWiggle.FirstTwo && IsEarlyMistake))
            WiggleWrongAnswer(answer);
    }

    protected override async Task AfterTapScored(Answer answer)
    {
        if (answer.IsCorrect || WrongWiggle != WrongWiggle.FirstTwoBeforeFeedback || !IsEarlyMistake)
            return;
        WiggleWrongAnswer(answer);
        await WaitForSecondAsync(Wiggler.ShakeTime);
    }

    protected virtual void WiggleWrongAnswer(Answer answer) => OptionWiggle(answer.Index);

    protected override Task FollowUp(Answer answer) => IsRunningOn ? Task.CompletedTask : base.FollowUp(answer);

    protected override async Task PlayFeedback(Answer answer)
    {
        if (answer.IsCorrect && ExtraCorrectDelay > 0)
            await WaitForSecondAsync(ExtraCorrectDelay);
        await base.PlayFeedback(answer);
        if (!answer.IsCorrect && WrongWiggle == WrongWiggle.WithFeedback)
            WiggleWrongAnswer(answer);
    }

    /// <summary>Hides the answered option and shows the holder, so that the answer seems to have moved there.</summary>
    public void DeactivateCorrectOption()
    {
        Options.ElementAtOrDefault(ansId)?.interactionObject.Active = false;
        birdOption?.Owner.Active = true;
    }

    public override void FadeInAllOptions()
    {
        base.FadeInAllOptions();
        if (ShowsOnlyChallengeChild)
            ActivateDeactivateFrames();
    }

    /// <summary>Hides every child of every option but this challenge's own.</summary>
    public virtual void ActivateDeactivateFrames()
    {
        foreach (var option in Options)
        foreach (var (index, child) in option.interactionObject.Children.Index())
            child.Active = index == ChallengeId;
    }

    protected static void Blank(SpriteRenderer? picture) => picture?.Color = Color.White.WithAlpha(0);

    private bool IsEarlyMistake => wrongAnsGivenCount < WrongAnswerLimit;

    protected void Grow(SceneObject target)
    {
        // The press effect may have the option dipped at this moment, so its size is taken from before the tap.
        var size = target.Get<InteractionManager>()?.RestingScale ?? target.Scale;
        if (sizesBeforeGrowing.TryAdd(target, size))
            target.Scale = size * Growth;
    }
}
