namespace Tembra.Games.Challenge.Game221;

/// <summary>
/// An animal, which a tap chooses, or a line that is drawn for it. That is no answer yet.
/// </summary>
public sealed class Game_221_AnimalInteractionController : GameOption<Game_221_ChallengeController>
{
    /// <summary>What is shorter is a tap that has slipped.</summary>
    private const float LeastStroke = 1;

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
        else
            Choose();
    }

    public void Choose() => base.Tap();

    /// <summary>Who has chosen the right one only measures the other.</summary>
    public void Stroke()
    {
        if (!Game.IsRightChosen)
            Choose();
    }

    protected override void SubmitTap() => Game.CheckForAnimalSelection(animalIndex);
}
