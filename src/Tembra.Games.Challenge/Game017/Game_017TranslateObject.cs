namespace Tembra.Games.Challenge.Game017;

/// <summary>A food that rides along the belt, and waits beyond its end to be put on again.</summary>
public sealed class Game_017TranslateObject : Component
{
    /// <summary>Units a second.</summary>
    public float speed = 3;

    /// <summary>Its place among the options, from 1.</summary>
    public required int myChallengeId;
    public bool readyToMove;

    /// <summary>It has been served, and never rides again.</summary>
    public bool imDone;

    private Game_017_FoodController controller = null!;

    public bool IsInView => Screen.Bounds.Contains(Owner.Picture().Bounds);

    protected override void OnStart() => controller = World.Find<Game_017_FoodController>()!;

    protected override void OnUpdate()
    {
        if (!controller.conveyorBeltON || !readyToMove || imDone)
            return;
        Owner.Position += Vector2.UnitX * speed * Clock.Delta;
        if (Owner.Position.X <= controller.conveyorEnd.Position.X)
            return;
        controller.AddObjectQueue(Owner);
        readyToMove = false;
    }
}
