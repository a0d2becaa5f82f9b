namespace Tembra.Games.Challenge.Game221;

/// <summary>
/// An animal, which a tap chooses, or a line that is drawn for it. That is no answer yet.
/// </summary>
public sealed class Game_221_AnimalInteractionController : GameOption<Game_221_ChallengeController>
{
    /// <summary>What is shorter is a tap that has slipped.</summary>
    private const float LeastStroke = 0.45f;

    public int animalIndex;

    private Vector2 start;
    private bool isStroke;

    protected override bool TakesTap =>
        Owner.IsActive
        && (StaticGameValues.CanClickGameOptions || Game.IsExplaining)
        && !Game.Animals[animalIndex].isInteracted
        && !StaticGameValues.IsChallengeCompleted;

    public override void Press()
    {
        base.Press();
        (start, isStroke) = (Pointer.Position, false);
    }

    public override void Drag() => isStroke |= Vector2.Distance(start, Pointer.Position) > LeastStroke;

    public override void Tap()
    {
        if (isStroke)
            StaticGameValues.StampTouch();
        // Two fingers show how long it is.
        else if (Pointer.Touches is not [])
            Measure();
        else
            Choose();
    }

    public void Choose() => base.Tap();

    /// <summary>Who has chosen the right one only measures the other.</summary>
    public void Measure()
    {
        if (!Game.IsRightChosen)
            Choose();
    }

    protected override void SubmitTap() => Game.CheckForAnimalSelection(animalIndex);
}
