namespace Tembra.Games.Challenge.Sets.AnimalSums;

/// <summary>A number tile. It shrinks in the hand, and a faint likeness keeps its place meanwhile.</summary>
public abstract class SumTile : GameOption<AnimalSumController>
{
    /// <summary>What keeps its place while it is held: a part of its parent.</summary>
    public const string Likeness = "Likeness";

    private const float HeldScale = 0.7f;
    private const double ShrinkTime = 0.1;

    /// <summary>It has been put in its box in this challenge.</summary>
    public bool AnswerGiven { get; set; }

    public SceneObject HeldState => Owner.Parent!.Part(Likeness);

    protected override void PickUp()
    {
        base.PickUp();
        HeldState.Active = true;
        StartRoutine(() => VisualEffetManager.ScaleObject(Owner, ShrinkTime, HeldScale, HeldScale));
    }

    protected override void Drop(SceneObject? zone)
    {
        StopAllRoutines();
        base.Drop(zone);
    }
}
