namespace Tembra.Games.Assessment.Game1003;

/// <summary>Runs the first opportunity: the child marks items, and the check button judges them all at once.</summary>
public sealed class EE_Game_003_IntroFlowManager : Component
{
    /// <summary>The items, each with its mark.</summary>
    public required SceneObject[] Options;

    /// <summary>The items that are not to be marked.</summary>
    public required SceneObject[] ObjectColliderOff;
    public required SceneObject GreenCheckButton;
    public required double oppSkipTime;
    public required double endTime;

    private EE_Game003_ChallengeConOverrideScript challengeControllerInstance = null!;

    private EE_Game003_ChallengeConOverrideScript Game => challengeControllerInstance;

    /// <summary>The items that are marked.</summary>
    private List<SceneObject> inputObjects => [.. Options.Where(item => item.Part(OptionPart.Mark).Active)];

    protected override void OnStart()
    {
        challengeControllerInstance = World.Find<EE_Game003_ChallengeConOverrideScript>()!;
        Enabledisableinput(false);
    }

    /// <summary>The child has marked nothing more, even after the reminder.</summary>
    public void GiveUp()
    {
        Game.AddGameProgress(new ChallangeProgress { ChallangeID = Game.ChallengeId, ChallengeStatus = "Skipped" });
        playSkipAnim();
        Game.CloseOptions();
        Game.promptOnce = false;
        Game.JumpToSpecificTime(oppSkipTime);
    }

    /// <summary>Stands still for the child, after the question and after each prompt.</summary>
    public void IntroQueAsked()
    {
        Game.PauseTimeline();
        Game.AcceptOptionInput();
    }

    public void ToggleMark(SceneObject item)
    {
        var mark = item.Part(OptionPart.Mark);
        mark.Active = !mark.Active;
        Game.audioManagerInstance.PlaySfxAudios(mark.Active);
        Game.promptOnce = false;
        IntroQueAsked();
        Enabledisableinput(inputObjects.Count > 0);
    }

    public void CheckCorrectAnswer()
    {
        Game.PauseTimeline();
        if (inputObjects.SequenceEqual(Options.Except(ObjectColliderOff)))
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
        Game.JumpToSpecificTime(endTime);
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
}
