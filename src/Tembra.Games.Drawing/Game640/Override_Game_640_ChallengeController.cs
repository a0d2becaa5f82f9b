/*
 * Turns a tap on the dog into a showing of the letter. One flag on the tap component decides
 * whether the dog may be tapped: the end of the prompt sets it, while a tap or a confirmed drawing
 * clears it. The tap looks up the controller in the world and calls back into it.
 */
namespace Tembra.Games.Drawing.Game640;

/// <summary>A dog that the child may tap shows the letter to write.</summary>
public sealed class Override_Game_640_ChallengeController : LetterHintController
{
    private const double HighlightTime = 0.2;

    public required Override_Game_640_DogInteraction game640DogInteraction;
    public required SceneObject dogHighLight;

    public override DrawingRules DrawingRules { get; } =
        DrawingRules.Plain with
        {
            LineScale = 0.85f,
            ButtonWakes = ButtonWakes.AfterFirstQuestion,
            ClearsWithFade = true,
        };

    protected override void OnPromptFinished()
    {
        base.OnPromptFinished();
        game640DogInteraction.DogInteractionIsActive = true;
    }

    /// <summary>
    /// Closes the dog before the letter shows, so a second tap cannot start the hint again. The
    /// glow lasts 0.2 seconds, but the dog stays closed until the flag is set anew.
    /// </summary>
    public void JumpToDogPrompt()
    {
        (game640DogInteraction.DogInteractionIsActive, dogHighLight.Active) = (false, true);
        ShowLetter();
        After(HighlightTime, () => dogHighLight.Active = false);
    }

    public override void StartEndGameAnimation()
    {
        ChangeMouthSprite(0);
        FadeGreenButton(0, 0.3);
        base.StartEndGameAnimation();
    }

    protected override void OnConfirmed() => game640DogInteraction.DogInteractionIsActive = false;
}

public sealed class Override_Game_640_DogInteraction : Tappable
{
    public bool DogInteractionIsActive { get; set; }

    public override bool IsOpen => DogInteractionIsActive;

    /// <summary>
    /// The controller must be in the world before the flag is first set, since the result of the
    /// lookup is used at once.
    /// </summary>
    protected override void Act() => World.Find<Override_Game_640_ChallengeController>()!.JumpToDogPrompt();
}

public sealed class Override_Game_640_DrawingGameManager : OpportunityDrawingManager;

public sealed class Override_Game_640_ScreenshotHandler : StageScreenshotHandler;

public sealed class Game_640_PaintManager() : LineOnlyPaintManager(0.35f);
