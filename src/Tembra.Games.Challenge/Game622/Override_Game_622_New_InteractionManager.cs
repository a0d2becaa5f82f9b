/*
 * Sorts what happens to one object into a tap or a drag and passes it to the game controller,
 * which does the judging. A tap ends in SubmitTap, where the button takes a path of its own, and a
 * drag goes from PickUp to Drop. The controller's start event clears the tapped mark for the next
 * challenge.
 */
namespace Tembra.Games.Challenge.Game622;

/// <summary>A card that is tapped, a letter that is dragged, or the button that hands the letters in.</summary>
public sealed class Override_Game_622_New_InteractionManager(
    Override_Game_622_New_InteractionManager.InteractioObjType interactioObjType
) : GameOption<Override_Game_622_New_ChallengeController>
{
    private const int MostMistakes = 2;
    public const float HeldScale = 1.3f;

    public enum InteractioObjType
    {
        OptionOs,
        OptionDD,
        greenButton,
    }

    /// <summary>It has been tapped in this challenge.</summary>
    public bool IsObjectClicked { get; private set; }
    public Vector2 ObjInitailPos { get; private set; }
    public Vector2 ObjInitialScale { get; private set; }

    protected override bool IsDraggable => interactioObjType == InteractioObjType.OptionDD;
    /// <summary>
    /// With MostMistakes at 2, two wrong answers leave taps open and a third shuts them.
    /// </summary>
    protected override bool TakesTap =>
        base.TakesTap && !Game.challengeCompleted && Game.WrongAnsGivenCount <= MostMistakes;

    protected override void OnCreate()
    {
        base.OnCreate();
        Game.Game622OnStartChallenge += OnstartChallenegFuncall;
        (ObjInitailPos, ObjInitialScale) = (Owner.Position, Owner.Scale);
    }

    protected override void SubmitTap()
    {
        // The button returns before the tapped mark is set, and its check goes straight to the
        // controller instead of through base.SubmitTap.
        if (interactioObjType == InteractioObjType.greenButton)
        {
            Owner.Play(Motions.Squash);
            Game.CheckForCorrectAnswerForGreenButton(0);
            return;
        }
        IsObjectClicked = true;
        Game.StopWiggle();
        base.SubmitTap();
    }

    protected override void PickUp()
    {
        base.PickUp();
        Owner.Scale = new Vector2(HeldScale);
    }

    protected override void Drop(SceneObject? zone)
    {
        Game.CheckForDDCorrectAnswer(Owner, zone, sequanceId);
        Game.CheckAllObjectPlaced();
    }

    private void OnstartChallenegFuncall() => IsObjectClicked = false;
}
