using Tembra.Games.Sets.Marking;

namespace Tembra.Games.Assessment.Game1003;

/// <summary>Runs the first opportunity: the child marks items, and the check button judges them all at once.</summary>
public sealed class EE_Game_003_IntroFlowManager : Component
{
    /// <summary>The items, each with its mark.</summary>
    public required SceneObject[] Options;

    /// <summary>The items that are not to be marked.</summary>
    public required SceneObject[] ObjectColliderOff;
    public required SceneObject GreenCheckButton;

    public required double introPromptTime;
    public required double oppSkipTime;
    public required double endTime;
    public bool introCanStartWaitForAns;

    private readonly CountedMarks marks = new();
    private EE_Game003_ChallengeConOverrideScript challengeControllerInstance = null!;
    private bool promptOnce;

    /// <summary>The question has been heard to its end. Until then, the host speaks on while she marks.</summary>
    private bool isAsked;

    /// <summary>When she last marked an item, or took a mark off.</summary>
    public double MarkedAt { get; private set; } = double.NegativeInfinity;

    private EE_Game003_ChallengeConOverrideScript Game => challengeControllerInstance;

    /// <summary>The items that are marked.</summary>
    private List<SceneObject> inputObjects => [.. Options.Where(item => item.Part(OptionPart.Mark).Active)];

    private int Wanted => Options.Length - ObjectColliderOff.Length;

    private SceneObject[] HandedIn => marks.HandedIn(Options, Wanted);

    private bool IsSolved => HandedIn.ToHashSet().SetEquals(Options.Except(ObjectColliderOff));

    protected override void OnStart()
    {
        challengeControllerInstance = World.Find<EE_Game003_ChallengeConOverrideScript>()!;
        Enabledisableinput(false);
    }

    protected override void OnUpdate()
    {
        if (!introCanStartWaitForAns || Game.challengeCompleted)
            return;
        var idle = Clock.Time - StaticGameValues.LastTouchTime;
        if (!promptOnce && idle > Game.Rules.firstPromptDuration)
        {
            promptOnce = true;
            LeaveFor(introPromptTime);
        }
        else if (promptOnce && idle > Game.Rules.maxDurationForChallenge && IsSolved)
            // Who has done it all, and only forgets the button, is right.
            CheckCorrectAnswer();
        else if (promptOnce && idle > Game.Rules.maxDurationForChallenge)
        {
            Game.AddGameProgress(new ChallangeProgress { ChallangeID = Game.ChallengeId, ChallengeStatus = "Skipped" });
            playSkipAnim();
            StaticGameValues.CanClickGameOptions = promptOnce = false;
            LeaveFor(oppSkipTime);
        }
    }

    /// <summary>Stands still for the child, after the question and after each prompt.</summary>
    public void IntroQueAsked()
    {
        Game.PauseTimeline();
        Game.AcceptOptionInput();
        introCanStartWaitForAns = isAsked = true;
    }

    public void ToggleMark(SceneObject item)
    {
        MarkedAt = Clock.Time;
        var changed = marks.ChangedBy(item, Options, Wanted, isAsked);
        foreach (var mark in changed.Select(thing => thing.Part(OptionPart.Mark)))
            mark.Active = !mark.Active;
        if (changed is [var first, ..])
            Game.audioManagerInstance.PlaySfxAudios(first.Part(OptionPart.Mark).Active);
        else
            PointedAt.Answer();
        promptOnce = false;
        if (isAsked)
            IntroQueAsked();
        Enabledisableinput(inputObjects.Count > 0);
    }

    public void CheckCorrectAnswer()
    {
        Game.PauseTimeline();
        foreach (var item in HandedIn)
            item.Part(OptionPart.Mark).Active = true;
        if (IsSolved)
        {
            Game.correctData();
            ResetValuesAfterCorrectInput();
        }
        else
        {
            Game.incorrectData();
            Game.wrongSelectedOnce = Game.challengeCompleted = true;
        }
        playSkipAnim();
        Game.CorrectAnsReaction();
        LeaveFor(endTime);
    }

    private void ResetValuesAfterCorrectInput()
    {
        Game.challengeCompleted = true;
        Game.uniGameControllerInstance.successfullCompleteChallenges++;
    }

    /// <summary>Nothing more can be marked. The marks stay for as long as the items do.</summary>
    private void playSkipAnim()
    {
        foreach (var item in Options)
            item.Require<Collider>().Enabled = false;
        Enabledisableinput(false);
    }

    /// <param name="works">The check button works only while something is marked.</param>
    private void Enabledisableinput(bool works)
    {
        GreenCheckButton.Require<Collider>().Enabled = works;
        var (picture, look) = (GreenCheckButton.Picture(), works ? Controls.GreenButton : Controls.GreenButtonOff);
        picture.Sprite = look.Fitted(picture.Sprite!.Size.X, picture.Sprite.Size.Y);
    }

    private void LeaveFor(double section)
    {
        introCanStartWaitForAns = false;
        Game.JumpToSpecificTime(section);
    }
}
