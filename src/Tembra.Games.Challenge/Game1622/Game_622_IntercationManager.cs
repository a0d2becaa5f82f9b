/*
 * Passes presses, taps and drags from one object to the controller, and behaves by what that
 * object is. The check button is told apart by its owner and sends a tap to the order check, while
 * a letter with boxes around is dragged and dropped. Other cards keep the base tap.
 */
using Tembra.Games.Challenge.Sets.LetterBooks;

namespace Tembra.Games.Challenge.Game1622;

/// <summary>A card, a letter in the challenge with the boxes, or the button that checks them.</summary>
public sealed class Game_622_IntercationManager : GameOption<Game_622_ChallangeController>
{
    private const float HeldScale = 1.2f;

    protected override bool IsDraggable => Game.HasBoxes && !IsCheckButton;
    protected override bool TakesTap => base.TakesTap && !Game.IsReading;

    private bool IsCheckButton => Owner == Game.CheckButton;

    public override void Press()
    {
        ShowPressed(TakesTap);
        base.Press();
    }

    public override void Release()
    {
        ShowPressed(false);
        base.Release();
    }

    protected override void SubmitTap()
    {
        if (IsCheckButton)
            Game.CorrectAnsReactionAfterDragDrop();
        else
            base.SubmitTap();
    }

    protected override void PickUp()
    {
        base.PickUp();
        Owner.Scale = new Vector2(HeldScale);
    }

    protected override void Drop(SceneObject? zone)
    {
        // A letter released over nothing has a null zone, which is not among the boxes, so it
        // flies home too.
        if (Game.dashedBoxes.Contains(zone))
            base.Drop(zone);
        else
            Game.MoveBackToOgPosition(sequanceId);
    }

    private void ShowPressed(bool isPressed)
    {
        if (IsCheckButton)
            BookButton.Show(Owner, isPressed);
    }
}
