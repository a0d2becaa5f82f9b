namespace Tembra.Games.Drawing.Game637;

/// <summary>A ladybug that the child may tap shows the letter to write.</summary>
public sealed class Override_Game_637_ChallengeController : LetterHintController
{
    public required SceneObject ladyBug;

    public override DrawingRules DrawingRules { get; } =
        DrawingRules.Plain with
        {
            LineScale = 0.7f,
            SpentAlpha = FaintAlpha,
            ClearsWithFade = true,
        };

    /// <summary>The ladybug then rests until the next reminder.</summary>
    public void JumpToBugPrompt()
    {
        ladyBug.Require<Collider>().Enabled = false;
        ShowLetter();
    }

    public override void UpdateChallengeData()
    {
        base.UpdateChallengeData();
        greenbutton.Interactable = _isDrawingStarted = false;
        ladyBug.Require<Collider>().Enabled = true;
    }

    protected override void Reprompt()
    {
        base.Reprompt();
        ladyBug.Require<Collider>().Enabled = true;
    }
}

public sealed class Game_637_LadyBugInteraction : Tappable
{
    /// <summary>The timeline says when a hint may be asked for.</summary>
    public bool BugInteractionActive { get; set; }

    public override bool IsOpen => BugInteractionActive && StaticGameValues.CanClickGameOptions;

    protected override void Act() => World.Find<Override_Game_637_ChallengeController>()!.JumpToBugPrompt();
}

public sealed class Override_Game_637_DrawingGameManager : OpportunityDrawingManager;

public sealed class Override_Game_637_ScreenshotHandler : StageScreenshotHandler;
