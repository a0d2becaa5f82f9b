namespace Tembra.Games.Templates;

/// <summary>
/// What all guided practice shares: the game demonstrates challenge 1, a wrong answer never fails a challenge, and
/// one that is given up after three still counts as a success.
/// </summary>
public abstract class GuidedController : ChallengeController
{
    /// <summary>The right option of challenge 1, which the demonstration answers.</summary>
    public int demoAnswerId;

    /// <summary>Shown during the intro only.</summary>
    public SceneObject? introObj;

    public ParticleEmitter? sparkle;

    /// <summary>The mouth of the character who opens and closes the game.</summary>
    public SpriteResolver? firstMoutResolver;

    /// <summary>The mouth of the character who asks the questions.</summary>
    public SpriteResolver? secondMoutResolver;

    public virtual Demonstration Demonstration => Demonstration.RunsOn;

    /// <summary>How many challenges a demonstration takes.</summary>
    public virtual int DemonstratedChallenges => 1;

    /// <summary>Set by a game that always demonstrates the same option: its scene must put the right answer there.</summary>
    public virtual int? FixedDemoOption => null;

    protected virtual Mouths Mouths => Mouths.Alternate;

    /// <summary>How many right answers the demonstration takes as given, so that its one answer completes it.</summary>
    protected virtual int DemoHeadStart => 0;

    /// <summary>False keeps the music low from the first question through its demonstration.</summary>
    protected virtual bool RaisesMusicForDemonstration => true;

    protected bool IsDemonstrating =>
        ChallengeId > 0 && ChallengeId <= DemonstratedChallenges && Demonstration != Demonstration.None;

    /// <summary>The timeline is showing the worked answer by itself, and must be neither paused nor jumped.</summary>
    protected bool IsRunningOn => IsDemonstrating && Demonstration == Demonstration.RunsOn;

    protected CharacterAnimator LipSync => Owner.Require<CharacterAnimator>();

    protected override WrongAnswerRule WrongAnswers => WrongAnswerRule.AlwaysCounted;
    protected override GiveUpRule ThirdWrongAnswer => GiveUpRule.Passed;
    protected override bool ShowsTutorialHand => Demonstration == Demonstration.None;
    protected override bool RaisesMusicAfterQuestion => !IsDemonstrating || RaisesMusicForDemonstration;

    /// <summary>The option that rocks as a hint whenever this challenge waits for the child; null for none.</summary>
    protected virtual int? HintOption(int challenge) => null;

    public override void IntroFinished()
    {
        if (Mouths.HasFlag(Mouths.SecondAfterIntro))
            SwitchToSecondMouthResolver();
        base.IntroFinished();
        introObj?.Active = false;
    }

    public override void UpdateChallengeData()
    {
        Wiggles.StopAll();
        base.UpdateChallengeData();
    }

    protected override void OpenChallenge(int challenge)
    {
        if (IsDemonstrating)
        {
            correctAnsGivenForCurrentChallenge += DemoHeadStart;
            Demonstrate(FixedDemoOption ?? demoAnswerId);
            return;
        }
        base.OpenChallenge(challenge);
        StartHint();
    }

    protected abstract void Demonstrate(int option);

    protected override void OnIncorrectAnswerFinished()
    {
        StartHint();
        base.OnIncorrectAnswerFinished();
    }

    public override void StartEndGameAnimation()
    {
        Wiggles.StopAll();
        if (Mouths.HasFlag(Mouths.FirstAtEnd))
            SwitchToFirstMouthResolver();
        if (Mouths.HasFlag(Mouths.GesturesAtEnd))
            LipSync.IsHandGestureRequired = true;
        base.StartEndGameAnimation();
    }

    public virtual void FadeInAllOptions() => FadeInAllOptionSprites();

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

    /// <summary>What turns when an option wiggles.</summary>
    protected virtual SceneObject? WiggleTarget(int option) => Options.ElementAtOrDefault(option)?.interactionObject;

    protected void SparkleAt(Vector2 position)
    {
        sparkle?.Owner.Position = position;
        sparkle?.Play();
    }

    protected void StopHint()
    {
        if (HintTarget is { } target)
            Wiggles.Stop(target);
    }

    private SceneObject? HintTarget => HintOption(ChallengeId) is { } option ? WiggleTarget(option) : null;

    private void StartHint() => Wiggles.Rock(HintTarget);
}
