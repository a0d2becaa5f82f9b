/*
 * Adapts the shared equation game to sums with two different parts. The scene's script opens the
 * button for checking, resets it after a right answer and shows the leaves; the overrides handle a
 * check, its feedback and the pressed look of the button. The small classes at the end fit the
 * shared number, box, button and animal behaviours to this game.
 */
using Tembra.Games.Sets.EquationBoxes;

namespace Tembra.Games.Challenge.Game483;

/// <summary>The equation game for sums, whose two parts may stand in either order but must differ.</summary>
public sealed class ChallengeController_Game_483 : EquationController
{
    private const double ButtonDelay = 0.2;
    private const double ButtonGrowTime = 0.35;
    private const double PressTime = 0.3;

    /// <summary>The last one is shown apart from the others.</summary>
    public required SceneObject[] fenwoLeaf;

    protected override int[][] Backgrounds { get; } =
    [
        [0, 7, 2],
        [3, 4, 5],
        [1, 6, 5],
        [7, 8, 2],
        [8, 3, 5],
    ];

    protected override double SwapTime => QuickFade;

    /// <summary>
    /// Index 0 shows all leaves but the last, and any other index shows only the last. Of six
    /// leaves, that is the first five or the sixth.
    /// </summary>
    public void ActivateLeafAnimation(int index) =>
        Array.ForEach(index == 0 ? fenwoLeaf[..^1] : fenwoLeaf[^1..], leaf => leaf.Active = true);

    /// <summary>
    /// Grows the button to full size after a short delay. The scene starts it at scale zero.
    /// </summary>
    public void ActivateGreenButton() =>
        After(
            ButtonDelay,
            () => StartRoutine(() => VisualEffetManager.ScaleObject(board.greenButton, ButtonGrowTime, 1, 1))
        );

    /// <summary>
    /// Signalled at each question and again after a failed prompt, so the child can check once
    /// more.
    /// </summary>
    public void startGreenButtonFunctionality() => manageGreenButtonCheck = true;

    public void resetGreenButton()
    {
        ResetEquation();
        board.Pressed.Active = false;
    }

    public override void Celebrate()
    {
        ShowSideAvatar();
        PlayAvatarAnimation(CelebrationTrigger);
    }

    /// <summary>
    /// Equal pictures in the first two boxes never pass, whatever the base class found. With 3 in
    /// both, the second box is emptied and the check fails, so the child can put another number
    /// there.
    /// </summary>
    public override bool VerifyDropBoxAnswer()
    {
        var isSolved = base.VerifyDropBoxAnswer();
        if (board.answerBox[0].Picture().Sprite != board.answerBox[1].Picture().Sprite)
            return isSolved;
        Empty(1);
        return false;
    }

    protected override void OnMistakeExplained(int challenge) => ShowPoofs(false);

    protected override void OnFeedbackOver(int challenge)
    {
        ShowPoofs(false);
        ClearBoxes();
    }

    /// <summary>
    /// Leaves the pressed button in view for 0.3 seconds before it comes up again.
    /// </summary>
    protected override async Task AfterMistake()
    {
        await WaitForSecondAsync(PressTime);
        board.Pressed.Active = false;
    }
}

public sealed class InteractionManager_Game_483 : EquationOption
{
    public override bool ShowsCompanionWhenCarried => true;
}

public sealed class AnswerBoxInteraction_Game_483 : BoxedNumber;

public sealed class GreenButtonInteraction_Game_483 : EquationButton;

public sealed class AnimalInteraction_Game_483 : BouncingAnimal
{
    /// <summary>
    /// Tied to the board's option object, so that object must have an Animator. The scene gives it
    /// one.
    /// </summary>
    protected override Animator Resting => Game.board.optionGameObject.Require<Animator>();
}
