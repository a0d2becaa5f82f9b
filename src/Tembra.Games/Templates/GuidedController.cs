namespace Tembra.Games.Templates;

/// <summary>
/// Guided practice: the game demonstrates challenge 1, and is then played by tapping the answer. It has one speaker or
/// two.
/// </summary>
public partial class GuidedController : ChallengeController
{
    /// <summary>Of which a game with full marks has passed all.</summary>
    public const int GradedChallenges = 3;

    private const float Growth = 1.1f;
    private const double EmptyOutTime = 0.25;

    /// <summary>The right option of challenge 1, which the demonstration answers.</summary>
    public int demoAnswerId;

    /// <summary>Shown during the intro only.</summary>
    public SceneObject? introObj;

    public ParticleEmitter? sparkle;

    /// <summary>Holds the picture of the right answer; <see cref="DeactivateCorrectOption"/> shows it.</summary>
    public SpriteRenderer? birdOption;

    /// <summary>The mouth of the character who opens and closes the game.</summary>
    public SpriteResolver? firstMoutResolver;

    /// <summary>The mouth of the character who asks the questions.</summary>
    public SpriteResolver? secondMoutResolver;

    private readonly Dictionary<SceneObject, Vector2> sizesBeforeGrowing = [];

    public override PlayRules PlayRules => PlayRules.Guided;

    /// <summary>How many challenges a demonstration takes.</summary>
    public virtual int DemonstratedChallenges => 1;

    /// <summary>How many right answers the demonstration takes as given, so that its one answer completes it.</summary>
    protected virtual int DemoHeadStart => 0;

    public bool IsDemonstrating =>
        ChallengeId > 0 && ChallengeId <= DemonstratedChallenges && PlayRules.Demonstration != Demonstration.None;

    /// <summary>The timeline is showing the worked answer by itself, and must be neither paused nor jumped.</summary>
    protected bool IsRunningOn => IsDemonstrating && PlayRules.Demonstration == Demonstration.RunsOn;

    protected CharacterAnimator LipSync => Owner.Require<CharacterAnimator>();

    public override void IntroFinished()
    {
        if (PlayRules.Mouths.HasFlag(Mouths.SecondAfterIntro))
            SwitchToSecondMouthResolver();
        base.IntroFinished();
        introObj?.Active = false;
    }

    public override void UpdateChallengeData()
    {
        Wiggles.StopAll();
        base.UpdateChallengeData();
    }

    public override void StartChallenge()
    {
        ResetOptions(ChallengeId);
        base.StartChallenge();
    }

    protected virtual void ResetOptions(int challenge)
    {
        StandOptionsUpright();
        foreach (var (grown, size) in sizesBeforeGrowing)
            grown.Scale = size;
        sizesBeforeGrowing.Clear();
    }

    protected override void OpenChallenge(int challenge)
    {
        if (IsDemonstrating)
        {
            correctAnsGivenForCurrentChallenge += DemoHeadStart;
            Demonstrate(PlayRules.DemoOption ?? demoAnswerId);
            return;
        }
        base.OpenChallenge(challenge);
        HintIf(HintMoments.AfterQuestion);
    }

    protected virtual void Demonstrate(int option)
    {
        if (PlayRules.PressesInDemonstration)
            PressOn(OptionObject(option));
        CheckForCorrectAnswer(option);
    }

    public override void QuestionFinished()
    {
        if (!PlayRules.QuestionRunsOn)
        {
            base.QuestionFinished();
            return;
        }
        AcceptOptionInput();
        OnQuestionAsked(ChallengeId);
    }

    protected override void ScoreCorrectTap(Answer answer)
    {
        if (PlayRules.Cheer.HasFlag(Cheer.Grow))
            Grow(GrowTarget(answer));
        base.ScoreCorrectTap(answer);
    }

    protected virtual SceneObject GrowTarget(Answer answer) => answer.Object;

    protected void Grow(SceneObject target)
    {
        // The press effect may have the option dipped at this moment, so its size is taken from before the tap.
        var size = target.Get<InteractionManager>()?.RestingScale ?? target.Scale;
        if (sizesBeforeGrowing.TryAdd(target, size))
            target.Scale = size * Growth;
    }

    protected override void SparkleFor(Answer answer) => sparkle?.PlayAround(answer.Object);

    protected void SparkleAt(Vector2 position) => sparkle?.PlayAt(position);

    public override void CheckAnswer_OptionSelection(int itemSeqId, bool tempIsCorrect)
    {
        if (PlayRules.FullMarks == FullMarks.ByAnyTap)
            UpdateSuccessfullCompleteChallenges();
        base.CheckAnswer_OptionSelection(itemSeqId, tempIsCorrect);
    }

    public void UpdateSuccessfullCompleteChallenges() =>
        uniGameControllerInstance.successfullCompleteChallenges = GradedChallenges;

    protected override Task FollowUp(Answer answer) => IsRunningOn ? Task.CompletedTask : base.FollowUp(answer);

    protected override void OnPromptFinished()
    {
        base.OnPromptFinished();
        HintIf(HintMoments.AfterPrompt);
    }

    protected override void OnIncorrectAnswerFinished()
    {
        base.OnIncorrectAnswerFinished();
        HintIf(HintMoments.AfterWrongAnswer);
    }

    public override void StartEndGameAnimation()
    {
        if (PlayRules.FullMarks == FullMarks.AtEnd)
            UpdateSuccessfullCompleteChallenges();
        Wiggles.StopAll();
        if (PlayRules.Mouths.HasFlag(Mouths.FirstAtEnd))
            SwitchToFirstMouthResolver();
        if (PlayRules.Mouths.HasFlag(Mouths.GesturesAtEnd))
            LipSync.IsHandGestureRequired = true;
        base.StartEndGameAnimation();
    }

    /// <summary>Takes everything of the options that fades away at once.</summary>
    public void FadeCurrentFrames()
    {
        foreach (var picture in Options.SelectMany(option => option.FadingSprites()))
            Blank(picture);
    }

    public virtual void FadeInAllOptions()
    {
        if (PlayRules.RevealTime is { } seconds)
            FadeEverySprite(Options, 1, seconds);
        else
            FadeInAllOptionSprites();
        if (PlayRules.ShowsOnlyChallengeChild)
            ActivateDeactivateFrames();
    }

    /// <summary>Hides every child of every option but this challenge's own.</summary>
    public virtual void ActivateDeactivateFrames()
    {
        foreach (var option in Options)
            option.interactionObject.ShowOnly(option.interactionObject.InRound(ChallengeId));
    }

    /// <summary>
    /// Hides the answered option and shows the holder, so that the answer seems to have moved there. What it lay on
    /// fades.
    /// </summary>
    public void DeactivateCorrectOption()
    {
        if (Options.FirstOrDefault(option => option.IsCorrect)?.interactionObject is { } option)
        {
            var answer = (option.Child(nameof(OptionPart.Picture)) ?? option).Picture();
            answer.Enabled = false;
            option.FadeTo(0, EmptyOutTime);
            After(EmptyOutTime, () => (option.Active, option.Opacity, answer.Enabled) = (false, 1, true));
        }
        birdOption?.Owner.Active = true;
    }

    public void SwitchToFirstMouthResolver() => LipSync.ChangeMouthSprite(firstMoutResolver);

    public void SwitchToSecondMouthResolver() => LipSync.ChangeMouthSprite(secondMoutResolver);

    /// <summary>Hands the voice to the second character, and stills the first one's hands.</summary>
    public void SwitchMouthResolver()
    {
        SwitchToSecondMouthResolver();
        LipSync.IsHandGestureRequired = false;
    }

    public void WiggleLeftOption() => OptionWiggle(0);

    public void WiggleRightOption() => OptionWiggle(1);

    public void OptionWiggle(int wiggleIndex) => Wiggles.Shake(WiggleTarget(wiggleIndex));

    protected static void Blank(SpriteRenderer? picture) => picture?.Color = Color.White.WithAlpha(0);
}
